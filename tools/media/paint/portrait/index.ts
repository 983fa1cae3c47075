/**
 * Draws the portrait of a character from its id, name, sex, kingdom, pack and casting. It only needs a canvas, so it also works in the page.
 */
import type { Canvas } from '../brush.ts'
import { kingdom } from '../colours.ts'
import { age, grain } from '../paper.ts'
import { random } from '../random.ts'
import { worn } from './arms.ts'
import { cape } from './armour.ts'
import { mantle, robe } from './clothes.ts'
import { beastHead, creature, type Emblems, heldThing } from './creatures.ts'
import { BEHIND, extras, ON_THE_HEAD } from './extras.ts'
import { GARBS } from './garbs.ts'
import { hands, TAKEN } from './hands.ts'
import { beard, face, hairBehind, neck } from './head.ts'
import { headgear } from './headgear.ts'
import type { Look } from './look.ts'
import { lookOf, type Person } from './looks.ts'
import { scenery } from './scenes.ts'

export type { Emblems } from './creatures.ts'
export { type Person, skinsOf } from './looks.ts'

/** The size of the drawing, before it is scaled. */
const W = 300
const H = 360

/** Draws only the person, at the lower edge of an area of 300 × 360. */
export function figure(canvas: Canvas, look: Look, id: string, emblems?: Emblems) {
  const [muzzle, thing] = [look.head, look.holds].map((name) => emblems?.(name ?? ''))
  const chance = random(`${id}/ink`)
  canvas.save()
  if (look.facing < 0) {
    canvas.translate(W, 0)
    canvas.scale(-1, 1)
  }
  canvas.translate(W / 2, H)
  canvas.scale(look.size, look.size)
  canvas.translate(-W / 2, -H)
  extras(canvas, look, BEHIND)
  if (!TAKEN.test(look.hands)) worn(canvas, look)
  const head = (paint: () => void) => {
    canvas.save()
    canvas.translate(150, 232)
    canvas.rotate(look.lean)
    canvas.scale(1.16 * look.wide, 1.16 * look.tall)
    canvas.translate(-148, -224)
    paint()
    canvas.restore()
  }
  canvas.translate(0, 6)
  if (look.cape) cape(canvas, look)
  if (!muzzle) head(() => hairBehind(canvas, look))
  robe(canvas, look, chance)
  head(() => neck(canvas, look))
  ;(look.garb ? GARBS[look.garb] : mantle)(canvas, look, chance)
  if (muzzle) beastHead(canvas, muzzle, look)
  else
    head(() => {
      face(canvas, look, chance)
      beard(canvas, look, chance)
      headgear(canvas, look, chance)
      extras(canvas, look, ON_THE_HEAD)
    })
  if (thing) heldThing(canvas, thing, look)
  hands(canvas, look)
  canvas.restore()
}

/** A silhouette, for seats with an unknown character. */
const UNKNOWN = /^default_silhouette/

function silhouette(canvas: Canvas, look: Look, id: string) {
  const layer = new OffscreenCanvas(W * 2, H * 2)
  const shadow = layer.getContext('2d') as unknown as Canvas
  shadow.scale(2, 2)
  figure(shadow, look, id)
  shadow.globalCompositeOperation = 'source-atop'
  shadow.fillStyle = '#3a322b'
  shadow.fillRect(0, 0, W, H)
  canvas.drawImage(layer, 0, 0, W, H)
}

/** Without `emblems`, as in the page, animals get a human face. */
export function paint(canvas: Canvas, person: Person, width: number, height: number, emblems?: Emblems) {
  const look = lookOf(person)
  const beast = emblems?.(look.beast ?? '')
  canvas.save()
  canvas.scale(width / W, height / H)
  scenery(canvas, look, kingdom(person.group), random(`${person.id}/scene`))
  if (beast) creature(canvas, beast, look, random(`${person.id}/beast`))
  else if (UNKNOWN.test(person.id)) silhouette(canvas, look, person.id)
  else figure(canvas, look, person.id, emblems)
  age(canvas, W, H, 0.4)
  canvas.restore()
  grain(canvas, width, height)
}
