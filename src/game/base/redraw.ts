/** Draws changes in the next animation frame, and each only once. A hidden page has no frames: it is drawn when it is shown again. */
const pendingDrawings = new Set<() => void>()

const drawPending = (): void => {
  const drawings = [...pendingDrawings]
  pendingDrawings.clear()
  for (const draw of drawings) draw()
}

export const drawInNextFrame = (draw: () => void): void => {
  if (!pendingDrawings.size) requestAnimationFrame(drawPending)
  pendingDrawings.add(draw)
}
