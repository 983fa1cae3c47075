/** Robes, collars and furs. */
import { type Canvas, type Point, area, cloud, dot, glow, stroke, TURN } from '../brush.ts'
import { withOpacity, GOLD, INK, mix, SEAL } from '../colours.ts'
import type { Random } from '../random.ts'
import { drawBreastplate, drawShoulderArmour, fitToShoulders } from './armour.ts'
import type { Look } from './look.ts'

/** Draws the woven pattern of the cloth. */
function drawBrocade(canvas: Canvas, { motif, cloth }: Look) {
  canvas.strokeStyle = withOpacity(cloth.trim, 0.34)
  canvas.fillStyle = withOpacity(cloth.trim, 0.28)
  canvas.lineWidth = 1.3
  if (!motif) return
  for (let row = 0; row < 7; row++)
    for (let column = -1; column < 12; column++) {
      const [x, y] = [column * 27 + (row % 2) * 13.5, 240 + row * 21]
      canvas.beginPath()
      if (motif === 1) {
        canvas.arc(x, y, 8, 0, TURN)
        canvas.stroke()
        dot(canvas, x, y, 2.8, withOpacity(cloth.trim, 0.28))
      } else if (motif === 2) {
        canvas.moveTo(x, y - 10)
        for (const [dx, dy] of [[12, 0], [0, 10], [-12, 0], [0, -10]]) canvas.lineTo(x + dx, y + dy)
        canvas.stroke()
        canvas.fillRect(x - 2, y - 2, 4, 4)
      } else if (motif === 3) cloud(canvas, x, y, 0.28, withOpacity(cloth.trim, 0.4), 1.1)
      else for (let petal = 0; petal < 5; petal++) dot(canvas, x + Math.cos(petal * 1.257) * 4, y + Math.sin(petal * 1.257) * 4, 2, withOpacity(cloth.trim, 0.28))
    }
}

export function drawRobe(canvas: Canvas, look: Look, random: Random) {
  const { cloth } = look
  const at = fitToShoulders(look)
  area(canvas, [at(120, 226), at(78, 244), at(36, 264), at(10, 322), at(4, 384), at(296, 384), at(290, 322), at(264, 264), at(222, 243), at(182, 226)], {
    fill: cloth.main,
    line: 2.7,
    inside: () => {
      drawBrocade(canvas, look)
      const light = canvas.createLinearGradient(20, 240, 280, 380)
      light.addColorStop(0, withOpacity('#fff2d0', 0.26))
      light.addColorStop(0.45, withOpacity(cloth.dark, 0.05))
      light.addColorStop(1, withOpacity(cloth.dark, 0.95))
      canvas.fillStyle = light
      canvas.fillRect(0, 200, 300, 184)
      for (let i = 0; i < 9; i++) {
        const side = i % 2 ? 1 : -1
        const [x] = at(150 + side * random.range(50, 122), 0)
        stroke(canvas, [[x, 262 + random() * 30], [x + side * 9, 316], [x + side * random.range(-6, 20), 376]], random.range(3, 7), { colour: withOpacity(cloth.dark, 0.7) })
      }
      glow(canvas, 150, 250, 70, '#1a0f0a', 0.4, 0.5)
    },
  })
}

/** Draws the clothes over the robe and around the neck. */
export function drawOuterClothes(canvas: Canvas, look: Look, random: Random) {
  const { armour, female, occupation, cut } = look
  if (armour && !female && cut > 1) drawBreastplate(canvas, look)
  else if (occupation === 'official' && cut > 0) drawRoundCollar(canvas, look)
  else if (female && !armour && cut % 2 === 0) drawHighSkirt(canvas, look)
  else drawCollar(canvas, look)
  if (armour) drawShoulderArmour(canvas, look)
  else if (female && look.cut % 2) drawShawl(canvas, look)
  else if (look.cut === 2) drawFurCollar(canvas, look, random)
  if (occupation === 'monk') drawBeads(canvas)
}

function drawCollar(canvas: Canvas, { cloth, motif }: Look) {
  area(canvas, [[126, 226], [150, 262], [178, 226], [176, 262], [150, 296], [122, 256]], { fill: '#f8efdc' })
  stroke(canvas, [[127, 230], [140, 252], [154, 268]], 1.4, { colour: withOpacity(INK, 0.4) })
  const [band, thread] = [[cloth.trim, cloth.dark], [cloth.dark, cloth.trim], [cloth.trim, cloth.main], ['#f3ead4', cloth.main], [mix(cloth.main, INK, 0.55), GOLD]][motif]
  area(canvas, [[184, 212], [194, 232], [154, 296], [112, 364], [88, 356], [138, 284], [166, 246]], { fill: mix(band, cloth.dark, 0.6), line: 1.9 })
  area(canvas, [[119, 212], [108, 232], [144, 294], [196, 380], [224, 374], [168, 286], [137, 246]], { fill: band, line: 1.9, inside: () => drawBorderPattern(canvas, motif, thread) })
}

/** Draws the pattern on the edge of a robe. */
function drawBorderPattern(canvas: Canvas, motif: number, thread: string) {
  canvas.strokeStyle = canvas.fillStyle = withOpacity(thread, 0.75)
  canvas.lineWidth = 1.5
  if (motif > 2) for (const side of [-7, 7]) stroke(canvas, [[114 + side, 222 - side * 0.5], [154 + side, 286 - side * 0.5], [214 + side, 384 - side * 0.5]], 2.6, { colour: thread, head: 1, tail: 1 })
  for (let i = 0; i < 9; i++) {
    canvas.save()
    canvas.translate(124 + i * 10, 236 + i * 15.3)
    canvas.rotate(1.02)
    if (motif === 0 || motif === 2) {
      canvas.strokeRect(-5, -4.5, 10, 9)
      canvas.fillRect(-1.5, -1.5, 3, 3)
    } else if (motif === 1) cloud(canvas, 0, 4, 0.22, withOpacity(thread, 0.8), 1.3)
    else if (motif === 4) dot(canvas, 0, 0, 2.6, thread)
    canvas.restore()
  }
}

/** Draws the collar and the badge of an official. */
function drawRoundCollar(canvas: Canvas, { cloth }: Look) {
  area(canvas, [[119, 214], [106, 230], [118, 254], [150, 266], [184, 254], [196, 230], [184, 214], [176, 240], [150, 250], [126, 240]], { fill: cloth.trim, line: 1.9 })
  stroke(canvas, [[186, 250], [206, 290], [210, 384]], 3, { colour: withOpacity(INK, 0.75), head: 0.9, tail: 0.9 })
  for (const [x, y] of [[189, 254], [207, 300]]) dot(canvas, x, y, 4, GOLD)
  area(canvas, [[108, 292], [192, 292], [192, 392], [108, 392]], {
    fill: mix(cloth.dark, cloth.main, 0.3),
    line: 2.4,
    colour: cloth.trim,
    sharp: true,
    inside: () => {
      for (const [x, y, size] of [[132, 356, 0.6], [166, 366, 0.6], [150, 340, 0.5]]) cloud(canvas, x, y, size, cloth.trim, 1.5)
      dot(canvas, 170, 312, 8, SEAL)
      stroke(canvas, [[122, 322], [140, 312], [150, 322], [160, 312], [176, 330]], 4, { colour: '#f6ecd6' })
    },
  })
}

/** Draws a skirt that is tied above the breast, over a thin blouse. */
function drawHighSkirt(canvas: Canvas, { cloth }: Look) {
  const skirt = mix(cloth.trim, '#ffffff', 0.2)
  area(canvas, [[124, 222], [150, 286], [180, 222], [176, 300], [124, 300]], { fill: '#fbf3e2' })
  for (const [points, colour] of [
    [[[183, 214], [190, 232], [160, 300], [146, 304], [172, 244]], cloth.dark],
    [[[120, 214], [111, 232], [140, 300], [156, 304], [134, 246]], cloth.dark],
  ] as [Point[], string][])
    area(canvas, points, { fill: colour, line: 1.7 })
  area(canvas, [[66, 306], [150, 292], [236, 306], [246, 392], [56, 392]], {
    fill: skirt,
    line: 2.2,
    inside: () => {
      for (let i = 0; i < 15; i++) stroke(canvas, [[72 + i * 11.4, 296], [66 + i * 12.4, 392]], i % 3 ? 1.3 : 4, { colour: withOpacity(cloth.main, 0.45), head: 0.8, tail: 0.8 })
    },
  })
  area(canvas, [[64, 304], [150, 290], [238, 304], [238, 320], [150, 307], [63, 320]], { fill: cloth.main, line: 1.8 })
  for (const side of [-1, 1]) {
    area(canvas, [[150, 304], [150 + side * 14, 294], [150 + side * 26, 300], [150 + side * 15, 310]], { fill: SEAL, line: 1.5 })
    stroke(canvas, [[150, 306], [150 + side * 8, 336], [150 + side * 5, 374]], 6, { colour: SEAL, head: 0.7, tail: 0.5 })
  }
  dot(canvas, 150, 304, 4.4, GOLD)
}

function drawShawl(canvas: Canvas, { cloth }: Look) {
  for (const side of [-1, 1]) {
    const toPoint = (x: number, y: number): Point => [150 + side * x, y]
    area(canvas, [toPoint(54, 234), toPoint(88, 240), toPoint(114, 274), toPoint(120, 384), toPoint(84, 384), toPoint(86, 306), toPoint(64, 264)], { fill: withOpacity(mix(cloth.trim, '#ffffff', 0.25), 0.85), line: 1.8 })
    for (let i = 0; i < 4; i++) stroke(canvas, [toPoint(64 + i * 8, 246 + i * 3), toPoint(90 + i * 6, 290), toPoint(88 + i * 7, 376)], 1.5, { colour: withOpacity(cloth.dark, 0.4) })
  }
}

/** Draws a broad collar of fur. */
export function drawFurCollar(canvas: Canvas, { female }: Look, random: Random) {
  const [light, dark] = random.pick([['#f6efe0', '#d9ccb4'], ['#b9a184', '#7d6449'], ['#6d6762', '#3d3835']])
  for (const side of [-1, 1]) {
    const toPoint = (x: number, y: number): Point => [150 + side * x * (female ? 0.86 : 1), y]
    const band: Point[] = [toPoint(22, 218), toPoint(44, 224), toPoint(84, 234), toPoint(122, 252), toPoint(134, 276), toPoint(112, 282), toPoint(70, 268), toPoint(34, 262), toPoint(8, 294), toPoint(2, 280)]
    area(canvas, band, { fill: dark })
    for (let i = 0; i < 110; i++) {
      const along = random()
      const across = random()
      const [x, y] = toPoint(20 + along * 102, 222 + along * 34 + across * 34)
      stroke(canvas, [[x, y], [x + side * random.range(1, 7), y + 7], [x + side * random.range(-2, 10), y + random.range(12, 19)]], random.range(3, 7), { colour: mix(light, dark, across * 0.8 * random()), head: 0.6 })
    }
  }
}

function drawBeads(canvas: Canvas) {
  for (let i = 0; i <= 14; i++) {
    const angle = Math.PI * (0.04 + (i / 14) * 0.92)
    dot(canvas, 150 + Math.cos(angle) * 48, 236 + Math.sin(angle) * 78, 7, INK)
    dot(canvas, 150 + Math.cos(angle) * 48, 236 + Math.sin(angle) * 78, 5.6, i === 7 ? SEAL : '#8a5a34')
  }
}
