/** Guesses roles from what seats do, for the AI and for the marks on the badges. */

declare global {
  interface Seat {
    /** Whether the local player knows that this seat is a rebel. */
    fanfixed?: boolean
  }
}

/** Limits of `ai.shown`, which estimates how much the actions of a seat have revealed about its side. */
const MAX_EXPOSURE = 0.95
const MIN_EXPOSURE = -0.5

/** Returns how much an action on this target reveals about the user. Zero if the side of the target is unknown. */
const getRevealWeight = ({ identity, ai: { shown = 0 } }: Player): number => {
  const known = Math.abs(shown)
  if (known < 0.2 || identity === 'nei') return 0
  if (known < 0.4) return 0.5
  return known < 0.6 ? 0.8 : 1
}

const sumWeighted = (targets: Player[], effect: (target: Player) => number): number =>
  targets.reduce((sum, target) => {
    const weight = getRevealWeight(target)
    return weight ? sum + effect(target) * weight : sum
  }, 0)

/** Returns how much the use of a card or skill adds to the user's `ai.shown`. */
const getExposure = (user: Player, targets: Player[], item: any): number => {
  const { event } = _status
  const expose = get.info(item)?.ai?.expose
  let exposure = 0
  if (expose && event.name !== '_wuxie') exposure = expose
  else if (expose && event.source?.ai.shown) exposure = 0.2

  let effect = sumWeighted(targets, (target) => get.effect(target, item, user))
  if (user.identity === 'zhong')
    for (const target of targets) if (target !== user && !target.ai.shown && !get.effect(target, item, user)) effect += 0.1
  const targetExposure = targets.length > 1 ? 0.1 : targets.length && targets[0] !== user ? 0.2 : 0
  if (effect > 0) return exposure + targetExposure * (effect < 1 ? 0.5 : 1)
  // Only the local player can deceive the AI by acting against their own side.
  return effect < 0 && user === game.me && user.identity !== 'nei' ? exposure - targetExposure : exposure
}

/** Returns which side an action seems to help: above 0 the lord's side, below 0 the rebels. */
const getHelpedSide = (user: Player, targets: Player[], item: any): number => {
  if (targets.length === 1 && targets[0] === user) return 0
  if (user.identity !== 'nei') return user.ai.shown! > 0 ? (user.identity === 'fan' ? -1 : 1) : 0
  const lord = game.zhu?.isZhu ? game.zhu : (game.zhong ?? game.zhu)
  return sumWeighted(targets, (target) => get.effect(target, item, user, lord))
}

/** Updates the guessed role. Returns the role to mark on the badge, or undefined if the badge stays as it is. */
const updateGuess = (user: Player, side: number): string | undefined => {
  const { identity } = user
  const { identity_mark: last } = user.ai
  if (!side || last === 'finished' || (side < 0 && !get.population('fan'))) return undefined
  const role = side > 0 ? 'zhong' : 'fan'
  const betrayed = identity === 'nei' && last !== undefined && last !== role
  user.ai.identity_mark = identity !== 'nei' || betrayed ? 'finished' : role
  return betrayed ? identity : role
}

export default {
  element: {
    player: {
      logAi(targets, item) {
        if (this.ai.shown === 1 || this.isMad()) return
        const seats = typeof targets === 'number' ? [] : targets
        let exposure = this.ai.shown ?? 0
        exposure += typeof targets === 'number' ? targets : getExposure(this, seats, item)
        if (this !== game.me) exposure *= 2
        this.ai.shown = Math.max(MIN_EXPOSURE, Math.min(MAX_EXPOSURE, exposure))

        const showsMarks =
          !_status.connectMode && this !== game.me && get.config('auto_mark_identity') && this.ai.identity_mark !== 'finished'
        if (showsMarks) this.closeGuesses()
        // If no marks are shown, only the AI needs a guess, and only about renegades.
        if (!showsMarks && this.identity !== 'nei') return
        const role = updateGuess(this, getHelpedSide(this, seats, item))
        if (showsMarks && role) this.setIdentity(role)
      },
    },
  },
  game: {
    getIdentityList(player) {
      if (player.identityShown || player === game.me || (_status.mode === 'zhong' && player.fanfixed)) return undefined
      const lordIsHidden = _status.mode === 'zhong' && !game.zhu?.isZhu
      const roles = ['fan', 'zhong', 'nei', ...(lordIsHidden ? ['zhu'] : []), 'cai']
      return Object.fromEntries(roles.map((role) => [role, lib.translate[role]]))
    },
    getIdentityList2(list) {
      for (const role in list) list[role] = role === 'cai' ? '未知' : lib.translate[role + '2']
    },
  },
} satisfies Partial<ModeModule>
