/** Card pictures: an emblem in ink, on a wash in the colour of the card type. The page adds suit, number and name. */
import { area, blot, type Canvas, dot, glow, stroke, TURN } from './brush.ts'
import { withOpacity, getCardColours, type ClothColour, CLOTH_COLOURS, GOLD, INK, mix } from './colours.ts'
import { darkenEdges, addPaperTexture } from './paper.ts'
import type { GetEmblem } from './portrait/index.ts'
import { createRandom } from './random.ts'

export interface Card {
  id: string
  name: string
  type?: string
  /** The emblem and its colour come from `appearances/cards.ts`. */
  emblem?: string
  colour?: ClothColour
  /** Whether the picture has a transparent background. Otherwise, it covers the whole card. */
  transparent: boolean
}

/** The width and height of an emblem's layer, before it is scaled. */
const SIZE = 208

/** Emblems with a fixed colour, which does not depend on the card type. */
const EMBLEM_COLOURS: Record<string, [light: string, dark: string]> = {
  chitu: ['#c2452e', '#6e1a10'], jueying: ['#5a6068', '#1d2126'], dilu: ['#8d9aa6', '#46525e'], zhuahuang: ['#d0a23c', '#6e5012'], hualiu: ['#96522c', '#4c2310'],
  qinglong: ['#3f7d5a', '#173d28'], hanbing: ['#5f9fbe', '#1f5272'], zhuque: ['#d9572b', '#861d10'], qinggang: ['#4a7f92', '#1b4250'], guding: ['#7c7a70', '#33322c'], yinyueqiang: ['#8a93a4', '#3a4352'], zhangba: ['#6f6a3c', '#34310f'],
  bagua: ['#5f5a52', '#211d18'], tengjia: ['#6f8a3e', '#34481a'], baiyin: ['#8f969c', '#40474e'], renwang: ['#b08a3a', '#5c420e'], yuxi: ['#b8432d', '#6a160e'], muniu: ['#8a6238', '#452b10'], dinglanyemingzhu: ['#4f93a0', '#1a4a56'],
  tao: ['#d0627a', '#7c2238'], du: ['#5f8a4a', '#233f16'], jiu: ['#b8602d', '#6a2c0e'],
}

/** Draws the emblem in coloured ink with dry streaks, and returns it as a transparent layer. */
function drawEmblem(card: Card, emblem: Path2D | undefined, [light, dark]: [string, string], scale: number) {
  const random = createRandom(`${card.id}/ink`)
  const layer = new OffscreenCanvas(SIZE * scale, SIZE * scale)
  const canvas = layer.getContext('2d') as unknown as Canvas
  canvas.scale(scale, scale)
  canvas.fillStyle = INK
  if (emblem) {
    canvas.save()
    canvas.translate(50, 54)
    canvas.scale(0.275, 0.275)
    canvas.fill(emblem)
    canvas.restore()
  } else {
    canvas.textAlign = 'center'
    canvas.textBaseline = 'middle'
    canvas.font = '136px brush, kai'
    canvas.fillText([...card.name][0], 120, 124)
  }
  canvas.globalCompositeOperation = 'source-atop'
  const tint = canvas.createLinearGradient(60, 40, 170, 200)
  tint.addColorStop(0, withOpacity(light, 0.95))
  tint.addColorStop(0.55, withOpacity(dark, 0.9))
  tint.addColorStop(1, withOpacity(dark, 0.5))
  canvas.fillStyle = tint
  canvas.fillRect(0, 0, SIZE, SIZE)
  canvas.globalCompositeOperation = 'destination-out'
  for (let i = 0; i < 30; i++) {
    const [x, y, length] = [random() * SIZE, random() * SIZE, random.range(14, 60)]
    stroke(canvas, [[x, y], [x + length * 0.5, y - length * 0.22], [x + length, y - length * 0.5]], random.range(0.5, 1.7), { colour: withOpacity('#000000', random.range(0.2, 0.7)) })
  }
  return layer
}

export function paint(canvas: Canvas, card: Card, width: number, height: number, getEmblem: GetEmblem) {
  const random = createRandom(`${card.id}/card`)
  const cloth = card.colour && CLOTH_COLOURS[card.colour]
  const colours: [string, string] = cloth ? [cloth.main, cloth.dark] : (EMBLEM_COLOURS[card.id] ?? getCardColours(card.type))
  const [light, dark] = colours
  canvas.save()
  canvas.scale(width / SIZE, height / SIZE)
  if (!card.transparent) {
    canvas.fillStyle = mix('#efe2c4', light, 0.22)
    canvas.fillRect(0, 0, SIZE, SIZE)
    blot(canvas, 104, 104, 130, light, 0.7, random)
  }
  canvas.save()
  if (!card.transparent) canvas.translate(-16, -18)
  blot(canvas, 120, 122, 62, light, 0.6, random)
  blot(canvas, 100 + random() * 42, 98 + random() * 42, 40, light, 0.45, random)
  glow(canvas, 120, 122, card.transparent ? 58 : 104, '#fff6e0', card.transparent ? 0.3 : 0.85)
  for (let i = 0; i < 12; i++) {
    const angle = random() * TURN
    const away = random.range(66, 84)
    dot(canvas, 120 + Math.cos(angle) * away, 122 + Math.sin(angle) * away, random.range(0.8, 3), withOpacity(light, 0.55))
  }
  const picture = drawEmblem(card, getEmblem(card.emblem ?? ''), colours, (width / SIZE) * 1.5)
  canvas.globalAlpha = 0.3
  canvas.drawImage(picture, 2.4, 3, SIZE, SIZE)
  canvas.globalAlpha = 1
  canvas.drawImage(picture, 0, 0, SIZE, SIZE)
  canvas.restore()
  if (!card.transparent) darkenEdges(canvas, SIZE, SIZE, 0.45, dark)
  canvas.restore()
  if (!card.transparent) addPaperTexture(canvas, width, height)
}

/** Draws blank paper with a double border in the colour of the card type. */
export function drawBlankCard(canvas: Canvas, type: string | undefined, width: number, height: number) {
  const [light, dark] = getCardColours(type)
  const paper = canvas.createLinearGradient(0, 0, width, height)
  paper.addColorStop(0, '#f9f2e1')
  paper.addColorStop(1, '#e9d9b6')
  canvas.fillStyle = paper
  canvas.fillRect(0, 0, width, height)
  canvas.strokeStyle = dark
  canvas.lineWidth = 5
  canvas.strokeRect(2.5, 2.5, width - 5, height - 5)
  canvas.strokeStyle = withOpacity(light, 0.8)
  canvas.lineWidth = 1.5
  canvas.strokeRect(8.5, 8.5, width - 17, height - 17)
  for (const side of [1, -1]) {
    const x = side > 0 ? 8 : width - 8
    const y = height - 8
    canvas.lineWidth = 1.8
    canvas.beginPath()
    canvas.moveTo(x, y - 20)
    for (const [dx, dy] of [[12, 20], [12, 12], [20, 12], [20, 0]]) canvas.lineTo(x + side * dx, y - dy)
    canvas.stroke()
  }
  addPaperTexture(canvas, width, height)
}

/** Draws a woven card back with a medallion. */
export function drawCardBack(canvas: Canvas, { ground, sign, thread = GOLD }: { ground: string; sign?: Path2D; thread?: string }, width: number, height: number) {
  canvas.fillStyle = ground
  canvas.fillRect(0, 0, width, height)
  glow(canvas, width / 2, height / 2, width * 0.7, mix(ground, '#ffffff', 0.3), 0.6)
  canvas.strokeStyle = withOpacity(thread, 0.42)
  canvas.lineWidth = 1.3
  for (let row = -1; row < height / 13 + 2; row++)
    for (let i = -1; i < width / 26 + 1; i++)
      for (const radius of [13, 8.5, 4]) {
        canvas.beginPath()
        canvas.arc(i * 26 + (Math.abs(row) % 2) * 13, row * 13, radius, Math.PI * 1.1, Math.PI * 1.9)
        canvas.stroke()
      }
  canvas.strokeStyle = thread
  canvas.lineWidth = 4
  canvas.strokeRect(7, 7, width - 14, height - 14)
  canvas.lineWidth = 1.3
  canvas.strokeRect(13, 13, width - 26, height - 26)
  const [x, y] = [width / 2, height / 2]
  dot(canvas, x, y, 54, thread)
  dot(canvas, x, y, 51, ground)
  canvas.beginPath()
  canvas.arc(x, y, 46, 0, TURN)
  canvas.stroke()
  for (let i = 0; i < 8; i++) {
    const angle = (i * TURN) / 8
    area(canvas, [[x + Math.cos(angle) * 58, y + Math.sin(angle) * 58], [x + Math.cos(angle + 0.1) * 66, y + Math.sin(angle + 0.1) * 66], [x + Math.cos(angle - 0.1) * 66, y + Math.sin(angle - 0.1) * 66]], { fill: thread, sharp: true })
  }
  if (sign) {
    canvas.save()
    canvas.translate(x - 37, y - 37)
    canvas.scale(74 / 512, 74 / 512)
    canvas.fillStyle = thread
    canvas.fill(sign)
    canvas.restore()
  }
  addPaperTexture(canvas, width, height)
}
