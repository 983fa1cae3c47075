/** Batches layout reads in the next animation frame. All reads run before the first write, which avoids layout thrashing. */
const waiting: (() => () => void)[] = []

const run = (): void => {
  const changes = waiting.splice(0).map((measure) => measure())
  for (const change of changes) change()
}

/** `measure` reads the layout, and returns a function that writes. */
export const afterMeasuring = (measure: () => () => void): void => {
  if (waiting.push(measure) === 1) requestAnimationFrame(run)
}
