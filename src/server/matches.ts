/** 约战: the matches that people have announced, and who says that they will come. */
import type { Match } from '../game/base/protocol.ts'

const MAX = { matches: 20, own: 3, members: 100 }
/** Milliseconds. */
const WEEK = 7 * 24 * 3_600_000

export const createMatches = () => {
  let matches: Match[] = []
  /** The address from which each was announced. */
  const origins = new WeakMap<Match, string | undefined>()

  const coming = (): Match[] => (matches = matches.filter(({ utc }) => utc > Date.now()))

  /** Nobody keeps the others out by filling the list: of an address that has more than half of it the newest match gives way. */
  const surplusFor = (address?: string): Match | undefined =>
    matches.find((match) => {
      const origin = origins.get(match)
      return origin !== address && matches.filter((other) => origins.get(other) === origin).length > MAX.matches / 2
    })

  return {
    coming,
    names: (key: string): boolean => matches.some(({ creator, members }) => creator === key || members.includes(key)),
    /** Answers why it cannot be, if so. */
    announce(match: Match, address?: string): 'total' | 'time' | undefined {
      const own = coming().filter(({ creator, members }) => creator === match.creator && members.includes(creator))
      const surplus = matches.length < MAX.matches ? undefined : surplusFor(address)
      if (own.length >= MAX.own || (matches.length >= MAX.matches && !surplus)) return 'total'
      if (match.utc <= Date.now() || match.utc > Date.now() + WEEK) return 'time'
      origins.set(match, address)
      matches = [match, ...matches.filter((other) => other !== surplus)]
    },
    /** False when there is no such match. Without anybody who comes there is none either. */
    answer(id: unknown, key: string, kind: unknown): boolean {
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
