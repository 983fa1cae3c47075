/** Decides whether an animation is worth starting. */

/** If a game starts more animations between two frames, it runs too fast for anybody to watch. */
const MAX_ANIMATIONS_PER_FRAME = 50

let lastFrameTime: unknown
let animationsInFrame = 0

/** Returns false on a hidden page, and when the game runs so fast that no frame would show the animation. */
export const shouldAnimate = (): boolean => {
  if (document.hidden) return false
  const { currentTime } = document.timeline
  if (lastFrameTime !== currentTime) {
    lastFrameTime = currentTime
    animationsInFrame = 0
  }
  return ++animationsInFrame <= MAX_ANIMATIONS_PER_FRAME
}

const reducedMotion = matchMedia('(prefers-reduced-motion: reduce)')

/** If true, animations that inform the player are still shown, but decorative ones are not. */
export const prefersReducedMotion = (): boolean => reducedMotion.matches
