/** Coloured sparks that follow the pointer. */
import { type Effect, drawGlow, randomBetween, watchPointer } from './canvas.ts'

const SPARK_COUNT = 25

export const blink: Effect = (canvas) => {
  canvas.classList.add('above')
  const pointer = watchPointer()
  const createSpark = () => {
    const life = randomBetween(80, 120)
    return {
      ...(pointer.at ?? { x: canvas.width / 2, y: canvas.height / 2 }),
      dx: randomBetween(-2.5, 2.5) / 4,
      dy: randomBetween(-5, 5) / 4,
      radius: randomBetween(2.5, 7.5),
      life,
      left: life,
      rgb: Array.from({ length: 3 }, () => Math.round(randomBetween(0, 255))).join(),
    }
  }
  const sparks = Array.from({ length: SPARK_COUNT }, createSpark)
  return (pen) => {
    pen.clearRect(0, 0, canvas.width, canvas.height)
    pen.globalCompositeOperation = 'lighter'
    sparks.forEach((spark, place) => {
      const opacity = Math.round((spark.left / spark.life) * 100) / 100
      drawGlow(pen, spark, spark.radius, spark.rgb, [opacity, opacity, 0])
      spark.left--
      spark.radius -= 0.2
      spark.x += spark.dx
      spark.y += spark.dy
      if (spark.left < 0 || spark.radius < 0) sparks[place] = createSpark()
    })
  }
}
