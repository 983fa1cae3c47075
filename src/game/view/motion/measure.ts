/** Waits with the next frame, which lays the page out anyway. All measure before one changes anything, or the page would be laid out twice. */
const waiting: (() => () => void)[] = []

const run = (): void => {
  const changes = waiting.splice(0).map((measure) => measure())
  for (const change of changes) change()
}

/** `measure` answers what is to be done with the result. */
export const afterMeasuring = (measure: () => () => void): void => {
  if (waiting.push(measure) === 1) requestAnimationFrame(run)
}
