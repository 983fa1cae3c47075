/** Falling snowflakes, large or small. */
import { type Effect, drawGlow, randomBetween } from './canvas.ts'

const SIZES = {
  large: { maxFlake: 200, flakeSize: 10, fallSpeed: 2 },
  small: { maxFlake: 80, flakeSize: 3, fallSpeed: 1 },
}

export const snow = (canvas: HTMLCanvasElement, item: { size?: keyof typeof SIZES }): ReturnType<Effect> => {
  canvas.id = 'snowfall'
  const createFlakeAtTop = () => {
    const { flakeSize, fallSpeed } = SIZES[item.size!]
    return {
      x: Math.floor(randomBetween(0, canvas.width)),
      y: 0,
      size: randomBetween(2, flakeSize + 2),
      dx: 0,
      dy: randomBetween(fallSpeed, fallSpeed + 1),
    }
  }
  const flakes = Array.from({ length: SIZES.large.maxFlake }, () => ({
    ...createFlakeAtTop(),
    y: Math.floor(randomBetween(0, canvas.height)),
    sway: randomBetween(0, 1 / 30),
    phase: 0,
  }))
  return (pen) => {
    const { width, height } = canvas
    pen.clearRect(0, 0, width, height)
    for (const flake of flakes.slice(0, SIZES[item.size!].maxFlake)) {
      flake.phase += 0.05
      flake.dx = 0.98 * flake.dx + Math.cos(flake.phase) * flake.sway
      flake.x += flake.dx
      flake.y += flake.dy
      if (flake.x <= 0 || flake.x >= width || flake.y >= height) Object.assign(flake, createFlakeAtTop())
      drawGlow(pen, flake, flake.size, '255,255,255', [0.9, 0.5, 0])
    }
  }
}
