/** Draws with brush and ink: strokes and outlines of varying width, and wet ink. */
import { withOpacity, INK } from './colours.ts'
import type { Random } from './random.ts'

export type Canvas = CanvasRenderingContext2D
export type Point = [x: number, y: number]
export const TURN = Math.PI * 2

/** Returns a smooth line through the points, with a step every few pixels. */
function smoothLine(points: Point[], closed = false): Point[] {
  const line: Point[] = []
  const count = points.length
  const getPoint = (i: number) => (closed ? points[(i + count) % count] : points[Math.max(0, Math.min(count - 1, i))])
  for (let i = 0; i < (closed ? count : count - 1); i++) {
    const [ax, ay] = getPoint(i - 1)
    const [bx, by] = getPoint(i)
    const [cx, cy] = getPoint(i + 1)
    const [dx, dy] = getPoint(i + 2)
    const steps = Math.max(2, Math.min(12, Math.ceil((Math.abs(cx - bx) + Math.abs(cy - by)) / 5)))
    for (let step = 0; step < steps; step++) {
      const t = step / steps
      const [t2, t3] = [t * t, t * t * t]
      line.push([
        0.5 * (2 * bx + (cx - ax) * t + (2 * ax - 5 * bx + 4 * cx - dx) * t2 + (3 * bx - ax - 3 * cx + dx) * t3),
        0.5 * (2 * by + (cy - ay) * t + (2 * ay - 5 * by + 4 * cy - dy) * t2 + (3 * by - ay - 3 * cy + dy) * t3),
      ])
    }
  }
  if (!closed) line.push(points[count - 1])
  return line
}

function createPath(line: Point[], path = new Path2D()) {
  line.forEach(([x, y], i) => (i ? path.lineTo(x, y) : path.moveTo(x, y)))
  path.closePath()
  return path
}

export interface StrokeOptions {
  colour?: string
  /** The width at the beginning of the stroke, as a share of its full width. */
  head?: number
  /** The width at the end of the stroke, as a share of its full width. */
  tail?: number
  /** The position of the widest point: 0 is the beginning of the stroke, 1 its end. */
  peak?: number
}

/** Draws a brush stroke. */
export function stroke(canvas: Canvas, points: Point[], width: number, { colour = INK, head = 0.35, tail = 0.05, peak = 0.4 }: StrokeOptions = {}) {
  const line = smoothLine(points)
  const last = line.length - 1
  const left: Point[] = []
  const right: Point[] = []
  line.forEach(([x, y], i) => {
    const t = i / last
    const [ax, ay] = line[Math.max(0, i - 1)]
    const [bx, by] = line[Math.min(last, i + 1)]
    const length = Math.hypot(bx - ax, by - ay) || 1
    const swell =
      t < peak
        ? head + (1 - head) * Math.sin(((t / peak) * Math.PI) / 2)
        : tail + (1 - tail) * Math.cos((((t - peak) / (1 - peak)) * Math.PI) / 2)
    const [nx, ny] = [((by - ay) / length) * ((width * swell) / 2), ((bx - ax) / length) * ((width * swell) / 2)]
    left.push([x - nx, y + ny])
    right.push([x + nx, y - ny])
  })
  canvas.fillStyle = colour
  canvas.fill(createPath([...left, ...right.reverse()]))
}

/** Draws the outline of an area. The width of the line depends on its direction, as with a slanted pen. */
function drawOutline(canvas: Canvas, line: Point[], width: number, colour: string) {
  const count = line.length
  const outer: Point[] = []
  const inner: Point[] = []
  for (let i = 0; i <= count; i++) {
    const [ax, ay] = line[(i + count - 1) % count]
    const [bx, by] = line[(i + 1) % count]
    const angle = Math.atan2(by - ay, bx - ax)
    const half = (width / 2) * (0.62 + 0.5 * Math.abs(Math.sin(angle - 0.5)))
    const [x, y] = line[i % count]
    outer.push([x - Math.sin(angle) * half, y + Math.cos(angle) * half])
    inner.push([x + Math.sin(angle) * half, y - Math.cos(angle) * half])
  }
  canvas.fillStyle = colour
  canvas.fill(createPath([...outer, ...inner.reverse()]))
}

export interface AreaOptions {
  fill?: string | CanvasGradient
  /** The width of the outline (default: none). */
  line?: number
  colour?: string
  /** Whether the edges are straight instead of smooth. */
  sharp?: boolean
  /** Draws inside the area, under its outline. */
  inside?: (path: Path2D) => void
}

/** Draws a closed area with smooth or straight edges. */
export function area(canvas: Canvas, points: Point[], { fill, line, colour = INK, sharp, inside }: AreaOptions) {
  const edge = sharp ? points : smoothLine(points, true)
  const path = createPath(edge)
  if (fill) {
    canvas.fillStyle = fill
    canvas.fill(path)
  }
  if (inside) {
    canvas.save()
    canvas.clip(path)
    inside(path)
    canvas.restore()
  }
  if (line && sharp) {
    canvas.strokeStyle = colour
    canvas.lineWidth = line
    canvas.lineJoin = 'round'
    canvas.stroke(path)
  } else if (line) drawOutline(canvas, edge, line, colour)
  return path
}

export function dot(canvas: Canvas, x: number, y: number, radius: number, colour: string | CanvasGradient) {
  canvas.fillStyle = colour
  canvas.beginPath()
  canvas.arc(x, y, radius, 0, TURN)
  canvas.fill()
}

export function glow(canvas: Canvas, x: number, y: number, radius: number, colour: string, opacity: number, flat = 1) {
  canvas.save()
  canvas.translate(x, y)
  canvas.scale(1, flat)
  const light = canvas.createRadialGradient(0, 0, 0, 0, 0, radius)
  light.addColorStop(0, withOpacity(colour, opacity))
  light.addColorStop(0.5, withOpacity(colour, opacity * 0.5))
  light.addColorStop(1, withOpacity(colour, 0))
  canvas.fillStyle = light
  canvas.fillRect(-radius, -radius, radius * 2, radius * 2)
  canvas.restore()
}

/** Draws ink on wet paper: overlapping spots with darker edges. */
export function blot(canvas: Canvas, x: number, y: number, radius: number, colour: string, opacity: number, random: Random) {
  for (let i = 0; i < 7; i++) {
    const angle = random() * TURN
    const away = random() * radius * 0.5
    const size = radius * random.range(0.45, 0.9)
    const [px, py] = [x + Math.cos(angle) * away, y + Math.sin(angle) * away * 0.8]
    const pool = canvas.createRadialGradient(px, py, size * 0.2, px, py, size)
    pool.addColorStop(0, withOpacity(colour, opacity * 0.5))
    pool.addColorStop(0.6, withOpacity(colour, opacity * 0.38))
    pool.addColorStop(0.88, withOpacity(colour, opacity * 0.22))
    pool.addColorStop(1, withOpacity(colour, 0))
    canvas.fillStyle = pool
    canvas.fillRect(px - size, py - size, size * 2, size * 2)
  }
}

/** Draws a stroke with a broad, almost dry brush, which leaves gaps between its hairs. */
export function sweep(canvas: Canvas, points: Point[], width: number, colour: string, opacity: number, random: Random) {
  const line = smoothLine(points)
  for (let off = -width / 2; off < width / 2; off += 3.4) {
    const [from, to] = [random() * 0.12, 1 - random() * random() * 0.5].map((share) => Math.round(share * (line.length - 1)))
    const hair = [from, from * 0.6 + to * 0.4, from * 0.3 + to * 0.7, to].map((index): Point => {
      const [x, y] = line[Math.round(index)]
      return [x + off * 0.35, y + off]
    })
    stroke(canvas, hair, random.range(2, 6.5), { colour: withOpacity(colour, opacity * random.range(0.35, 1)), head: 0.8, tail: 0.15 })
  }
}

export function blossom(canvas: Canvas, x: number, y: number, radius: number, colour: string, heart = '#f6e2a0', petals = 5) {
  for (let i = 0; i < petals; i++)
    dot(canvas, x + Math.cos((i * TURN) / petals - 1.57) * radius, y + Math.sin((i * TURN) / petals - 1.57) * radius, radius * 0.72, colour)
  dot(canvas, x, y, radius * 0.42, heart)
}

/** Draws a cloud of nested arcs. */
export function cloud(canvas: Canvas, x: number, y: number, size: number, colour: string, width = 2.2) {
  canvas.strokeStyle = colour
  canvas.lineWidth = width
  for (const [dx, share] of [
    [0, 1],
    [30, 0.7],
    [-26, 0.6],
  ])
    for (let radius = 6; radius <= 24; radius += 6) {
      canvas.beginPath()
      canvas.arc(x + dx * size, y, radius * size * share, Math.PI, TURN)
      canvas.stroke()
    }
}
