/** Cards that fly into hands: drawn, handed over, taken from the table; and equipment that is put on. */
import { define } from '../../base/define.ts'
import { copyOf, fromCentre, launch, overSeat, sendTo } from './places.ts'
import { shouldAnimate } from '../../base/visibility.ts'

declare global {
  interface Player {
    /** Boards have flights of their own. */
    $givemod?(what: number | Card | Card[], player: Player): void
    $gainmod?(what: number | Card | Card[]): void
  }
}

type What = number | Card | Card[]

/** In milliseconds, as in `motion.css`: how long a drawn card flies, a card stays where it was thrown, and one that was taken up. */
const DRAW = 800
const FLIGHT = 500
const LIE = 700

const listOf = (what: What): Card[] | undefined => (typeof what === 'number' ? undefined : [what ?? []].flat())

const remove = (card: Card): void => void (card as unknown as HTMLDivElement).delete()

/** A card flies into a seat and fades there. */
const vanishInto = (card: Card, seat: Player): void => {
  sendTo(card, overSeat(seat))
  remove(card)
}

const spread = (place: number, count: number): number => {
  const widest = Math.min(80, (count - 1) * 20)
  return count > 1 ? widest * ((2 * place) / (count - 1) - 1) : 0
}

/** Where card backs drawn together land on a seat: side by side, more than five in two rows. */
const fan = (place: number, count: number): [x: number, y: number] => {
  if (count <= 5) return [spread(place, count), 0]
  const upper = Math.floor(count / 2)
  return place < upper ? [spread(place, upper), -20] : [spread(place - upper, count - upper), 20]
}

const drawOne = (seat: Player, card: Card | undefined, [x, y]: [number, number]): void => {
  const copy = copyOf(card, true)
  copy.classList.add('drawingcard')
  copy.fixed = true
  launch(copy, fromCentre(0, 0), overSeat(seat, x, y))
  setTimeout(() => remove(copy), DRAW)
}

/** From the giver to the middle of the table, and on to the receiver. */
const handOver = (giver: Player, card: Card | undefined, receiver: Player): void => {
  if (!shouldAnimate()) return
  const copy = giver.$throwordered(copyOf(card))
  copy.fixed = true
  setTimeout(() => vanishInto(copy, receiver), FLIGHT)
}

let taken = 0
/** Somewhere near the middle. The game's random numbers are not spent on this. */
const scatter = (): [x: number, y: number] => {
  taken++
  return [((taken * 61) % 200) - 100, ((taken * 37) % 200) - 100]
}

const takeUp = (seat: Player, card: Card | undefined): void => {
  if (!shouldAnimate()) return
  const copy = copyOf(card)
  copy.fixed = true
  launch(copy, 'var(--to) scale(0)', fromCentre(...scatter()))
  setTimeout(() => vanishInto(copy, seat), LIE)
}

/** Cards by their names, others by how many there are. */
const asText = (what: What): unknown => (typeof what === 'number' ? get.cnNumber(what) + '张牌' : what)

const flights = {
  /** So many card backs, or the cards face up, fly from the middle of the table to this seat. */
  $draw(this: Player, what: What = 1, told?: Told): void {
    const cards = listOf(what)
    const count = cards?.length ?? (what as number)
    if (told !== false && told !== 'nobroadcast') game.broadcast((player: Player, what: any) => player.$draw(what), this, what)
    if (told !== false) game.addVideo(cards ? 'drawCard' : 'draw', this, cards ? get.cardsInfo(cards) : count)
    if (!shouldAnimate()) return
    for (let i = 0; i < count; i++) {
      const begin = (): void => drawOne(this, cards?.[i], cards ? [0, 0] : fan(i, count))
      if (i) setTimeout(begin, i * (cards ? 200 : 50))
      else begin()
    }
  },
  /** Hands over cards, or so many card backs. */
  $give(this: Player, what: What, player: Player, log?: boolean, told?: Told): void {
    const cards = listOf(what)
    if (told !== false) {
      game.broadcast((giver: Player, what: any, player: Player) => giver.$give(what, player, false), this, what, player)
      const { position } = player.dataset
      game.addVideo(cards ? 'giveCard' : 'give', this, [cards ? get.cardsInfo(cards) : what, position])
    }
    if (log !== false && !_status.video) game.log(player, '从', this, '获得了', asText(what))
    if (this.$givemod) return this.$givemod(what, player)
    for (const card of cards ?? Array.from({ length: what as number }, () => undefined)) handOver(this, card, player)
  },
  /** The same, but nobody else sees which cards: online, and where the person here plays neither seat. */
  $giveAuto(this: Player, what: What, player: Player, log?: boolean, told?: Told): void {
    if (Array.isArray(what) && !what.length) return
    const open = !_status.connectMode && (this.isUnderControl(true) || player.isUnderControl(true))
    const shown = open ? what : (listOf(what)?.length ?? 1)
    this.$give(shown, player, log, told)
  },
  /** Takes cards that appear on the table. A single card back goes without a word. */
  $gain(this: Player, what: What = 1, log?: boolean, told?: Told): void {
    const cards = listOf(what)
    if (told !== false) {
      game.broadcast((player: Player, what: any) => player.$gain(what, false), this, what)
      game.addVideo(cards ? 'gainCard' : 'gain', this, cards ? get.cardsInfo(cards) : what)
    }
    if (log !== false && !_status.video && (cards || (what as number) > 1)) game.log(this, '获得了', asText(what))
    if (this.$gainmod) return this.$gainmod(what)
    for (const card of cards ?? Array.from({ length: what as number }, () => undefined)) takeUp(this, card)
  },
  /** Takes the copies that lie on the table; cards without one are drawn in. Then it answers true. */
  $gain2(this: Player, what: Card | Card[], log?: boolean): true | undefined {
    if (log === true) game.log(this, '获得了', what)
    game.broadcast((player: Player, what: any) => player.$gain2(what), this, what)
    const cards = listOf(what)!
    if (document.hidden) {
      // A replay knows which ones lie on its table.
      game.addVideo('gain2', this, get.cardsInfo(cards))
      return true
    }
    const [lying, others]: [Card[], Card[]] = [[], []]
    for (const card of cards) {
      const copy = card.clone
      if (copy?.isConnected && !copy.classList.contains('removing')) lying.push(card)
      else others.push(card)
    }
    for (const card of lying) card.clone!.moveDelete(this)
    if (lying.length) game.addVideo('gain2', this, get.cardsInfo(lying))
    if (!others.length) return undefined
    this.$draw(others, 'nobroadcast')
    return true
  },
  /** Puts a card into its slot, and lets its skills react. */
  $equip(this: Player, card: Card): Player {
    game.broadcast((player: Player, card: Card) => player.$equip(card), this, card)
    card.fix()
    card.lieFlat()
    card.classList.remove('drawinghidden')
    const { equips } = this.node
    const slot = get.equipNum(card)
    let next = equips.firstChild as Card | null
    while (next && get.equipNum(next) < slot) next = next.nextSibling as Card | null
    equips.insertBefore(card, next)
    for (const skill of get.info(card)?.skills ?? []) this.addSkillTrigger(skill)
    return this
  },
}
define(lib.element.player, flights)

declare global {
  interface Player extends Of<typeof flights> {}
}
