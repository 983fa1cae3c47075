/** Chinese hairdos for women. */
import { type Canvas, type Point, area, blossom, dot, stroke } from '../brush.ts'
import { withOpacity, GOLD, INK, mix, SEAL } from '../colours.ts'
import type { Random } from '../random.ts'
import { drawHairOnTop } from './head.ts'
import type { Look } from './look.ts'

export type DrawHeadgear = (canvas: Canvas, look: Look, random: Random) => void
export const JADE = '#7fb8a4'

export const drawPearls = (canvas: Canvas, x: number, y: number, count: number, drop = 7, sway = 0) => {
  for (let i = 0; i < count; i++) dot(canvas, x + sway * i, y + i * drop, i % 3 === 2 ? 2.8 : 2.3, i % 3 === 2 ? SEAL : '#f6ead0')
}

const drawHairpin = (canvas: Canvas, x: number, y: number) => {
  stroke(canvas, [[x + 24, y - 8], [x - 22, y + 6]], 3.8, { colour: GOLD, head: 0.5, tail: 0.9 })
  blossom(canvas, x - 24, y + 6, 4, GOLD, SEAL)
  drawPearls(canvas, x - 25, y + 14, 4, 6.5)
}

const LADY_HAIRDOS: DrawHeadgear[] = [
  (canvas, look) => {
    for (const [x, lean] of [[124, -0.35], [177, 0.35]]) {
      canvas.strokeStyle = look.hair
      canvas.lineWidth = 13
      canvas.beginPath()
      canvas.ellipse(x, 62, 19, 27, lean, 0, 7)
      canvas.stroke()
      canvas.strokeStyle = withOpacity(mix(look.hair, '#ffffff', 0.5), 0.4)
      canvas.lineWidth = 1.4
      canvas.beginPath()
      canvas.ellipse(x, 62, 21, 29, lean, 3.4, 5.4)
      canvas.stroke()
    }
    blossom(canvas, 150, 82, 7, '#d2573f')
    drawHairpin(canvas, 120, 92)
  },
  (canvas, look) => {
    area(canvas, [[117, 94], [102, 62], [124, 34], [156, 37], [182, 28], [199, 56], [181, 92]], { fill: look.hair })
    const shine = { colour: withOpacity(mix(look.hair, '#ffffff', 0.5), 0.45), head: 0.2 }
    for (const y of [46, 54, 63, 73]) stroke(canvas, [[110, y + 10], [146, y - 2], [190, y + 2]], 1.3, shine)
    blossom(canvas, 184, 64, 8, look.cloth.trim, SEAL)
    blossom(canvas, 172, 74, 5, '#e08a78')
    drawHairpin(canvas, 122, 70)
  },
  (canvas, look) => {
    area(canvas, [[128, 90], [86, 84], [70, 54], [98, 38], [135, 48], [162, 76]], { fill: look.hair })
    const shine = { colour: withOpacity(mix(look.hair, '#ffffff', 0.5), 0.45), head: 0.2 }
    for (const y of [0, 8, 16]) stroke(canvas, [[80, 60 + y], [106, 52 + y], [148, 74 + y * 0.6]], 1.3, shine)
    blossom(canvas, 124, 82, 8, '#d4715a')
    blossom(canvas, 138, 74, 6, '#f0c4ae')
    blossom(canvas, 112, 74, 5, '#f6dccb')
    drawHairpin(canvas, 98, 62)
  },
  (canvas, look) => {
    for (const [x, y] of [[112, 78], [184, 74]]) {
      dot(canvas, x, y, 20, look.hair)
      canvas.strokeStyle = withOpacity(mix(look.hair, '#ffffff', 0.5), 0.4)
      canvas.lineWidth = 1.3
      for (const radius of [7, 12, 16]) {
        canvas.beginPath()
        canvas.arc(x, y, radius, 3.4, 5.6)
        canvas.stroke()
      }
      area(canvas, [[x - 17, y + 14], [x, y + 9], [x + 17, y + 14], [x + 14, y + 21], [x, y + 17], [x - 14, y + 21]], { fill: SEAL, line: 1.4 })
      stroke(canvas, [[x, y + 17], [x - 5, y + 36], [x - 2, y + 56]], 5, { colour: SEAL, head: 0.7 })
    }
  },
  (canvas, look) => {
    // A loose knot that hangs to one side.
    area(canvas, [[150, 84], [176, 66], [212, 72], [226, 100], [212, 128], [190, 124], [182, 100]], { fill: look.hair })
    for (const y of [0, 9, 18]) stroke(canvas, [[178, 78 + y * 0.8], [202, 82 + y], [214, 100 + y]], 1.3, { colour: withOpacity(mix(look.hair, '#ffffff', 0.5), 0.45), head: 0.2 })
    for (const [x, y, size] of [[186, 78, 9], [200, 72, 6], [176, 90, 5]]) blossom(canvas, x, y, size, mix(look.cloth.main, '#ffffff', 0.55), SEAL)
    drawPearls(canvas, 214, 124, 6, 7)
  },
  (canvas, look) => {
    // A golden phoenix spreads its wings over one high coil.
    area(canvas, [[128, 90], [120, 54], [138, 30], [164, 30], [182, 52], [174, 88]], { fill: look.hair })
    for (const side of [-1, 1])
      for (let i = 0; i < 5; i++) stroke(canvas, [[150, 82], [150 + side * (30 + i * 4), 72 - i * 5], [150 + side * (52 + i * 3), 62 - i * 11]], 6, { colour: i % 2 ? '#f1d88e' : GOLD, head: 0.4, peak: 0.6 })
    stroke(canvas, [[150, 88], [146, 70], [154, 58], [162, 60]], 7, { colour: GOLD, head: 0.9 })
    dot(canvas, 156, 59, 2.4, SEAL)
    for (const side of [-1, 1]) drawPearls(canvas, 150 + side * 50, 74, 6, 7)
  },
  (canvas, look) => {
    // A braid laid around the head, and ribbons.
    for (let i = 0; i <= 12; i++) {
      const angle = Math.PI * (1 + i / 12)
      const [x, y] = [150 + Math.cos(angle) * 44, 106 + Math.sin(angle) * 36]
      dot(canvas, x, y, 11, INK)
      dot(canvas, x, y, 9.4, i % 2 ? look.hair : mix(look.hair, '#ffffff', 0.18))
    }
    for (const drop of [0, 12]) stroke(canvas, [[106, 108], [84 - drop, 140 + drop], [92 - drop, 210 + drop]], 8, { colour: drop ? look.cloth.trim : look.cloth.main })
    for (const x of [128, 150, 172]) blossom(canvas, x, 72 + Math.abs(x - 150) * 0.3, 5.4, '#f6ead0', SEAL)
  },
  (canvas, look) => {
    // A thin veil falls from the crown of the head.
    area(canvas, [[124, 92], [120, 62], [150, 44], [180, 62], [176, 92]], { fill: look.hair })
    area(canvas, [[128, 74], [152, 58], [182, 72], [214, 130], [224, 246], [196, 236], [196, 130], [152, 92], [106, 134], [104, 240], [76, 250], [86, 132]], { fill: withOpacity(mix(look.cloth.trim, '#ffffff', 0.5), 0.62), line: 1.4, colour: withOpacity(INK, 0.5) })
    stroke(canvas, [[118, 92], [151, 78], [184, 90]], 5, { colour: GOLD, head: 0.8, tail: 0.8 })
    area(canvas, [[143, 84], [152, 66], [161, 83], [152, 92]], { fill: SEAL, line: 1.5 })
  },
]
export const lady: DrawHeadgear = (canvas, look, random) => {
  drawHairOnTop(canvas, look)
  LADY_HAIRDOS[look.hat % LADY_HAIRDOS.length](canvas, look, random)
}

const NOBLE_HAIRDOS: DrawHeadgear[] = [
  (canvas, look) => {
    // A diadem between golden wings.
    area(canvas, [[120, 92], [116, 48], [150, 26], [184, 48], [181, 92]], { fill: look.hair })
    for (const side of [-1, 1])
      for (let i = 0; i < 4; i++)
        stroke(canvas, [[150 + side * 22, 80 - i * 4], [150 + side * (48 + i * 4), 66 - i * 7], [150 + side * (60 + i * 6), 36 - i * 6]], 6, { colour: i % 2 ? '#f1d88e' : GOLD, head: 0.6 })
    area(canvas, [[110, 95], [116, 70], [130, 80], [138, 52], [150, 72], [162, 50], [170, 80], [184, 68], [191, 94], [150, 83]], { fill: GOLD, line: 1.9 })
    stroke(canvas, [[116, 90], [150, 80], [186, 89]], 2.2, { colour: '#f6e3a6', head: 0.8, tail: 0.8 })
    for (const [x, y] of [[130, 84], [150, 79], [170, 83]]) dot(canvas, x, y, 3.6, x === 150 ? SEAL : JADE)
    for (const side of [-1, 1]) drawPearls(canvas, 150 + side * 45, 98, 7, 8)
  },
  (canvas) => {
    // The great crown of an empress: blue enamel, pearls, and three wings on each side.
    for (const side of [-1, 1])
      for (let i = 0; i < 3; i++) area(canvas, [[150 + side * 38, 84 - i * 10], [150 + side * (86 - i * 8), 62 - i * 17], [150 + side * (92 - i * 8), 76 - i * 17], [150 + side * 42, 96 - i * 10]], { fill: i % 2 ? GOLD : '#3f6f93', line: 1.7 })
    area(canvas, [[108, 104], [104, 66], [126, 38], [152, 30], [178, 38], [198, 66], [193, 102], [152, 90]], { fill: '#2f5d86', line: 2.3 })
    for (const [x, y] of [[120, 70], [136, 52], [152, 44], [168, 52], [184, 70], [136, 78], [168, 78]]) blossom(canvas, x, y, 4.6, '#f6ead0', SEAL)
    stroke(canvas, [[110, 100], [152, 86], [192, 98]], 6, { colour: GOLD, head: 1, tail: 1 })
    for (const x of [118, 130, 142, 154, 166, 178]) drawPearls(canvas, x, 100 - Math.sin(((x - 108) / 84) * Math.PI) * 10, 3, 5)
  },
  (canvas, look) => {
    // Loops of hair over a broad golden comb.
    for (const [x, lean] of [[118, -0.7], [150, 0], [182, 0.7]]) {
      canvas.strokeStyle = look.hair
      canvas.lineWidth = 12
      canvas.beginPath()
      canvas.ellipse(x, 58 + Math.abs(lean) * 14, 15, 26, lean, 0, 7)
      canvas.stroke()
    }
    area(canvas, [[112, 98], [118, 76], [150, 66], [183, 75], [190, 96], [150, 84]], { fill: GOLD, line: 2 })
    for (let i = 0; i < 6; i++) dot(canvas, 122 + i * 12, 84 - Math.sin((i / 5) * Math.PI) * 8, 3, i % 2 ? SEAL : JADE)
    for (const x of [106, 196]) drawPearls(canvas, x, 92, 8, 7)
  },
  (canvas, look) => {
    // A high knot with long pins and a peony.
    area(canvas, [[122, 94], [108, 50], [140, 20], [176, 26], [192, 56], [180, 92]], { fill: look.hair })
    for (const y of [36, 50, 64]) stroke(canvas, [[118, y + 8], [146, y - 4], [186, y + 2]], 1.4, { colour: withOpacity(mix(look.hair, '#ffffff', 0.5), 0.45), head: 0.2 })
    for (const [from, to] of [[[110, 70], [72, 54]], [[112, 78], [70, 76]], [[186, 66], [226, 50]], [[186, 76], [228, 72]]] as Point[][]) {
      stroke(canvas, [from, to], 4.4, { colour: GOLD, head: 0.8, tail: 0.9 })
      dot(canvas, ...to, 4.4, SEAL)
    }
    for (const size of [15, 10, 5]) blossom(canvas, 150, 78, size, mix(look.cloth.main, '#ffe6e0', 0.3 + (15 - size) / 18), GOLD, 7)
  },
]
export const noble: DrawHeadgear = (canvas, look, random) => {
  drawHairOnTop(canvas, look)
  NOBLE_HAIRDOS[look.hat % NOBLE_HAIRDOS.length](canvas, look, random)
}

export const fighter: DrawHeadgear = (canvas, look) => {
  const { hair } = look
  for (let i = 0; i < 8; i++) stroke(canvas, [[144, 58], [100 - i * 2, 52 + i * 5], [72 + i * 3, 126 + i * 9], [84 + i * 3, 190 + i * 8]], 9, { colour: i % 3 ? hair : mix(hair, '#ffffff', 0.14) })
  drawHairOnTop(canvas, look)
  area(canvas, [[139, 86], [135, 58], [150, 47], [169, 58], [165, 86]], { fill: hair })
  area(canvas, [[134, 82], [150, 74], [170, 82], [168, 92], [150, 86], [136, 92]], { fill: SEAL, line: 1.7 })
  stroke(canvas, [[107, 120], [150, 98], [193, 118]], 6.4, { colour: SEAL, head: 0.8, tail: 0.8 })
  area(canvas, [[150, 103], [160, 93], [170, 102], [161, 110]], { fill: GOLD, line: 1.5 })
}
