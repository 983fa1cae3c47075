/** Bursts of particles on the arena's canvas. */
import { randomInt, randomFraction } from '../../base/random.ts'
import { prefersReducedMotion } from '../../base/visibility.ts'

type NumberRange = [lowest: number, highest: number]

interface BurstType {
  count: number
  colour: [red: NumberRange, green: NumberRange, blue: NumberRange]
  /** In pixels per frame. */
  speed: [x: NumberRange, y: NumberRange]
  /** Growth of the radius in pixels per frame. */
  growth: number
  /** Sparks are small and sharp. Other particles are soft lights. */
  isSpark?: boolean
  /** Maximum offset of a new particle from the centre of the burst, in pixels. Sparks use SPARK_SPREAD instead. */
  spread?: number
  /** Multiplies the lifetime of the particles. */
  lifetimeFactor?: number
}

/** A colour channel that always has its highest value. */
const FULL_COLOUR: NumberRange = [255, 255]
const RISING_SPEED: BurstType['speed'] = [
  [-1, 1],
  [-5, 0],
]
const SLOW_SPEED: BurstType['speed'] = [
  [-0.5, 0.5],
  [-2.5, 0],
]
const WIDE_SPEED: BurstType['speed'] = [
  [-1.5, 1.5],
  [-3.75, 0],
]
const SCATTERED_SPEED: BurstType['speed'] = [
  [-2, 2],
  [-3, 2],
]
const LARGE_BURST = { speed: WIDE_SPEED, growth: 0.5, isSpark: true, lifetimeFactor: 2 }
const SMALL_BURST = { count: 50, speed: SCATTERED_SPEED, growth: 0.7, isSpark: true, lifetimeFactor: 1.3 }

const FIRE_BURST: BurstType = { count: 50, colour: [FULL_COLOUR, [0, 155], [0, 0]], speed: RISING_SPEED, growth: 1 }
const BURST_TYPES: Record<string, BurstType> = {
  fire: FIRE_BURST,
  thunder: { count: 30, colour: [[0, 255], [0, 255], FULL_COLOUR], speed: SCATTERED_SPEED, growth: 1, spread: 10 },
  recover: { ...LARGE_BURST, count: 30, colour: [[55, 255], FULL_COLOUR, [55, 210]], speed: SLOW_SPEED },
  legend: { ...LARGE_BURST, count: 120, colour: [FULL_COLOUR, [155, 255], [50, 150]] },
  epic: { ...LARGE_BURST, count: 80, colour: [[200, 255], [55, 155], FULL_COLOUR] },
  rare: { ...LARGE_BURST, count: 50, colour: [[105, 160], [150, 205], FULL_COLOUR] },
  coin: { ...SMALL_BURST, colour: [FULL_COLOUR, [230, 255], [50, 150]] },
  dust: { ...SMALL_BURST, colour: [[105, 160], [150, 205], FULL_COLOUR] },
}

interface Particle {
  x: number
  y: number
  speedX: number
  speedY: number
  radius: number
  colour: string
  /** The lifetime in frames. */
  life: number
  framesLeft: number
}

const randomInRange = ([lowest, highest]: NumberRange): number => lowest + randomFraction() * (highest - lowest)

/** Maximum horizontal and vertical offset of a new spark from the centre of the burst, in pixels. */
const SPARK_SPREAD = [30, 20]
/** Length of the last part of a burst, in which no new particles are created. */
const FADE_OUT_MS = 500

const createParticle = ({ colour, speed, isSpark, spread = 0, lifetimeFactor = 1 }: BurstType, x: number, y: number): Particle => {
  const [offsetX, offsetY] = isSpark
    ? SPARK_SPREAD.map((most) => randomInt(-most, most))
    : [randomInRange([-spread, spread]), randomInRange([-spread, spread])]
  const [across, speedY] = speed.map(randomInRange)
  const speedX = isSpark && offsetX ? Math.sign(offsetX) * Math.abs(across) : across
  const life = randomInRange([10, 20]) * lifetimeFactor
  const [red, green, blue] = colour.map(([lowest, highest]) => randomInt(lowest, highest))
  return {
    x: x + offsetX,
    y: y + offsetY,
    speedX,
    speedY,
    radius: randomInRange([0.5, 1.5]),
    colour: `${red},${green},${blue}`,
    life,
    framesLeft: life,
  }
}

const paintParticle = (pen: CanvasRenderingContext2D, { x, y, radius, colour, life, framesLeft }: Particle, isSpark?: boolean): void => {
  pen.globalAlpha = framesLeft / life
  pen.beginPath()
  if (isSpark) pen.fillStyle = `rgb(${colour})`
  else {
    const light = pen.createRadialGradient(x, y, 0, x, y, radius)
    light.addColorStop(0.5, `rgb(${colour})`)
    light.addColorStop(1, `rgba(${colour},0)`)
    pen.fillStyle = light
  }
  pen.arc(x, y, isSpark ? radius / 3 : radius, 0, 2 * Math.PI)
  pen.fill()
}

const moveParticle = (particle: Particle, growth: number): void => {
  particle.framesLeft--
  particle.radius += growth
  particle.x += particle.speedX
  particle.y += particle.speedY
}

/** Shows a burst at a point of the canvas, for `duration` milliseconds. */
export const showBurst = (x: number, y: number, duration: number, type: string): void => {
  if (prefersReducedMotion()) return
  const kind = BURST_TYPES[type] ?? FIRE_BURST
  let particles = Array.from({ length: kind.count }, () => createParticle(kind, x, y))
  game.draw((time, pen) => {
    pen.globalCompositeOperation = 'lighter'
    pen.shadowColor = 'transparent'
    for (const particle of particles) {
      paintParticle(pen, particle, kind.isSpark)
      moveParticle(particle, kind.growth)
    }
    particles = particles.flatMap((particle) => {
      if (particle.framesLeft >= 0) return particle
      return time + FADE_OUT_MS < duration ? createParticle(kind, x, y) : []
    })
    return particles.length > 0
  })
}
