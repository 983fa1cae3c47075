/** Shells rise from the middle of the bottom and burst: by themselves, and towards a pointer that is held down. */
import { between, type Effect, type Spot, watchPointer } from './canvas.ts'

/** Frames between two launches. */
const BY_ITSELF = 80
const BY_POINTER = 5
const SPARKS = 30

/** The last places, the newest first. */
interface Flying extends Spot {
  trail: Spot[]
  angle: number
  speed: number
  brightness: number
}
interface Shell extends Flying {
  target: Spot
  /** What is left of the way, and the radius of the ring that marks its end. */
  way: number
  ring: number
}
interface Spark extends Flying {
  hue: number
  alpha: number
  decay: number
}

const at = (spot: Spot, length: number) => ({ ...spot, trail: Array.from({ length }, () => spot) })

const stroke = (pen: CanvasRenderingContext2D, { x, y, trail }: Flying, colour: string): void => {
  const last = trail.at(-1)!
  pen.strokeStyle = colour
  pen.beginPath()
  pen.moveTo(last.x, last.y)
  pen.lineTo(x, y)
  pen.stroke()
}

const advance = (body: Flying, acceleration: number, gravity: number): void => {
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
  let sinceOwn = 0
  let sinceAimed = 0

  const launch = (target: Spot): void => {
    const start = { x: canvas.width / 2, y: canvas.height }
    const [dx, dy] = [target.x - start.x, target.y - start.y]
    shells.push({
      ...at(start, 3),
      target,
      way: Math.hypot(dx, dy),
      angle: Math.atan2(dy, dx),
      speed: 2,
      brightness: between(50, 70),
      ring: 1,
    })
  }
  const sparkAt = (spot: Spot): Spark => ({
    ...at(spot, 5),
    angle: between(0, 2 * Math.PI),
    speed: between(1, 10),
    hue: between(hue - 20, hue + 20),
    brightness: between(50, 80),
    alpha: 1,
    decay: between(0.015, 0.03),
  })

  return (pen) => {
    const { width, height } = canvas
    hue += 0.5
    pen.globalCompositeOperation = 'destination-out'
    pen.fillStyle = 'rgba(0,0,0,0.5)'
    pen.fillRect(0, 0, width, height)
    pen.globalCompositeOperation = 'lighter'
    for (const shell of shells) {
      stroke(pen, shell, `hsl(${hue},100%,${shell.brightness}%)`)
      pen.beginPath()
      pen.arc(shell.target.x, shell.target.y, shell.ring, 0, 2 * Math.PI)
      pen.stroke()
      shell.ring = shell.ring < 8 ? shell.ring + 0.3 : 1
      advance(shell, 1.05, 0)
      shell.way -= shell.speed
      if (shell.way <= 0) sparks.push(...Array.from({ length: SPARKS }, () => sparkAt(shell.target)))
    }
    for (const spark of sparks) {
      stroke(pen, spark, `hsla(${spark.hue},100%,${spark.brightness}%,${spark.alpha})`)
      advance(spark, 0.95, 1)
      spark.alpha -= spark.decay
    }
    shells = shells.filter(({ way }) => way > 0)
    sparks = sparks.filter(({ alpha, decay }) => alpha > decay)
    if (sinceOwn++ >= BY_ITSELF && !pointer.down) {
      launch({ x: between(0, width), y: between(0, height / 2) })
      sinceOwn = 0
    }
    if (sinceAimed++ >= BY_POINTER && pointer.down && pointer.at) {
      launch(pointer.at)
      sinceAimed = 0
    }
  }
}
