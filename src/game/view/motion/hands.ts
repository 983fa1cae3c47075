/** Cards that move into a hand (drawn, given, or taken from the table) or into an equipment slot. */
import { define } from '../../base/define.ts'
import { copyCard, transformFromCentre, throwCard, transformFromSeat, moveCardTo } from './places.ts'
import { shouldAnimate } from '../../base/visibility.ts'

declare global {
  interface Player {
    /** Board modes define these methods to replace the animations of `$give` and `$gain`. */
    $givemod?(what: number | Card | Card[], player: Player): void
    $gainmod?(what: number | Card | Card[]): void
  }
}

type CardsOrCount = number | Card | Card[]

/** DRAW_MS and THROW_MS must match the transitions in `motion.css`. */
const DRAW_MS = 800
const THROW_MS = 500
const GAINED_CARD_STAY_MS = 700

/** Returns the cards as an array, or undefined if `what` is a number of card backs. */
const toCardArray = (what: CardsOrCount): Card[] | undefined => (typeof what === 'number' ? undefined : [what ?? []].flat())

const removeCard = (card: Card): void => void (card as unknown as HTMLDivElement).delete()

/** Moves a card to a seat, where it fades out. */
const fadeIntoSeat = (card: Card, seat: Player): void => {
  moveCardTo(card, transformFromSeat(seat))
  removeCard(card)
}

/** Returns the horizontal offset of a card in a row of `count` cards. */
const offsetInRow = (place: number, count: number): number => {
  const widest = Math.min(80, (count - 1) * 20)
  return count > 1 ? widest * ((2 * place) / (count - 1) - 1) : 0
}

/** Returns where a face-down card lands on a seat if `count` cards are drawn together. More than five land in two rows. */
const getFanPosition = (place: number, count: number): [x: number, y: number] => {
  if (count <= 5) return [offsetInRow(place, count), 0]
  const upper = Math.floor(count / 2)
  return place < upper ? [offsetInRow(place, upper), -20] : [offsetInRow(place - upper, count - upper), 20]
}

const animateDraw = (seat: Player, card: Card | undefined, [x, y]: [number, number]): void => {
  const copy = copyCard(card, true)
  copy.classList.add('drawingcard')
  copy.fixed = true
  throwCard(copy, transformFromCentre(0, 0), transformFromSeat(seat, x, y))
  setTimeout(() => removeCard(copy), DRAW_MS)
}

/** Moves a card from the giver to the middle of the table, and from there to the receiver. */
const handOverCard = (giver: Player, card: Card | undefined, receiver: Player): void => {
  if (!shouldAnimate()) return
  const copy = giver.$throwordered(copyCard(card))
  copy.fixed = true
  setTimeout(() => fadeIntoSeat(copy, receiver), THROW_MS)
}

let gainedCount = 0
/** Returns a position near the middle of the table for the next gained card. Avoids `Math.random`, which would change seeded games. */
const nextScatteredPosition = (): [x: number, y: number] => {
  gainedCount++
  return [((gainedCount * 61) % 200) - 100, ((gainedCount * 37) % 200) - 100]
}

const animateGain = (seat: Player, card: Card | undefined): void => {
  if (!shouldAnimate()) return
  const copy = copyCard(card)
  copy.fixed = true
  throwCard(copy, 'var(--to) scale(0)', transformFromCentre(...nextScatteredPosition()))
  setTimeout(() => fadeIntoSeat(copy, seat), GAINED_CARD_STAY_MS)
}

/** Returns what the log shows: the cards, or only their number. */
const describeCards = (what: CardsOrCount): unknown => (typeof what === 'number' ? get.cnNumber(what) + '张牌' : what)

const handAnimations = {
  /** Moves cards from the middle of the table to this seat. A number moves that many card backs. */
  $draw(this: Player, what: CardsOrCount = 1, told?: Told): void {
    const cards = toCardArray(what)
    const count = cards?.length ?? (what as number)
    if (told !== false && told !== 'nobroadcast') game.broadcast((player: Player, what: any) => player.$draw(what), this, what)
    if (told !== false) game.addVideo(cards ? 'drawCard' : 'draw', this, cards ? get.cardsInfo(cards) : count)
    if (!shouldAnimate()) return
    for (let i = 0; i < count; i++) {
      const drawNext = (): void => animateDraw(this, cards?.[i], cards ? [0, 0] : getFanPosition(i, count))
      if (i) setTimeout(drawNext, i * (cards ? 200 : 50))
      else drawNext()
    }
  },
  /** Gives cards, or a number of card backs, to another seat. */
  $give(this: Player, what: CardsOrCount, player: Player, log?: boolean, told?: Told): void {
    const cards = toCardArray(what)
    if (told !== false) {
      game.broadcast((giver: Player, what: any, player: Player) => giver.$give(what, player, false), this, what, player)
      const { position } = player.dataset
      game.addVideo(cards ? 'giveCard' : 'give', this, [cards ? get.cardsInfo(cards) : what, position])
    }
    if (log !== false && !_status.video) game.log(player, '从', this, '获得了', describeCards(what))
    if (this.$givemod) return this.$givemod(what, player)
    for (const card of cards ?? Array.from({ length: what as number }, () => undefined)) handOverCard(this, card, player)
  },
  /** Like `$give`, but shows card backs in online games, and if the local player controls neither seat. */
  $giveAuto(this: Player, what: CardsOrCount, player: Player, log?: boolean, told?: Told): void {
    if (Array.isArray(what) && !what.length) return
    const open = !_status.connectMode && (this.isUnderControl(true) || player.isUnderControl(true))
    const shown = open ? what : (toCardArray(what)?.length ?? 1)
    this.$give(shown, player, log, told)
  },
  /** Shows new cards near the middle of the table and moves them to this seat. */
  $gain(this: Player, what: CardsOrCount = 1, log?: boolean, told?: Told): void {
    const cards = toCardArray(what)
    if (told !== false) {
      game.broadcast((player: Player, what: any) => player.$gain(what, false), this, what)
      game.addVideo(cards ? 'gainCard' : 'gain', this, cards ? get.cardsInfo(cards) : what)
    }
    if (log !== false && !_status.video && (cards || (what as number) > 1)) game.log(this, '获得了', describeCards(what))
    if (this.$gainmod) return this.$gainmod(what)
    for (const card of cards ?? Array.from({ length: what as number }, () => undefined)) animateGain(this, card)
  },
  /** Moves cards from the table to this seat. If some cards are not on the table, animates them like drawn cards and returns true. */
  $gain2(this: Player, what: Card | Card[], log?: boolean): true | undefined {
    if (log === true) game.log(this, '获得了', what)
    game.broadcast((player: Player, what: any) => player.$gain2(what), this, what)
    const cards = toCardArray(what)!
    if (document.hidden) {
      // Record all cards, because a replay checks by itself which of them are on its table.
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
  /** Puts a card into its equipment slot and activates its skills. */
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
define(lib.element.player, handAnimations)

declare global {
  interface Player extends Of<typeof handAnimations> {}
}
