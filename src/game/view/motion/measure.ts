/** Batches layout reads in the next animation frame. All reads run before the first write, which avoids layout thrashing. */

const pendingReads: (() => () => void)[] = []

const flushReads = (): void => {
  const changes = pendingReads.splice(0).map((measure) => measure())
  for (const change of changes) change()
}

/** Calls `measure` in the next animation frame. `measure` reads the layout, and returns a function that changes the layout. */
export const scheduleMeasurement = (measure: () => () => void): void => {
  if (pendingReads.push(measure) === 1) requestAnimationFrame(flushReads)
}
