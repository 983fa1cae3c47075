/** The functions to run in the next animation frame, each only once. A hidden page runs them when it is shown again. */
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
