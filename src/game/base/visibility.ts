/** Decides whether an animation is worth starting. */

/** Maximum animations between two frames. If a game starts more, it runs too fast for anybody to watch. */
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

const reducedMotionQuery = matchMedia('(prefers-reduced-motion: reduce)')

/** Whether the player prefers reduced motion. If so, only animations that inform the player are shown. */
export const prefersReducedMotion = (): boolean => reducedMotionQuery.matches
