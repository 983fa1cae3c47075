/** Numbers and words that rise over a seat, and names of skills across the table. */
import { define } from '../define.ts'
import { seen } from './seen.ts'

/** The pops of one seat begin so many milliseconds apart; each is gone after a while. */
const APART = 500
const POP = 1200

/** Shows the first pop that waits; the next one follows when this one makes room. */
const showNext = (seat: Player): void => {
  const [pop] = seat.damagepopups
  if (!pop) return
  seat.appendChild(pop)
  setTimeout(() => pop.remove(), POP)
  setTimeout(() => {
    seat.damagepopups.shift()
    showNext(seat)
  }, APART)
}

/** The seat's portrait beside which a text is shown, when its character is known. */
const portrait = ({ name, name2, node }: Player, which: string | boolean): HTMLElement | undefined => {
  if (which === 'vice' && name2 && lib.character[name2]) return node.avatar2
  return which && lib.character[name] ? node.avatar : undefined
}

const pops = {
  /** A number above 0 gets its sign. `plain` is the font for words. */
  $damagepop(this: Player, text: number | string, nature = 'soil', plain?: boolean): void {
    game.broadcast((player: Player, ...pop: [number | string, string, boolean?]) => player.$damagepop(...pop), this, text, nature, plain)
    game.addVideo('damagepop', this, [text, nature, plain])
    if (!seen()) return
    const pop = ui.create.div(plain ? '.damage.normal-font.rising' : '.damage.rising')
    pop.innerHTML = typeof text === 'number' && text > 0 ? '+' + text : String(text)
    pop.dataset.nature = nature
    this.damagepopups.push(pop)
    if (this.damagepopups.length === 1) showNext(this)
  },
  /** Shows a text across the whole table, with a portrait of this seat when one is asked for. */
  $fullscreenpop(this: Player, text: string, nature?: string, avatar: string | boolean = false): void {
    game.broadcast(
      (player: Player, ...pop: [string, string | undefined, string | boolean]) => player.$fullscreenpop(...pop),
      this,
      text,
      nature,
      avatar,
    )
    game.addVideo('fullscreenpop', this, [text, nature, avatar])
    if (!seen()) return
    const picture = portrait(this, avatar)
    const pop = ui.create.div(picture ? '.damage.fullscreenavatar' : '.damage.fullscreen', ui.window)
    pop.dataset.nature = nature ?? (picture ? 'unknown' : 'soil')
    if (picture) ui.create.div('.avatar', pop).style.backgroundImage = picture.style.backgroundImage
    ui.create.div('.text', pop).textContent = text
    setTimeout(() => pop.delete(), picture ? 1600 : 1000)
  },
}
define(lib.element.player, pops)

type Pops = typeof pops
declare global {
  interface Player extends Pops {}
}
