/** Draws changes in the next animation frame, and each only once. A hidden page has no frames: it is drawn when it is shown again. */
const pending = new Set<() => void>()

const drawAll = (): void => {
  const drawings = [...pending]
  pending.clear()
  for (const draw of drawings) draw()
}

export const inNextFrame = (draw: () => void): void => {
  if (!pending.size) requestAnimationFrame(drawAll)
  pending.add(draw)
}
