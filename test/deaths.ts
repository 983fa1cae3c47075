/** Counts who wins the next game, and the deaths that the dead or their friends could have avoided. */
import { after } from './invariants.ts'

/** Whether one seat knows that another is on its side. */
const isFriend = (seat: Player, other: Player): boolean => seat !== other && get.attitude(seat, other) >= 3

/** Whether a seat spent 毒 by its own choice, and could have chosen otherwise. */
const choseIt = (seat: Player, spent: GameEvent): boolean => {
  const { name, player, forced, position, filterCard } = spent.name === 'discard' ? spent.parent! : spent
  if (player !== seat || !/^(choose|use|respond)/.test(name)) return false
  return !forced || seat.hasCard((card) => card.name !== 'du' && filterCard(card, seat), position)
}

export const countDeaths = (): Record<string, number> => {
  const counts: Record<string, number> = {}
  const count = (what: string): void => void (counts[what] = (counts[what] ?? 0) + 1)

  after(game, 'over', () => {
    const winners = [...game.players, ...game.dead].filter((seat) => game.checkOnlineResult?.(seat))
    for (const side of new Set(winners.map(({ identity }) => identity))) count(`won by ${side}`)
  })
  // The history bar hears of a death while the seat still holds its cards.
  after(game, 'logv', (_, dead: Player, what) => {
    if (what !== 'die') return
    const { parent, source, card } = _status.event.reason ?? {}
    count('deaths')
    if (parent?.name === 'g_du') count(choseIt(dead, parent.getTrigger()) ? 'deaths by 毒, avoidable' : 'deaths by 毒, unavoidable')
    if (source && get.tag(card, 'multineg') && isFriend(source, dead)) count("deaths by a friend's volley")
    const couldSave = (seat: Player): boolean => isFriend(seat, dead) && seat.countCards('h', 'tao') > 0
    if (dead.hp === 0 && game.hasPlayer(couldSave)) count('deaths beside a friend with the 桃 that was missing')
  })
  return counts
}
