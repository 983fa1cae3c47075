/** Hairdos from outside China, and modern ones. */
import { type Canvas, type Point, area, dot, stroke } from '../brush.ts'
import { withOpacity, GOLD, mix } from '../colours.ts'
import type { Random } from '../random.ts'
import { drawHairOnTop } from './head.ts'
import type { Hairdo, Look } from './look.ts'

/** Draws a lock of hair with a dark edge. Every second lock is lighter. */
function drawLock(canvas: Canvas, { hair }: Look, points: Point[], width: number, index = 1) {
  stroke(canvas, points, width + 2.6, { colour: mix(hair, '#1c0f08', 0.45), head: 0.5, tail: 0.12 })
  stroke(canvas, points, width, { colour: index % 2 ? hair : mix(hair, '#ffffff', 0.2), head: 0.5 })
}

function drawFallingHair(canvas: Canvas, look: Look, fall: number) {
  drawHairOnTop(canvas, look)
  for (let i = 4; i >= 0; i--) drawLock(canvas, look, [[156, 80], [132 - i * 3, 80 + i * 2], [109 - i * 3, 116], [102 - i * 2, 156], [101 + i * 3, fall - i * 7]], 12, i)
  for (let i = 2; i >= 0; i--) drawLock(canvas, look, [[152, 80], [174 + i * 3, 82 + i * 2], [191 + i * 2, 114], [195 + i, 148], [194 - i * 2, fall - 18 - i * 6]], 10, i + 1)
  drawLock(canvas, look, [[158, 84], [140, 100], [124, 128]], 9, 0)
  drawLock(canvas, look, [[156, 84], [174, 98], [186, 122]], 7)
}

function drawShortHair(canvas: Canvas, look: Look) {
  drawHairOnTop(canvas, look)
  for (let i = 0; i < 6; i++) drawLock(canvas, look, [[172 - i * 3, 84], [146 - i * 6, 78 + i * 3], [140 - i * 7.5, 112 + i * 4]], 12, i)
  for (let i = 0; i < 2; i++) drawLock(canvas, look, [[168, 82], [184 + i * 4, 94], [186 + i * 8, 122]], 10, i)
}

function drawBaldHead(canvas: Canvas, { skin }: Look) {
  area(canvas, [[108, 130], [107, 106], [120, 84], [150, 74], [181, 84], [193, 106], [191, 128], [150, 118]], { fill: skin })
  stroke(canvas, [[110, 142], [106, 106], [120, 84], [150, 74], [181, 84], [194, 106], [190, 140]], 2.4, { colour: '#53301f', head: 0.8, tail: 0.8 })
  stroke(canvas, [[128, 94], [146, 84], [162, 86]], 7, { colour: '#ffffff40' })
}

export const HAIRDOS = {
  short: drawShortHair,
  bald: drawBaldHead,
  flowing: (canvas, look) => drawFallingHair(canvas, look, look.female ? 262 : 204),
  bob: (canvas, look) => drawFallingHair(canvas, look, 200),
  spiky(canvas, look, random) {
    for (let i = 0; i < 13; i++) {
      const angle = Math.PI * (0.95 + (i / 12) * 1.1)
      const pointAt = (length: number, turn = 0): Point => [150 + Math.cos(angle + turn) * length, 118 + Math.sin(angle + turn) * length]
      drawLock(canvas, look, [pointAt(24), pointAt(46), pointAt(random.range(62, 78), 0.16)], 19, i)
    }
    drawShortHair(canvas, look)
  },
  ponytail(canvas, look) {
    for (let i = 0; i < 5; i++) drawLock(canvas, look, [[134, 78], [104 - i * 3, 58 + i * 4], [76 + i * 3, 112 + i * 6], [82 + i * 3, 196 + i * 9]], 12, i)
    drawShortHair(canvas, look)
    dot(canvas, 124, 76, 7, look.cloth.trim)
  },
  braids(canvas, look) {
    drawFallingHair(canvas, look, 176)
    for (const [x, lean] of [[106, 1], [193, -0.6]]) {
      for (let i = 7; i >= 0; i--) drawLock(canvas, look, [[x + lean * i + (i % 2 ? 7 : -7), 160 + i * 13], [x + lean * i, 172 + i * 13], [x + lean * i + (i % 2 ? -5 : 5), 184 + i * 13]], 13, i)
      dot(canvas, x + lean * 7, 268, 4.6, GOLD)
    }
  },
  bun(canvas, look) {
    area(canvas, [[112, 90], [108, 64], [130, 50], [154, 60], [156, 84]], { fill: look.hair, line: 1.6, colour: withOpacity('#1c0f08', 0.7) })
    drawShortHair(canvas, look)
  },
  crest(canvas, look) {
    drawBaldHead(canvas, look)
    for (let i = 0; i < 6; i++) drawLock(canvas, look, [[160 - i * 5, 106 - i * 4], [160 - i * 7, 76 - i], [164 - i * 13, 40 + i * 3]], 16, i)
  },
} satisfies Record<Hairdo, (canvas: Canvas, look: Look, random: Random) => void>
