/** Lines that show who acts on whom: they grow, hold and fade. */
import { define } from '../define.ts'

declare global {
  type Colour = [red: number, green: number, blue: number] | string
  /** A time in milliseconds, a colour by its name, or both and more. */
  type LineSetting = number | string | { opacity?: number; color?: Colour; dashed?: boolean; duration?: number }
}

const COLOURS: Record<string, [number, number, number]> = {
  fire: [255, 146, 68],
  thunder: [141, 216, 255],
  green: [141, 255, 216],
}

const lines = {
  /** Draws a line between two points of the arena. */
  linexy([x1, y1, x2, y2]: number[], setting: LineSetting = {}): HTMLDivElement {
    const given = typeof setting === 'number' ? { duration: setting } : typeof setting === 'string' ? { color: setting } : setting
    const { duration = lib.config.duration * 2, color = 'white', opacity = 1 } = given
    const [red, green, blue] = typeof color === 'string' ? (COLOURS[color] ?? [255, 255, 255]) : color
    const line = ui.create.div('.linexy', ui.arena, {
      left: x1 + 'px',
      top: y1 + 'px',
      width: Math.hypot(x2 - x1, y2 - y1) + 'px',
      rotate: Math.atan2(y2 - y1, x2 - x1) + 'rad',
      background: `linear-gradient(to right, transparent, rgba(${red},${green},${blue},${opacity}) 50%)`,
    })
    line.animate([{ scale: '0 1', opacity: 0 }, { offset: 1 / 3 }, { offset: 2 / 3 }, { opacity: 0 }], duration)
    setTimeout(() => line.remove(), duration)
    return line
  },
}
define(game, lines)

type Lines = typeof lines
declare global {
  interface Game extends Lines {}
}
