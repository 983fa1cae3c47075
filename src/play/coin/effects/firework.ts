/** Shells rise from the bottom and burst at random positions. While the pointer is pressed, they burst at the pointer. */
import { type Effect, randomBetween, type Spot, watchPointer } from './canvas.ts'

/** The number of frames between two shells while the pointer is not pressed. */
const RANDOM_LAUNCH_INTERVAL = 80
/** The number of frames between two shells while the pointer is pressed. */
const AIMED_LAUNCH_INTERVAL = 5
const SPARK_COUNT = 30

interface FlyingBody extends Spot {
  /** The last positions, the newest first. */
  trail: Spot[]
  angle: number
  speed: number
  brightness: number
}
interface Shell extends FlyingBody {
  target: Spot
  /** The remaining distance to the target. */
  distance: number
  /** The radius of the ring that marks the target. */
  ring: number
}
interface Spark extends FlyingBody {
  hue: number
  alpha: number
  decay: number
}

const createFlyingBody = (spot: Spot, length: number) => ({ ...spot, trail: Array.from({ length }, () => spot) })

const drawTrail = (pen: CanvasRenderingContext2D, { x, y, trail }: FlyingBody, colour: string): void => {
  const last = trail.at(-1)!
  pen.strokeStyle = colour
  pen.beginPath()
  pen.moveTo(last.x, last.y)
  pen.lineTo(x, y)
  pen.stroke()
}

const moveBody = (body: FlyingBody, acceleration: number, gravity: number): void => {
  body.trail = [{ x: body.x, y: body.y }, ...body.trail.slice(0, -1)]
  body.speed *= acceleration
  body.x += body.speed * Math.cos(body.angle)
  body.y += body.speed * Math.sin(body.angle) + gravity
}

export const firework: Effect = (canvas) => {
  const pointer = watchPointer()
  let shells: Shell[] = []
  let sparks: Spark[] = []
  let hue = 120
  let sinceRandom = 0
  let sinceAimed = 0

  const launchShell = (target: Spot): void => {
    const start = { x: canvas.width / 2, y: canvas.height }
    const [dx, dy] = [target.x - start.x, target.y - start.y]
    shells.push({
      ...createFlyingBody(start, 3),
      target,
      distance: Math.hypot(dx, dy),
      angle: Math.atan2(dy, dx),
      speed: 2,
      brightness: randomBetween(50, 70),
      ring: 1,
    })
  }
  const createSpark = (spot: Spot): Spark => ({
    ...createFlyingBody(spot, 5),
    angle: randomBetween(0, 2 * Math.PI),
    speed: randomBetween(1, 10),
    hue: randomBetween(hue - 20, hue + 20),
    brightness: randomBetween(50, 80),
    alpha: 1,
    decay: randomBetween(0.015, 0.03),
  })

  return (pen) => {
    const { width, height } = canvas
    hue += 0.5
    pen.globalCompositeOperation = 'destination-out'
    pen.fillStyle = 'rgba(0,0,0,0.5)'
    pen.fillRect(0, 0, width, height)
    pen.globalCompositeOperation = 'lighter'
    for (const shell of shells) {
      drawTrail(pen, shell, `hsl(${hue},100%,${shell.brightness}%)`)
      pen.beginPath()
      pen.arc(shell.target.x, shell.target.y, shell.ring, 0, 2 * Math.PI)
      pen.stroke()
      shell.ring = shell.ring < 8 ? shell.ring + 0.3 : 1
      moveBody(shell, 1.05, 0)
      shell.distance -= shell.speed
      if (shell.distance <= 0) sparks.push(...Array.from({ length: SPARK_COUNT }, () => createSpark(shell.target)))
    }
    for (const spark of sparks) {
      drawTrail(pen, spark, `hsla(${spark.hue},100%,${spark.brightness}%,${spark.alpha})`)
      moveBody(spark, 0.95, 1)
      spark.alpha -= spark.decay
    }
    shells = shells.filter(({ distance }) => distance > 0)
    sparks = sparks.filter(({ alpha, decay }) => alpha > decay)
    if (sinceRandom++ >= RANDOM_LAUNCH_INTERVAL && !pointer.down) {
      launchShell({ x: randomBetween(0, width), y: randomBetween(0, height / 2) })
      sinceRandom = 0
    }
    if (sinceAimed++ >= AIMED_LAUNCH_INTERVAL && pointer.down && pointer.at) {
      launchShell(pointer.at)
      sinceAimed = 0
    }
  }
}
