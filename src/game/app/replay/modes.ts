/** Replays what only some modes record, such as new bosses and hidden characters. */
import { updateSeatMap, findSeatAt, addSeatHandlers, addTableHandlers } from './handlers.ts'
import { showActionPoints } from './opening.ts'

/** CSS classes that cover the first character, the second one, or both. */
const COVER_CLASSES = [['unseen_v'], ['unseen2_v'], ['unseen_v', 'unseen2_v']]

const addSeat = (position: string, character: string, character2?: string): Player => {
  const seat = ui.create.player()
  seat.dataset.position = position
  seat.init(character, character2)
  game.players.push(seat)
  return seat
}

addSeatHandlers({
  /** Replaces a boss or a minion. The recorded name of a minion begins with "_". */
  bossSwap: (old, character: string) => {
    const isMinion = character.startsWith('_')
    old.delete()
    for (const seats of [game.players, game.dead]) seats.remove(old)
    const seat = addSeat(old.dataset.position!, isMinion ? character.slice(1) : character)
    if (old === game.me) game.swapControl(seat)
    seat.identity = isMinion ? 'zhong' : 'zhu'
    seat.setIdentity()
    if (!isMinion) (game as Game & { boss?: Player }).boss = seat
    ui.arena.append(seat.animate('zoominanim'))
    game.arrangePlayers()
    updateSeatMap()
  },
  hidePlayer: (seat) => seat.hide(),
  deleteHandcards: ({ node }) => {
    for (const row of [node.handcards1, node.handcards2]) row.delete()
  },
  updateActCount: (seat, counts: [number | null, number, number]) => showActionPoints(seat, ...counts),
  showCharacter: (seat, which: number) => seat.classList.remove(...COVER_CLASSES[which]),
  hideCharacter: (seat, which: number) => seat.classList.add(...COVER_CLASSES[which]),
})

addTableHandlers({
  arenaNumber: (count: number) => ui.arena.setNumber(count),
  onSwapControl: () => game.onSwapControl(),
  stoneSwap: ({ name, name2, position, actcount, me }: Record<string, any>) => {
    const seat = addSeat(String(position), name, name2) as Player & { actcount: number }
    seat.classList.add('noidentity')
    seat.actcount = actcount
    showActionPoints(seat, null, actcount, 0)
    ui.arena.append(seat.animate(me ? 'replaceme' : 'replaceenemy'))
    game.arrangePlayers()
    updateSeatMap()
  },
  stonePosition: ([from, to]: [string, string]) => {
    const seat = findSeatAt(from)
    if (!seat) return
    seat.dataset.position = String(to)
    updateSeatMap()
  },
})
