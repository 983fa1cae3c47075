/** Counts the wins of each side in the next game, and the deaths that could have been avoided. */
import { callAfter } from './invariants.ts'

/** Returns whether `seat` believes that `other` is on its side. */
const isFriend = (seat: Player, other: Player): boolean => seat !== other && get.attitude(seat, other) >= 3

/** Returns whether a seat chose to lose the card 毒 (poison), although it could have chosen another card. */
const couldHaveKeptPoison = (seat: Player, lossEvent: GameEvent): boolean => {
  const { name, player, forced, position, filterCard } = lossEvent.name === 'discard' ? lossEvent.parent! : lossEvent
  if (player !== seat || !/^(choose|use|respond)/.test(name)) return false
  return !forced || seat.hasCard((card) => card.name !== 'du' && filterCard(card, seat), position)
}

export const countDeaths = (): Record<string, number> => {
  const counts: Record<string, number> = {}
  const countOutcome = (outcome: string): void => void (counts[outcome] = (counts[outcome] ?? 0) + 1)

  callAfter(game, 'over', () => {
    const winners = [...game.players, ...game.dead].filter((seat) => game.checkOnlineResult?.(seat))
    for (const side of new Set(winners.map(({ identity }) => identity))) countOutcome(`won by ${side}`)
  })
  // The game calls `logv` for each death, while the dead seat still has its cards.
  callAfter(game, 'logv', (_, dead: Player, what) => {
    if (what !== 'die') return
    const { parent, source, card } = _status.event.reason ?? {}
    countOutcome('deaths')
    if (parent?.name === 'g_du')
      countOutcome(couldHaveKeptPoison(dead, parent.getTrigger()) ? 'deaths by 毒, avoidable' : 'deaths by 毒, unavoidable')
    if (source && get.tag(card, 'multineg') && isFriend(source, dead)) countOutcome("deaths by a friend's volley")
    const couldSave = (seat: Player): boolean => isFriend(seat, dead) && seat.countCards('h', 'tao') > 0
    if (dead.hp === 0 && game.hasPlayer(couldSave)) countOutcome('deaths that a friend could have prevented with 桃')
  })
  return counts
}
