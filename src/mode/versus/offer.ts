/** Lets the local player choose a character, in sub-modes that set up the table first. */
import { numberSeats, listSeatsFrom } from './sides.ts'

interface CharacterOffer {
  caption?: string
  characters: string[]
  count?: number
  /** Returns other characters to offer. Without this function, the player can neither reroll nor choose freely. */
  reroll?(): string[]
  /** Whether 自由选将 hides a character. */
  excluded?(id: string): unknown
}

/** Returns all characters that can be offered. */
export const listCharacters = (): string[] => Object.keys(lib.character).filter((id) => !lib.filter.characterDisabled(id))

/** Adds random characters to a sub-mode's own list if bans or disabled packs leave too few. */
export const fillUpCandidates = (listed: string[], needed: number): string[] => {
  const others = listCharacters().filter((id) => !listed.includes(id))
  return listed.length < needed ? [...listed, ...others.randomGets(needed - listed.length)] : listed
}

export const beginChoice = (steps: Steps): void => {
  ui.arena.classList.add('choose-character')
  game.createEvent('chooseCharacter', false).setContent(steps).showConfig = true
}

export const offerCharacters = (
  event: GameEvent,
  { caption = '选择角色', characters, count = 1, reroll, excluded }: CharacterOffer,
): GameEvent => {
  const { brawl } = _status
  const dialog = ui.create.dialog(caption, 'hidden', [characters, 'character'])
  dialog.classList.add('among-seats')
  if (get.config('change_identity') && !brawl?.noAddSetting) event.addSetting?.(dialog)
  const next = game.me.chooseButton(dialog, true, count, () => Math.random())
  next.onfree = true
  event.reroll = reroll
  if (!reroll || brawl?.chooseCharacterFixed) event.without = ['cheat', 'cheat2']
  else game.preparePicker(event, 'heightset', excluded)
  game.showCharacterControls()
  return next
}

/** Numbers the seats, and lets the local player choose a number. */
export const offerSeatNumbers = (event: GameEvent, moved?: () => void): void => {
  const getCurrentPlace = (): number => listSeatsFrom(_status.firstAct!).indexOf(game.me)
  numberSeats()
  game.offerSeats(event, getCurrentPlace, (place) => {
    if (place === getCurrentPlace()) return
    _status.firstAct = listSeatsFrom(game.me).at(-place)
    numberSeats()
    moved?.()
  })
}

export const leaveChoice = (): void => void setTimeout(() => ui.arena.classList.remove('choose-character'), 500)

export const endChoice = (picked: string[]): void => {
  game.closeCharacterControls()
  game.addRecentCharacter(...picked)
  leaveChoice()
}
