/** Face, hair and beard of a head that looks to the right. */
import { type Canvas, type Point, area, dot, glow, stroke } from '../brush.ts'
import { withOpacity, GOLD, INK, mix, SEAL } from '../colours.ts'
import type { Random } from '../random.ts'
import type { Look } from './look.ts'

/** Fine lines on skin are brown, not black. */
const SKIN_LINE = '#53301f'

/** Draws the hair behind the neck and over the shoulders. Call this before drawing the body. */
export function drawHairBehind(canvas: Canvas, look: Look) {
  const { female, occupation, hairdo } = look
  if (hairdo ? !/flowing|bob/.test(hairdo) : !female && occupation !== 'swordsman') return
  const long = hairdo ? hairdo === 'flowing' && (female || look.folk === 'elf') : look.loose || occupation === 'swordsman'
  const points: Point[] = long
    ? [[106, 118], [98, 170], [88, 232], [82, 300], [96, 350], [128, 330], [170, 320], [198, 300], [204, 240], [196, 170], [190, 120], [150, 92]]
    : [[106, 120], [101, 168], [108, 208], [130, 212], [172, 210], [192, 196], [194, 150], [190, 120], [150, 92]]
  area(canvas, points, { fill: mix(look.hair, '#000000', 0.25), inside: () => drawHairShine(canvas, look, long ? 16 : 6) })
}

/** Draws light strands in the hair. */
function drawHairShine(canvas: Canvas, look: Look, count: number) {
  const light = withOpacity(mix(look.hair, '#ffffff', 0.4), 0.4)
  for (let i = 0; i < count; i++) {
    const x = 90 + (i / count) * 112
    stroke(canvas, [[150 + (x - 150) * 0.6, 110], [x, 180], [x - 4 + (i % 3) * 3, 260], [x + (i % 2) * 6, 340]], 1.3, { colour: light, head: 0.2 })
  }
}

export function drawNeck(canvas: Canvas, look: Look) {
  const thick = look.female ? 0 : 4
  area(canvas, [[129 - thick, 180], [128 - thick, 212], [120, 226], [150, 262], [182, 226], [173 + thick, 212], [173 + thick, 186]], {
    fill: look.skin,
    inside: () => {
      glow(canvas, 156, 198, 40, '#7a4428', 0.5, 0.6)
      glow(canvas, 120, 226, 26, '#7a4428', 0.25)
    },
  })
}

export function drawFace(canvas: Canvas, look: Look, random: Random) {
  const { female, skin } = look
  const { eyes, nose: lower, mouth: broad } = look.features
  const heavy = female ? 0 : look.brow === 4 ? 5 : look.wide > 1.05 ? 4 : 1
  if (look.folk === 'elf' || look.folk === 'goblin') {
    const long = look.folk === 'elf' ? 1 : 1.25
    area(canvas, [[114, 142], [98, 132], [112 - 52 * long, 112 - 6 * long], [94, 152], [106, 168], [115, 168]], { fill: skin, line: 1.9, colour: SKIN_LINE })
    stroke(canvas, [[106, 150], [92, 138], [76, 124]], 2, { colour: withOpacity(SKIN_LINE, 0.6) })
  } else
  area(canvas, [[112, 143], [103, 138], [100, 152], [105, 168], [114, 172]], { fill: mix(skin, '#a8593a', 0.12), line: 1.8, colour: SKIN_LINE })
  stroke(canvas, [[106, 145], [107, 155], [110, 162]], 1.6, { colour: SKIN_LINE })

  const { jaw, chin } = look.features
  const outline = (female
    ? [[112, 112], [111.5, 146], [115, 172], [128, 193], [150, 208.5], [165, 202], [180, 181], [187.5, 160], [185.5, 144], [188, 112], [150, 88]]
    : [[110, 110], [109.5, 148], [112, 178 + heavy], [129, 202 + heavy], [152, 215 + heavy], [170, 207 + heavy], [184, 183], [190, 161], [186, 145], [190, 112], [150, 86]]
  ).map(([x, y]): Point => (y < 168 ? [x, y] : [150 + (x - 150) * (female ? 1 : jaw), 168 + (y - 168) * (female ? 1 : chin)]))
  area(canvas, outline, {
    fill: skin,
    line: 2.1,
    colour: SKIN_LINE,
    inside: () => {
      glow(canvas, 152, 140, 60, '#fffaf0', 0.42)
      glow(canvas, 108, 190, 44, '#a2552f', female ? 0.2 : 0.36)
      glow(canvas, 176, 208, 34, '#a2552f', female ? 0.14 : 0.3)
      glow(canvas, 150, 100, 50, '#7a4428', 0.34, 0.5)
      glow(canvas, 176, 170, 12, '#a2552f', 0.2)
      if (female) {
        glow(canvas, 133, 174, 17, '#e0604c', 0.42, 0.8)
        glow(canvas, 178, 172, 12, '#e0604c', 0.36, 0.9)
      } else if (look.age > 0.5) {
        stroke(canvas, [[124, 168], [132, 174], [140, 176]], 1.2, { colour: withOpacity(SKIN_LINE, 0.35) })
        stroke(canvas, [[154, 172], [147, 180], [145, 190]], 1.5, { colour: withOpacity(SKIN_LINE, 0.5) })
      }
      if (look.age > 0.85 && !female)
        for (const [y, bend] of [[120, 3], [126, 4]]) stroke(canvas, [[130, y], [152, y - bend], [176, y]], 1.2, { colour: withOpacity(SKIN_LINE, 0.4), tail: 0.3 })
    },
  })

  drawEye(canvas, look, 138, 152.5, (female ? 24 : 22) * eyes, false)
  drawEye(canvas, look, 175.5, 151.5, (female ? 16.5 : 15.5) * eyes, true)
  drawBrows(canvas, look)
  canvas.save()
  canvas.translate(0, lower)
  drawNose(canvas, look)
  canvas.translate(164, 188 - lower * 0.4)
  canvas.scale(broad, 1)
  canvas.translate(-164, -188)
  drawMouth(canvas, look)
  canvas.restore()
  if (look.folk === 'orc')
    for (const [x, lean] of [[151, -3], [174, 3]]) area(canvas, [[x - 3.4, 192], [x + lean, 177], [x + 3.4, 192]], { fill: '#f6ecd2', line: 1.3, sharp: true })
  if (look.eyepatch) {
    stroke(canvas, [[108, 128], [140, 136], [190, 116]], 3.4, { colour: INK, head: 0.9, tail: 0.8 })
    area(canvas, [[123, 142], [140, 137], [155, 145], [152, 160], [138, 166], [125, 158]], { fill: '#2a211c', line: 1.6 })
    stroke(canvas, [[128, 150], [140, 146], [150, 151]], 1.4, { colour: GOLD, tail: 0.4 })
  }
  if (/lady|noble/.test(look.occupation) && !look.garb && look.hat % 2 === 0)
    for (const turn of [-0.5, 0, 0.5]) stroke(canvas, [[161, 129], [161 + turn * 7, 124], [161 + turn * 9, 119 + Math.abs(turn) * 4]], 3.6, { colour: SEAL, head: 0.6, peak: 0.6 })
  if (female)
    for (const [i, [colour, size]] of ([[GOLD, 2.2], ['#7fb8a4', 3.8], [SEAL, 2.5]] as const).entries()) dot(canvas, 104, 174 + i * 7, size, colour)
  else if (random() < 0.12 && look.occupation === 'warrior') stroke(canvas, [[126, 160], [134, 176], [140, 192]], 2.4, { colour: '#a4503c', tail: 0.3 })
}

function drawEye(canvas: Canvas, look: Look, x: number, y: number, width: number, far: boolean) {
  const { female } = look
  const open = (female ? 7.8 : [5.6, 6.4, 4.8, 8.2, 3.9][look.eye]) * look.features.eyes * (look.age > 0.85 ? 0.86 : 1)
  const slant = [2.4, 1.2, 3.6, 0.4, 5][look.eye] * (far ? 0.7 : 1)
  const [left, right] = [x - width / 2, x + width / 2]
  const [leftY, rightY] = far ? [y + 1, y - slant] : [y - slant * 0.6, y + 1.4]
  const shape = new Path2D()
  shape.moveTo(left, leftY)
  shape.quadraticCurveTo(x - 1, y - open * 1.55, right, rightY)
  shape.quadraticCurveTo(x + 1, y + open * 0.95, left, leftY)
  canvas.fillStyle = look.folk === 'undead' || look.folk === 'demon' ? '#ffe9a0' : '#fdf7ea'
  canvas.fill(shape)
  canvas.save()
  canvas.clip(shape)
  const [px, py, size] = [x + (far ? 1 : 2.4), y - open * 0.2, open * 0.74]
  if (look.divine) glow(canvas, px, py, size * 2.4, '#ffd65e', 0.9)
  dot(canvas, px, py, size, look.divine ? '#c98a1c' : look.iris)
  dot(canvas, px, py + size * 0.35, size * 0.55, withOpacity(mix(look.iris, '#ffffff', 0.45), 0.6))
  dot(canvas, px, py, size * 0.5, '#0f0a08')
  dot(canvas, px + size * 0.36, py - size * 0.42, size * 0.3, '#ffffff')
  glow(canvas, x, y - open * 1.3, width * 0.6, '#4a2c1c', 0.5, 0.45)
  canvas.restore()
  const lid: Point[] = far
    ? [[left, leftY], [x - 1, y - open * 0.86], [right + 2, rightY - 1]]
    : [[left - 3.4, leftY - 2.2], [x - 1, y - open * 0.86], [right + 0.5, rightY]]
  stroke(canvas, lid, female ? 3.6 : 3.2, { head: far ? 0.5 : 0.35, tail: far ? 0.2 : 0.4, peak: 0.5 })
  stroke(canvas, [[left + 1, leftY - 3], [x - 1, y - open * 1.4], [right - 2, rightY - 3.4]], 1.1, { colour: withOpacity(SKIN_LINE, 0.7) })
  stroke(canvas, [[left + 3, leftY + 2.6], [x, y + open * 0.52], [right - 1, rightY + 0.6]], 1.1, { colour: withOpacity(SKIN_LINE, 0.65) })
}

function drawBrows(canvas: Canvas, look: Look) {
  const { brow, female } = look
  const [tilt, width] = [[1.6, 2.6], [3.6, 3], [2.5, 4.6], [5.5, 6.4], [8, 8.4]][brow]
  const y = female ? 136 : 138.5
  const colour = withOpacity(look.hairdo ? mix(look.hair, INK, 0.3) : look.hair, female ? 0.85 : 1)
  stroke(canvas, [[121, y - tilt * 0.5 + 2], [135, y - 5 - tilt * 0.25], [153, y + tilt * 0.55]], width, { colour, head: 0.15, tail: 0.5, peak: 0.6 })
  stroke(canvas, [[166, y + tilt * 0.5], [177, y - 4.5 - tilt * 0.1], [190, y - tilt * 0.4]], width * 0.9, { colour, head: 0.55, tail: 0.1 })
  if (brow === 4) stroke(canvas, [[159, 132], [160, 139], [158, 144]], 1.6, { colour: withOpacity(SKIN_LINE, 0.6) })
}

function drawNose(canvas: Canvas, { female, age }: Look) {
  const line = { colour: SKIN_LINE, head: 0.1, tail: 0.4, peak: 0.75 }
  if (female) {
    stroke(canvas, [[167, 158], [171, 167], [172.5, 171], [168, 174]], 1.7, line)
    dot(canvas, 163.5, 173.4, 0.9, withOpacity(SKIN_LINE, 0.7))
    return
  }
  stroke(canvas, [[164, 143], [167.5, 157], [174.5, 169], [171, 175], [162, 174.5]], 2.2, line)
  stroke(canvas, [[156, 168], [154.5, 173], [158, 176]], 1.6, { colour: withOpacity(SKIN_LINE, age > 0.5 ? 0.9 : 0.6), tail: 0.4 })
}

function drawMouth(canvas: Canvas, look: Look) {
  const smile = [0, 2.4, -1.4][look.mouth] + (look.female ? 1.4 : 0)
  if (look.female) {
    area(canvas, [[154, 187.5 - smile * 0.7], [160, 184.6], [164.5, 186], [169, 184.6], [174, 187.4 - smile * 0.7], [165, 193.8]], { fill: '#bf3a36' })
    glow(canvas, 165, 190.5, 4, '#ffd0c0', 0.55, 0.5)
    stroke(canvas, [[152, 187.6 - smile], [159, 188], [164.5, 189], [170, 188], [176, 187.2 - smile]], 1.5, { colour: '#6b1a1c', tail: 0.3 })
    return
  }
  stroke(canvas, [[148, 190 - smile], [157, 188.6], [163.5, 189.8], [177, 188 - smile]], 2.7, { colour: '#67291f', head: 0.3, tail: 0.25 })
  glow(canvas, 163, 194, 10, '#c0604a', 0.4, 0.35)
  stroke(canvas, [[156, 198.5], [164, 199.8], [171, 197.8]], 1.5, { colour: withOpacity('#67291f', 0.6) })
}

export function drawBeard(canvas: Canvas, look: Look, random: Random) {
  if (look.beard === 'none') return
  const drawHair = (points: Point[], width: number, colour = look.hair) => stroke(canvas, points, width, { colour, head: 0.5 })
  const light = withOpacity(mix(look.hair, '#ffffff', 0.45), 0.55)
  if (look.beard === 'stubble') {
    for (let i = 0; i < 90; i++) {
      const along = random()
      const x = 114 + along * 68
      const y = 184 + Math.sin(along * 3.1) * 26 + random.range(-7, 5)
      drawHair([[x, y], [x + 0.6, y + 3]], 1.3, withOpacity(look.hair, 0.6))
    }
    drawHair([[150, 183], [163, 181], [177, 183]], 2, withOpacity(look.hair, 0.5))
    return
  }
  const droop = { moustache: 6, goatee: 10, long: 12, full: 12, wild: 14, whiskers: 44, trim: 5, forked: 20 }[look.beard]
  const whisker = look.beard === 'wild' ? 6.4 : 4.2
  if (look.beard === 'full' || look.beard === 'wild') {
    const wild = look.beard === 'wild'
    area(canvas, [[110, 156], [113, 182], [130, 200], [149, 199], [164, 202.5], [178, 199], [186, 176], [190, 188], [181, 214], [160, 230], [132, 221], [111, 198]], { fill: look.hair })
    const length = wild ? 26 : 54
    for (let i = 0; i <= 28; i++) {
      const along = i / 28
      const middle = Math.sin(along * Math.PI)
      const [x, y] = [109 + along * 78, 184 + middle * 34]
      const spread = wild ? 1.28 : 0.66
      const tip: Point = [150 + (x - 150) * spread + 6, y + length * (0.4 + 0.8 * middle) + random() * 9]
      drawHair([[x, y - 9], [x + (along - 0.5) * (wild ? 22 : 2), y + length * 0.4 * (0.5 + middle)], tip], 5.4)
      if (i % 3 === 1) drawHair([[x, y], [x + (along - 0.5) * 8, y + length * 0.3], [tip[0], tip[1] - 8]], 1.1, light)
    }
  }
  if (look.beard === 'trim')
    for (let i = 0; i <= 30; i++) {
      const along = i / 30
      const [x, y] = [111 + along * 74, 172 + Math.sin(along * Math.PI) * 36]
      drawHair([[x, y - 10], [x + 1, y], [x + (along - 0.4) * 3, y + 9]], 5)
    }
  if (look.beard === 'forked')
    for (const [x, y, reach, spread] of [[140, 192, 256, 1], [164, 203, 280, 2.2], [183, 190, 246, 0.8]])
      for (let i = -2; i <= 2; i++) drawHair([[x + i * spread, y], [x + i * spread * 1.5 - (164 - x) * 0.16, y + 28], [x - (164 - x) * 0.1 + i * 0.4, reach - Math.abs(i) * 6]], 3)
  if (look.beard === 'goatee')
    for (let i = -3; i <= 3; i++) drawHair([[163.5 + i * 2.4, 203], [164.5 + i * 2.8, 216], [166 + i * 0.8, 238 - Math.abs(i) * 3]], 3.6)
  if (look.beard === 'long') {
    for (let i = -4; i <= 4; i++) drawHair([[162 + i * 3, 201], [164 + i * 3.8, 232], [167 + i * 1.6, 286 - Math.abs(i) * 5]], 4.8)
    for (let i = -2; i <= 2; i++) drawHair([[163 + i * 4, 210], [165 + i * 4.4, 238], [167 + i * 2, 272]], 1.1, light)
    for (const [x, side] of [[112, -1], [186, 1]] as const)
      for (let i = 0; i < 6; i++) drawHair([[x - side * i * 2, 160 + i * 7], [x + side * (1 - i * 1.4), 190 + i * 5], [x - side * (2 + i * 3), 228 + i * 4]], 3.8)
  }
  drawHair([[163, 181], [151, 183], [141, 187 + droop * 0.5], [136, 189 + droop]], whisker)
  drawHair([[167, 181], [176, 183], [183, 187 + droop * 0.4], [187, 188 + droop]], whisker)
}

/** Draws the hair on top of the head, with light strands. */
export function drawHairOnTop(canvas: Canvas, look: Look) {
  const points: Point[] = look.female
    ? [[109, 182], [101, 148], [101, 118], [120, 88], [152, 76], [184, 90], [196, 122], [193, 176], [187.5, 146], [177, 123], [160, 108], [141, 121], [122, 138], [114.5, 158]]
    : [[107, 160], [103, 122], [118, 91], [150, 78], [183, 89], [195, 118], [192, 144], [185, 119], [162, 109], [134, 112], [119, 124], [113, 148]]
  area(canvas, points, {
    fill: look.hair,
    inside: () => {
      const light = withOpacity(mix(look.hair, '#ffffff', 0.5), 0.4)
      for (let i = 0; i < 7; i++) {
        stroke(canvas, [[158 - i * 2, 104 - i], [138 - i * 5, 100 - i * 0.5], [112 - i, 128 + i * 2]], 1, { colour: light })
        stroke(canvas, [[160 + i * 2, 102 - i], [176 + i * 2, 102], [192, 130 - i]], 1, { colour: light })
      }
    },
  })
}
