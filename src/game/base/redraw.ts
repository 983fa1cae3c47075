/** Functions that draw something in the next animation frame. On a hidden page, they wait until the page is shown again. */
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
