/** Animals, spirits, machines and objects: coloured emblems with an ink outline. */
import { type Canvas, blot, dot, glow, stroke } from '../brush.ts'
import { alpha, GOLD, INK, mix } from '../colours.ts'
import type { Random } from '../random.ts'
import { BEHIND, extras } from './extras.ts'
import type { Look } from './look.ts'

/** Returns the outline of an emblem, in an area of 512 × 512. */
export type Emblems = (name: string) => Path2D | undefined

/** The ink outline also fills the gaps in the emblem, which become its inner lines. Light from the upper left gives it depth. */
function inked(canvas: Canvas, emblem: Path2D, colour: string, [x, y, size]: number[], texture?: () => void) {
  const rim = (tint: string, opacity: number, width: number, shift = 0) => {
    canvas.save()
    canvas.translate(shift, shift * 1.2)
    canvas.lineWidth = width
    canvas.strokeStyle = alpha(tint, opacity)
    canvas.stroke(emblem)
    canvas.restore()
  }
  const [light, dark] = [mix(colour, '#fff4d8', 0.6), mix(colour, INK, 0.6)]
  canvas.save()
  canvas.translate(x - size / 2, y - size / 2)
  canvas.scale(size / 512, size / 512)
  canvas.lineJoin = 'round'
  rim(dark, 0.16, 44, 4)
  rim(mix(colour, INK, 0.88), 1, 12 + 2200 / size, 2)
  const shade = canvas.createLinearGradient(120, 0, 360, 512)
  for (const [at, tint] of [[0, mix(colour, '#fff4d8', 0.45)], [0.4, colour], [1, mix(colour, INK, 0.45)]] as const) shade.addColorStop(at, tint)
  canvas.fillStyle = shade
  canvas.fill(emblem)
  canvas.clip(emblem)
  texture?.()
  for (const width of [34, 16]) {
    rim(dark, 0.3, width, -6)
    rim(light, 0.34, width, 7)
  }
  canvas.restore()
}

/** Draws a creature without a human body, on a spot of its colour. */
export function creature(canvas: Canvas, emblem: Path2D, look: Look, chance: Random) {
  const { cloth, wash, facing, size } = look
  blot(canvas, 150, 190, 150, mix(wash, cloth.main, 0.6), 0.55, chance)
  glow(canvas, 150, 180, 130, '#fbf1da', 0.55)
  for (let i = 0; i < 26; i++) {
    const angle = chance() * 6.3
    const away = chance.range(112, 165)
    dot(canvas, 150 + Math.cos(angle) * away, 186 + Math.sin(angle) * away, chance.range(0.8, 4), alpha(i % 4 ? cloth.dark : GOLD, 0.6))
  }
  glow(canvas, 150, 322, 130, cloth.dark, 0.6, 0.2)
  canvas.save()
  if (facing < 0) canvas.transform(-1, 0, 0, 1, 300, 0)
  extras(canvas, look, BEHIND)
  inked(canvas, emblem, cloth.main, [150, 178, size < 0.85 || look.extras.length ? 200 : 250], () => {
    for (const tint of [cloth.trim, cloth.dark, wash]) blot(canvas, chance() * 512, chance() * 512, 190, tint, 0.36, chance)
    for (let i = 0; i < 150; i++) {
      const [x, y, length] = [chance() * 512, chance() * 512, chance.range(20, 80)]
      stroke(canvas, [[x, y], [x + length * 0.3, y + length * 0.4], [x + length * 0.4, y + length]], chance.range(2, 8), { colour: alpha(i % 2 ? cloth.dark : cloth.trim, 0.28) })
    }
  })
  canvas.restore()
}

export function beastHead(canvas: Canvas, emblem: Path2D, { skin }: Look) {
  // Visible through the eyes and the mouth.
  stroke(canvas, [[150, 110], [150, 170], [150, 236]], 78, { colour: mix(skin, INK, 0.8), head: 0.7, tail: 0.7 })
  inked(canvas, emblem, skin, [150, 146, 216])
}

export const heldThing = (canvas: Canvas, emblem: Path2D, { cloth }: Look) => inked(canvas, emblem, mix(cloth.trim, '#ffffff', 0.15), [214, 296, 104])
