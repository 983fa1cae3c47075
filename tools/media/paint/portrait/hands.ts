/** Arms, hands and their gestures. The arms enter the picture at its lower edge. */
import { type Canvas, type Point, area, blossom, dot, stroke } from '../brush.ts'
import { withOpacity, GOLD, INK, mix, SEAL, createSheen, STEEL } from '../colours.ts'
import { drawWeaponInHand } from './weapons.ts'
import type { Gesture, Look } from './look.ts'

const SKIN_LINE = '#53301f'
const EVEN_STROKE = { head: 1, tail: 1 }
type ArmPosition = [elbow: Point, wrist: Point]

/** Mirrors a drawing, to draw the other arm. */
function drawMirrored(canvas: Canvas, paint: () => void) {
  canvas.save()
  canvas.transform(-1, 0, 0, 1, 300, 0)
  paint()
  canvas.restore()
}

/** Moves the origin to the wrist, turns the y axis towards the elbow, and calls `paint`. */
function drawAlongArm(canvas: Canvas, [[ex, ey], [x, y]]: ArmPosition, paint: (length: number) => void) {
  canvas.save()
  canvas.translate(x, y)
  canvas.rotate(Math.atan2(ey - y, ex - x) - Math.PI / 2)
  paint(Math.hypot(ex - x, ey - y))
  canvas.restore()
}

const BARE_ARM_GARBS = /^(bare|beads|toga)$/
const NARROW_SLEEVE_GARBS = /^(leather|plate|power|coat|jacket|uniform|furs|apron|gown)$/

function drawForearm(canvas: Canvas, look: Look, arm: ArmPosition) {
  const { cloth, garb, armour, skin } = look
  drawAlongArm(canvas, arm, (length) => {
    if (garb && BARE_ARM_GARBS.test(garb)) {
      area(canvas, [[-12, -4], [12, -4], [20, length * 0.5], [22, length], [-24, length], [-21, length * 0.5]], { fill: createSheen(canvas, skin, -26, 26), line: 2.2, colour: SKIN_LINE })
      area(canvas, [[-15, 4], [15, 4], [17, 22], [-17, 22]], { fill: GOLD, line: 2, sharp: true })
      return
    }
    if (armour || (garb && NARROW_SLEEVE_GARBS.test(garb))) {
      const iron = garb === 'plate' || garb === 'power'
      area(canvas, [[-17, length * 0.4], [17, length * 0.4], [32, length * 0.66], [36, length + 12], [-36, length + 12], [-32, length * 0.66]], { fill: createSheen(canvas, cloth.main, -40, 40), line: 2.4 })
      area(canvas, [[-14, -1], [14, -1], [20, length * 0.56], [-20, length * 0.56]], { fill: createSheen(canvas, iron ? mix(STEEL, cloth.main, 0.4) : cloth.dark, -24, 22), line: 2.4, sharp: true })
      for (const at of [0.04, 0.5]) stroke(canvas, [[-15 - at * 8, length * at + 2], [15 + at * 8, length * at + 2]], 6, { colour: cloth.trim, ...EVEN_STROKE })
      if (armour) for (let i = 1; i < 4; i++) stroke(canvas, [[-12, length * 0.11 * i + 4], [0, length * 0.11 * i + 9], [12, length * 0.11 * i + 4]], 2.2, { colour: withOpacity(cloth.trim, 0.7), ...EVEN_STROKE })
      return
    }
    // Draw the wide sleeve of a robe, which hangs open and shows its lining.
    area(canvas, [[-19, 0], [17, 2], [34, length * 0.45], [62, length + 14], [-52, length + 14], [-33, length * 0.5]], {
      fill: createSheen(canvas, cloth.main, -50, 60),
      line: 2.5,
      inside: () => {
        for (const x of [-20, 4, 26]) stroke(canvas, [[x * 0.5, 18], [x, length * 0.5], [x * 1.5, length + 14]], 4, { colour: withOpacity(cloth.dark, 0.6) })
        stroke(canvas, [[-26, 9], [0, 14], [25, 10]], 13, { colour: cloth.trim, ...EVEN_STROKE })
      },
    })
    area(canvas, [[-17, 1], [0, -5], [16, 2], [0, 8]], { fill: mix(cloth.dark, INK, 0.5) })
  })
}

const drawSkin = (canvas: Canvas, look: Look, points: Point[]) => area(canvas, points, { fill: look.skin, line: 1.9, colour: SKIN_LINE })
const drawHand = (canvas: Canvas, { female }: Look, [x, y]: Point, turn: number, paint: () => void) => {
  canvas.save()
  canvas.translate(x, y)
  canvas.rotate(turn)
  canvas.scale(female ? 0.84 : 1, female ? 0.84 : 1)
  paint()
  canvas.restore()
}

/** Draws four fingers around an upright object at the origin. The wrist is on the right. */
function drawFist(canvas: Canvas, look: Look, at: Point, turn = 0) {
  drawHand(canvas, look, at, turn, () => {
    drawSkin(canvas, look, [[-4, -19], [14, -19], [25, -6], [26, 12], [14, 22], [-4, 20]])
    for (let i = 3; i >= 0; i--) {
      const y = -19 + i * 10
      drawSkin(canvas, look, [[-14 + (i % 3), y], [-19 + (i % 3), y + 5], [-14 + (i % 3), y + 11], [7, y + 11.5], [12, y + 5], [7, y]])
    }
    drawSkin(canvas, look, [[20, -10], [10, -23], [-6, -28], [-13, -23], [-6, -18], [8, -13]])
  })
}

/** Draws a hand whose thumb and forefinger meet at the origin. The wrist is below. */
function drawPinch(canvas: Canvas, look: Look, at: Point, turn = 0) {
  drawHand(canvas, look, at, turn, () => {
    drawSkin(canvas, look, [[-12, 36], [-15, 18], [-6, 7], [9, 5], [18, 16], [14, 38]])
    for (const [x, y] of [[13, 12], [8, 7]]) drawSkin(canvas, look, [[x + 5, y + 10], [x + 4, y - 2], [x - 5, y - 7], [x - 11, y], [x - 5, y + 5]])
    drawSkin(canvas, look, [[11, 12], [9, -1], [-1, -7], [-6, -3], [0, 4], [2, 13]])
    drawSkin(canvas, look, [[-13, 22], [-14, 8], [-6, -3], [0, 0], [-5, 10], [-5, 20]])
  })
}

/** Draws two raised fingers, for a spell or a command. The wrist is at the origin. */
function drawSign(canvas: Canvas, look: Look, at: Point, turn = 0) {
  drawHand(canvas, look, at, turn, () => {
    for (const [x, lean, length] of [[4, 2, 60], [-5, -1, 62]]) drawSkin(canvas, look, [[x - 4.5, -24], [x - 4 + lean, -length], [x + lean, -length - 4], [x + 4 + lean, -length], [x + 5, -24]])
    drawSkin(canvas, look, [[-13, 4], [-16, -16], [-11, -30], [10, -30], [16, -16], [12, 4]])
    for (const x of [9, 15]) drawSkin(canvas, look, [[x - 5, -28], [x + 3, -29], [x + 5, -18], [x - 1, -11], [x - 6, -15]])
    drawSkin(canvas, look, [[-15, -10], [-9, -22], [8, -24], [10, -17], [-3, -13]])
  })
}

/** Draws an open hand under an object. The wrist is on the right. */
function drawPalm(canvas: Canvas, look: Look, at: Point, turn = 0) {
  drawHand(canvas, look, at, turn, () => {
    for (let i = 0; i < 4; i++) drawSkin(canvas, look, [[-4, -6 + i * 4], [-30 + i * 3, -7 + i * 5], [-36 + i * 4, -3 + i * 5], [-30 + i * 3, 1 + i * 5], [-2, 4 + i * 4]])
    drawSkin(canvas, look, [[-10, -8], [12, -12], [28, -4], [28, 14], [8, 18], [-8, 12]])
    drawSkin(canvas, look, [[12, -8], [0, -20], [-12, -22], [-14, -16], [-2, -8]])
  })
}

const DEFAULT_ELBOW: Point = [292, 400]
const drawArm = (canvas: Canvas, look: Look, wrist: Point, elbow = DEFAULT_ELBOW) => drawForearm(canvas, look, [elbow, wrist])

/** Draws an upright sword. The hand that holds it is at the origin. */
function drawBlade(canvas: Canvas) {
  area(canvas, [[-7, -22], [-6, -196], [0, -214], [7, -196], [7, -22]], { fill: createSheen(canvas, STEEL, -7, 7), line: 2.2, sharp: true })
  stroke(canvas, [[0, -30], [0, -192]], 1.8, { colour: withOpacity(INK, 0.45), ...EVEN_STROKE })
  stroke(canvas, [[0, -22], [0, 32]], 12, EVEN_STROKE)
  stroke(canvas, [[0, -22], [0, 32]], 8, { colour: '#6b3a26', ...EVEN_STROKE })
  area(canvas, [[-20, -28], [0, -21], [20, -28], [14, -16], [-14, -16]], { fill: GOLD, line: 1.9 })
  dot(canvas, 0, 34, 8, INK)
  dot(canvas, 0, 34, 6, GOLD)
  for (const sway of [8, 16]) stroke(canvas, [[2, 38], [sway, 52], [sway * 0.7, 78]], 5, { colour: SEAL })
}

export const GESTURES = {
  idle() {},
  /** One hand holds the weapon upright beside the head. */
  grip(canvas, look) {
    drawWeaponInHand(canvas, look, [232, 300], look.weapon === 'bow' ? 0.5 : 0.24)
    drawArm(canvas, look, [252, 308])
    drawFist(canvas, look, [232, 300], 0.1)
  },
  draw(canvas, look) {
    canvas.save()
    canvas.translate(226, 318)
    canvas.rotate(0.2)
    drawBlade(canvas)
    canvas.restore()
    drawArm(canvas, look, [247, 325])
    drawFist(canvas, look, [226, 318], 0.2)
  },
  /** Both hands rest on the pommel of a sword that stands on the ground. */
  rest(canvas, look) {
    area(canvas, [[110, 352], [150, 342], [190, 352], [184, 366], [116, 366]], { fill: GOLD, line: 2 })
    stroke(canvas, [[150, 304], [150, 384]], 17, EVEN_STROKE)
    stroke(canvas, [[150, 304], [150, 384]], 13, { colour: '#6b3a26', ...EVEN_STROKE })
    dot(canvas, 150, 298, 12, INK)
    dot(canvas, 150, 298, 10, GOLD)
    drawForearm(canvas, look, [[20, 386], [120, 322]])
    drawForearm(canvas, look, [[280, 386], [180, 322]])
    drawPalm(canvas, look, [166, 314], 0.25)
    drawMirrored(canvas, () => drawPalm(canvas, look, [166, 322], 0.25))
  },
  /** The hands meet inside the sleeves. */
  folded(canvas, { cloth }) {
    for (const side of [-1, 1]) {
      const toPoint = (x: number, y: number): Point => [150 + side * x, y]
      area(canvas, [toPoint(0, 300), toPoint(50, 297), toPoint(106, 318), toPoint(132, 400), toPoint(24, 400), toPoint(2, 366)], {
        fill: createSheen(canvas, cloth.main, 30, 280),
        line: 2.6,
        inside: () => {
          for (const drop of [0, 16, 34]) stroke(canvas, [toPoint(14, 312 + drop), toPoint(60, 318 + drop), toPoint(112, 346 + drop)], 4, { colour: withOpacity(cloth.dark, 0.6) })
          stroke(canvas, [toPoint(7, 292), toPoint(10, 336), toPoint(20, 400)], 17, { colour: cloth.trim, ...EVEN_STROKE })
        },
      })
    }
    stroke(canvas, [[150, 299], [150, 366]], 3, EVEN_STROKE)
  },
  /** The greeting of a fighter: a fist in the palm of the other hand. */
  salute(canvas, look) {
    drawForearm(canvas, look, [[274, 398], [186, 322]])
    drawForearm(canvas, look, [[26, 398], [114, 322]])
    drawSkin(canvas, look, [[146, 288], [172, 286], [186, 300], [184, 324], [168, 332], [146, 328]])
    for (const x of [164, 174]) stroke(canvas, [[x, 290], [x + 3, 302], [x + 1, 312]], 1.6, { colour: SKIN_LINE, ...EVEN_STROKE })
    drawMirrored(canvas, () => drawFist(canvas, look, [153, 306], -0.12))
  },
  crossed(canvas, look) {
    drawForearm(canvas, look, [[262, 352], [112, 338]])
    drawPalm(canvas, look, [100, 336], 0.1)
    drawForearm(canvas, look, [[34, 344], [186, 314]])
  },
  stroking(canvas, look) {
    drawArm(canvas, look, [198, 304])
    drawFist(canvas, look, [176, 288], 0.55)
  },
  /** One hand holds the weapon, the other one the beard. */
  proud(canvas, look) {
    drawMirrored(canvas, () => {
      drawArm(canvas, look, [158, 310], [270, 410])
      drawFist(canvas, look, [136, 296], 0.5)
    })
    GESTURES.grip(canvas, look)
  },
  thinking(canvas, look) {
    drawArm(canvas, look, [202, 272], [266, 410])
    drawPinch(canvas, look, [184, 236], -0.3)
  },
  sign(canvas, look) {
    drawArm(canvas, look, [222, 312])
    drawSign(canvas, look, [220, 308], -0.08)
  },
  toast(canvas, look) {
    area(canvas, [[196, 262], [204, 300], [224, 300], [234, 262]], { fill: createSheen(canvas, '#7d8f6a', 196, 234), line: 2.2 })
    area(canvas, [[192, 260], [214, 254], [238, 260], [214, 267]], { fill: '#8a2f24', line: 2.4, colour: mix(GOLD, INK, 0.3) })
    drawArm(canvas, look, [238, 312])
    drawFist(canvas, look, [216, 300], 0.15)
  },
  /** The hands hold an unrolled book of bamboo slips. */
  reading(canvas, look) {
    for (let i = 0; i < 15; i++) {
      const [x, y] = [78 + i * 9.6, 286 + Math.abs(i - 7) * -1.4]
      area(canvas, [[x, y], [x + 9, y], [x + 9, y + 110], [x, y + 110]], { fill: i % 2 ? '#e6cc92' : '#d8b878', line: 1.4, sharp: true })
      stroke(canvas, [[x + 4.5, y + 20], [x + 4.5, y + 64]], 2.6, { colour: withOpacity(INK, 0.75), ...EVEN_STROKE })
    }
    for (const y of [292, 364]) stroke(canvas, [[78, y - 8], [150, y + 2], [222, y - 8]], 3.4, { colour: SEAL, ...EVEN_STROKE })
    drawArm(canvas, look, [240, 330])
    drawFist(canvas, look, [222, 322], 0.1)
    drawMirrored(canvas, () => {
      drawArm(canvas, look, [240, 330])
      drawFist(canvas, look, [222, 322], 0.1)
    })
  },
  fan(canvas, look) {
    drawWeaponInHand(canvas, look, [216, 334], 0)
    drawArm(canvas, look, [236, 340])
    drawFist(canvas, look, [214, 334], 0.2)
  },
  write(canvas, look) {
    drawWeaponInHand(canvas, look, [222, 300], 0)
    drawArm(canvas, look, [234, 332])
    drawPinch(canvas, look, [222, 300], -0.1)
  },
  flower(canvas, look) {
    stroke(canvas, [[214, 306], [206, 276], [212, 244]], 4, { colour: '#5b4630', head: 0.9 })
    stroke(canvas, [[208, 280], [224, 264], [232, 246]], 3, { colour: '#5b4630', head: 0.9 })
    for (const [x, y, size] of [[212, 242, 8], [203, 262, 6], [232, 244, 6.5], [220, 268, 5]]) blossom(canvas, x, y, size, mix(look.cloth.main, '#ffd9d2', 0.6), SEAL)
    drawArm(canvas, look, [228, 334])
    drawPinch(canvas, look, [214, 302], -0.15)
  },
  flute(canvas, look) {
    stroke(canvas, [[150, 226], [280, 262]], 11, EVEN_STROKE)
    stroke(canvas, [[151, 226], [279, 262]], 8, { colour: '#8fae6a', ...EVEN_STROKE })
    for (const [wrist, at] of [[[268, 292], [250, 256]], [[214, 282], [196, 242]]] as Point[][]) {
      drawArm(canvas, look, wrist, [wrist[0] + 10, 410])
      drawPinch(canvas, look, at, -0.2)
    }
  },
  /** The hands play a zither on the knees. */
  zither(canvas, look) {
    area(canvas, [[2, 316], [50, 306], [294, 316], [304, 336], [296, 356], [50, 352], [0, 340]], { fill: createSheen(canvas, '#6b3422', 10, 300), line: 2.6 })
    for (let i = 0; i < 6; i++) stroke(canvas, [[30, 322 + i * 4.4], [286, 331 + i * 4]], 1.3, { colour: '#f4e6c0', ...EVEN_STROKE })
    for (let i = 0; i < 9; i++) dot(canvas, 60 + i * 24, 317 + i * 1.3, 2.2, GOLD)
    drawArm(canvas, look, [226, 304], [290, 350])
    drawPinch(canvas, look, [204, 318], 2.2)
    drawMirrored(canvas, () => {
      drawArm(canvas, look, [232, 304], [292, 350])
      drawPinch(canvas, look, [210, 316], 2.2)
    })
  },
  /** An open hand holds the object that follows `with:` in the appearance. */
  offer(canvas, look) {
    drawArm(canvas, look, [248, 348])
    drawPalm(canvas, look, [226, 344], 0.05)
  },
} satisfies Record<Gesture, (canvas: Canvas, look: Look) => void>

export const drawGesture = (canvas: Canvas, look: Look) => GESTURES[look.hands](canvas, look)
/** Gestures with the weapon in the hand. With other gestures, the weapon is on the back. */
export const GESTURES_WITH_WEAPON = /^(grip|proud|draw|rest|fan|write)$/
