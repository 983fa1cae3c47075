/** Decides whether an animation is worth starting. */

/** If a game starts more animations between two frames, it runs too fast for anybody to watch. */
const MAX_BETWEEN_FRAMES = 50

let frame: unknown
let started = 0

/** Returns false on a hidden page, and when the game runs so fast that no frame would show the animation. */
export const shouldAnimate = (): boolean => {
  if (document.hidden) return false
  const { currentTime } = document.timeline
  if (frame !== currentTime) {
    frame = currentTime
    started = 0
  }
  return ++started <= MAX_BETWEEN_FRAMES
}

const reducedMotion = matchMedia('(prefers-reduced-motion: reduce)')

/** If true, animations that inform the player are still shown, but decorative ones are not. */
export const prefersReducedMotion = (): boolean => reducedMotion.matches
