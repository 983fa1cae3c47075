/** Layers over the whole window. */
import { define } from '../../base/define.ts'

const DEFAULT_DURATION_MS = 500

const createLayer = (look = ''): HTMLDivElement => {
  const layer = ui.create.div('.popup-container' + look, ui.window)
  return layer.listen(() => {
    _status.clicked = true
  })
}

const createMethods = {
  /** Blocks all presses for a while. */
  templayer(time?: number): void {
    const layer = createLayer()
    setTimeout(() => layer.remove(), Number.isFinite(time) ? time : DEFAULT_DURATION_MS)
  },
  /** Shows another web page until the player closes it. */
  iframe(url: string): void {
    const layer = createLayer('.pageframe')
    ui.create.node('iframe', layer).src = url
    ui.create.div('.menubutton', layer, '关闭', () => layer.remove())
  },
}
define(ui.create, createMethods)

declare global {
  interface Create extends Of<typeof createMethods> {}
}
