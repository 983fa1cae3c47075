/** The paper under each picture, and its texture on top. */
import type { Canvas } from './brush.ts'
import { alpha } from './colours.ts'
import { random } from './random.ts'

const SIZE = 256
let sheet: OffscreenCanvas | undefined

/** Seamless paper with fibres and soft spots. */
function grainSheet() {
  if (sheet) return sheet
  sheet = new OffscreenCanvas(SIZE, SIZE)
  const canvas = sheet.getContext('2d')!
  const pixels = canvas.createImageData(SIZE, SIZE)
  const chance = random('paper')
  const patches = Array.from({ length: 32 * 32 }, () => chance())
  const patch = (x: number, y: number) => patches[(y % 32) * 32 + (x % 32)]
  for (let y = 0; y < SIZE; y++)
    for (let x = 0; x < SIZE; x++) {
      const [i, j, u, v] = [x >> 3, y >> 3, (x % 8) / 8, (y % 8) / 8]
      const top = patch(i, j) * (1 - u) + patch(i + 1, j) * u
      const low = patch(i, j + 1) * (1 - u) + patch(i + 1, j + 1) * u
      const shade = 255 - 14 * (top * (1 - v) + low * v) - 5 * chance()
      pixels.data.set([shade, shade - 1, shade - 4, 255], (y * SIZE + x) * 4)
    }
  canvas.putImageData(pixels, 0, 0)
  canvas.lineWidth = 0.6
  for (let i = 0; i < 60; i++) {
    const [x, y, angle] = [chance() * SIZE, chance() * SIZE, chance() * 6.3]
    canvas.strokeStyle = `rgba(120, 90, 50, ${chance.range(0.05, 0.15)})`
    canvas.beginPath()
    canvas.moveTo(x, y)
    canvas.quadraticCurveTo(x + Math.cos(angle) * 8, y + Math.sin(angle) * 8, x + Math.cos(angle + 0.7) * 17, y + Math.sin(angle + 0.7) * 17)
    canvas.stroke()
  }
  return sheet
}

/** Adds the texture of the paper to a finished picture. */
export function grain(canvas: Canvas, width: number, height: number) {
  canvas.save()
  canvas.setTransform(1, 0, 0, 1, 0, 0)
  canvas.globalCompositeOperation = 'multiply'
  canvas.fillStyle = canvas.createPattern(grainSheet(), 'repeat')!
  canvas.fillRect(0, 0, width, height)
  canvas.restore()
}

/** Darkens the edges, as on an old scroll. */
export function age(canvas: Canvas, width: number, height: number, strength: number, colour = '#38230f') {
  const shade = canvas.createRadialGradient(width / 2, height * 0.46, Math.min(width, height) * 0.4, width / 2, height / 2, Math.hypot(width, height) * 0.56)
  shade.addColorStop(0, alpha(colour, 0))
  shade.addColorStop(1, alpha(colour, strength))
  canvas.fillStyle = shade
  canvas.fillRect(0, 0, width, height)
}
