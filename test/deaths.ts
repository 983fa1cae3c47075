/** Counts the wins of each side in the next game, and the deaths that could have been avoided. */
import { after } from './invariants.ts'

/** Returns whether `seat` believes that `other` is on its side. */
const isFriend = (seat: Player, other: Player): boolean => seat !== other && get.attitude(seat, other) >= 3

/** Returns whether a seat lost 毒 by its own choice, and could have chosen another card. */
const isAvoidable = (seat: Player, spent: GameEvent): boolean => {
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
  // `logv` adds a death to the history bar, while the dead seat still has its cards.
  after(game, 'logv', (_, dead: Player, what) => {
    if (what !== 'die') return
    const { parent, source, card } = _status.event.reason ?? {}
    count('deaths')
    if (parent?.name === 'g_du') count(isAvoidable(dead, parent.getTrigger()) ? 'deaths by 毒, avoidable' : 'deaths by 毒, unavoidable')
    if (source && get.tag(card, 'multineg') && isFriend(source, dead)) count("deaths by a friend's volley")
    const couldSave = (seat: Player): boolean => isFriend(seat, dead) && seat.countCards('h', 'tao') > 0
    if (dead.hp === 0 && game.hasPlayer(couldSave)) count('deaths beside a friend with the 桃 that was missing')
  })
  return counts
}
