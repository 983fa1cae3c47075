/** Shared by all effects: a canvas of the size of the window, its animation loop, and the position of the pointer. */

export interface Spot {
  x: number
  y: number
}

/** Prepares a canvas, and returns the function that draws a frame. */
export type Effect = (canvas: HTMLCanvasElement) => (pen: CanvasRenderingContext2D) => void

export const randomBetween = (least: number, most: number): number => least + Math.random() * (most - least)

/** Draws a disc with a gradient. `opacities` has the values at the centre, halfway and at the edge. */
export const drawGlow = (pen: CanvasRenderingContext2D, { x, y }: Spot, radius: number, rgb: string, opacities: number[]): void => {
  const fill = (pen.fillStyle = pen.createRadialGradient(x, y, 0, x, y, radius))
  opacities.forEach((opacity, stop) => fill.addColorStop(stop / 2, `rgba(${rgb},${opacity})`))
  pen.beginPath()
  pen.arc(x, y, radius, 0, 2 * Math.PI)
  pen.fill()
}

/** Tracks the pointer without preventing any events. */
export const watchPointer = (): { at?: Spot; down?: boolean } => {
  const pointer: ReturnType<typeof watchPointer> = {}
  const listenToPointer = (types: string[], down?: boolean): void => {
    const updatePointer = (event: Event): void => {
      const { clientX, clientY } = (event as TouchEvent).touches?.[0] ?? (event as MouseEvent)
      if (clientX !== undefined) pointer.at = { x: clientX / game.documentZoom, y: clientY / game.documentZoom }
      pointer.down = down ?? pointer.down
    }
    for (const type of types) window.addEventListener(type, updatePointer, { passive: true, capture: true })
  }
  listenToPointer(['mousemove', 'touchmove'])
  listenToPointer(['mousedown', 'touchstart'], true)
  listenToPointer(['mouseup', 'touchend', 'touchcancel'], false)
  return pointer
}

/** Returns methods to start and stop an effect. The effect continues where it stopped, unless `restart` is set. */
export const createControls = (item: { running?: boolean }, effect: Effect, { restart = false } = {}) => {
  let canvas: HTMLCanvasElement | undefined
  let step: ReturnType<Effect>
  let frame = 0
  /** Resizes the canvas, which also clears it. */
  const resizeCanvas = (): void => {
    if (canvas) Object.assign(canvas, { width: ui.window.offsetWidth, height: ui.window.offsetHeight })
  }
  const drawNextFrame = (): void => {
    cancelAnimationFrame(frame)
    if (!item.running) return resizeCanvas()
    frame = requestAnimationFrame(drawNextFrame)
    step(canvas!.getContext('2d')!)
  }
  return {
    loop: drawNextFrame,
    start: (): void => {
      if (item.running) return
      item.running = true
      if (!canvas) {
        canvas = ui.create.node('canvas.fun', ui.window) as HTMLCanvasElement
        lib.onresize.add(resizeCanvas)
        resizeCanvas()
        step = effect(canvas)
      }
      drawNextFrame()
    },
    stop: (): void => {
      item.running = false
      if (!restart) return
      canvas?.remove()
      canvas = undefined
    },
  }
}
