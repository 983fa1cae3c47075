/** Reserves: a dead seat returns as another character. Two counters show the dead and the remaining characters. */
import { isOurs } from './sides.ts'

declare global {
  /** From the local player's point of view. */
  interface Status {
    friend?: string[]
    enemy?: string[]
    friendDied?: string[]
    enemyDied?: string[]
    friendCount?: HTMLDivElement
    enemyCount?: HTMLDivElement
  }
}

const OPENING_HAND = 4
const COUNTERS = { enemy: '杀敌: ', friend: '阵亡: ' }
type Side = keyof typeof COUNTERS

const sideOf = (seat: Player): Side => (isOurs(seat) ? 'friend' : 'enemy')
export const reservesOf = (seat: Player): string[] => _status[sideOf(seat)]!

/** The number of reserves that are due but not chosen yet. A second seat may die before the first one has returned. */
const pendingReserves = new WeakMap<string[], number>()
const changePending = (characters: string[], count: number): void =>
  void pendingReserves.set(characters, (pendingReserves.get(characters) ?? 0) + count)

export const hasReserve = (seat: Player): boolean => reservesOf(seat).length > (pendingReserves.get(reservesOf(seat)) ?? 0)

const listSide = (side: Side): Dialog => {
  const [fallen, waiting] = [_status[`${side}Died`]!, _status[side]!]
  const panel = ui.create.dialog('hidden')
  if (fallen.length) {
    panel.add('已阵亡')
    panel.addSmall([fallen, 'character'])
  }
  panel.add('未上场')
  if (waiting.length) panel.addSmall([waiting, 'character'])
  else panel.add('（无）')
  return panel
}

export const showCounters = (): void => {
  for (const side of ['enemy', 'friend'] as const) {
    if (!_status[`${side}Count`]) lib.setPopped((_status[`${side}Count`] = ui.create.system('', null, true)), () => listSide(side))
    _status[`${side}Count`]!.textContent = COUNTERS[side] + get.cnNumber(_status[`${side}Died`]!.length, true)
  }
}

export const keepReserves = (friend: string[], enemy: string[]): void => {
  Object.assign(_status, { friend, enemy, friendDied: [], enemyDied: [] })
  showCounters()
  game.syncState()
}

export const countDeath = (dead: Player): void => {
  _status[`${sideOf(dead)}Died`]!.push(dead.name)
  showCounters()
  game.syncState()
}

/** The new character does not continue what the dead one was doing, so this ends the seat's events up to its turn. */
const dropUnfinished = (seat: Player, cause: GameEvent): void => {
  for (let event: GameEvent | undefined = cause; event && event.name !== 'phaseLoop'; event = event.parent) {
    if (event.player === seat && !event.finished) {
      event._oncancel?.()
      event.finish()
    }
    if (event.name === 'phase') return
  }
}

const steps: Steps = [
  () => game.delay(),
  ({ event }) => {
    const { $characters: characters, $chooser: chooser } = event
    if (!chooser || characters.length === 1) event._result = { links: [characters.randomGet()] } as Result
    else (chooser() as Player).chooseButton(['选择替补角色', [characters, 'character']], true, () => Math.random()).set('forceDie', true)
  },
  ({ event, source: seat, result }) => {
    const [character] = result.links
    event.$characters.remove(character)
    changePending(event.$characters, -1)
    ;(game.additionaldead ??= []).push({ name: seat.name, stat: seat.stat })
    seat.revive(undefined, false)
    game.addVideo('reinit', seat, [character, seat.node.identity.dataset.color])
    game.broadcastAll(
      (seat: Player, character: string) => {
        seat.uninit().init(character)
        game.arrangePlayers()
      },
      seat,
      character,
    )
    game.syncState()
    game.log(seat, '出场')
    game.onSwapControl()
    // The parents of this event are the death, the dying, and the cause.
    const cause = event.getParent(3)
    cause.untrigger?.(false, seat)
    if (!_status.connectMode) dropUnfinished(seat, event.getParent(2))
    seat.draw(OPENING_HAND)
    game.triggerEnter(seat)
  },
]

/** Replaces the character of a dead seat by one of `characters`. It is random, unless `chooser` returns a player to ask. */
export const sendReserve = (dead: Player, characters: string[], chooser?: () => Player): void => {
  changePending(characters, 1)
  Object.assign(game.createEvent('replacePlayer').setContent(steps), { source: dead, $characters: characters, $chooser: chooser })
}
