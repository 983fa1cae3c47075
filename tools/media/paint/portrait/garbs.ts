/** Clothes from outside China, and modern ones. They are drawn over a plain robe. */
import { type Canvas, type Point, area, dot, glow, stroke } from '../brush.ts'
import { withOpacity, GOLD, INK, LIGHT, mix, SEAL, createSheen, STEEL } from '../colours.ts'
import type { Random } from '../random.ts'
import { fitToShoulders } from './armour.ts'
import { drawFurCollar } from './clothes.ts'
import type { Garb, Look } from './look.ts'

const LINEN = '#f3ecda'
const HIDE = '#68452a'
const EVEN_STROKE = { head: 1, tail: 1 }

/** Calls `paint` for the left and the right half of the clothes. In `toPoint(x, y)`, `x` is the distance from the middle of the chest. */
function drawBothSides(look: Look, paint: (toPoint: (x: number, y: number) => Point) => void) {
  for (const side of [-1, 1]) paint((x, y) => fitToShoulders(look)(150 + side * x, y))
}
const drawNeckband = (canvas: Canvas, fill: string | CanvasGradient) =>
  area(canvas, [[119, 216], [110, 238], [150, 270], [192, 238], [184, 216], [172, 234], [150, 241], [129, 234]], { fill, line: 2 })
const drawShirt = (canvas: Canvas, fill: string) => area(canvas, [[120, 224], [150, 246], [183, 224], [190, 384], [112, 384]], { fill, line: 1.6, sharp: true })
const drawLapels = (canvas: Canvas, look: Look, fill: string) =>
  drawBothSides(look, (toPoint) => area(canvas, [toPoint(32, 210), toPoint(58, 240), toPoint(50, 262), toPoint(62, 274), toPoint(20, 350), toPoint(24, 262)], { fill, line: 2, sharp: true }))

function drawStrap(canvas: Canvas) {
  area(canvas, [[200, 236], [222, 246], [104, 384], [76, 384]], { fill: HIDE, line: 2, sharp: true })
  area(canvas, [[160, 282], [178, 296], [164, 313], [146, 299]], { line: 4, colour: GOLD, sharp: true })
}
function drawChain(canvas: Canvas, gem: string, drop: number) {
  for (let i = 0; i <= 14; i++) dot(canvas, 151 + Math.cos((i * Math.PI) / 14) * 30, 232 + Math.sin((i * Math.PI) / 14) * drop, 2.8, GOLD)
  area(canvas, [[151, 228 + drop], [160, 240 + drop], [151, 254 + drop], [142, 240 + drop]], { fill: gem, line: 1.7, sharp: true })
}

function drawLeather(canvas: Canvas, look: Look) {
  drawShirt(canvas, mix(look.cloth.dark, HIDE, 0.4))
  for (let y = 272; y < 370; y += 16) for (const side of [-1, 1]) stroke(canvas, [[151 - side * 9, y], [151 + side * 9, y + 14]], 2.2, { colour: look.cloth.trim, ...EVEN_STROKE })
  drawStrap(canvas)
  drawNeckband(canvas, look.cloth.dark)
}

function drawCloak(canvas: Canvas, look: Look) {
  const { cloth } = look
  drawShirt(canvas, mix(cloth.main, LINEN, 0.55))
  drawBothSides(look, (toPoint) => {
    area(canvas, [toPoint(30, 222), toPoint(76, 238), toPoint(120, 262), toPoint(136, 306), toPoint(84, 318), toPoint(36, 296), toPoint(6, 266)], { fill: createSheen(canvas, cloth.dark, 10, 290), line: 2.4 })
    stroke(canvas, [toPoint(134, 302), toPoint(84, 314), toPoint(38, 293), toPoint(8, 266)], 5, { colour: cloth.trim, ...EVEN_STROKE })
  })
  dot(canvas, 150, 264, 13, INK)
  dot(canvas, 150, 264, 11, GOLD)
  dot(canvas, 150, 264, 6, mix(cloth.main, '#ffffff', 0.3))
}

function drawCoat(canvas: Canvas, look: Look) {
  drawShirt(canvas, LINEN)
  area(canvas, [[140, 246], [162, 246], [156, 262], [166, 310], [151, 326], [137, 310], [146, 262]], { fill: look.cloth.trim, line: 1.7, sharp: true })
  drawLapels(canvas, look, look.cloth.dark)
}

export const GARBS = {
  leather: drawLeather,
  cloak: drawCloak,
  coat: drawCoat,
  plate(canvas, look) {
    const { cloth } = look
    const metal = mix(STEEL, cloth.main, 0.4)
    area(canvas, [[90, 246], [150, 252], [210, 246], [226, 300], [216, 384], [84, 384], [74, 300]], { fill: createSheen(canvas, metal, 74, 226), line: 2.4 })
    area(canvas, [[120, 286], [180, 286], [180, 330], [150, 362], [120, 330]], { fill: cloth.main, line: 3, colour: cloth.trim, sharp: true })
    area(canvas, [[150, 298], [164, 318], [150, 342], [136, 318]], { fill: cloth.trim, sharp: true })
    drawBothSides(look, (toPoint) => {
      const fill = createSheen(canvas, metal, ...([toPoint(52, 0)[0], toPoint(146, 0)[0]].sort((a, b) => a - b) as [number, number]))
      for (const drop of [48, 24, 0]) area(canvas, [toPoint(54 + drop * 0.6, 238 + drop), toPoint(98, 228 + drop), toPoint(134, 250 + drop), toPoint(146, 292 + drop), toPoint(106, 290 + drop), toPoint(68 + drop * 0.4, 274 + drop)], { fill, line: 2.4 })
      stroke(canvas, [toPoint(66, 268), toPoint(106, 284), toPoint(142, 287)], 4, { colour: cloth.trim, ...EVEN_STROKE })
    })
    drawNeckband(canvas, createSheen(canvas, metal, 110, 192))
  },
  power(canvas, look) {
    const { cloth } = look
    drawShirt(canvas, '#2c2f36')
    drawBothSides(look, (toPoint) => {
      area(canvas, [toPoint(8, 274), toPoint(62, 250), toPoint(84, 316), toPoint(52, 352), toPoint(8, 340)], { fill: createSheen(canvas, mix(cloth.main, '#ffffff', 0.3), 60, 240), line: 2.4, sharp: true })
      area(canvas, [toPoint(56, 232), toPoint(112, 222), toPoint(146, 256), toPoint(150, 316), toPoint(96, 306), toPoint(66, 274)], { fill: createSheen(canvas, cloth.main, 0, 300), line: 2.8, sharp: true })
      stroke(canvas, [toPoint(84, 246), toPoint(112, 242), toPoint(134, 268)], 6, { colour: cloth.trim, ...EVEN_STROKE })
      for (const x of [104, 118, 132]) dot(canvas, ...toPoint(x, 292), 3, INK)
    })
    drawNeckband(canvas, '#3d414a')
    dot(canvas, 150, 308, 18, INK)
    glow(canvas, 150, 308, 34, LIGHT, 0.8)
    dot(canvas, 150, 308, 11, mix(LIGHT, '#ffffff', 0.5))
  },
  jacket(canvas, look) {
    drawShirt(canvas, '#34343c')
    drawLapels(canvas, look, mix(look.cloth.main, '#ffffff', 0.25))
    drawBothSides(look, (toPoint) => {
      stroke(canvas, [toPoint(64, 246), toPoint(108, 266), toPoint(130, 330)], 8, { colour: look.cloth.trim, ...EVEN_STROKE })
      area(canvas, [toPoint(54, 314), toPoint(90, 314), toPoint(90, 346), toPoint(54, 346)], { fill: look.cloth.dark, line: 1.8, sharp: true })
    })
    drawChain(canvas, STEEL, 48)
  },
  uniform(canvas, look) {
    drawCoat(canvas, look)
    drawBothSides(look, (toPoint) => {
      for (let i = 0; i < 8; i++) stroke(canvas, [toPoint(88 + i * 5, 252 + i * 2), toPoint(90 + i * 6, 284 + i * 2)], 4.4, { colour: '#dcb350', ...EVEN_STROKE })
      area(canvas, [toPoint(62, 236), toPoint(104, 238), toPoint(128, 264), toPoint(94, 262)], { fill: GOLD, line: 2 })
      for (const y of [306, 330]) dot(canvas, ...toPoint(56, y), 5, GOLD)
    })
  },
  gown(canvas, look) {
    const { cloth, skin } = look
    area(canvas, [[126, 226], [96, 240], [106, 276], [150, 296], [196, 276], [206, 240], [176, 226], [150, 232]], { fill: skin })
    stroke(canvas, [[94, 238], [106, 276], [150, 297], [196, 276], [208, 238]], 8, { colour: cloth.trim, ...EVEN_STROKE })
    for (let y = 308; y < 370; y += 15) for (const side of [-1, 1]) stroke(canvas, [[151 - side * 12, y], [151 + side * 12, y + 14]], 2, { colour: cloth.trim, ...EVEN_STROKE })
    drawBothSides(look, (toPoint) => area(canvas, [toPoint(68, 240), toPoint(104, 240), toPoint(132, 276), toPoint(122, 304), toPoint(84, 296)], { fill: createSheen(canvas, cloth.main, 30, 270), line: 2.2 }))
    drawChain(canvas, cloth.main, 26)
  },
  ermine(canvas, look) {
    drawShirt(canvas, look.cloth.dark)
    drawBothSides(look, (toPoint) => {
      area(canvas, [toPoint(28, 218), toPoint(80, 234), toPoint(124, 262), toPoint(130, 298), toPoint(70, 300), toPoint(46, 384), toPoint(22, 384), toPoint(24, 270)], { fill: LINEN, line: 2.2 })
      for (const [x, y] of [[48, 246], [78, 256], [108, 274], [58, 278], [86, 282], [38, 312], [36, 344]]) stroke(canvas, [toPoint(x, y), toPoint(x, y + 11)], 5, { peak: 0.7 })
    })
    drawChain(canvas, SEAL, 52)
  },
  vestment(canvas, look) {
    drawShirt(canvas, LINEN)
    drawBothSides(look, (toPoint) => {
      area(canvas, [toPoint(28, 222), toPoint(58, 232), toPoint(56, 384), toPoint(24, 384)], { fill: look.cloth.trim, line: 2, sharp: true })
      for (const y of [272, 306, 340]) area(canvas, [toPoint(41, y - 10), toPoint(49, y), toPoint(41, y + 10), toPoint(33, y)], { fill: look.cloth.dark, sharp: true })
    })
    drawNeckband(canvas, LINEN)
    drawChain(canvas, GOLD, 62)
  },
  toga(canvas, { cloth }) {
    area(canvas, [[116, 226], [150, 258], [186, 226], [240, 250], [270, 384], [30, 384], [62, 252]], { fill: LINEN, line: 2.2 })
    area(canvas, [[186, 226], [238, 244], [230, 300], [150, 384], [50, 384], [150, 304]], { fill: cloth.main, line: 2.2 })
    for (let i = 0; i < 4; i++) stroke(canvas, [[198 + i * 9, 240], [170 + i * 13, 304], [80 + i * 20, 376]], 3.4, { colour: cloth.dark })
    dot(canvas, 208, 252, 10, GOLD)
  },
  bare(canvas, look) {
    const { skin } = look
    const at = fitToShoulders(look)
    area(canvas, [at(124, 224), at(78, 243), at(35, 263), at(9, 322), at(3, 390), at(297, 390), at(291, 322), at(265, 263), at(222, 242), at(178, 224), at(150, 232)], { fill: createSheen(canvas, skin, -60, 330) })
    drawBothSides(look, (toPoint) => {
      stroke(canvas, [toPoint(30, 226), toPoint(72, 243), toPoint(115, 263), toPoint(141, 322), toPoint(146, 384)], 2.8, EVEN_STROKE)
      for (const line of [[toPoint(4, 290), toPoint(10, 326), toPoint(50, 338), toPoint(84, 316)], [toPoint(88, 284), toPoint(92, 330), toPoint(98, 380)], [toPoint(12, 262), toPoint(60, 256)]]) stroke(canvas, line, 2.4, { colour: withOpacity('#3a2014', 0.6) })
    })
    drawStrap(canvas)
    area(canvas, [at(196, 238), at(246, 230), at(286, 262), at(294, 306), at(240, 296)], { fill: createSheen(canvas, look.cloth.main, 196, 296), line: 2.5 })
    for (let i = 1; i < 8; i++) {
      const [x, y] = [151 + Math.cos((i * Math.PI) / 8) * 42, 232 + Math.sin((i * Math.PI) / 8) * 34]
      area(canvas, [[x - 5, y], [x + 5, y], [x, y + 18]], { fill: LINEN, line: 1.4, sharp: true })
    }
  },
  furs(canvas, look, random) {
    drawLeather(canvas, look)
    drawFurCollar(canvas, look, random)
  },
  apron(canvas, look) {
    const fill = look.female ? LINEN : HIDE
    drawNeckband(canvas, mix(look.cloth.main, LINEN, 0.7))
    drawBothSides(look, (toPoint) => area(canvas, [toPoint(46, 234), toPoint(62, 240), toPoint(48, 300), toPoint(32, 300)], { fill, line: 1.8, sharp: true }))
    area(canvas, [[104, 292], [196, 292], [208, 384], [92, 384]], { fill, line: 2.2, sharp: true })
    for (const x of [114, 186]) dot(canvas, x, 302, 4, GOLD)
  },
  beads(canvas, { cloth }) {
    for (const [i, colour] of [GOLD, cloth.main, SEAL, '#4f9a94', GOLD].entries()) {
      const [half, drop] = [84 - i * 11, 84 - i * 12]
      area(canvas, [[151 - half, 246 - i * 4], [151 - half * 0.7, 236 + drop * 0.75], [151, 236 + drop], [151 + half * 0.7, 236 + drop * 0.75], [151 + half, 246 - i * 4], [178, 228], [151, 246], [124, 228]], { fill: colour, line: 1.6 })
    }
  },
} satisfies Record<Garb, (canvas: Canvas, look: Look, random: Random) => void>
