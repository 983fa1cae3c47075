/** The frame of the sub-modes in which the person chooses from an offer, at a table that stands. */
import { numberSeats, seatsFrom } from './sides.ts'

interface Offer {
  caption?: string
  characters: string[]
  count?: number
  /** Without it there is neither another offer nor the free choice. */
  reroll?(): string[]
  /** What the free choice leaves out. */
  excluded?(id: string): unknown
}

/** All that may be offered. */
export const roster = (): string[] => Object.keys(lib.character).filter((id) => !lib.filter.characterDisabled(id))

/** Where bans or packs that are off leave too few of a sub-mode's own list, others stand in. */
export const filledUp = (listed: string[], needed: number): string[] => {
  const others = roster().filter((id) => !listed.includes(id))
  return listed.length < needed ? [...listed, ...others.randomGets(needed - listed.length)] : listed
}

export const beginChoice = (steps: Steps): void => {
  ui.arena.classList.add('choose-character')
  game.createEvent('chooseCharacter', false).setContent(steps).showConfig = true
}

export const offer = (event: GameEvent, { caption = '选择角色', characters, count = 1, reroll, excluded }: Offer): GameEvent => {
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

/** Numbers the seats, and lets the person wish for a number. */
export const offerPlaces = (event: GameEvent, moved?: () => void): void => {
  const current = (): number => seatsFrom(_status.firstAct!).indexOf(game.me)
  numberSeats()
  game.offerSeats(event, current, (place) => {
    if (place === current()) return
    _status.firstAct = seatsFrom(game.me).at(-place)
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
