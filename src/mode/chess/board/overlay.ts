/** A canvas that covers the board and scrolls with it. It is empty and not updated while there is nothing to draw. */

declare global {
  interface Ui {
    canvas2: HTMLCanvasElement
    ctx2: CanvasRenderingContext2D
  }
  interface Lib {
    canvasUpdates2: CanvasDrawing[]
  }
  interface Game {
    updateCanvas2(time: number): boolean
  }
}

let running = false

export const overlayMethods = {
  /** Calls `drawing` in every frame until it returns false. Passes the time since the first call. */
  draw2(drawing: CanvasDrawing): void {
    lib.canvasUpdates2.push(drawing)
    if (!running) game.update(game.updateCanvas2)
    running = true
  },
  updateCanvas2(time: number): boolean {
    const { canvas2: canvas, ctx2: pen, chess: board } = ui
    running = lib.canvasUpdates2.length > 0
    // Setting the size also clears the canvas.
    Object.assign(canvas, running ? { width: board.offsetWidth, height: board.offsetHeight } : { width: 0, height: 0 })
    Object.assign(pen, { shadowBlur: 5, shadowColor: 'rgb(0 0 0 / 0.3)', fillStyle: 'white', strokeStyle: 'white', lineWidth: 3 })
    for (const drawing of lib.canvasUpdates2.slice()) {
      pen.save()
      if (drawing(time - (drawing.starttime ??= time), pen) === false) lib.canvasUpdates2.remove(drawing)
      pen.restore()
    }
    return running
  },
}
