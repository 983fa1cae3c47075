/** Each seat gets two characters of the same kingdom. The local player chooses; the AI takes the first possible pair. */
import { PAIR_HINT, hideAllCharacters, takeOffer, fillPool, findFirstPair, filterPairButton, isAllowed } from './deal.ts'

declare global {
  interface Game {
    chooseCharacter?(): void
  }
  interface GameEvent {
    /** The pair of the last game, if the local player wanted to keep it. */
    chosen?: string[]
    /** The characters offered to the local player. */
    offer?: string[]
  }
  interface Status {
    /** The place in the order of play that the local player asked for. 0 is the first place. */
    cheat_seat?: number
  }
}

const getOfferSize = (): number => Number(get.config('choice_num'))

/** Lets the AI choose two characters for a seat. Adds the other candidates to `back`. */
const chooseForAi = (player: Player, candidates: string[], back?: string[]): void => {
  const { brawl, characterlist } = _status
  if (brawl?.chooseCharacterAi && brawl.chooseCharacterAi(player, candidates, back) !== false) return
  const taken = game.players.flatMap(({ name, name2 }) => [name, name2])
  const isFree = (id: string): boolean => !taken.includes(id)
  const pair = findFirstPair(candidates.filter(isFree)) ?? findFirstPair(characterlist!.filter(isFree).randomSort())!
  player.init(pair[0], pair[1], false)
  back?.push(...candidates.filter((id) => !pair.includes(id)))
}

const askLocalPlayer = (event: GameEvent): void => {
  const { brawl } = _status
  const dialog = ui.create.dialog('选择角色', 'hidden', PAIR_HINT, [event.offer, 'character'])
  if (get.config('change_identity') && !brawl?.noAddSetting) event.addSetting!(dialog)
  const next = game.me.chooseButton(dialog, true, 2).set('filterButton', filterPairButton)
  next.onfree = true
  next.switchToAuto = () => {
    next.result = { bool: false }
    ui.arena.classList.remove('selecting')
  }
  const looks = [get.config('onlyguozhanexpand') && 'expandall', get.config('onlyguozhan') && 'onlypack:mode_guozhan']
  game.preparePicker(event, 'heightset', (id: string) => !isAllowed(id), ...looks.filter(Boolean))
  if (!brawl?.chooseCharacterFixed) game.showCharacterControls()
}

const canBeDealt = (id: string): boolean => isAllowed(id) && !lib.filter.characterDisabled(id) && [3, 4, 5].includes(lib.character[id][2])

const chooseCharacterSteps: Steps = [
  ({ event }) => {
    const { brawl } = _status
    const chosen = event.chosen!
    ui.arena.classList.add('choose-character')
    const pool = fillPool(
      Object.keys(lib.character).filter((id) => canBeDealt(id) && !chosen.includes(id)),
      chosen,
    )
    const list = (event.list = (brawl?.chooseCharacterFilter?.(pool) ?? pool).randomSort())
    event.offer = brawl?.chooseCharacter?.(list, game.me) ?? takeOffer(list, getOfferSize())
    event.reroll = () => (event.offer = takeOffer(list.addArray(event.offer!).randomSort(), getOfferSize()))
    if (_status.auto || chosen.length) lib.init.onfree()
    else askLocalPlayer(event)
  },
  ({ event, result }) => {
    const { me, players } = game
    const list: string[] = event.list
    game.closeCharacterControls()
    const [main, vice] = result.links ?? event.chosen!
    if (main) me.init(main, vice, false)
    else chooseForAi(me, event.offer!)
    game.addRecentCharacter(me.name, me.name2!)
    list.remove([me.name, me.name2!])
    for (const seat of players) if (seat !== me) chooseForAi(seat, list.splice(0, getOfferSize()), list)
    hideAllCharacters()
  },
]

const takeLastCharacters = (): string[] => {
  const last: string[] = lib.config.continue_name ?? []
  if (last.length) game.saveConfig('continue_name')
  return last.length === 2 && last.every((id) => lib.character[id]?.[2]) ? last : []
}

export default {
  game: {
    chooseCharacter() {
      const event = game.createEvent('chooseCharacter', false).setContent(chooseCharacterSteps)
      Object.assign(event, { showConfig: true, chosen: takeLastCharacters(), ai: chooseForAi })
      game.offerSeats(
        event,
        () => _status.cheat_seat,
        (place) => void (_status.cheat_seat = place === _status.cheat_seat ? undefined : place),
      )
    },
  },
} satisfies Partial<ModeModule>
