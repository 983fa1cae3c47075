/** The backgrounds of the table and the start screen: mountains in mist, drawn from far to near. */
import { area, blossom, type Canvas, cloud, dot, glow, type Point, stroke } from './brush.ts'
import { withOpacity, GOLD, INK, mix } from './colours.ts'
import { darkenEdges, addPaperTexture } from './paper.ts'
import { type GetEmblem, drawPerson, type Person } from './portrait/index.ts'
import { createLook } from './portrait/looks.ts'
import { type Random, createRandom } from './random.ts'

interface View {
  /** The colours of the sky, from the top to the horizon. */
  sky: [string, string, string]
  ink: string
  sun: { colour: string; x: number; y: number; size: number }
  /** The scenery between the mountain ranges. */
  far?: Scenery
  /** The scenery in front of the mountains. */
  near?: Scenery
}
interface Stage {
  canvas: Canvas
  view: View
  random: Random
  /** Returns the y position of the ridge that the scenery stands on. */
  ridge: (x: number) => number
  width: number
  height: number
  getEmblem: GetEmblem
}
type Scenery = (stage: Stage) => void

const bamboo: Scenery = ({ canvas, view, random, width, height }) => {
  for (let stem = 0; stem < 16; stem++) {
    const right = stem % 2
    const reach = Math.min(330, width * 0.24)
    const x = right ? width - random() * reach : random() * reach
    const thick = random.range(9, 20)
    const lean = random.range(-0.06, 0.06)
    const colour = withOpacity(view.ink, random.range(0.35, 0.9))
    for (let y = height + 20; y > -60; y -= 96) {
      stroke(canvas, [[x + (height - y) * lean, y], [x + (height - y + 90) * lean, y - 91]], thick, { head: 1, tail: 0.92, colour })
      stroke(canvas, [[x + (height - y) * lean - thick * 0.2, y - 6], [x + (height - y + 80) * lean - thick * 0.2, y - 84]], thick * 0.22, { head: 0.8, colour: withOpacity(view.sky[2], 0.3) })
    }
    for (let leaf = 0; leaf < 24; leaf++) {
      const y = random() * height * 0.8
      const side = random() < 0.5 ? -1 : 1
      const from = x + (height - y) * lean
      const length = random.range(40, 90)
      stroke(canvas, [[from, y], [from + side * length * 0.5, y + length * 0.12], [from + side * length, y + length * random.range(0.3, 0.7)]], 13, { head: 0.1, colour })
    }
  }
}

/** Draws a hall with several storeys and lit windows. */
function drawHall({ canvas, view }: Stage, x: number, y: number, size: number, tiers: number) {
  for (let tier = 0; tier < tiers; tier++) {
    const half = size * (1 - tier * 0.2)
    const floor = y - tier * size * 0.42
    canvas.fillStyle = withOpacity(view.ink, 0.88)
    canvas.fillRect(x - half * 0.6, floor - size * 0.2, half * 1.2, size * 0.22)
    canvas.fillStyle = withOpacity('#f2b758', 0.85)
    for (let i = -3; i <= 3; i++) canvas.fillRect(x + i * half * 0.17 - half * 0.035, floor - size * 0.16, half * 0.07, size * 0.12)
    const eaves = [[-1, 0.235], [-0.72, 0.27], [-0.42, 0.41], [0, 0.44], [0.42, 0.41], [0.72, 0.27], [1, 0.235], [0.7, 0.17], [0, 0.185], [-0.7, 0.17]]
    area(canvas, eaves.map(([dx, dy]): Point => [x + dx * half, floor - dy * size]), { fill: view.ink })
    stroke(canvas, [[x - half * 0.98, floor - size * 0.235], [x, floor - size * 0.2], [x + half * 0.98, floor - size * 0.235]], size * 0.016, { colour: withOpacity(GOLD, 0.7), head: 0.6, tail: 0.6 })
  }
  stroke(canvas, [[x, y - tiers * size * 0.42 - size * 0.02], [x, y - tiers * size * 0.42 - size * 0.2]], size * 0.05, { colour: view.ink, head: 1 })
}
const palace: Scenery = (stage) => {
  const { width } = stage
  for (const [at, y, size, tiers] of [[0.325, 552, 108, 2], [0.675, 552, 108, 2], [0.5, 524, 168, 3]]) drawHall(stage, width * at, y, size, tiers)
}

const peaches: Scenery = ({ canvas, random, width }) => {
  for (const right of [0, 1]) {
    const mirrorIfRight = (x: number) => (right ? width - x : x)
    for (const [a, b, c] of [[[-20, 620], [170, 430], [420, 330]], [[60, 540], [120, 300], [260, 160]], [[170, 430], [330, 470], [470, 560]]]) {
      stroke(canvas, [a, b, c].map(([x, y]): Point => [mirrorIfRight(x), y + right * 40]), 30, { head: 1, colour: withOpacity('#2c211c', 0.92) })
      for (let i = 0; i < 76; i++) {
        const t = random()
        const interpolate = (k: number) => (1 - t) ** 2 * a[k] + 2 * t * (1 - t) * b[k] + t * t * c[k]
        blossom(canvas, mirrorIfRight(interpolate(0) + random.range(-46, 46)), interpolate(1) + random.range(-40, 40) + right * 40, random.range(5, 11), withOpacity(random.pick(['#dc7f74', '#eab0a3', '#cc5c52', '#f5d3c8']), 0.9), '#f7e3a8')
      }
    }
  }
  for (let i = 0; i < 46; i++) dot(canvas, random() * width, random.range(200, 880), random.range(1.5, 4), withOpacity('#f0b8ac', 0.75))
}

/** The flags of an army camp, with spears between them. */
const banners =
  (cloth: string): Scenery =>
  ({ canvas, view, random, ridge, width }) => {
    const count = Math.round(width / 72)
    for (let i = 0; i < count; i++) {
      const x = ((i + random() * 0.8) * width) / count
      const size = random.range(0.7, 1.25)
      const foot = ridge(x) + random.range(16, 60)
      const top = foot - 160 * size
      stroke(canvas, [[x, foot], [x, top]], 4.5 * size, { head: 1, tail: 0.9, colour: view.ink })
      stroke(canvas, [[x - 26 * size, foot + 3], [x, foot - 4], [x + 30 * size, foot + 3]], 9 * size, { colour: withOpacity(view.ink, 0.8) })
      if (i % 3 === 1) {
        area(canvas, [[x - 5 * size, top + 4], [x, top - 24 * size], [x + 5 * size, top + 4]], { fill: view.ink, sharp: true })
        continue
      }
      area(canvas, [[x, top + 6], [x + 30 * size, top + 2], [x + 66 * size, top + 12], [x + 62 * size, top + 44 * size], [x + 32 * size, top + 38 * size], [x, top + 50 * size]], {
        fill: withOpacity(cloth, 0.94),
        inside: () => {
          stroke(canvas, [[x + 22 * size, top], [x + 27 * size, top + 50 * size]], 9 * size, { colour: '#00000030', head: 0.8, tail: 0.6 })
          stroke(canvas, [[x + 46 * size, top], [x + 50 * size, top + 50 * size]], 7 * size, { colour: '#ffffff26', head: 0.8, tail: 0.6 })
        },
      })
    }
  }

/** Flames on a ridge, and the smoke above them. */
const burning: Scenery = ({ canvas, random, ridge, width }) => {
  for (let i = 0; i < 9; i++) glow(canvas, random() * width, ridge(0) - random.range(60, 260), random.range(160, 340), '#1b100d', 0.4, 0.5)
  for (let place = 0; place < 9; place++) {
    const middle = ((place + random()) * width) / 9
    glow(canvas, middle, ridge(middle), 230, '#f0822e', 0.55, 0.7)
    for (let i = 0; i < 26; i++) {
      const away = (random() - random()) * 100
      const x = middle + away
      const base = ridge(x) + 24
      const tall = random.range(20, 120) * (1 - Math.abs(away) / 130)
      const sway = random.range(-12, 18)
      const colour = withOpacity(random.pick(['#e2642a', '#f09a3c', '#c9401f', '#f8cf6a']), 0.42)
      stroke(canvas, [[x, base], [x - sway * 0.7, base - tall * 0.4], [x + sway * 0.3, base - tall * 0.7], [x + sway, base - tall]], random.range(8, 20), { colour, head: 0.5, peak: 0.25 })
    }
  }
}
const sparks: Scenery = ({ canvas, random, width, height }) => {
  for (let i = 0; i < 150; i++) dot(canvas, random() * width, random() * height * 0.8, random.range(0.8, 2.6), withOpacity('#f8bc60', random.range(0.3, 0.9)))
}

const geese: Scenery = ({ canvas, view, width }) => {
  for (let i = -5; i <= 5; i++) {
    const [x, y] = [width * 0.54 + i * 44, 150 + Math.abs(i) * 21]
    stroke(canvas, [[x - 18, y - 8], [x - 6, y - 5], [x, y]], 4.6, { colour: withOpacity(view.ink, 0.88) })
    stroke(canvas, [[x, y], [x + 6, y - 7], [x + 19, y - 9]], 4.6, { colour: withOpacity(view.ink, 0.88) })
  }
}
const reeds: Scenery = ({ canvas, random, width, height }) => {
  for (let i = 0; i < 190; i++) {
    const inward = random() ** 1.6 * Math.min(520, width * 0.42)
    const x = i % 2 ? width - inward : inward
    const tall = random.range(90, 250)
    const sway = random.range(-40, 60)
    const [foot, tip] = [height + 10, height + 10 - tall]
    stroke(canvas, [[x, foot], [x + sway * 0.3, foot - tall * 0.6], [x + sway, tip]], 4, { head: 1, colour: withOpacity('#5c4526', 0.8) })
    stroke(canvas, [[x + sway * 0.8, foot - tall * 0.86], [x + sway, tip], [x + sway * 1.5 + 8, foot - tall * 1.1]], 13, { colour: withOpacity(random.pick(['#ecdcb4', '#d3b47c', '#f4e9cb']), 0.82), head: 0.3 })
  }
}

const boat: Scenery = ({ canvas, view, width }) => {
  const x = width * 0.64
  glow(canvas, x + 20, 812, 190, view.sky[2], 0.9, 0.22)
  stroke(canvas, [[x - 64, 798], [x - 14, 818], [x + 56, 820], [x + 116, 794]], 16, { colour: view.ink })
  area(canvas, [[x - 8, 808], [x + 2, 782], [x + 36, 775], [x + 68, 783], [x + 74, 808]], { fill: withOpacity(view.ink, 0.82) })
  stroke(canvas, [[x - 34, 806], [x - 38, 762]], 8, { colour: view.ink, head: 0.9 })
  stroke(canvas, [[x - 48, 764], [x - 38, 749], [x - 26, 764]], 9, { colour: view.ink })
  stroke(canvas, [[x - 30, 772], [x - 66, 838]], 2.6, { colour: view.ink, head: 0.9, tail: 0.9 })
  for (let i = 0; i < 5; i++) stroke(canvas, [[x - 90 + i * 8, 830 + i * 8], [x + 20, 834 + i * 8], [x + 150 - i * 14, 830 + i * 8]], 1.6, { colour: withOpacity(view.ink, 0.3) })
}

/** A golden dragon that winds through the clouds. */
const dragon: Scenery = ({ canvas, random, width, getEmblem }) => {
  // Draw the dragon in the middle, where no seat covers it.
  const left = width / 2 - 400
  const getBodyPoint = (t: number): Point => [left + t * 900 - Math.sin(t * 9.4) * 22, 386 + Math.sin(t * 10.6 + 0.5) * (88 - t * 34) * Math.min(1, t * 9 + 0.3) - t * 56]
  const steps = 420
  for (let i = steps; i >= 0; i--) {
    const t = i / steps
    const [x, y] = getBodyPoint(t)
    const [nx, ny] = getBodyPoint(t + 0.002)
    const half = 5 + 29 * Math.sin(Math.min(1, t * 2.4 + 0.5) * 1.57) * (1 - t) ** 0.6
    canvas.save()
    canvas.translate(x, y)
    canvas.rotate(Math.atan2(ny - y, nx - x))
    if (i % 7 === 0) area(canvas, [[-6, -half + 3], [14, -half - 20 * (1 - t) - 4], [9, -half + 3]], { fill: '#a5432b', sharp: true })
    const round = canvas.createLinearGradient(0, -half, 0, half)
    round.addColorStop(0, '#6e4a1c')
    round.addColorStop(0.3, '#e0b75e')
    round.addColorStop(0.7, '#b98a3c')
    round.addColorStop(0.74, '#f3e0ac')
    round.addColorStop(1, '#8a6630')
    canvas.fillStyle = round
    canvas.fillRect(-3, -half, 6, half * 2)
    if (i % 4 === 0) {
      canvas.strokeStyle = withOpacity('#4a3010', 0.75)
      canvas.lineWidth = 1.6
      for (let row = 0; row < 4; row++) {
        canvas.beginPath()
        canvas.arc(0, -half + (row + (i % 8 ? 0.5 : 1)) * half * 0.36, half * 0.18, -1.5, 1.5)
        canvas.stroke()
      }
      stroke(canvas, [[0, half * 0.5], [2, half]], 1.6, { colour: withOpacity('#6e4a1c', 0.7), head: 1, tail: 1 })
    }
    canvas.restore()
  }
  const head = getEmblem('spiked-dragon-head')
  if (head) {
    const [x, y] = getBodyPoint(0)
    canvas.save()
    canvas.translate(x - 54, y - 68)
    canvas.rotate(0.12)
    canvas.scale(-0.44, 0.44)
    canvas.translate(-256, -256)
    canvas.fillStyle = '#3a2408'
    canvas.translate(-5, 9)
    canvas.fill(head)
    canvas.translate(5, -9)
    const shine = canvas.createLinearGradient(0, 0, 120, 512)
    shine.addColorStop(0, '#f7dfa0')
    shine.addColorStop(0.6, '#cf9f4a')
    shine.addColorStop(1, '#8a6024')
    canvas.fillStyle = shine
    canvas.fill(head)
    canvas.restore()
  }
  glow(canvas, width / 2, 380, 640, '#54706f', 0.5, 0.34)
  for (let i = 0; i < 16; i++) {
    const [x, y] = getBodyPoint(0.12 + random() * 0.88)
    glow(canvas, x + random.range(-40, 40), y + random.range(10, 80), random.range(90, 190), '#93a5a4', 0.62, 0.3)
  }
  for (let i = 0; i < 20; i++) cloud(canvas, random() * width, random.range(60, 470), random.range(0.9, 2), withOpacity('#f0e2b8', 0.5), 2.6)
}

/** The landscapes, by the id of the background in the game. */
export const VIEWS: Record<string, View> = {
  ol_bg: { sky: ['#1f323e', '#54706f', '#b9b493'], ink: '#13222a', sun: { colour: '#f0e4bc', x: 0.8, y: 0.16, size: 54 }, far: dragon },
  zhulin_bg: { sky: ['#33503f', '#86a585', '#d9d8b2'], ink: '#17301f', sun: { colour: '#f4f0d2', x: 0.3, y: 0.22, size: 54 }, near: bamboo },
  shengshi_bg: { sky: ['#6e3226', '#cb8650', '#f2d79c'], ink: '#43190f', sun: { colour: '#e2492d', x: 0.5, y: 0.25, size: 96 }, far: palace },
  taoyuan_bg: { sky: ['#71909b', '#cdc6b2', '#f3dfc8'], ink: '#344a48', sun: { colour: '#fbeed9', x: 0.62, y: 0.2, size: 60 }, near: peaches },
  zhanhuo_bg: { sky: ['#1e1211', '#7c2a1b', '#e0893f'], ink: '#140a09', sun: { colour: '#f4a94c', x: 0.42, y: 0.3, size: 74 }, far: burning, near: (stage) => (banners('#96271a')(stage), sparks(stage)) },
  huangtian_bg: { sky: ['#7e571c', '#d09d3d', '#f4dd96'], ink: '#452f10', sun: { colour: '#fbedba', x: 0.55, y: 0.22, size: 96 }, near: banners('#dda53a') },
  september_bg: { sky: ['#47455a', '#b08c6c', '#ecd5a6'], ink: '#2e251d', sun: { colour: '#f7e8bc', x: 0.24, y: 0.2, size: 66 }, far: geese, near: reeds },
  yinxiang_bg: { sky: ['#c9c0aa', '#e3d9c1', '#f1e8d4'], ink: '#2b2724', sun: { colour: '#bd3926', x: 0.74, y: 0.22, size: 58 }, near: boat },
}

/** Draws a mountain range with mist at its foot. Returns a function that gives the y position of the ridge at `x`. */
function drawMountains({ canvas, view, random, width, height }: Omit<Stage, 'ridge'>, layer: number) {
  const foot = 330 + layer * 112
  const tall = 172 - layer * 14
  const peaks = Array.from({ length: Math.ceil(width / 230) }, () => [random() * width, random.range(0.3, 1), random.range(80, 230)])
  const ridge = (x: number) =>
    foot -
    Math.max(...peaks.map(([at, share, wide]) => share * tall * Math.exp(-(((x - at) / wide) ** 2)))) -
    [[0.021, 7], [0.063, 4], [0.137, 2.2], [0.31, 1.1]].reduce((sum, [often, much], i) => sum + Math.sin(x * often + layer * (i + 1)) * much, 0)
  const edge: Point[] = [[-10, height]]
  for (let x = -10; x <= width + 10; x += 5) edge.push([x, ridge(x)])
  edge.push([width + 10, height])
  const depth = 0.22 + layer * 0.14
  const slope = canvas.createLinearGradient(0, foot - tall, 0, foot + 130)
  slope.addColorStop(0, withOpacity(view.ink, depth))
  slope.addColorStop(0.55, withOpacity(view.ink, depth * 0.55))
  slope.addColorStop(1, withOpacity(view.sky[2], 0.35))
  area(canvas, edge, {
    fill: slope,
    sharp: true,
    inside: () => {
      for (let i = 0; i < width / 6; i++) {
        const x = random() * width
        const top = ridge(x) + random() * 70
        const fall = ridge(x + 9) - ridge(x)
        const length = random.range(18, 62)
        stroke(canvas, [[x, top], [x + length * 0.35, top + length * 0.5 + fall], [x + length * 0.45 * Math.sign(fall || 1), top + length]], random.range(1.5, 5), { colour: withOpacity(view.ink, depth * random.range(0.12, 0.5)), head: 0.2 })
      }
    },
  })
  for (let i = 0; i < width / 300; i++) glow(canvas, random() * width, foot + random.range(20, 90), random.range(240, 520), view.sky[2], 0.62, 0.13)
  if (layer > 1)
    for (let i = 0; i < width / 95; i++) {
      const x = random() * width
      const base = ridge(x)
      const size = random.range(0.5, 1) * (layer - 0.6) * 0.5
      stroke(canvas, [[x, base + 6], [x + 2, base - 22 * size]], 3 * size, { head: 1, colour: withOpacity(view.ink, 0.8) })
      for (let tier = 0; tier < 4; tier++) {
        const half = (13 - tier * 2.6) * size
        stroke(canvas, [[x - half, base - (7 + tier * 6) * size], [x + 1, base - (11 + tier * 6) * size], [x + half, base - (7 + tier * 6) * size]], 6 * size, { colour: withOpacity(view.ink, 0.75) })
      }
    }
  return ridge
}

/** Draws a view with a height of 900. Its width depends on the picture. */
function drawView(canvas: Canvas, id: string, seed: string, width: number, getEmblem: GetEmblem) {
  const view = VIEWS[id]
  const random = createRandom(seed)
  const height = 900
  const stage = { canvas, view, random, width, height, getEmblem }
  const sky = canvas.createLinearGradient(0, 0, 0, height * 0.8)
  view.sky.forEach((colour, i) => sky.addColorStop(i / 2, colour))
  canvas.fillStyle = sky
  canvas.fillRect(0, 0, width, height)
  for (let i = 0; i < width / 60; i++) glow(canvas, random() * width, random() * height * 0.5, random.range(220, 620), view.sky[i % 3], 0.3, random.range(0.1, 0.24))
  const { sun } = view
  const [x, y] = [sun.x * width, sun.y * height]
  glow(canvas, x, y, sun.size * 4.4, sun.colour, 0.6)
  dot(canvas, x, y, sun.size, withOpacity(sun.colour, 0.92))
  for (let layer = 0; layer < 5; layer++) {
    const ridge = drawMountains(stage, layer)
    if (layer === 2) view.far?.({ ...stage, ridge })
    if (layer === 4) view.near?.({ ...stage, ridge })
  }
}

/** Draws the landmark of a place, dark in front of the mist. */
function drawLandmark(canvas: Canvas, emblem: Path2D, { ink, sky }: View, middle: number) {
  glow(canvas, middle, 560, 300, sky[2], 0.85)
  canvas.save()
  canvas.translate(middle - 195, 370)
  canvas.scale(390 / 512, 390 / 512)
  const fade = canvas.createLinearGradient(0, 0, 0, 512)
  fade.addColorStop(0.6, ink)
  fade.addColorStop(1, withOpacity(ink, 0.55))
  canvas.fillStyle = fade
  canvas.fill(emblem)
  canvas.restore()
  glow(canvas, middle, 760, 330, sky[2], 0.7, 0.16)
}

export interface Picture {
  view: string
  person?: Person
  /** A place of the story: `id` is the random seed for the mountains, and `landmark` the emblem in front of them. */
  place?: { id: string; landmark: string }
}

/** The scale of a person in front of a landscape. It is large enough to show the hands even in a narrow tile. */
const PERSON_SCALE = 1.66

/** Draws a landscape, with an optional person or landmark. */
export function paint(canvas: Canvas, { view: id, person, place }: Picture, width: number, height: number, getEmblem: GetEmblem) {
  canvas.save()
  canvas.scale(height / 900, height / 900)
  const wide = (width / height) * 900
  drawView(canvas, id, place?.id ?? id, wide, getEmblem)
  if (place) drawLandmark(canvas, getEmblem(place.landmark)!, VIEWS[id], wide / 2)
  if (person) {
    canvas.save()
    canvas.translate(wide / 2, 900)
    canvas.scale(PERSON_SCALE, PERSON_SCALE)
    canvas.translate(-150, -360)
    glow(canvas, 150, 150, 150, '#fbf4e2', 0.5)
    drawPerson(canvas, createLook(person), person.id, getEmblem)
    canvas.restore()
  }
  darkenEdges(canvas, wide, 900, person || place ? 0.5 : 0.66, mix(VIEWS[id].ink, INK, 0.5))
  canvas.restore()
  addPaperTexture(canvas, width, height)
}
