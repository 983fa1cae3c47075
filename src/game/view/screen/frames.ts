/** The animation frame loop: timed updates, and drawings on the arena's canvas. */
import { define } from '../../base/define.ts'
import { getCachedSize } from './sizes.ts'

declare global {
  interface FrameCallback {
    /** The timestamp of the first frame in which the callback ran. */
    _time?: number
  }
  interface CanvasDrawing {
    (time: number, context: CanvasRenderingContext2D): unknown
    starttime?: number
  }
}

/** Calls `run` for all items, including items that are added meanwhile. Removes an item if `run` returns false for it. */
const runAndFilter = <T>(items: T[], run: (item: T) => unknown): void => {
  for (let i = 0; i < items.length;) {
    if (run(items[i]) === false) items.splice(i, 1)
    else i++
  }
}

const animationLoops = {
  run(time: number): void {
    const { status, updates } = lib
    status.time = time
    runAndFilter(updates, (update) => update(time - (update._time ??= time) - status.delayed))
    if (updates.length) status.frameId = requestAnimationFrame(lib.run)
    else status.time = status.delayed = 0
  },
  updateCanvas(time: number): boolean | void {
    const { status, canvasUpdates } = lib
    if (!canvasUpdates.length) return (status.canvas = false)
    const { canvas, ctx, arena } = ui
    const { width, height } = getCachedSize(arena, () => {}) ?? canvas
    // Setting the size also clears the canvas.
    Object.assign(canvas, { width, height })
    Object.assign(ctx, { shadowBlur: 5, shadowColor: 'rgba(0,0,0,0.3)', strokeStyle: 'white', lineWidth: 3 })
    runAndFilter(canvasUpdates, (draw) => {
      ctx.save()
      const keepsRunning = draw(time - (draw.starttime ??= time), ctx)
      ctx.restore()
      return keepsRunning
    })
  },
}

const frameFunctions = {
  /** Calls a function on every animation frame until it returns false. Passes the milliseconds since the first call. */
  update(update: FrameCallback): FrameCallback {
    lib.updates.push(update)
    if (lib.updates.length === 1) lib.status.frameId = requestAnimationFrame(lib.run)
    return update
  },
  unupdate(update: FrameCallback): void {
    lib.updates.remove(update)
  },
  stop(): void {
    cancelAnimationFrame(lib.status.frameId)
  },
  /** Resumes the animation loop after `stop`. The times that callbacks receive do not include the pause. */
  run(): void {
    const { status } = lib
    if (!lib.updates.length) return
    cancelAnimationFrame(status.frameId)
    status.frameId = requestAnimationFrame((time) => {
      if (status.time) status.delayed += time - status.time
      status.frameId = requestAnimationFrame(lib.run)
    })
  },
  /** Registers a drawing on the arena's canvas, which is cleared on every frame. */
  draw(drawing: CanvasDrawing): void {
    lib.canvasUpdates.push(drawing)
    if (lib.status.canvas) return
    lib.status.canvas = true
    game.update(lib.updateCanvas)
  },
}
define(lib, animationLoops)
define(game, frameFunctions)

declare global {
  interface Lib extends Of<typeof animationLoops> {}
  interface Game extends Of<typeof frameFunctions> {}
}
