/** The paper under each picture, and its texture on top. */
import type { Canvas } from './brush.ts'
import { withOpacity } from './colours.ts'
import { createRandom } from './random.ts'

const TEXTURE_SIZE = 256
let texture: OffscreenCanvas | undefined

/** Returns a seamless texture with fibres and soft spots. */
function getPaperTexture() {
  if (texture) return texture
  texture = new OffscreenCanvas(TEXTURE_SIZE, TEXTURE_SIZE)
  const canvas = texture.getContext('2d')!
  const pixels = canvas.createImageData(TEXTURE_SIZE, TEXTURE_SIZE)
  const random = createRandom('paper')
  const darknessGrid = Array.from({ length: 32 * 32 }, () => random())
  const getDarkness = (x: number, y: number) => darknessGrid[(y % 32) * 32 + (x % 32)]
  for (let y = 0; y < TEXTURE_SIZE; y++)
    for (let x = 0; x < TEXTURE_SIZE; x++) {
      const [i, j, u, v] = [x >> 3, y >> 3, (x % 8) / 8, (y % 8) / 8]
      const top = getDarkness(i, j) * (1 - u) + getDarkness(i + 1, j) * u
      const low = getDarkness(i, j + 1) * (1 - u) + getDarkness(i + 1, j + 1) * u
      const shade = 255 - 14 * (top * (1 - v) + low * v) - 5 * random()
      pixels.data.set([shade, shade - 1, shade - 4, 255], (y * TEXTURE_SIZE + x) * 4)
    }
  canvas.putImageData(pixels, 0, 0)
  canvas.lineWidth = 0.6
  for (let i = 0; i < 60; i++) {
    const [x, y, angle] = [random() * TEXTURE_SIZE, random() * TEXTURE_SIZE, random() * 6.3]
    canvas.strokeStyle = `rgba(120, 90, 50, ${random.range(0.05, 0.15)})`
    canvas.beginPath()
    canvas.moveTo(x, y)
    canvas.quadraticCurveTo(x + Math.cos(angle) * 8, y + Math.sin(angle) * 8, x + Math.cos(angle + 0.7) * 17, y + Math.sin(angle + 0.7) * 17)
    canvas.stroke()
  }
  return texture
}

/** Adds the texture of the paper to a finished picture. */
export function addPaperTexture(canvas: Canvas, width: number, height: number) {
  canvas.save()
  canvas.setTransform(1, 0, 0, 1, 0, 0)
  canvas.globalCompositeOperation = 'multiply'
  canvas.fillStyle = canvas.createPattern(getPaperTexture(), 'repeat')!
  canvas.fillRect(0, 0, width, height)
  canvas.restore()
}

/** Darkens the edges, as on an old scroll. */
export function darkenEdges(canvas: Canvas, width: number, height: number, strength: number, colour = '#38230f') {
  const shade = canvas.createRadialGradient(width / 2, height * 0.46, Math.min(width, height) * 0.4, width / 2, height / 2, Math.hypot(width, height) * 0.56)
  shade.addColorStop(0, withOpacity(colour, 0))
  shade.addColorStop(1, withOpacity(colour, strength))
  canvas.fillStyle = shade
  canvas.fillRect(0, 0, width, height)
}
