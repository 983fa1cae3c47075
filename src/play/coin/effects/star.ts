/** Two streams of glowing particles orbit a heavy centre, attract each other and merge. */
import { type Effect, randomBetween, type Spot } from './canvas.ts'

/** The number of simulation units per pixel. */
const SCALE = 1.3
const MAX_PARTICLES = 500
const GRAVITY = 0.00674
/** A particle above this mass disappears when it collides, and new particles start. */
const MAX_MASS = 40

interface Body extends Spot {
  mass: number
}
interface Particle extends Body {
  dx: number
  dy: number
  rgb: string
  alive: boolean
  opacity: number
  /** Grows when the particle merges with others. */
  size: number
  /** The distance that the particle moved in the last frame. */
  step: number
  /** Whether the particle was faster in the last frame than in the frame before. */
  isFaster?: boolean
  /** Whether the particle has just collided, which makes it large for one frame. */
  nova?: boolean
  /** Whether the particle is close to the centre, which doubles its size. */
  doubled?: boolean
}

const pickColour = (index: number): string => {
  if (index % 10 === 0 && Math.random() < 0.2) return '255,64,32'
  return ['255,255,255', '255,255,255', '0,150,255', '255,255,128'].randomGet()
}

const createParticle = ({ x, y }: Spot, angle: number, index: number): Particle => {
  const direction = angle + randomBetween(-1, 1)
  const speed = 5 * Math.abs(Math.cos(angle) + Math.sin(angle))
  const addRandomOffset = (place: number): number => place + Math.trunc(randomBetween(-50, 50)) * SCALE
  const [dx, dy] = [speed * Math.cos(direction), speed * Math.sin(direction)]
  return {
    x: addRandomOffset(x),
    y: addRandomOffset(y),
    dx,
    dy,
    mass: Math.trunc(randomBetween(0, 5)),
    rgb: pickColour(index),
    alive: true,
    opacity: 0.05,
    size: 0,
    step: 0,
  }
}

const applyGravity = (particle: Particle, body: Body, strength: number, squaredDistance: number): void => {
  const force = squaredDistance && (strength * particle.mass * body.mass) / squaredDistance
  particle.dx += (body.x - particle.x) * force
  particle.dy += (body.y - particle.y) * force
}

const getSquaredDistance = (a: Spot, b: Spot): number => (a.x - b.x) ** 2 + (a.y - b.y) ** 2

/** Draws a particle as six discs. The larger a disc is, the more transparent it is. */
const paintParticle = (size: number, opacity: number, rgb: string): HTMLCanvasElement => {
  const image = Object.assign(document.createElement('canvas'), { width: 32 * size, height: 32 * size })
  const pen = image.getContext('2d')!
  for (const [ring, alpha] of [1, opacity, opacity / 2, opacity / 3, opacity / 5, opacity / 16].entries()) {
    pen.arc(16 * size, 16 * size, size * 2 ** (ring - 1), 0, 2 * Math.PI)
    pen.fillStyle = `rgba(${rgb},${alpha})`
    pen.fill()
  }
  return image
}

export const star: Effect = (canvas) => {
  const middle: Body = { x: (canvas.width / 2) * SCALE, y: (canvas.height / 2) * SCALE, mass: 1800 }
  const particles: Particle[] = []
  const images = new Map<string, HTMLCanvasElement>()
  let collidedMass = 0

  /** Adds two particles, and returns their total mass. */
  const addTwoParticles = (): number => {
    const right = createParticle({ x: middle.x + 400, y: middle.y }, 2, particles.length)
    const left = createParticle({ x: middle.x - 400, y: middle.y }, 5, particles.length + 1)
    particles.push(right, left)
    return right.mass + left.mass
  }
  const collideParticles = (particle: Particle, other: Particle): void => {
    if (particle.mass < other.mass) return void (particle.alive = false)
    particle.nova = true
    if (particles.length <= MAX_PARTICLES && particle.mass > MAX_MASS) {
      particle.alive = false
      collidedMass += particle.mass
    } else {
      other.alive = false
      particle.mass += other.mass
      particle.size = Math.trunc(particle.mass / 100)
    }
  }
  const moveParticle = (particle: Particle): void => {
    const step = Math.hypot(particle.dx, particle.dy)
    particle.isFaster = particle.step > 0 && step > particle.step
    particle.step = step
    const toMiddle = getSquaredDistance(particle, middle)
    if (toMiddle < 1) {
      middle.mass += particle.mass
      particle.alive = false
    }
    particle.doubled = toMiddle < 100 ** 2
    applyGravity(particle, middle, GRAVITY, toMiddle)
    for (const other of particles) {
      if (other === particle || !other.alive) continue
      const squaredDistance = getSquaredDistance(particle, other)
      if (squaredDistance < 1) collideParticles(particle, other)
      if (particle.alive) applyGravity(particle, other, GRAVITY ** 2, squaredDistance)
    }
    particle.x += particle.dx
    particle.y += particle.dy
  }
  const getImage = (particle: Particle): HTMLCanvasElement => {
    const { isFaster, mass, nova, doubled, rgb } = particle
    let { opacity } = particle
    if (isFaster && opacity <= 0.18) opacity += 0.04
    if (opacity > 0.08) opacity -= 0.02
    // Round the opacity, so that many particles can share an image.
    opacity = Math.round(opacity * 100) / 100
    Object.assign(particle, { opacity, nova: false })
    const size = Math.max(2, particle.size / SCALE) * (mass > 8 ? 2 : 1) * (nova ? 4 : 1) * (doubled ? 2 : 1)
    const key = [size, opacity, rgb].join()
    if (!images.has(key)) images.set(key, paintParticle(size, opacity, rgb))
    return images.get(key)!
  }

  return (pen) => {
    pen.clearRect(0, 0, canvas.width, canvas.height)
    while (collidedMass) collidedMass = Math.max(0, collidedMass - addTwoParticles())
    if (particles.length <= MAX_PARTICLES) addTwoParticles()
    particles.forEach(moveParticle)
    for (const particle of particles) pen.drawImage(getImage(particle), particle.x / SCALE, particle.y / SCALE)
  }
}
