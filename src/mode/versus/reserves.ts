/** Reserves: a dead seat returns as another character. Two counters show the dead and the remaining characters. */
import { isOnOurSide } from './sides.ts'

declare global {
  interface GameEvent {
    /** The character that a dead seat returns as. */
    character?: string
  }
  interface Status {
    /** The reserves of the local player's side. */
    friend?: string[]
    /** The reserves of the other side. */
    enemy?: string[]
    /** The dead characters of the local player's side. */
    friendDied?: string[]
    /** The dead characters of the other side. */
    enemyDied?: string[]
    /** The button that counts the dead of the local player's side. */
    friendCount?: HTMLDivElement
    /** The button that counts the dead of the other side. */
    enemyCount?: HTMLDivElement
  }
}

const OPENING_HAND_SIZE = 4
const COUNTER_LABELS = { enemy: '杀敌: ', friend: '阵亡: ' }
type Side = keyof typeof COUNTER_LABELS

const getSideOf = (seat: Player): Side => (isOnOurSide(seat) ? 'friend' : 'enemy')
export const getReserves = (seat: Player): string[] => _status[getSideOf(seat)]!

/** Whether a seat that has just died gets a reserve. Other dead seats of its side may still wait for theirs. */
export const hasReserve = (dead: Player): boolean => getReserves(dead).length >= game.dead.filter(({ side }) => side === dead.side).length

export const showCounters = (): void => {
  for (const side of ['enemy', 'friend'] as const) {
    if (!_status[`${side}Count`]) {
      _status[`${side}Count`] = ui.create.system('', null, true)
      lib.setPopped(_status[`${side}Count`]!, side === 'friend' ? game.versusHoverFriend : game.versusHoverEnemy)
    }
    _status[`${side}Count`]!.textContent = COUNTER_LABELS[side] + get.cnNumber(_status[`${side}Died`]!.length, true)
  }
}

export const setReserves = (friend: string[], enemy: string[]): void => {
  Object.assign(_status, { friend, enemy, friendDied: [], enemyDied: [] })
  showCounters()
  game.syncState()
}

export const countDeath = (dead: Player): void => {
  _status[`${getSideOf(dead)}Died`]!.push(dead.name)
  showCounters()
  game.syncState()
}

/** Ends the dead seat's events, including its turn. Otherwise, the new character would continue them. */
const endUnfinishedEvents = (seat: Player, cause: GameEvent): void => {
  for (let event: GameEvent | undefined = cause; event && event.name !== 'phaseLoop'; event = event.parent) {
    if (event.player === seat && !event.finished) {
      event._oncancel?.()
      event.finish()
    }
    if (event.name === 'phase') return
  }
}

/** Brings the `source` of an event back as another character. */
export const returnAsCharacter = (event: GameEvent, character: string): void => {
  const seat = event.source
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
  // The parent events are the death, the dying state before it, and the cause of both.
  const cause = event.getParent(3)
  cause.untrigger?.(false, seat)
  if (!_status.connectMode) endUnfinishedEvents(seat, event.getParent(2))
  seat.draw(OPENING_HAND_SIZE)
  game.triggerEnter(seat)
}

/** Revives a dead seat with a reserve character. The character is random, unless `chooserFor` returns a player to ask. */
export const returnAsReserve = (chooserFor: (dead: Player) => Player | undefined): Steps => [
  () => game.delay(),
  ({ event, source: dead }) => {
    const reserves = getReserves(dead)
    const chooser = reserves.length > 1 ? chooserFor(dead) : undefined
    if (chooser)
      chooser
        .chooseButton(['选择替补角色', [reserves, 'character']], true, () => Math.random())
        .set('forceDie', true)
        .set('includeOut', true)
    else event._result = { links: [reserves.randomGet()] } as Result
  },
  ({ event, source: dead, result }) => {
    const [character] = result.links
    getReserves(dead).remove(character)
    returnAsCharacter(event, character)
  },
]
