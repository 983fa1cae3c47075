/** Numbers and words that rise over a seat, and skill names across the table. */
import { define } from '../../base/define.ts'
import { offsetBetween } from '../input/pointer.ts'
import { shouldAnimate } from '../../base/visibility.ts'

/** Delay between two popups of the same seat. */
const POPUP_INTERVAL_MS = 500
const POPUP_DURATION_MS = 1200

/** Shows the first popup in the queue. The next one follows after a delay. */
const showNextPopup = (seat: Player): void => {
  const [pop] = seat.damagepopups
  if (!pop) return
  pop.classList.add('damageadded')
  seat.appendChild(pop)
  setTimeout(() => pop.remove(), POPUP_DURATION_MS)
  setTimeout(() => {
    seat.damagepopups.shift()
    showNextPopup(seat)
  }, POPUP_INTERVAL_MS)
}

/** Returns the portrait to show next to a text, if the seat's character is known. */
const findPortrait = ({ name, name2, node }: Player, which?: string | boolean): HTMLElement | undefined => {
  if (which === 'vice' && name2 && lib.character[name2]) return node.avatar2
  return which && lib.character[name] ? node.avatar : undefined
}

const getNodeCentre = (node: Pick<Element, 'getBoundingClientRect'>): { clientX: number; clientY: number } => {
  const { left, top, width, height } = get.area(node)
  return { clientX: left + width / 2, clientY: top + height / 2 }
}

/** Shows the text next to the portrait, letter by letter. The animation starts at the seat. */
const fillTextPanel = (pop: HTMLDivElement, seat: Player, picture: HTMLElement, text: string): void => {
  const [x, y] = offsetBetween(getNodeCentre(ui.window), getNodeCentre(seat))
  pop.style.setProperty('--seat', `${Math.round(x)}px ${Math.round(y)}px`)
  ui.create.div('.avatar', pop).style.backgroundImage = picture.style.backgroundImage
  const glyphs = [...text]
  const column = ui.create.div('.text', pop)
  column.style.setProperty('--glyphs', String(glyphs.length))
  glyphs.forEach((glyph, i) => {
    ui.create.div('.flashtext', glyph, column).style.animationDelay = `${i * 100}ms`
  })
}

const popupAnimations = {
  /** Shows a number or a word that rises over the seat. Without `text`, shows the next popup in the queue. */
  $damagepop(this: Player, text?: number | string, nature?: string, plain?: boolean): void {
    if (text === undefined) return showNextPopup(this)
    game.broadcast((player: Player, ...pop: [number | string, string?, boolean?]) => player.$damagepop(...pop), this, text, nature, plain)
    game.addVideo('damagepop', this, [text, nature, plain])
    if (!shouldAnimate()) return
    const pop = ui.create.div(plain ? '.damage.normal-font' : '.damage')
    pop.innerHTML = typeof text === 'number' && text > 0 ? '+' + text : String(text)
    pop.dataset.nature = nature ?? 'soil'
    this.damagepopups.push(pop)
    if (this.damagepopups.length === 1) showNextPopup(this)
  },
  /** Shows a text across the whole table, optionally with a portrait of this seat. */
  $fullscreenpop(this: Player, text: string, nature?: string, avatar?: string | boolean): void {
    game.broadcast(
      (player: Player, ...pop: [string, string?, (string | boolean)?]) => player.$fullscreenpop(...pop),
      this,
      text,
      nature,
      avatar,
    )
    game.addVideo('fullscreenpop', this, [text, nature, avatar])
    if (!shouldAnimate()) return
    const picture = findPortrait(this, avatar)
    const pop = ui.create.div(picture ? '.damage.fullscreenavatar' : '.damage.fullscreen')
    pop.dataset.nature = nature ?? (picture ? 'unknown' : 'soil')
    if (picture) fillTextPanel(pop, this, picture, text)
    else pop.textContent = text
    ui.window.append(pop)
    setTimeout(() => pop.delete(), picture ? 1600 : 1000)
  },
}
define(lib.element.player, popupAnimations)

declare global {
  interface Player extends Of<typeof popupAnimations> {}
}
