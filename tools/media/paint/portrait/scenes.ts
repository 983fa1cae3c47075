/** The backgrounds of portraits, in the colours of the kingdoms. */
import { type Canvas, type Point, area, blossom, blot, cloud, dot, glow, stroke, sweep } from '../brush.ts'
import { withOpacity, INK, type KingdomColours, mix, SEAL } from '../colours.ts'
import type { Random } from '../random.ts'
import type { Look, Scene } from './look.ts'

const WIDTH = 300
const HEIGHT = 360

export const SCENES: Record<Scene, (canvas: Canvas, kingdom: KingdomColours, random: Random, wash: string) => void> = {
  sun(canvas) {
    glow(canvas, 222, 76, 110, '#d9603c', 0.4)
    const disc = canvas.createLinearGradient(0, 20, 0, 132)
    disc.addColorStop(0, withOpacity('#c23f28', 0.9))
    disc.addColorStop(1, withOpacity('#d9704a', 0.35))
    dot(canvas, 222, 76, 54, disc)
  },
  moon(canvas, { cloths }) {
    glow(canvas, 72, 74, 120, '#fffbe6', 0.9)
    dot(canvas, 72, 74, 46, '#fbf4dc')
    for (const [x, y, size] of [[60, 66, 10], [86, 84, 7], [74, 52, 6]]) dot(canvas, x, y, size, withOpacity('#d9cba4', 0.5))
    for (const [x, y] of [[20, 104], [52, 112], [96, 108]]) cloud(canvas, x, y, 0.7, withOpacity(cloths[0].main, 0.35))
  },
  peaks(canvas, _, random, wash) {
    for (let range = 0; range < 3; range++) {
      const foot = 118 + range * 38
      const ridge: Point[] = [[-20, HEIGHT]]
      for (let x = -20; x <= 320; x += 26) ridge.push([x, foot - random() * (78 - range * 14)])
      ridge.push([320, HEIGHT])
      const mist = canvas.createLinearGradient(0, foot - 74, 0, foot + 60)
      mist.addColorStop(0, withOpacity(mix(wash, INK, 0.3), 0.62))
      mist.addColorStop(1, withOpacity(wash, 0))
      area(canvas, ridge, { fill: mist })
    }
  },
  bamboo(canvas, _, random) {
    for (let stem = 0; stem < 4; stem++) {
      const x = [20, 58, 262, 288][stem] + random.range(-7, 7)
      const colour = withOpacity('#2d4230', 0.34 + 0.18 * (stem % 2))
      for (let y = -10; y < HEIGHT; y += 58) stroke(canvas, [[x + y * 0.03, y], [x + (y + 54) * 0.03, y + 54]], 9, { head: 1, tail: 0.9, colour })
      for (let leaf = 0; leaf < 10; leaf++) {
        const y = random() * 210
        const side = random() < 0.5 ? -1 : 1
        stroke(canvas, [[x, y], [x + side * 16, y + 8], [x + side * 40, y + random.range(16, 34)]], 8, { head: 0.1, colour })
      }
    }
  },
  clouds(canvas, { cloths }) {
    for (const [x, y, size] of [[52, 62, 1.1], [236, 92, 1.3], [26, 172, 0.9], [262, 200, 0.9]]) cloud(canvas, x, y, size, withOpacity(cloths[0].main, 0.5))
  },
  plum(canvas, _, random) {
    stroke(canvas, [[314, 16], [258, 62], [222, 46], [170, 26]], 12, { head: 1, colour: withOpacity(INK, 0.72) })
    stroke(canvas, [[254, 60], [272, 110], [258, 164]], 6.5, { head: 0.9, colour: withOpacity(INK, 0.66) })
    stroke(canvas, [[290, 40], [300, 90], [292, 130]], 5, { head: 0.9, colour: withOpacity(INK, 0.6) })
    for (let i = 0; i < 18; i++) {
      const along = random()
      const [x, y] = i < 11 ? [302 - along * 130, 32 + random() * 34] : [254 + random() * 40, 60 + along * 100]
      blossom(canvas, x, y, random.range(3.6, 7), withOpacity(random.pick([SEAL, '#c94e3c', '#e08672']), 0.9))
    }
  },
  waves(canvas, { cloths }) {
    for (let row = 0; row < 10; row++)
      for (let i = -1; i < 8; i++) {
        const [x, y] = [i * 44 + (row % 2) * 22, 112 + row * 14]
        canvas.strokeStyle = withOpacity(cloths[0].main, 0.06 + row * 0.05)
        canvas.lineWidth = 1.8
        for (const radius of [21, 14.5, 8]) {
          canvas.beginPath()
          canvas.arc(x, y, radius, Math.PI * 1.12, Math.PI * 1.88)
          canvas.stroke()
        }
      }
  },
  willow(canvas, _, random) {
    for (let i = 0; i < 13; i++) {
      const x = i < 7 ? i * 15 - 6 : 208 + (i - 7) * 17
      const length = random.range(90, 220)
      const sway = random.range(-14, 14)
      stroke(canvas, [[x, -8], [x + sway * 0.4, length * 0.5], [x + sway, length]], 1.8, { head: 1, colour: withOpacity('#4d6b3a', 0.6) })
      for (let y = 16; y < length; y += 11) {
        const side = (y / 11) % 2 < 1 ? 1 : -1
        const at = x + (sway * y) / length
        stroke(canvas, [[at, y], [at + side * 5, y + 8], [at + side * 7, y + 17]], 4.4, { colour: withOpacity('#5f8446', 0.6), head: 0.2 })
      }
    }
  },
  banners(canvas, { cloths }, random) {
    for (let i = 0; i < 6; i++) {
      const x = [14, 50, 86, 216, 250, 284][i]
      const top = random.range(20, 74)
      stroke(canvas, [[x, 260], [x, top - 14]], 3, { head: 1, tail: 0.9, colour: withOpacity(INK, 0.6) })
      area(canvas, [[x, top], [x + 16, top - 3], [x + 34, top + 6], [x + 30, top + 38], [x + 16, top + 34], [x, top + 44]], { fill: withOpacity(i % 2 ? SEAL : cloths[0].main, 0.6) })
    }
  },
  fire(canvas, _, random) {
    glow(canvas, 40, 260, 190, '#e8722c', 0.6)
    glow(canvas, 262, 260, 190, '#e8722c', 0.6)
    for (let i = 0; i < 46; i++) {
      const away = 60 + random() * 100
      const x = 150 + (i % 2 ? away : -away)
      const tall = random.range(30, 120) * (0.5 + away / 160)
      const sway = random.range(-14, 20)
      const colour = withOpacity(random.pick(['#e2642a', '#f09a3c', '#c9401f', '#f8cf6a']), 0.45)
      stroke(canvas, [[x, 380], [x - sway, 300], [x + sway * 0.4, 296 - tall * 0.6], [x + sway, 286 - tall]], random.range(7, 17), { colour, head: 0.5, peak: 0.25 })
    }
    for (let i = 0; i < 40; i++) dot(canvas, random() * WIDTH, random() * 240, random.range(0.7, 2), withOpacity('#f0a040', 0.9))
  },
  palace(canvas, { cloths }, _, wash) {
    const dark = mix(wash, INK, 0.6)
    for (const x of [14, 66, 234, 286]) stroke(canvas, [[x, 96], [x, 380]], 17, { colour: withOpacity(mix(SEAL, dark, 0.35), 0.75), head: 1, tail: 1 })
    area(canvas, [[-20, 104], [320, 104], [320, 126], [-20, 126]], { fill: withOpacity(mix(cloths[0].main, dark, 0.3), 0.8), sharp: true })
    for (let x = 0; x < 310; x += 26) dot(canvas, x, 115, 5, withOpacity('#d9b25c', 0.85))
    area(canvas, [[-30, 84], [24, 70], [62, 24], [238, 24], [276, 70], [330, 84], [320, 104], [-20, 104]], {
      fill: withOpacity(dark, 0.8),
      inside: () => {
        for (let i = -13; i <= 13; i++) stroke(canvas, [[150 + i * 7, 22], [150 + i * 10.5, 66], [150 + i * 14, 106]], 2.6, { colour: withOpacity(wash, 0.5), head: 1, tail: 1 })
      },
    })
  },
  /** A round window in a wall, with a view of the garden. */
  window(canvas, kingdom, random, wash) {
    const wall = new Path2D()
    wall.rect(0, 0, WIDTH, HEIGHT)
    wall.arc(150, 152, 122, 0, 7)
    SCENES[random.pick(['plum', 'willow', 'bamboo', 'peaks'] as const)](canvas, kingdom, random, wash)
    canvas.fillStyle = mix(wash, '#4a3a30', 0.45)
    canvas.fill(wall, 'evenodd')
    for (const [radius, width, colour] of [[127, 12, '#5b3a26'], [127, 2, '#c89a5a'], [140, 2, withOpacity('#f4e6c8', 0.4)]] as const) {
      canvas.strokeStyle = colour
      canvas.lineWidth = width
      canvas.beginPath()
      canvas.arc(150, 152, radius, 0, 7)
      canvas.stroke()
    }
  },
  cranes(canvas, { cloths }, random) {
    for (const [x, y] of [[46, 210], [262, 196]]) cloud(canvas, x, y, 1, withOpacity(cloths[0].main, 0.4))
    for (const [x, y, size, side] of [[58, 76, 1, 1], [248, 46, 0.75, -1], [262, 138, 0.6, -1]]) {
      const toPoint = (dx: number, dy: number): Point => [x + dx * size * side, y + dy * size]
      const lift = random.range(-8, 6)
      for (const [tip, colour, width] of [[44, '#2a2422', 13], [34, '#fbf6ea', 15]] as const)
        for (const way of [-1, 1]) stroke(canvas, [toPoint(0, 0), toPoint(way * 14 - 4, -16 + lift), toPoint(way * tip - 6, -30 + lift * way)], width * size, { colour, head: 0.7, tail: 0.3 })
      stroke(canvas, [toPoint(-24, 10), toPoint(0, 0), toPoint(22, -4), toPoint(38, -12)], 10 * size, { colour: '#fbf6ea', head: 0.2, peak: 0.35, tail: 0.3 })
      stroke(canvas, [toPoint(-22, 9), toPoint(-52, 16)], 2.4 * size, { colour: '#2a2422' })
      stroke(canvas, [toPoint(38, -12), toPoint(52, -14)], 3 * size, { colour: '#2a2422' })
      dot(canvas, ...toPoint(37, -14), 3 * size, SEAL)
    }
  },
  camp(canvas, { cloths }, random, wash) {
    for (const x of [-14, 62, 240, 306, 24, 274]) {
      const [top, half] = [random.range(112, 170), random.range(40, 56)]
      const cloth = mix(random.pick(['#e9dcc0', cloths[0].main, '#c9b48a']), wash, 0.3)
      stroke(canvas, [[x, top + 8], [x, top - 34]], 3, { colour: withOpacity(INK, 0.7), head: 1, tail: 1 })
      area(canvas, [[x, top - 34], [x + 24, top - 28], [x, top - 18]], { fill: withOpacity(SEAL, 0.85), sharp: true })
      area(canvas, [[x, top], [x + half, 290], [x - half, 290]], { fill: cloth, line: 1.6, colour: withOpacity(INK, 0.5), sharp: true })
      area(canvas, [[x, top + 34], [x + 14, 290], [x - 14, 290]], { fill: withOpacity(INK, 0.45), sharp: true })
    }
  },
  /** The wall of a city, with a tower over its gate. */
  gate(canvas, _, random, wash) {
    const [stone, side] = [mix(wash, '#4a4038', 0.55), random() < 0.5 ? 58 : 242]
    for (const [half, y] of [[46, 62], [62, 108]]) {
      area(canvas, [[side - half * 0.7, y], [side + half * 0.7, y], [side + half * 0.7, y + 40], [side - half * 0.7, y + 40]], { fill: withOpacity(mix(SEAL, stone, 0.5), 0.85), sharp: true })
      area(canvas, [[side - half - 12, y + 4], [side - half * 0.5, y - 22], [side + half * 0.5, y - 22], [side + half + 12, y + 4], [side, y]], { fill: stone })
    }
    const wall: Point[] = [[-10, HEIGHT]]
    for (let x = -10; x < 310; x += 24) wall.push([x, 146], [x + 13, 146], [x + 13, 158], [x + 24, 158])
    area(canvas, [...wall, [310, HEIGHT]], {
      fill: withOpacity(stone, 0.9),
      sharp: true,
      inside: () => {
        for (let row = 0; row < 9; row++) for (let x = (row % 2) * 17 - 10; x < 310; x += 34) stroke(canvas, [[x, 164 + row * 16], [x + 30, 164 + row * 16]], 1.6, { colour: withOpacity(INK, 0.35), head: 1, tail: 1 })
      },
    })
  },
  lotus(canvas, _, random) {
    for (let i = 0; i < 12; i++) {
      const x = (i % 2 ? 226 : 4) + random() * 70
      const y = 190 + random() * 130
      stroke(canvas, [[x, y], [x + 6, 370]], 4, { colour: withOpacity('#3f6b46', 0.7), head: 1, tail: 1 })
      area(canvas, [[x - 44, y], [x - 20, y - 14], [x + 18, y - 14], [x + 42, y + 2], [x + 12, y + 13], [x - 22, y + 13]], { fill: withOpacity(random.pick(['#4f8558', '#6b9a5c', '#386b4c']), 0.85), line: 1.3, colour: withOpacity(INK, 0.4) })
    }
    for (const [x, y] of [[38, 128], [70, 176], [262, 104], [236, 168]]) {
      stroke(canvas, [[x, y], [x + 5, 330]], 3.4, { colour: withOpacity('#3f6b46', 0.8), head: 1, tail: 1 })
      for (const lean of [-1, 1, -0.55, 0.55, 0]) stroke(canvas, [[x, y + 12], [x + lean * 20, y], [x + lean * 24, y - 20 + Math.abs(lean) * 10]], 15, { colour: lean % 1 ? '#f3b9bd' : '#e48d9a', head: 0.5, peak: 0.5 })
    }
  },
  lanterns(canvas) {
    for (const [x, y, size] of [[32, 60, 1], [80, 24, 0.7], [228, 40, 0.8], [272, 92, 1.05], [20, 168, 0.7]]) {
      glow(canvas, x, y, 60 * size, '#ffb04a', 0.7)
      stroke(canvas, [[x, -10], [x, y - 24 * size]], 1.8, { head: 1, tail: 1 })
      area(canvas, [[x - 20 * size, y - 18 * size], [x + 20 * size, y - 18 * size], [x + 28 * size, y], [x + 20 * size, y + 18 * size], [x - 20 * size, y + 18 * size], [x - 28 * size, y]], { fill: '#c8382a', line: 1.6 })
      for (const rib of [-14, 0, 14]) stroke(canvas, [[x + rib * size * 0.7, y - 19 * size], [x + rib * size * 1.2, y], [x + rib * size * 0.7, y + 19 * size]], 1.6, { colour: '#f2a65a', head: 1, tail: 1 })
      for (const cap of [-20, 20]) stroke(canvas, [[x - 12 * size, y + cap * size], [x + 12 * size, y + cap * size]], 6 * size, { colour: '#d9b25c', head: 1, tail: 1 })
      for (const sway of [-3, 0, 3]) stroke(canvas, [[x, y + 22 * size], [x + sway, y + 48 * size]], 2, { colour: '#d9b25c' })
    }
  },
  castle(canvas, _, random, wash) {
    for (const x of [-6, 34, 226, 266]) {
      const [top, fill] = [random.range(70, 150), withOpacity(mix(wash, INK, 0.45), 0.55)]
      area(canvas, [[x, HEIGHT], [x, top], [x - 5, top], [x + 19, top - 52], [x + 43, top], [x + 38, top], [x + 38, HEIGHT]], { fill, sharp: true })
      for (const y of [18, 58]) stroke(canvas, [[x + 19, top + y], [x + 19, top + y + 16]], 7, { colour: '#f8e2a0', head: 0.5, tail: 1 })
    }
  },
  forest(canvas, _, random) {
    for (const x of [8, 52, 250, 294, 28, 272]) {
      const top = random.range(10, 110)
      for (let y = top; y < 280; y += 30) {
        const half = 16 + (y - top) * 0.14
        area(canvas, [[x, y], [x + half, y + 48], [x - half, y + 48]], { fill: withOpacity('#2d4a34', 0.3), sharp: true })
      }
    }
  },
  city(canvas, _, random, wash) {
    for (let x = -8; x < WIDTH; x += 34) {
      const top = random.range(30, 170)
      canvas.fillStyle = withOpacity(mix(wash, INK, 0.4), random.range(0.3, 0.55))
      canvas.fillRect(x, top, 31, HEIGHT)
      canvas.fillStyle = withOpacity('#fbeab0', 0.8)
      for (let y = top + 8; y < 280; y += 14) for (const dx of [5, 18]) if (random() < 0.6) canvas.fillRect(x + dx, y, 7, 6)
    }
  },
  stars(canvas, _, random, wash) {
    glow(canvas, 150, 0, 300, mix(wash, '#141a40', 0.7), 0.9)
    for (let i = 0; i < 34; i++) {
      const [x, y, size] = [random() * WIDTH, random() * 230, random.range(2, 8)]
      for (const [dx, dy] of [[size, 0], [0, size]]) stroke(canvas, [[x - dx, y - dy], [x + dx, y + dy]], 2, { colour: '#fff4c8', head: 0.05, peak: 0.5 })
    }
  },
  snow(canvas, _, random) {
    for (let i = 0; i < 90; i++) dot(canvas, random() * WIDTH, random() * HEIGHT, random.range(1, 3.4), withOpacity('#ffffff', random.range(0.5, 0.95)))
  },
}

/** Draws the background of a portrait: the paper, a wash, brush strokes and the scene. */
export function drawBackground(canvas: Canvas, look: Look, kingdom: KingdomColours, random: Random) {
  const { wash, dusk } = look
  const deep = mix(wash, INK, 0.45)
  const paper = canvas.createLinearGradient(0, 0, 0, HEIGHT)
  paper.addColorStop(0, mix('#f6edd8', deep, dusk))
  paper.addColorStop(1, mix('#e8d7b2', deep, dusk * 0.7))
  canvas.fillStyle = paper
  canvas.fillRect(0, 0, WIDTH, HEIGHT)
  blot(canvas, WIDTH / 2, HEIGHT * 0.38, WIDTH * 0.64, wash, 0.6, random)
  blot(canvas, random() < 0.5 ? 20 : WIDTH - 20, 40, WIDTH * 0.42, mix(wash, deep, dusk), 0.45, random)
  const [left, rise, hue] = [random.range(60, 150), random.range(-70, 70), mix(wash, INK, 0.3)]
  sweep(canvas, [[-30, left + 80], [90, left + 40 - rise * 0.3], [200, left + 50 + rise * 0.4], [330, left + 60 + rise]], random.range(70, 130), hue, 0.24, random)
  SCENES[look.scene](canvas, kingdom, random, wash)
  // Brighten the paper around the head, so that the head stands out.
  glow(canvas, 150, 170, 130, '#fbf4e2', 0.62 - dusk * 0.1)
  if (look.divine) drawHalo(canvas)
}

function drawHalo(canvas: Canvas) {
  glow(canvas, 150, 130, 150, '#ffd76a', 0.75)
  canvas.strokeStyle = withOpacity('#c8922c', 0.75)
  for (const [radius, width] of [[108, 2.6], [100, 1.2]]) {
    canvas.lineWidth = width
    canvas.beginPath()
    canvas.arc(150, 132, radius, 0, 7)
    canvas.stroke()
  }
  for (let i = 0; i < 28; i++) {
    const angle = (i / 28) * Math.PI * 2
    const pointAt = (length: number): Point => [150 + Math.cos(angle) * length, 132 + Math.sin(angle) * length]
    stroke(canvas, [pointAt(112), pointAt(118), pointAt(i % 2 ? 128 : 142)], 4.4, { colour: withOpacity('#c8922c', 0.6), head: 0.9 })
  }
}
