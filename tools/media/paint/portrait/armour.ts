/** Chinese armour: breastplates, shoulder armour and capes. */
import { type Canvas, type Point, area, dot, glow, stroke } from '../brush.ts'
import { withOpacity, GOLD, INK, mix, SEAL, createSheen, STEEL } from '../colours.ts'
import type { Look, ShoulderArmour } from './look.ts'

/** Returns a function that adapts a point to the width of this person's shoulders. */
export const fitToShoulders = ({ female, occupation }: Look) => {
  const breadth = female ? 0.84 : occupation === 'scholar' || occupation === 'official' ? 0.95 : 1.02
  return (x: number, y: number): Point => [150 + (x - 150) * breadth, y]
}

/** Draws an iron breastplate with two round mirrors. */
export function drawBreastplate(canvas: Canvas, { cloth, motif }: Look) {
  area(canvas, [[92, 246], [150, 268], [208, 246], [222, 300], [216, 384], [84, 384], [78, 300]], {
    fill: mix(cloth.dark, '#6a6a66', 0.25),
    line: 2.4,
    inside: () => {
      for (let row = 0; row < 5; row++)
        for (let i = 0; i < 13; i++) {
          canvas.strokeStyle = withOpacity(cloth.trim, 0.5)
          canvas.lineWidth = 1.2
          canvas.beginPath()
          canvas.arc(78 + i * 12 + (row % 2) * 6, 340 + row * 9, 6, 0, Math.PI)
          canvas.stroke()
        }
      glow(canvas, 120, 290, 60, '#ffffff', 0.25)
    },
  })
  stroke(canvas, [[150, 262], [151, 320], [150, 384]], 9, { colour: cloth.trim, head: 1, tail: 1 })
  stroke(canvas, [[82, 340], [150, 346], [218, 340]], 7, { colour: cloth.trim, head: 1, tail: 1 })
  for (const x of [116, 185]) {
    dot(canvas, x, 306, 25, INK)
    dot(canvas, x, 306, 23, motif % 2 ? GOLD : cloth.trim)
    dot(canvas, x, 306, 18, INK)
    const mirror = canvas.createLinearGradient(x - 16, 290, x + 16, 322)
    for (const [at, colour] of [[0, '#ffffff'], [0.45, '#aeb3b4'], [0.6, '#6f777b'], [1, '#d5d8d6']] as const) mirror.addColorStop(at, colour)
    dot(canvas, x, 306, 16.6, mirror)
  }
}

type ToPoint = (x: number, y: number) => Point
const getPlateOutline = (toPoint: ToPoint): Point[] => [toPoint(50, 238), toPoint(94, 234), toPoint(134, 264), toPoint(147, 320), toPoint(108, 334), toPoint(70, 298)]
/** Adds light from above, and a shadow under the arm. */
function shadePlate(canvas: Canvas, toPoint: ToPoint) {
  glow(canvas, ...toPoint(128, 316), 60, '#1a0f0a', 0.6)
  glow(canvas, ...toPoint(80, 244), 34, '#fff6d8', 0.5)
}

/** Draws the armour of one shoulder. In `toPoint(x, y)`, `x` is the distance from the middle of the chest. */
export const SHOULDER_ARMOUR = {
  scales(canvas, { cloth }, toPoint) {
    area(canvas, getPlateOutline(toPoint), {
      fill: cloth.dark,
      line: 2.8,
      inside: () => {
        for (let row = 0; row < 7; row++)
          for (let i = 0; i < 10; i++) {
            const [x, y] = toPoint(42 + i * 13 + (row % 2) * 6.5, 234 + row * 15)
            canvas.fillStyle = (row + i) % 2 ? cloth.trim : mix(cloth.trim, cloth.dark, 0.2)
            canvas.beginPath()
            canvas.arc(x, y, 8, 0, Math.PI)
            canvas.fill()
            canvas.strokeStyle = withOpacity(INK, 0.85)
            canvas.lineWidth = 1.2
            canvas.stroke()
          }
        shadePlate(canvas, toPoint)
      },
    })
  },
  /** Upright slips of lacquered leather, laced in rows. */
  laced(canvas, { cloth }, toPoint) {
    const leather = mix(cloth.dark, '#6b3a22', 0.55)
    area(canvas, getPlateOutline(toPoint), {
      fill: leather,
      line: 2.8,
      inside: () => {
        for (let row = 0; row < 4; row++) {
          const getRowEdge = (lift: number): Point[] => [toPoint(40, 256 + row * 24 - lift), toPoint(90, 250 + row * 24 - lift), toPoint(152, 276 + row * 24 - lift)]
          for (let i = 0; i < 12; i++) stroke(canvas, [toPoint(44 + i * 10, 230 + row * 24 + i), toPoint(46 + i * 10, 256 + row * 24 + i * 2)], 1.6, { colour: withOpacity(INK, 0.7), head: 1, tail: 1 })
          stroke(canvas, getRowEdge(0), 5, { head: 1, tail: 1 })
          stroke(canvas, getRowEdge(1), 3, { colour: cloth.trim, head: 1, tail: 1 })
        }
        shadePlate(canvas, toPoint)
      },
    })
  },
  /** Three bands of iron. */
  bands(canvas, { cloth }, toPoint) {
    const metal = mix(STEEL, cloth.main, 0.3)
    const [from, to] = [toPoint(52, 0)[0], toPoint(146, 0)[0]].sort((a, b) => a - b)
    for (const drop of [52, 27, 0]) {
      area(canvas, [toPoint(54 + drop * 0.5, 236 + drop), toPoint(96, 228 + drop), toPoint(132, 250 + drop), toPoint(148, 290 + drop), toPoint(106, 286 + drop), toPoint(68 + drop * 0.4, 270 + drop)], { fill: createSheen(canvas, metal, from, to), line: 2.5 })
      stroke(canvas, [toPoint(68 + drop * 0.4, 265 + drop), toPoint(106, 281 + drop), toPoint(145, 285 + drop)], 4, { colour: cloth.trim, head: 1, tail: 1 })
    }
  },
  /** A bronze lion with a curled mane bites into each shoulder. */
  lions(canvas, look, toPoint) {
    SHOULDER_ARMOUR.bands(canvas, look, toPoint)
    for (let i = 0; i < 9; i++) {
      const [x, y] = toPoint(92 + Math.cos(i * 0.62 + 2.6) * 33, 252 + Math.sin(i * 0.62 + 2.6) * 25)
      dot(canvas, x, y, 10, INK)
      dot(canvas, x, y, 8, i % 2 ? '#9a6f2a' : '#7d5520')
      dot(canvas, x, y, 3, '#d8b25c')
    }
    area(canvas, [toPoint(66, 252), toPoint(74, 236), toPoint(94, 231), toPoint(114, 238), toPoint(120, 254), toPoint(112, 274), toPoint(94, 280), toPoint(74, 272)], { fill: '#b98a3a', line: 2 })
    for (const side of [-1, 1]) {
      stroke(canvas, [toPoint(94 + side * 22, 238), toPoint(94 + side * 12, 243), toPoint(94 + side * 4, 249)], 6, { colour: '#4a2c10' })
      dot(canvas, ...toPoint(94 + side * 12, 250), 3.4, '#f8ecc0')
      dot(canvas, ...toPoint(94 + side * 11, 250.5), 1.8, INK)
    }
    area(canvas, [toPoint(87, 254), toPoint(101, 254), toPoint(98, 262), toPoint(90, 262)], { fill: '#7a4a1c', line: 1.3 })
    area(canvas, [toPoint(74, 264), toPoint(94, 268), toPoint(114, 264), toPoint(108, 288), toPoint(94, 294), toPoint(80, 288)], { fill: '#3d0f0c', line: 1.8 })
    for (const x of [79, 109]) area(canvas, [toPoint(x - 3.5, 265), toPoint(x + 3.5, 266), toPoint(x, 280)], { fill: '#f6ecd2', sharp: true })
  },
  /** The skin of a tiger, over laced armour. */
  tiger(canvas, look, toPoint) {
    SHOULDER_ARMOUR.laced(canvas, look, toPoint)
    area(canvas, [toPoint(20, 226), toPoint(56, 226), toPoint(102, 226), toPoint(140, 256), toPoint(150, 296), toPoint(128, 290), toPoint(118, 312), toPoint(98, 286), toPoint(76, 300), toPoint(62, 268), toPoint(26, 262)], {
      fill: '#d9913e',
      line: 2.6,
      inside: () => {
        for (let i = 0; i < 8; i++) stroke(canvas, [toPoint(26 + i * 16, 222 + i * 3), toPoint(34 + i * 15, 246 + i * 4), toPoint(28 + i * 17, 270 + i * 5)], 7, { head: 0.2, peak: 0.5 })
        stroke(canvas, [toPoint(22, 262), toPoint(62, 270), toPoint(98, 288), toPoint(148, 294)], 9, { colour: '#f6e6c4' })
      },
    })
  },
} satisfies Record<ShoulderArmour, (canvas: Canvas, look: Look, toPoint: ToPoint) => void>

export function drawShoulderArmour(canvas: Canvas, look: Look) {
  const { cloth, cut, motif } = look
  const fitPoint = fitToShoulders(look)
  for (const side of [-1, 1]) {
    const toPoint: ToPoint = (x, y) => fitPoint(150 + side * x, y)
    SHOULDER_ARMOUR[look.shoulderArmour](canvas, look, toPoint)
    if (cut > 1 && /scales|laced/.test(look.shoulderArmour)) stroke(canvas, [toPoint(50, 240), toPoint(94, 236), toPoint(134, 266), toPoint(146, 318)], 6, { colour: GOLD, head: 0.7, tail: 0.7 })
  }
  // Draw a scarf between the armour and the neck.
  const scarf = [SEAL, cloth.main, SEAL, '#ece2cc', cloth.dark][motif]
  area(canvas, [[110, 222], [150, 246], [194, 222], [200, 238], [152, 270], [104, 240]], { fill: scarf, line: 2 })
  stroke(canvas, [[114, 234], [150, 257], [192, 234]], 3, { colour: mix(scarf, INK, 0.35) })
  stroke(canvas, [[118, 228], [150, 248], [186, 228]], 1.8, { colour: mix(scarf, '#ffffff', 0.35) })
}

/** Draws a cape, which is visible on both sides of the body. Call this before drawing the body. */
export function drawCape(canvas: Canvas, { cloth }: Look) {
  const fill = mix(cloth.trim, SEAL, 0.75)
  area(canvas, [[100, 232], [44, 238], [6, 270], [-16, 330], [-34, 400], [334, 400], [318, 330], [294, 270], [256, 238], [200, 232]], { fill, line: 2.6 })
  for (const side of [-1, 1]) for (const x of [126, 142, 158]) stroke(canvas, [[150 + side * (x - 30), 250], [150 + side * x, 310], [150 + side * (x + 16), 390]], 6, { colour: mix(fill, INK, 0.45) })
}
