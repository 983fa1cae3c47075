/** Cards on the board: they fan out around their unit, away from the edges of the view, and fly on from there. */
import { xyOf } from './cells.ts'
import { CELL, locate } from './view.ts'

declare global {
  interface Player {
    $randomMove: typeof flights.$randomMove
    $draw_old: typeof flights.$draw_old
    /** The cards that lie around it, the oldest first. */
    chessthrown?: Card[]
  }
  interface Card {
    moveTox: typeof cardFlights.moveTox
  }
}

type What = number | Card | Card[]

const RADIUS = 130
/** So near to an edge of the view no card is laid towards it. */
const EDGE = 80
/** In degrees, from one card to the next. */
const WIDEST = 60
const HALF_CARD = 52

/** By the edges that a unit is near to: from which angle to which its cards lie. 0 is to the right, 90 up. */
const SECTORS: Record<string, XY> = {
  'left top': [-90, 0],
  'left bottom': [0, 90],
  left: [-90, 90],
  'right top': [180, 270],
  'right bottom': [90, 180],
  right: [90, 270],
  top: [180, 360],
  bottom: [0, 180],
}

/** As the view will be when it has come to the unit. */
const sectorOf = (unit: Player): XY => {
  const { place, way, size, room } = locate(unit)
  const [x, y] = place.map((at, i) => at - way[i])
  const near = (at: number, length: number, first: string, last: string): string =>
    at <= EDGE ? first : at + size + EDGE >= length ? last : ''
  const edges = `${near(x, room[0], 'left', 'right')} ${near(y, room[1], 'top', 'bottom')}`.trim()
  const inwards = (Math.atan2(y + size / 2 - room[1] / 2, room[0] / 2 - x - size / 2) * 180) / Math.PI
  return SECTORS[edges] ?? [inwards - 180, inwards + 180]
}

/** The angles of so many cards, in the middle of a sector. */
export const fanOut = ([from, to]: XY, count: number): number[] => {
  const gap = Math.min(WIDEST, (to - from) / count)
  return Array.from({ length: count }, (_, i) => (from + to) / 2 + (i - (count - 1) / 2) * gap)
}

const sendTo = (card: Card, x: number, y: number): void =>
  card.style.setProperty('--to', `translate(${Math.round(x)}px, ${Math.round(y)}px)`)

const remove = (card: Card): void => void (card as unknown as HTMLDivElement).delete()

const lay = (unit: Player, card: Card): Card => {
  card.classList.add('thrown')
  card.classList.remove('center')
  card.dataset.position = unit.dataset.position
  unit.$randomMove(card)
  return ui.chess.appendChild(card)
}

/** Copies, or so many card backs, around a unit. They go by their own timers. */
const raise = (unit: Player, what: What): Card[] => {
  if (document.hidden) return []
  const back = (): Card => ui.create.div('.card') as unknown as Card
  const copies = typeof what === 'number' ? Array.from({ length: what }, back) : [what].flat().map((card) => card.copy(false))
  return copies.map((copy) => Object.assign(lay(unit, copy), { fixed: true }))
}

export const flights = {
  /** Adds a card to this unit's fan. Those that lie there already make room. */
  $randomMove(this: Player, card: Card, radius = RADIUS, spread = 0): void {
    const lying = (this.chessthrown ?? []).filter((old) => old.parentNode === ui.chess && !old.classList.contains('removing'))
    const fan = (this.chessthrown = [...lying, card])
    fanOut(sectorOf(this), fan.length).forEach((degrees, i) => {
      const [angle, length] = [(degrees * Math.PI) / 180, radius + (spread && Math.random() * spread)]
      sendTo(fan[i], length * Math.cos(angle), -length * Math.sin(angle))
    })
  },
  /** All that the engine throws onto the table comes here. */
  $throwordered(this: Player, card: Card): Card {
    lib.listenEnd(lay(this, card) as unknown as HTMLDivElement)
    return card
  },
  $gainmod(this: Player, what: What): void {
    for (const copy of raise(this, what)) {
      copy.classList.add('gained')
      setTimeout(() => remove(cardFlights.moveTo.call(copy, this)), 500)
    }
  },
  $givemod(this: Player, what: What, receiver: Player): void {
    this.chessFocus!()
    for (const copy of raise(this, what)) {
      setTimeout(() => cardFlights.moveTo.call(copy, receiver), 700)
      setTimeout(() => remove(copy), 900)
    }
  },
  $draw_old(this: Player, what: What): void {
    game.addVideo('chessgainmod', this, typeof what === 'number' ? what : get.cardsInfo([what].flat()))
    this.$gainmod!(what)
  },
  /** A faint copy beside the middle of the view, where the judgement will lie, and a dashed line to whom it is about. */
  $phaseJudge(this: Player, card: Card): void {
    game.addVideo('phaseJudge', this, get.cardInfo(card))
    game.delay()
    if (document.hidden) return
    const { clientWidth, clientHeight } = ui.chessContainer
    const [x, y] = [clientWidth / 2 - RADIUS, clientHeight / 2]
    sendTo(card.copy('thrown', 'judgestart', ui.arena), x - HALF_CARD, y - HALF_CARD)
    game.linexy([x, y, ...get.middleOf(this)], { opacity: 0.5, dashed: true })
  },
}

export const cardFlights = {
  /** Flies to a unit, from the board or from the table above it. */
  moveTo(this: Card, unit: Player): Card {
    this.fixed = true
    if (this.parentNode === ui.chess) {
      const [[x, y], [toX, toY]] = [xyOf(this), xyOf(unit)]
      sendTo(this, (toX - x) * CELL, (toY - y) * CELL)
    } else sendTo(this, ...(get.middleOf(unit).map((length) => Number.parseFloat(length) - HALF_CARD) as XY))
    return this
  },
  /** The same, turning over with "flip" and round with "rotate". */
  moveTox(this: Card, unit: Player, method?: string): Card {
    const axis = Math.random() < 0.5 ? 'X' : 'Y'
    const turn = method === 'flip' ? ` perspective(1000px) rotate${axis}(180deg)` : method === 'rotate' ? ' rotate(180deg)' : ''
    cardFlights.moveTo.call(this, unit).style.setProperty('--to', this.style.getPropertyValue('--to') + turn)
    return this
  },
}
