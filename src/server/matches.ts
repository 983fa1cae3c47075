/** 约战: the matches that players have announced, and who has joined them. */
import type { Match } from '../game/base/protocol.ts'

const MAX = { matches: 20, perCreator: 3, members: 100 }
const WEEK_MS = 7 * 24 * 3_600_000

export const createMatches = () => {
  let matches: Match[] = []
  /** The IP address from which each match was announced. */
  const origins = new WeakMap<Match, string | undefined>()

  const listUpcoming = (): Match[] => (matches = matches.filter(({ utc }) => utc > Date.now()))

  /** If more than half of the matches come from one other IP address, returns the newest of them. */
  const findReplaceable = (address?: string): Match | undefined =>
    matches.find((match) => {
      const origin = origins.get(match)
      return origin !== address && matches.filter((other) => origins.get(other) === origin).length > MAX.matches / 2
    })

  return {
    listUpcoming,
    hasPlayer: (key: string): boolean => matches.some(({ creator, members }) => creator === key || members.includes(key)),
    /** Adds a match to the list. Returns why the match is rejected, or undefined if it was added. */
    announce(match: Match, address?: string): 'total' | 'time' | undefined {
      const ownMatches = listUpcoming().filter(({ creator, members }) => creator === match.creator && members.includes(creator))
      const replaced = matches.length < MAX.matches ? undefined : findReplaceable(address)
      if (ownMatches.length >= MAX.perCreator || (matches.length >= MAX.matches && !replaced)) return 'total'
      if (match.utc <= Date.now() || match.utc > Date.now() + WEEK_MS) return 'time'
      origins.set(match, address)
      matches = [match, ...matches.filter((other) => other !== replaced)]
    },
    /** Joins or leaves a match. Returns false if the match does not exist. A match without members is deleted. */
    joinOrLeave(id: unknown, key: string, kind: unknown): boolean {
      const match = matches.find((match) => match.id === id)
      if (!match) return false
      const { members } = match
      if (kind === 'join' && !members.includes(key) && members.length < MAX.members) members.push(key)
      if (kind === 'leave') match.members = members.filter((member) => member !== key)
      matches = matches.filter(({ members }) => members.length)
      return true
    },
  }
}
