/** The two sides: their seats and badges, and what a death means in most sub-modes. */

declare global {
  interface Game {
    /** The seats of the local player's side. */
    friend?: Player[]
    /** The seats of the other side. */
    enemy?: Player[]
    friendZhu?: Player
    enemyZhu?: Player
  }
  interface Status {
    /** The seat whose death lost the game for its side. */
    beaten?: Player
  }
}

export const flipCoin = (): boolean => Math.random() < 0.5
export const isOnOurSide = (seat: Player): boolean => seat.side === game.me.side
export const listLiving = (side: unknown): Player[] => game.players.filter((seat) => seat.side === side)

/** Returns the living seats in the order of play, beginning with `first`. */
export const listSeatsFrom = (first: Player): Player[] => {
  const seats = [first]
  for (let seat = first.next; seat !== first; seat = seat.next) seats.push(seat)
  return seats
}

export const showBadge = ({ node: { identity: badge } }: Player, text: string, colour: string): void => {
  badge.firstElementChild!.textContent = text
  badge.dataset.color = colour
}

export const getSideColour = (side: unknown): string => lib.translate[side + 'Color']

/** Shows on a seat's badge whether it is a leader (帅 or 将, depending on the side) or a follower (兵 or 卒). */
export const showRank = (seat: Player): void =>
  showBadge(seat, lib.translate[seat.side + (seat.identity === 'zhu' ? 'Zhu' : 'Zhong')], getSideColour(seat.side))

/** Shows on all badges who is on the local player's side (友), and who is an enemy (敌). */
export const showSideBadges = (): void => {
  for (const seat of [...game.players, ...game.dead]) showBadge(seat, isOnOurSide(seat) ? '友' : '敌', seat.side + 'zhu')
}

/** Numbers the seats in the order of play. Seats with a character show no number. */
export const numberSeats = (first = _status.firstAct!): void =>
  listSeatsFrom(first).forEach((seat, place) => {
    if (seat.name) return
    seat.node.name_seat ??= ui.create.div('.name.name_seat', seat)
    seat.node.name_seat.innerHTML = get.verticalStr(get.cnNumber(place + 1, true) + '号位')
  })

export const setCharacters = (seat: Player, character: string, character2?: string): void => {
  seat.init(character, character2)
  seat.node.name_seat?.remove()
  delete seat.node.name_seat
}

export const strengthenLeader = (leader: Player): void => {
  leader.hp++
  leader.maxHp++
  leader.update()
}

/** Ends the game with a defeat of the dead seat's side. */
export const loseGame = (dead: Player): void => {
  _status.beaten = dead
  game.over(!isOnOurSide(dead))
}

export const discardAll = (seat: Player): void => {
  const cards = seat.getCards('he')
  if (cards.length) seat.discard(cards)
}

export default {
  translate: {
    zhu: '主',
    zhong: '忠',
    truezhu: '帅',
    falsezhu: '将',
    trueZhu: '帅',
    falseZhu: '将',
    trueZhong: '兵',
    falseZhong: '卒',
    trueColor: 'zhu',
    falseColor: 'wei',
  },
} satisfies Partial<ModeModule>
