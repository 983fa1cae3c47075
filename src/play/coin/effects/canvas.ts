/** What all effects share: a canvas as large as the window, one loop of frames, and where the pointer is. */
export interface Spot {
  x: number
  y: number
}

/** Sets an effect up on its canvas, and answers what it does in a frame. */
export type Effect = (canvas: HTMLCanvasElement) => (pen: CanvasRenderingContext2D) => void

export const between = (least: number, most: number): number => least + Math.random() * (most - least)

/** A disc whose colour fades from the middle outwards: the opacities there, half way and at the edge. */
export const glow = (pen: CanvasRenderingContext2D, { x, y }: Spot, radius: number, rgb: string, opacities: number[]): void => {
  const fill = (pen.fillStyle = pen.createRadialGradient(x, y, 0, x, y, radius))
  opacities.forEach((opacity, stop) => fill.addColorStop(stop / 2, `rgba(${rgb},${opacity})`))
  pen.beginPath()
  pen.arc(x, y, radius, 0, 2 * Math.PI)
  pen.fill()
}

/** Only listens: every press still reaches what it was meant for. */
export const watchPointer = (): { at?: Spot; down?: boolean } => {
  const pointer: ReturnType<typeof watchPointer> = {}
  const listen = (types: string[], down?: boolean): void => {
    const hear = (event: Event): void => {
      const { clientX, clientY } = (event as TouchEvent).touches?.[0] ?? (event as MouseEvent)
      if (clientX !== undefined) pointer.at = { x: clientX / game.documentZoom, y: clientY / game.documentZoom }
      pointer.down = down ?? pointer.down
    }
    for (const type of types) window.addEventListener(type, hear, { passive: true, capture: true })
  }
  listen(['mousemove', 'touchmove'])
  listen(['mousedown', 'touchstart'], true)
  listen(['mouseup', 'touchend', 'touchcancel'], false)
  return pointer
}

/** A stopped effect goes on where it was, unless it begins `anew` each time. */
export const onCanvas = (ware: { running?: boolean }, effect: Effect, { anew = false } = {}) => {
  let canvas: HTMLCanvasElement | undefined
  let step: ReturnType<Effect> | undefined
  let frame = 0
  /** That clears it, too. */
  const fit = (): void => void Object.assign(canvas!, { width: ui.window.offsetWidth, height: ui.window.offsetHeight })
  const loop = (): void => {
    frame = requestAnimationFrame(loop)
    step!(canvas!.getContext('2d')!)
  }
  return {
    start: (): void => {
      if (ware.running) return
      ware.running = true
      canvas ??= ui.create.node('canvas.fun') as HTMLCanvasElement
      ui.window.append(canvas)
      lib.onresize.add(fit)
      fit()
      if (anew || !step) step = effect(canvas)
      loop()
    },
    stop: (): void => {
      ware.running = false
      cancelAnimationFrame(frame)
      lib.onresize.remove(fit)
      canvas?.remove()
    },
  }
}
