/** The AI's attitudes towards other seats. While a seat is hidden, the AI partly guesses its side. */
import { getKingdom, getLargestKingdomSize, getOwnSide } from './kingdoms.ts'

declare global {
  interface Get {
    /** The attitude towards a whole side. `bias` depends on the difficulty. */
    realAttitude(from: Player, side: string, bias: number): number
  }
}

/** Limits of `ai.shown`, which estimates how much the actions of a seat have revealed about its side. */
const MAX_EXPOSURE = 0.95
const MIN_EXPOSURE = -0.5

const getSideStrength = (side: string): number => (side === 'ye' ? 1 : get.population(side))

/** Returns the side that the AI assumes for a seat. Hidden seats of a very large kingdom count as careerists. */
const guessSide = ({ identity, name1 }: Player): string => {
  if (identity !== 'unknown') return identity
  const kingdom = getKingdom(name1!)
  return get.population(kingdom) >= get.population() - 2 ? 'ye' : kingdom
}

/** Returns the attitude towards a seat that has revealed little. It is mostly random, but leans towards the real attitude. */
const guessAttitude = (from: Player, exposure: number, real: number, bias: number): number => {
  const random = Math.random()
  if (!exposure) {
    const hiddenCount = game.players.filter((seat) => seat !== from && seat.identity === 'unknown').length
    return hiddenCount >= game.players.length / 2 && real >= 0 ? 0 : Math.min(0, random - 0.5) + bias
  }
  const clear = exposure >= 0.2
  if (real > 2) return Math.max(0, random - (clear ? 0.5 : 0.7)) + bias
  if (real >= 0) return clear ? 0 : Math.min(0, random - 0.3) + bias
  return Math.min(0, random - (clear ? 0.7 : 0.5)) + bias
}

/** Returns how much an action on this target reveals about the user. Zero if the side of the target is unknown. */
const getRevealWeight = ({ ai: { shown = 0 } }: Player): number => {
  const known = Math.abs(shown)
  if (known < 0.4) return known < 0.2 ? 0 : 0.5
  return known < 0.6 ? 0.8 : 1
}

/** Returns how much the use of a card or skill adds to the user's `ai.shown`. */
const getExposure = (user: Player, targets: Player[], item: any): number => {
  const { name, source } = _status.event
  let exposure = get.info(item)?.ai?.expose ?? 0
  if (exposure && name === '_wuxie') exposure = source?.ai.shown ? 0.2 : 0
  const effect = targets.filter(getRevealWeight).reduce((sum, target) => sum + get.effect(target, item, user) * getRevealWeight(target), 0)
  if (effect <= 0 || (targets.length === 1 && targets[0] === user)) return exposure
  return exposure + (targets.length > 1 ? 0.1 : 0.2) * (effect < 1 ? 0.5 : 1)
}

export default {
  get: {
    rawAttitude(from: Player, to: Player): number {
      const hidden = to.identity === 'unknown'
      const spied = from.storage.zhibi?.includes(to)
      if (hidden && from !== to && game.players.length === 2) return -5
      if (hidden && !spied && from === _status.currentPhase && from.ai.tempIgnore?.includes(to)) return 0
      const bias = to === game.me ? (2 - get.difficulty()) * 1.5 : 0
      if (from.isFriendOf(to)) return 5 + bias
      if (from.sameIdentityAs!(to)) return 4 + bias
      const real = get.realAttitude(from, guessSide(to), bias)
      const { shown: exposure = 0 } = to.ai
      if (spied) return real
      return exposure >= 0.5 ? real * exposure : guessAttitude(from, exposure, real, bias)
    },
    realAttitude(from, side, bias) {
      if (side !== 'ye' && getOwnSide(from) === side) return 4 + bias
      const largest = getLargestKingdomSize()
      if (largest <= 1) return -3
      const ours = getSideStrength(from.identity === 'unknown' ? getKingdom(from.name1!) : from.identity)
      const theirs = getSideStrength(side)
      if (theirs === largest) return -5
      if (ours === largest) return -2 - get.population(side)
      // Small kingdoms do not fight each other while the largest one threatens them all.
      if (largest >= game.players.length / 2) return theirs <= ours ? 0.5 : 0
      return theirs < largest - 1 ? 0 : -0.5
    },
  },
  element: {
    player: {
      logAi(targets, item) {
        const { shown = 0 } = this.ai
        if (shown === 1 || this.isMad()) return
        const exposure = shown + (typeof targets === 'number' ? targets : getExposure(this, targets, item))
        this.ai.shown = Math.max(MIN_EXPOSURE, Math.min(MAX_EXPOSURE, exposure))
      },
    },
  },
} satisfies Partial<ModeModule>
