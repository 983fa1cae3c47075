/** Draws weapons, fans and brushes. */
import { type Canvas, type Point, area, dot, stroke } from '../brush.ts'
import { withOpacity, GOLD, INK, SEAL, createSheen, STEEL } from '../colours.ts'
import type { Weapon, Look } from './look.ts'

const WOOD = '#54321f'

const drawShaft = (canvas: Canvas, colour = WOOD) => {
  stroke(canvas, [[252, 376], [228, 196], [204, 26]], 9, { head: 1, tail: 0.9 })
  stroke(canvas, [[252, 376], [228, 196], [204, 26]], 5.6, { head: 1, tail: 0.9, colour })
}
const drawTassel = (canvas: Canvas, x: number, y: number) => {
  for (let i = -4; i <= 4; i++) stroke(canvas, [[x + i, y], [x + i * 2.4, y + 14], [x + i * 2.2 + 3, y + 32]], 4, { colour: i % 2 ? SEAL : '#cf5540', head: 0.8 })
}
const drawSteelPart = (canvas: Canvas, points: Point[], sharp = false) => area(canvas, points, { fill: STEEL, line: 2, sharp })

export const WEAPONS: Partial<Record<Weapon, (canvas: Canvas, look: Look) => void>> = {
  spear(canvas) {
    drawShaft(canvas)
    drawSteelPart(canvas, [[197, 30], [187, -6], [198, -46], [213, -8], [211, 28]], true)
    stroke(canvas, [[198, -38], [203, 26]], 1.6, { head: 0.8, tail: 0.8, colour: withOpacity(INK, 0.5) })
    drawTassel(canvas, 205, 32)
  },
  /** A spear with a blade that winds like a snake. */
  serpent(canvas) {
    drawShaft(canvas)
    drawSteelPart(canvas, [[198, 34], [190, 14], [204, -4], [190, -24], [203, -42], [192, -66], [214, -46], [204, -24], [218, -4], [206, 14], [212, 32]])
    stroke(canvas, [[204, 26], [199, 12], [211, -4], [198, -24], [208, -44]], 1.6, { colour: withOpacity(INK, 0.5), head: 0.8, tail: 0.8 })
    drawTassel(canvas, 205, 32)
  },
  glaive(canvas) {
    drawShaft(canvas)
    drawSteelPart(canvas, [[208, 48], [187, 42], [166, 10], [170, -30], [184, -10], [208, 4], [214, 46]])
    stroke(canvas, [[172, -22], [176, 8], [196, 36]], 1.8, { colour: '#ffffff', head: 0.6 })
    dot(canvas, 205, 42, 5, GOLD)
    drawTassel(canvas, 209, 48)
  },
  halberd(canvas) {
    drawShaft(canvas)
    drawSteelPart(canvas, [[199, 30], [191, 0], [198, -40], [210, 0], [209, 30]], true)
    drawSteelPart(canvas, [[197, 12], [176, 18], [164, -8], [159, 22], [172, 44], [201, 36]])
    drawTassel(canvas, 207, 38)
  },
  axe(canvas) {
    drawShaft(canvas)
    drawSteelPart(canvas, [[206, 24], [178, 14], [160, -10], [152, 26], [162, 62], [182, 48], [210, 52]])
    drawSteelPart(canvas, [[206, 26], [224, 20], [234, 38], [210, 46]])
  },
  mace(canvas) {
    drawShaft(canvas)
    area(canvas, [[190, 60], [184, 10], [196, -22], [212, 8], [216, 56], [203, 66]], { fill: '#7a7468', line: 2.2 })
    for (const [x, y] of [[194, 0], [206, 8], [192, 22], [210, 30], [196, 44], [209, 52]]) dot(canvas, x, y, 3.2, GOLD)
  },
  hammer(canvas) {
    drawShaft(canvas)
    area(canvas, [[170, 14], [238, 4], [244, 48], [176, 58]], { fill: createSheen(canvas, STEEL, 170, 244), line: 2.4, sharp: true })
    for (const x of [184, 226]) stroke(canvas, [[x - 2, 12 - (x - 184) / 7], [x + 4, 56 - (x - 184) / 7]], 6, { colour: GOLD, head: 1, tail: 1 })
  },
  scythe(canvas) {
    drawShaft(canvas, '#3a3438')
    drawSteelPart(canvas, [[200, 24], [236, 2], [280, 20], [298, 84], [270, 42], [238, 30], [206, 48]])
  },
  rifle(canvas) {
    canvas.translate(238, 260)
    canvas.rotate(0.14)
    for (const [half, from, to, fill] of [[4, -190, -100, '#5a5e66'], [7, -200, -182, '#34363c'], [11, -120, 20, '#44474f'], [12, -84, -40, '#7a5a38']] as const)
      area(canvas, [[-half, from], [half, from], [half, to], [-half, to]], { fill: createSheen(canvas, fill, -half, half), line: 2, sharp: true })
    area(canvas, [[-24, -112], [-13, -112], [-13, -52], [-24, -52]], { fill: '#34363c', line: 2, sharp: true })
  },
  staff(canvas) {
    drawShaft(canvas, '#7a5230')
    stroke(canvas, [[206, 40], [186, 14], [200, -14], [222, 2], [212, 22]], 8, { colour: '#7a5230', head: 0.9, tail: 0.5 })
    dot(canvas, 205, 6, 8, '#7fb8a4')
    dot(canvas, 202, 3, 2.6, '#ffffff')
  },
  sword(canvas) {
    canvas.translate(228, 252)
    canvas.rotate(0.42)
    canvas.scale(1.15, 1.15)
    area(canvas, [[-5, 0], [-5, -62], [5, -62], [5, 0]], { fill: '#5a3524', line: 1.8, sharp: true })
    for (let y = -57; y < -6; y += 8) stroke(canvas, [[-5, y], [5, y + 6]], 2.4, { head: 1, tail: 1, colour: GOLD })
    area(canvas, [[-18, 3], [0, -7], [18, 3], [0, 9]], { fill: GOLD, line: 1.8 })
    area(canvas, [[-8, -66], [0, -79], [8, -66], [0, -59]], { fill: GOLD, line: 1.8 })
    stroke(canvas, [[2, -74], [20, -66], [22, -30]], 3.4, { colour: SEAL })
  },
  bow(canvas) {
    stroke(canvas, [[196, 62], [262, 320]], 1.5, { colour: withOpacity(INK, 0.8), head: 1, tail: 1 })
    stroke(canvas, [[194, 62], [210, 58], [233, 92], [263, 150], [277, 216], [271, 296], [262, 322]], 13, { head: 0.35, tail: 0.35 })
    stroke(canvas, [[196, 62], [210, 60], [232, 92], [262, 150], [276, 216], [270, 296], [262, 318]], 9, { colour: '#7c4828', head: 0.35, tail: 0.35 })
    stroke(canvas, [[250, 128], [268, 172], [273, 208]], 11, { colour: SEAL, head: 0.9, tail: 0.9 })
    for (const [x, y, light] of [[38, 212, 0], [53, 203, 1], [68, 210, 0]]) {
      stroke(canvas, [[x, y], [x + 20, y + 72]], 3.2, { colour: '#6b4a2e', head: 1, tail: 1 })
      for (let i = 0; i < 5; i++)
        for (const side of [-1, 1]) stroke(canvas, [[x + 1 + i * 1.6, y + 2 + i * 5], [x + 1 + i * 1.6 + side * 7.5, y - 5 + i * 5]], 4.6, { colour: light ? '#f5ecd8' : '#cdbf9f', head: 0.9 })
    }
  },
  brush(canvas) {
    stroke(canvas, [[238, 262], [208, 362]], 8, { head: 0.9, tail: 0.9 })
    stroke(canvas, [[238, 262], [208, 362]], 5, { colour: '#a5713d', head: 0.9, tail: 0.9 })
    stroke(canvas, [[244, 238], [240, 254], [237, 268]], 12, { head: 0.05, tail: 0.7, peak: 0.7 })
  },
  fan(canvas, { female, cloth }) {
    if (female) {
      // A round silk fan.
      stroke(canvas, [[222, 306], [206, 372]], 6, { colour: '#7a5230', head: 0.9, tail: 0.9 })
      dot(canvas, 230, 272, 37, INK)
      dot(canvas, 230, 272, 35, cloth.trim)
      dot(canvas, 230, 272, 31.5, '#f8efdc')
      stroke(canvas, [[206, 290], [226, 276], [250, 264]], 3, { colour: withOpacity(INK, 0.7), head: 0.9 })
      for (const [dx, dy] of [[216, 282], [228, 270], [240, 272], [246, 260], [224, 284]]) dot(canvas, dx, dy, 4, '#d0604c')
      return
    }
    // White feathers on a short handle.
    stroke(canvas, [[216, 372], [216, 330]], 9, { head: 0.9, tail: 0.9 })
    stroke(canvas, [[216, 372], [216, 330]], 6, { colour: '#7a5230', head: 0.9, tail: 0.9 })
    for (let i = -6; i <= 6; i++) {
      const angle = -Math.PI / 2 + i * 0.135 - 0.12
      const pointAt = (length: number): Point => [216 + Math.cos(angle) * length, 346 + Math.sin(angle) * length]
      stroke(canvas, [pointAt(0), pointAt(58), pointAt(114)], 20, { colour: withOpacity(INK, 0.8), head: 0.2, tail: 0.25, peak: 0.7 })
      stroke(canvas, [pointAt(0), pointAt(58), pointAt(112)], 17, { colour: i % 2 ? '#fbf5e8' : '#e9dfc8', head: 0.2, tail: 0.25, peak: 0.7 })
      stroke(canvas, [pointAt(0), pointAt(100)], 1.3, { colour: withOpacity(INK, 0.6) })
    }
    dot(canvas, 214, 322, 8, SEAL)
    dot(canvas, 214, 322, 4, GOLD)
  },
}

/** The points where a hand holds each weapon. */
const GRIP_POINTS: Partial<Record<Weapon, Point>> = { bow: [273, 208], rifle: [238, 262], fan: [215, 352], brush: [230, 288] }
const SHAFT_GRIP_POINT: Point = [239, 280]

/** Draws the weapon on the back, with its top next to the head. */
export function drawWeaponOnBack(canvas: Canvas, look: Look) {
  if (/fan|brush/.test(look.weapon)) return
  canvas.save()
  if (/spear|serpent|glaive|halberd|axe|mace|staff|hammer|scythe/.test(look.weapon)) canvas.transform(0.88, 0, 0, 0.88, 37.8, 44.6)
  WEAPONS[look.weapon]?.(canvas, look)
  canvas.restore()
}

/** Draws the weapon in a hand at [x, y]. */
export function drawWeaponInHand(canvas: Canvas, look: Look, [x, y]: Point, turn: number) {
  const [px, py] = GRIP_POINTS[look.weapon] ?? SHAFT_GRIP_POINT
  canvas.save()
  canvas.translate(x, y)
  canvas.rotate(turn)
  if (!GRIP_POINTS[look.weapon]) canvas.scale(0.88, 0.88)
  canvas.translate(-px, -py)
  WEAPONS[look.weapon]?.(canvas, look)
  canvas.restore()
}
