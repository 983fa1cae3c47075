/** The pictures of themes and styles, such as wood, card backs, seat frames, hit points and badges. */
import { area, blot, type Canvas, dot, glow, type Point, stroke, TURN } from './brush.ts'
import { drawCardBack, drawBlankCard } from './card.ts'
import { withOpacity, GOLD, INK, mix } from './colours.ts'
import { addPaperTexture } from './paper.ts'
import type { GetEmblem } from './portrait/index.ts'
import { createRandom } from './random.ts'

/** Adds light, but only where something has been drawn. */
const addShine = (canvas: Canvas, x: number, y: number, radius: number, strength: number) => {
  canvas.globalCompositeOperation = 'source-atop'
  glow(canvas, x, y, radius, '#ffffff', strength)
  canvas.globalCompositeOperation = 'source-over'
}

type Paint = (canvas: Canvas, width: number, height: number, getEmblem: GetEmblem) => void

/** A seamless wood texture. */
const wood =
  (light: string, dark: string): Paint =>
  (canvas, width, height) => {
    const random = createRandom(light)
    canvas.fillStyle = light
    canvas.fillRect(0, 0, width, height)
    for (let i = 0; i < 150; i++) {
      const y = random() * height
      const [rise, turn] = [random.range(2, 9), random() * TURN]
      canvas.strokeStyle = withOpacity(random() < 0.7 ? dark : mix(light, '#ffffff', 0.3), random.range(0.06, 0.3))
      canvas.lineWidth = random.range(0.5, 2.6)
      for (const lift of [-height, 0, height]) {
        canvas.beginPath()
        for (let x = 0; x <= width; x += 8) canvas.lineTo(x, y + lift + Math.sin((x / width) * TURN + turn) * rise + Math.sin((x / width) * TURN * 3) * rise * 0.2)
        canvas.stroke()
      }
    }
    for (const y of [0, height / 2]) {
      canvas.fillStyle = withOpacity(dark, 0.8)
      canvas.fillRect(0, y, width, 2)
      canvas.fillStyle = withOpacity('#ffffff', 0.13)
      canvas.fillRect(0, y + 2, width, 1.4)
    }
    addPaperTexture(canvas, width, height)
  }

/** Card paper with a frame. */
const cardPaper =
  (light: string, dark: string, line: string, corners = false): Paint =>
  (canvas, width, height) => {
    const paper = canvas.createLinearGradient(0, 0, width, height)
    paper.addColorStop(0, light)
    paper.addColorStop(1, dark)
    canvas.fillStyle = paper
    canvas.fillRect(0, 0, width, height)
    canvas.strokeStyle = line
    canvas.lineWidth = corners ? 6 : 3
    canvas.strokeRect(2, 2, width - 4, height - 4)
    if (corners) {
      canvas.lineWidth = 1.5
      canvas.strokeRect(9, 9, width - 18, height - 18)
      for (const [x, y] of [[9, 9], [width - 9, 9], [9, height - 9], [width - 9, height - 9]]) {
        dot(canvas, x, y, 8, line)
        dot(canvas, x, y, 4.5, light)
      }
    }
    addPaperTexture(canvas, width, height)
  }

const METAL_COLOURS: Record<string, [shine: string, body: string, shade: string]> = {
  gold: ['#fff0b8', '#cf9f45', '#6e4a14'],
  silver: ['#ffffff', '#aeb5ba', '#50585f'],
  bronze: ['#f3cfa4', '#a86f42', '#4e2a14'],
}
const createMetalGradient = (canvas: Canvas, metal: string, width: number, height: number) => {
  const [shine, body, shade] = METAL_COLOURS[metal]
  const light = canvas.createLinearGradient(0, 0, width, height)
  for (const [at, colour] of [[0, body], [0.14, shine], [0.3, body], [0.5, shade], [0.68, body], [0.84, shine], [1, shade]] as const) light.addColorStop(at, colour)
  return light
}

/** A metal frame for a seat, with a transparent middle. */
const seatFrame =
  (metal: string): Paint =>
  (canvas, width, height) => {
    const [shine, , shade] = METAL_COLOURS[metal]
    const band = 13
    const drawRing = (inset: number, line: number, colour: string | CanvasGradient) => {
      canvas.strokeStyle = colour
      canvas.lineWidth = line
      canvas.beginPath()
      canvas.roundRect(inset, inset, width - inset * 2, height - inset * 2, 9)
      canvas.stroke()
    }
    drawRing(band / 2, band, createMetalGradient(canvas, metal, width, height))
    drawRing(1, 2, withOpacity(INK, 0.8))
    drawRing(band, 2, withOpacity(INK, 0.7))
    drawRing(band / 2, 1.6, shade)
    drawRing(band / 2 - 2, 1, withOpacity(shine, 0.8))
    for (const [x, y, dx, dy] of [[0, 0, 1, 1], [width, 0, -1, 1], [0, height, 1, -1], [width, height, -1, -1]]) {
      const toPoint = (a: number, b: number): Point => [x + dx * a, y + dy * b]
      area(canvas, [toPoint(1, 1), toPoint(46, 1), toPoint(40, 15), toPoint(26, 17), toPoint(17, 26), toPoint(15, 40), toPoint(1, 46)], { fill: createMetalGradient(canvas, metal, width, height), line: 1.8 })
      dot(canvas, ...toPoint(13, 13), 6, shade)
      dot(canvas, ...toPoint(12, 12), 4, shine)
    }
  }

/** A metal dragon for the corner of a frame. */
const cornerDragon =
  (metal: string, turned: boolean): Paint =>
  (canvas, width, height, getEmblem) => {
    const dragon = getEmblem(turned ? 'sea-dragon' : 'spiked-dragon-head')!
    canvas.translate(width / 2, height / 2)
    canvas.scale((width / 512) * (turned ? -0.94 : 0.94), (height / 512) * 0.94)
    canvas.translate(-256, -256)
    canvas.lineJoin = 'round'
    canvas.strokeStyle = withOpacity(INK, 0.85)
    canvas.lineWidth = 22
    canvas.stroke(dragon)
    canvas.fillStyle = createMetalGradient(canvas, metal, 512, 512)
    canvas.fill(dragon)
  }

/** The colours of good, medium and low health, and of a lost hit point. */
const HEALTH_COLOURS = ['#4fa35c', '#d9a436', '#c8402e', '#8b8780']

/** The styles of hit points. `state` is an index of `HEALTH_COLOURS`. */
const HIT_POINTS: Record<string, (canvas: Canvas, colour: string, state: number) => void> = {
  emotion(canvas, colour, state) {
    dot(canvas, 32, 32, 29, INK)
    dot(canvas, 32, 32, 26, colour)
    addShine(canvas, 24, 20, 22, 0.6)
    for (const x of [22, 42]) {
      if (state === 3) for (const lean of [-4, 4]) stroke(canvas, [[x - lean, 22], [x + lean, 30]], 3.4, { head: 0.8, tail: 0.8 })
      else dot(canvas, x, 26, 3.8, INK)
    }
    const bend = [9, 1, -7, -3][state]
    stroke(canvas, [[19, 42 - bend * 0.4], [32, 42 + bend * 0.6], [45, 42 - bend * 0.4]], 4.4, { head: 0.6, tail: 0.6 })
  },
  glass(canvas, colour) {
    const comma: Point[] = [[30, 5], [50, 10], [58, 30], [50, 50], [30, 60], [12, 56], [28, 50], [32, 40], [18, 36], [9, 22], [16, 9]]
    area(canvas, comma, { fill: colour, line: 3.2, inside: () => { glow(canvas, 26, 14, 22, '#ffffff', 0.8); glow(canvas, 46, 50, 20, '#000000', 0.3) } })
    dot(canvas, 28, 22, 5, INK)
    dot(canvas, 28, 22, 3, '#f6ead0')
  },
  round(canvas, colour) {
    dot(canvas, 32, 32, 29, INK)
    dot(canvas, 32, 32, 26.5, mix(colour, '#ffffff', 0.25))
    dot(canvas, 32, 32, 22, colour)
    addShine(canvas, 24, 20, 20, 0.5)
    canvas.fillStyle = INK
    canvas.fillRect(22, 22, 20, 20)
    canvas.clearRect(25, 25, 14, 14)
  },
  ol(canvas, colour) {
    dot(canvas, 32, 32, 30, INK)
    dot(canvas, 32, 32, 27.5, GOLD)
    dot(canvas, 32, 32, 22.5, INK)
    const orb = canvas.createRadialGradient(24, 22, 2, 32, 32, 22)
    orb.addColorStop(0, mix(colour, '#ffffff', 0.75))
    orb.addColorStop(0.45, colour)
    orb.addColorStop(1, mix(colour, '#000000', 0.6))
    dot(canvas, 32, 32, 21, orb)
  },
}

/** A bright emblem on a round shield. */
const badge =
  (emblem: string, colour: string): Paint =>
  (canvas, width, _, getEmblem) => {
    const half = width / 2
    dot(canvas, half, half, half - 1, INK)
    dot(canvas, half, half, half - 4, GOLD)
    dot(canvas, half, half, half - 10, mix(colour, INK, 0.2))
    addShine(canvas, half * 0.8, half * 0.6, half, 0.4)
    canvas.translate(half - half * 0.58, half - half * 0.58)
    canvas.scale((half * 1.16) / 512, (half * 1.16) / 512)
    canvas.fillStyle = '#f8eccb'
    canvas.fill(getEmblem(emblem)!)
  }

const chainMark: Paint = (canvas, width, height, getEmblem) => {
  blot(canvas, width / 2, height / 2, width * 0.5, '#3d6a90', 0.7, createRandom('chain'))
  canvas.scale(width / 512, height / 512)
  canvas.strokeStyle = '#f4ead2'
  canvas.lineWidth = 20
  canvas.stroke(getEmblem('crossed-chains')!)
  canvas.fillStyle = INK
  canvas.fill(getEmblem('crossed-chains')!)
}

const cardBack =
  (ground: string, emblem: string, thread = GOLD): Paint =>
  (canvas, width, height, getEmblem) =>
    drawCardBack(canvas, { ground, sign: getEmblem(emblem), thread }, width, height)

interface Ornament {
  paint: Paint
  size: [width: number, height: number]
}
const CARD_SIZE: [number, number] = [208, 208]

/** All ornaments, by their path in the build folder. */
export const ORNAMENTS: Record<string, Ornament> = {
  'theme/woodden/wood.jpg': { paint: wood('#a87d50', '#5a3a1e'), size: [512, 256] },
  'theme/woodden/wood2.png': { paint: wood('#4c3424', '#1c110a'), size: [512, 256] },
  'theme/music/wood3.png': { paint: cardPaper('#e4e6e6', '#b9c0c4', '#4b5258'), size: CARD_SIZE },
  'theme/simple/card.png': { paint: cardPaper('#fbf6ea', '#efe6d2', '#8a7a5c'), size: CARD_SIZE },
  'theme/style/card/image/ol.png': { paint: cardPaper('#fbf3df', '#e8d3a2', '#b98b3c', true), size: CARD_SIZE },
  'theme/woodden/cardback.jpg': { paint: cardBack('#5d1f19', 'sea-dragon'), size: CARD_SIZE },
  'theme/style/cardback/image/official.png': { paint: cardBack('#233c5c', 'crossed-swords'), size: CARD_SIZE },
  'theme/style/cardback/image/liusha.png': { paint: cardBack('#8a6a38', 'hourglass', '#f2dca4'), size: CARD_SIZE },
  'theme/style/cardback/image/ol.png': { paint: cardBack('#2c4a3a', 'yin-yang'), size: CARD_SIZE },
  'image/card/tiesuo_mark.png': { paint: chainMark, size: [96, 96] },
  ...Object.fromEntries(
    ['basic', 'trick', 'delay', 'equip', 'other'].map((type) => [`theme/woodden/card_${type}.jpg`, { paint: (canvas, width, height) => drawBlankCard(canvas, type, width, height), size: CARD_SIZE } satisfies Ornament]),
  ),
  ...Object.fromEntries(
    Object.entries(HIT_POINTS).flatMap(([style, point]) =>
      HEALTH_COLOURS.map((colour, state) => [`theme/style/hp/image/${style}${state + 1}.png`, { paint: (canvas) => point(canvas, colour, state), size: [64, 64] } satisfies Ornament]),
    ),
  ),
  ...Object.fromEntries(
    Object.keys(METAL_COLOURS).flatMap((metal): [string, Ornament][] => [
      [`theme/style/player/${metal}1.png`, { paint: seatFrame(metal), size: [300, 360] }],
      [`theme/style/player/${metal}3.png`, { paint: seatFrame(metal), size: [240, 440] }],
      [`theme/style/player/${metal}_d1.png`, { paint: cornerDragon(metal, false), size: [160, 160] }],
      [`theme/style/player/${metal}_d2.png`, { paint: cornerDragon(metal, true), size: [160, 160] }],
    ]),
  ),
  ...Object.fromEntries(
    (
      [
        ['mage', 'crystal-wand', '#4a86b8'],
        ['shaman', 'totem-head', '#2f5f9c'],
        ['druid', 'bear-head', '#8a5a2c'],
        ['paladin', 'winged-shield', '#c79a35'],
        ['rogue', 'hooded-assassin', '#4a4a52'],
        ['priest', 'angel-wings', '#a8a296'],
        ['hunter', 'bow-arrow', '#4c8048'],
        ['warrior', 'crossed-axes', '#a83a2a'],
        ['warlock', 'burning-skull', '#6f4a92'],
      ] as const
    ).map(([career, emblem, colour]) => [`image/mode/stone/career/${career}.png`, { paint: badge(emblem, colour), size: [128, 128] } satisfies Ornament]),
  ),
}

export const paint = (canvas: Canvas, { ornament }: { ornament: string }, width: number, height: number, getEmblem: GetEmblem) => ORNAMENTS[ornament].paint(canvas, width, height, getEmblem)
