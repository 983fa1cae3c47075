/**
 * What has changed on the table is drawn in the next frame, once however often it changed. A hidden page has no frames: it is drawn when somebody looks at
 * it again.
 */
const waiting = new Set<() => void>()

const drawAll = (): void => {
  const drawings = [...waiting]
  waiting.clear()
  for (const draw of drawings) draw()
}

export const inNextFrame = (draw: () => void): void => {
  if (!waiting.size) requestAnimationFrame(drawAll)
  waiting.add(draw)
}
