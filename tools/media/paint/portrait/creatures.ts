/** Animals, spirits, machines and objects: coloured emblems with an ink outline. */
import { type Canvas, blot, dot, glow, stroke } from '../brush.ts'
import { withOpacity, GOLD, INK, mix } from '../colours.ts'
import type { Random } from '../random.ts'
import { EXTRAS_BEHIND_BACK, drawExtras } from './extras.ts'
import type { Look } from './look.ts'

/** Returns the outline of an emblem in an area of 512 × 512. */
export type GetEmblem = (name: string) => Path2D | undefined

/** Draws an emblem with an ink outline, and with light from the upper left. */
function drawInkedEmblem(canvas: Canvas, emblem: Path2D, colour: string, [x, y, size]: number[], texture?: () => void) {
  const strokeOutline = (tint: string, opacity: number, width: number, shift = 0) => {
    canvas.save()
    canvas.translate(shift, shift * 1.2)
    canvas.lineWidth = width
    canvas.strokeStyle = withOpacity(tint, opacity)
    canvas.stroke(emblem)
    canvas.restore()
  }
  const [light, dark] = [mix(colour, '#fff4d8', 0.6), mix(colour, INK, 0.6)]
  canvas.save()
  canvas.translate(x - size / 2, y - size / 2)
  canvas.scale(size / 512, size / 512)
  canvas.lineJoin = 'round'
  strokeOutline(dark, 0.16, 44, 4)
  strokeOutline(mix(colour, INK, 0.88), 1, 12 + 2200 / size, 2)
  const shade = canvas.createLinearGradient(120, 0, 360, 512)
  for (const [at, tint] of [[0, mix(colour, '#fff4d8', 0.45)], [0.4, colour], [1, mix(colour, INK, 0.45)]] as const) shade.addColorStop(at, tint)
  canvas.fillStyle = shade
  canvas.fill(emblem)
  canvas.clip(emblem)
  texture?.()
  for (const width of [34, 16]) {
    strokeOutline(dark, 0.3, width, -6)
    strokeOutline(light, 0.34, width, 7)
  }
  canvas.restore()
}

/** Draws an animal or object instead of a person. */
export function drawCreature(canvas: Canvas, emblem: Path2D, look: Look, random: Random) {
  const { cloth, wash, facing, size } = look
  blot(canvas, 150, 190, 150, mix(wash, cloth.main, 0.6), 0.55, random)
  glow(canvas, 150, 180, 130, '#fbf1da', 0.55)
  for (let i = 0; i < 26; i++) {
    const angle = random() * 6.3
    const away = random.range(112, 165)
    dot(canvas, 150 + Math.cos(angle) * away, 186 + Math.sin(angle) * away, random.range(0.8, 4), withOpacity(i % 4 ? cloth.dark : GOLD, 0.6))
  }
  glow(canvas, 150, 322, 130, cloth.dark, 0.6, 0.2)
  canvas.save()
  if (facing < 0) canvas.transform(-1, 0, 0, 1, 300, 0)
  drawExtras(canvas, look, EXTRAS_BEHIND_BACK)
  drawInkedEmblem(canvas, emblem, cloth.main, [150, 178, size < 0.85 || look.extras.length ? 200 : 250], () => {
    for (const tint of [cloth.trim, cloth.dark, wash]) blot(canvas, random() * 512, random() * 512, 190, tint, 0.36, random)
    for (let i = 0; i < 150; i++) {
      const [x, y, length] = [random() * 512, random() * 512, random.range(20, 80)]
      stroke(canvas, [[x, y], [x + length * 0.3, y + length * 0.4], [x + length * 0.4, y + length]], random.range(2, 8), { colour: withOpacity(i % 2 ? cloth.dark : cloth.trim, 0.28) })
    }
  })
  canvas.restore()
}

export function drawAnimalHead(canvas: Canvas, emblem: Path2D, { skin }: Look) {
  // Draw a dark area behind the emblem, to fill the holes of its eyes and mouth.
  stroke(canvas, [[150, 110], [150, 170], [150, 236]], 78, { colour: mix(skin, INK, 0.8), head: 0.7, tail: 0.7 })
  drawInkedEmblem(canvas, emblem, skin, [150, 146, 216])
}

export const drawHeldObject = (canvas: Canvas, emblem: Path2D, { cloth }: Look) => drawInkedEmblem(canvas, emblem, mix(cloth.trim, '#ffffff', 0.15), [214, 296, 104])
