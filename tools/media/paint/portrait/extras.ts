/** Extras such as wings and glasses, which are drawn behind the back or on the head. */
import { type Canvas, type Point, area, blossom, dot, glow, stroke, TURN } from '../brush.ts'
import { withOpacity, GOLD, INK, LIGHT, mix, SEAL, createSheen } from '../colours.ts'
import type { Extra, Look } from './look.ts'

type Paint = (canvas: Canvas, look: Look) => void
const EVEN_STROKE = { head: 0.9, tail: 0.9 }
const BONE = '#efe6cf'
/** The eyes: x and y of the middle, and half of the width. */
const EYES = [[138, 151, 15], [177, 150, 12]]

export const EXTRAS_BEHIND_BACK = {
  wings(canvas) {
    for (const side of [-1, 1])
      for (let i = 0; i < 8; i++) {
        const feather: Point[] = [[150 + side * 50, 270], [150 + side * (84 + i * 4), 190 + i * 9], [150 + side * (100 + i * 9), 60 + i * 24]]
        stroke(canvas, feather, 29, { colour: withOpacity(INK, 0.75), peak: 0.6 })
        stroke(canvas, feather, 25, { colour: i % 2 ? '#fbf5e6' : '#e9dcbc', peak: 0.6 })
      }
  },
  batwings(canvas, { cloth }) {
    for (const side of [-1, 1]) {
      const toPoint = (x: number, y: number): Point => [150 + side * x, y]
      area(canvas, [toPoint(44, 260), toPoint(96, 84), toPoint(152, 120), toPoint(134, 150), toPoint(156, 196), toPoint(128, 208), toPoint(136, 264)], { fill: cloth.dark, line: 2.6, sharp: true })
      for (const tip of [toPoint(152, 120), toPoint(156, 196), toPoint(136, 264), toPoint(44, 260)]) stroke(canvas, [toPoint(96, 84), tip], 5, { colour: cloth.main, head: 1 })
    }
  },
  aura(canvas, { cloth }) {
    const light = mix(cloth.main, '#ffffff', 0.2)
    for (let i = 0; i < 26; i++) {
      const x = 10 + i * 11.2
      const top = 16 + Math.abs(x - 150) * 0.9 + (i % 3) * 24
      stroke(canvas, [[x, 320], [x - 12, top + 120], [x + 10, top + 50], [x - 4, top]], 26, { colour: withOpacity(i % 2 ? light : cloth.trim, 0.5), head: 0.6 })
    }
  },
} satisfies Record<string, Paint>

const drawLenses = (canvas: Canvas, glass: string, frame: string, width: number, lift = 0) => {
  stroke(canvas, [[104, 146 - lift], [124, 148 - lift]], width * 1.4, { colour: frame, ...EVEN_STROKE })
  stroke(canvas, [[152, 148 - lift], [166, 148 - lift]], width, { colour: frame, ...EVEN_STROKE })
  for (const [x, y, half] of EYES) {
    const ring = Array.from({ length: 8 }, (_, i): Point => [x + Math.cos((i * TURN) / 8) * half, y - lift + Math.sin((i * TURN) / 8) * 14])
    area(canvas, ring, { fill: glass, line: width, colour: frame })
  }
}

export const EXTRAS_ON_HEAD = {
  horns(canvas) {
    for (const [x, side] of [[124, -1], [180, 1]] as const) {
      const horn: Point[] = [[x, 98], [x + side * 26, 80], [x + side * 34, 52], [x + side * 18, 28]]
      stroke(canvas, horn, 19, { head: 0.9, peak: 0.1 })
      stroke(canvas, horn, 14, { head: 0.9, peak: 0.1, colour: '#8a6a58' })
      for (let i = 1; i < 4; i++) stroke(canvas, [[x + side * i * 8 - 6, 100 - i * 9], [x + side * i * 9 + 6, 98 - i * 10]], 1.6)
    }
  },
  antlers(canvas) {
    for (const [width, colour] of [[11, INK], [7.5, '#b9966a']] as const)
      for (const side of [-1, 1])
        for (const branch of [[[26, 92], [52, 66], [84, 52], [98, 26]], [[44, 74], [40, 50], [30, 30]], [[66, 58], [66, 42], [60, 24]], [[62, 60], [84, 72], [104, 66]]])
          stroke(canvas, branch.map(([x, y]): Point => [152 + side * x, y]), width, { colour, head: 1, tail: 0.3, peak: 0.1 })
  },
  ears(canvas, { hair }) {
    for (const side of [-1, 1]) {
      area(canvas, [[151 + side * 18, 84], [151 + side * 52, 42], [151 + side * 48, 104]], { fill: hair, line: 2, sharp: true })
      area(canvas, [[151 + side * 30, 84], [151 + side * 47, 58], [151 + side * 44, 94]], { fill: '#f0cdbd', sharp: true })
    }
  },
  halo(canvas) {
    glow(canvas, 151, 54, 60, '#ffe89a', 0.8, 0.4)
    area(canvas, [[108, 56], [151, 44], [194, 56], [151, 66]], { line: 5.5, colour: '#e0ac3a' })
  },
  flowers(canvas, { cloth }) {
    for (let i = 0; i < 7; i++) blossom(canvas, 108 + i * 14, 112 - Math.sin((i / 6) * Math.PI) * 22, 6, i % 2 ? '#f6dccb' : mix(cloth.main, '#ffffff', 0.3))
  },
  glasses: (canvas) => drawLenses(canvas, '#ffffff30', INK, 2.6),
  goggles: (canvas) => drawLenses(canvas, '#7fc0c8', '#7a5226', 6, 42),
  visor: (canvas, { cloth }) =>
    area(canvas, [[108, 138], [196, 136], [193, 160], [172, 164], [164, 156], [152, 166], [116, 162]], { fill: createSheen(canvas, mix(cloth.trim, LIGHT, 0.6), 108, 196), line: 2.6, sharp: true }),
  earphones(canvas, { cloth }) {
    stroke(canvas, [[102, 146], [104, 96], [150, 68], [192, 92], [198, 140]], 7, { colour: '#34343c', ...EVEN_STROKE })
    stroke(canvas, [[104, 162], [120, 192], [144, 196]], 3.4, EVEN_STROKE)
    for (const [radius, colour] of [[17, INK], [14, cloth.main], [6, cloth.trim]] as const) dot(canvas, 103, 154, radius, colour)
  },
  veil: (canvas, { cloth }) => area(canvas, [[108, 164], [164, 166], [191, 164], [186, 204], [158, 238], [116, 206]], { fill: createSheen(canvas, cloth.dark, 108, 190), line: 2.2, sharp: true }),
  mask(canvas, { cloth }) {
    area(canvas, [[108, 122], [128, 130], [160, 112], [184, 128], [196, 118], [192, 168], [168, 178], [156, 170], [116, 174]], { fill: createSheen(canvas, cloth.trim, 108, 196), line: 2.3, sharp: true })
    for (const [x, y, half] of EYES) area(canvas, [[x - half, y - 4], [x, y - 6], [x + half, y - 2], [x, y + 6]], { fill: INK })
    stroke(canvas, [[160, 118], [162, 142]], 6, { colour: SEAL })
  },
  skull(canvas) {
    area(canvas, [[112, 124], [150, 104], [190, 122], [193, 168], [181, 184], [178, 210], [140, 212], [132, 186], [112, 172]], { fill: createSheen(canvas, BONE, 112, 200), line: 2.3 })
    for (const [x, y, radius] of EYES) {
      dot(canvas, x, y, radius - 2, INK)
      dot(canvas, x + 1, y, 3, '#e2642a')
    }
    area(canvas, [[161, 164], [168, 180], [154, 180]], { fill: INK, sharp: true })
    for (let x = 144; x < 180; x += 8) stroke(canvas, [[x, 192], [x, 210]], 2, EVEN_STROKE)
  },
  gasmask(canvas) {
    area(canvas, [[110, 128], [152, 120], [192, 128], [192, 184], [162, 220], [116, 192]], { fill: createSheen(canvas, '#4a4a44', 110, 192), line: 2.3 })
    drawLenses(canvas, '#d9cf9a', INK, 4)
    for (const [x, y, radius] of [[128, 202, 13], [192, 198, 11], [162, 194, 17]]) for (const [share, colour] of [[1, INK], [0.85, '#9a9a90'], [0.45, INK]] as const) dot(canvas, x, y, radius * share, colour)
  },
  pipe(canvas) {
    stroke(canvas, [[170, 190], [186, 198], [196, 214], [208, 212]], 5, EVEN_STROKE)
    area(canvas, [[200, 194], [220, 194], [218, 216], [204, 218]], { fill: '#7a4a26', line: 2 })
    stroke(canvas, [[210, 188], [218, 170], [210, 154], [222, 132]], 6, { colour: '#ffffffa0' })
  },
  scar: (canvas) => stroke(canvas, [[130, 126], [134, 156], [142, 184]], 3, { colour: '#a4403c', tail: 0.3 }),
  paint(canvas, { cloth }) {
    for (const y of [168, 177]) for (const [from, to] of [[118, 146], [178, 188]]) stroke(canvas, [[from, y - 3], [to, y]], 5, { colour: cloth.main, head: 0.8 })
  },
  thirdeye(canvas) {
    area(canvas, [[160, 112], [165, 123], [160, 134], [155, 123]], { fill: GOLD, line: 1.5 })
    dot(canvas, 160, 123, 2.6, SEAL)
  },
  tongue: (canvas) => stroke(canvas, [[163, 190], [166, 224], [162, 262]], 15, { colour: SEAL, head: 0.9, tail: 0.4 }),
} satisfies Record<string, Paint>


/** Draws the person's extras that `layer` contains. */
export function drawExtras(canvas: Canvas, look: Look, layer: Partial<Record<Extra, Paint>>) {
  for (const extra of look.extras) layer[extra]?.(canvas, look)
}
