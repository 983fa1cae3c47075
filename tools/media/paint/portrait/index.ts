/** Draws the portrait of a character from its id, name, sex, kingdom, pack and appearance. */
import type { Canvas } from '../brush.ts'
import { getKingdomColours } from '../colours.ts'
import { darkenEdges, addPaperTexture } from '../paper.ts'
import { createRandom } from '../random.ts'
import { drawWeaponOnBack } from './weapons.ts'
import { drawCape } from './armour.ts'
import { drawOuterClothes, drawRobe } from './clothes.ts'
import { drawAnimalHead, drawCreature, type GetEmblem, drawHeldObject } from './creatures.ts'
import { EXTRAS_BEHIND_BACK, drawExtras, EXTRAS_ON_HEAD } from './extras.ts'
import { GARBS } from './garbs.ts'
import { drawGesture, GESTURES_WITH_WEAPON } from './hands.ts'
import { drawBeard, drawFace, drawHairBehind, drawNeck } from './head.ts'
import { drawHeadgear } from './headgear.ts'
import type { Look } from './look.ts'
import { createLook, type Person } from './looks.ts'
import { drawBackground } from './scenes.ts'

export type { GetEmblem } from './creatures.ts'
export { type Person, countSkins } from './looks.ts'

/** The size of the drawing, before it is scaled. */
const WIDTH = 300
const HEIGHT = 360

/** Draws only the person, at the lower edge of an area of 300 × 360. */
export function drawPerson(canvas: Canvas, look: Look, id: string, getEmblem?: GetEmblem) {
  const [animalHead, heldObject] = [look.head, look.holds].map((name) => getEmblem?.(name ?? ''))
  const random = createRandom(`${id}/ink`)
  canvas.save()
  if (look.facing < 0) {
    canvas.translate(WIDTH, 0)
    canvas.scale(-1, 1)
  }
  canvas.translate(WIDTH / 2, HEIGHT)
  canvas.scale(look.size, look.size)
  canvas.translate(-WIDTH / 2, -HEIGHT)
  drawExtras(canvas, look, EXTRAS_BEHIND_BACK)
  if (!GESTURES_WITH_WEAPON.test(look.hands)) drawWeaponOnBack(canvas, look)
  const drawOnHead = (paint: () => void) => {
    canvas.save()
    canvas.translate(150, 232)
    canvas.rotate(look.lean)
    canvas.scale(1.16 * look.wide, 1.16 * look.tall)
    canvas.translate(-148, -224)
    paint()
    canvas.restore()
  }
  canvas.translate(0, 6)
  if (look.cape) drawCape(canvas, look)
  if (!animalHead) drawOnHead(() => drawHairBehind(canvas, look))
  drawRobe(canvas, look, random)
  drawOnHead(() => drawNeck(canvas, look))
  ;(look.garb ? GARBS[look.garb] : drawOuterClothes)(canvas, look, random)
  if (animalHead) drawAnimalHead(canvas, animalHead, look)
  else
    drawOnHead(() => {
      drawFace(canvas, look, random)
      drawBeard(canvas, look, random)
      drawHeadgear(canvas, look, random)
      drawExtras(canvas, look, EXTRAS_ON_HEAD)
    })
  if (heldObject) drawHeldObject(canvas, heldObject, look)
  drawGesture(canvas, look)
  canvas.restore()
}

/** The ids of the pictures for seats with an unknown character. */
const SILHOUETTE_IDS = /^default_silhouette/

function drawSilhouette(canvas: Canvas, look: Look, id: string) {
  const layer = new OffscreenCanvas(WIDTH * 2, HEIGHT * 2)
  const shadow = layer.getContext('2d') as unknown as Canvas
  shadow.scale(2, 2)
  drawPerson(shadow, look, id)
  shadow.globalCompositeOperation = 'source-atop'
  shadow.fillStyle = '#3a322b'
  shadow.fillRect(0, 0, WIDTH, HEIGHT)
  canvas.drawImage(layer, 0, 0, WIDTH, HEIGHT)
}

/** Draws a portrait. Without `getEmblem`, animals look like humans. */
export function paint(canvas: Canvas, person: Person, width: number, height: number, getEmblem?: GetEmblem) {
  const look = createLook(person)
  const beast = getEmblem?.(look.beast ?? '')
  canvas.save()
  canvas.scale(width / WIDTH, height / HEIGHT)
  drawBackground(canvas, look, getKingdomColours(person.group), createRandom(`${person.id}/scene`))
  if (beast) drawCreature(canvas, beast, look, createRandom(`${person.id}/beast`))
  else if (SILHOUETTE_IDS.test(person.id)) drawSilhouette(canvas, look, person.id)
  else drawPerson(canvas, look, person.id, getEmblem)
  darkenEdges(canvas, WIDTH, HEIGHT, 0.4)
  canvas.restore()
  addPaperTexture(canvas, width, height)
}
