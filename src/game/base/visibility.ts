/** Whether anybody can see what begins to move now. */

/** More than this never begins between two frames of a game that somebody watches. */
const MAX_BETWEEN_FRAMES = 50

let frame: unknown
let begun = 0

/** False in a hidden page, and when a whole game runs between two frames: what no frame shows is not worth a node. */
export const shouldAnimate = (): boolean => {
  if (document.hidden) return false
  const { currentTime } = document.timeline
  if (frame !== currentTime) {
    frame = currentTime
    begun = 0
  }
  return ++begun <= MAX_BETWEEN_FRAMES
}

const wish = matchMedia('(prefers-reduced-motion: reduce)')

/** The person wants little to move: what tells something shows, what only shines and shakes does not. */
export const prefersReducedMotion = (): boolean => wish.matches
