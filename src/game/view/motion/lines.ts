/** Animated lines from an acting seat to its targets. */
import { define } from '../../base/define.ts'
import { prefersReducedMotion } from '../../base/visibility.ts'

declare global {
  type Colour = [red: number, green: number, blue: number] | string
  /** A duration in milliseconds, the name of a colour, or an object with details. */
  type LineSetting = number | string | { opacity?: number; color?: Colour; dashed?: boolean; duration?: number }
}

const LINE_COLOURS: Record<string, [number, number, number]> = {
  fire: [255, 146, 68],
  thunder: [141, 216, 255],
  green: [141, 255, 216],
  drag: [236, 201, 71],
}
const DASH_PATTERN = [8, 2]

const parseSetting = (setting: LineSetting): { duration: number; opacity: number; dashed?: boolean; rgb: string } => {
  const given = typeof setting === 'number' ? { duration: setting } : typeof setting === 'string' ? { color: setting } : setting
  const { duration = lib.config.duration * 2, color = 'white', opacity = 1, dashed } = given
  return { duration, opacity, dashed, rgb: String(typeof color === 'string' ? (LINE_COLOURS[color] ?? [255, 255, 255]) : color) }
}

const lineAnimations = {
  /**
   * Draws a line between two points of the arena, given in pixels or as CSS lengths.
   * With the setting "drag", the line stays. To move an existing line, pass it as `node`.
   */
  linexy(ends: (number | string)[], setting: LineSetting = {}, node?: HTMLDivElement): HTMLDivElement {
    const { duration, opacity, dashed, rgb } = parseSetting(setting)
    const [x1, y1, x2, y2] = ends.map((end) => (typeof end === 'number' ? `${end}px` : end))
    const line = (setting === 'drag' && node) || ui.create.div('.linexy', ui.arena)
    line.css({
      left: x1,
      top: y1,
      width: `hypot(${x2} - ${x1}, ${y2} - ${y1})`,
      rotate: `atan2(${y2} - ${y1}, ${x2} - ${x1})`,
      background: `linear-gradient(to right, transparent, rgba(${rgb},${opacity}) 50%)`,
      mask: dashed ? 'repeating-linear-gradient(to right, black 0 8px, transparent 0 12px)' : '',
    })
    if (setting === 'drag') return line
    // On a board, the line must scroll with the units.
    const { chessContainer: view } = ui
    if (view) view.appendChild(line).style.translate = `${view.scrollLeft}px ${view.scrollTop}px`
    const whole = { scale: '1 1', opacity: 1 }
    const from = { scale: prefersReducedMotion() ? '1 1' : '0 1', opacity: 0 }
    line.animate([from, { ...whole, offset: 1 / 3 }, { ...whole, offset: 2 / 3 }, { ...whole, opacity: 0 }], duration)
    setTimeout(() => line.remove(), duration)
    return line
  },
  /** Like `linexy`, but draws the line on a canvas. With `onBoard`, that is the canvas over the board. */
  _linexy([x1, y1, x2, y2]: number[], setting: LineSetting = {}, onBoard?: unknown): void {
    const { duration, opacity, dashed, rgb } = parseSetting(setting)
    const draw = onBoard && game.draw2 ? game.draw2 : game.draw
    draw((time, pen) => {
      if (time > duration) return false
      const third = duration / 3
      const grown = Math.min(1, time / third)
      const shown = opacity * Math.min(grown, (duration - time) / third)
      pen.strokeStyle = `rgba(${rgb},${shown})`
      pen.lineCap = dashed ? 'butt' : 'round'
      if (dashed) pen.setLineDash(DASH_PATTERN)
      pen.beginPath()
      pen.moveTo(x1, y1)
      pen.lineTo(x1 + (x2 - x1) * grown, y1 + (y2 - y1) * grown)
      pen.stroke()
    })
  },
}
define(game, lineAnimations)

declare global {
  interface Game extends Of<typeof lineAnimations> {
    /** Supplied by the grid modes: draws on the canvas over the board. */
    draw2?(drawing: CanvasDrawing): void
  }
}
