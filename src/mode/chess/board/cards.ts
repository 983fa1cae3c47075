/** Card animations on the board. Cards fan out around their unit, away from the edges of the view. */
import { getCoordinates } from './cells.ts'
import { CELL_SIZE_PX, locateUnit } from './view.ts'

declare global {
  interface Player {
    $randomMove: typeof unitAnimations.$randomMove
    $draw_old: typeof unitAnimations.$draw_old
    /** The cards around the unit, the oldest first. */
    chessthrown?: Card[]
  }
  interface Card {
    moveTox: typeof cardAnimations.moveTox
  }
}

type CardsOrCount = number | Card | Card[]

const FAN_RADIUS_PX = 130
/** If a unit is closer to an edge of the view, no cards are laid on that side of the unit. */
const MIN_EDGE_DISTANCE_PX = 80
const MAX_GAP_DEGREES = 60
const HALF_CARD_PX = 52

/** The angles at which cards are laid around a unit, by the edges of the view near it. 0 is right, 90 is up. */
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

/** Returns the range of angles for a unit's cards. Uses the unit's position after the view has scrolled. */
const findSector = (unit: Player): XY => {
  const { position, scrollBy, size, viewSize } = locateUnit(unit)
  const [x, y] = position.map((at, i) => at - scrollBy[i])
  const findNearEdge = (at: number, length: number, first: string, last: string): string =>
    at <= MIN_EDGE_DISTANCE_PX ? first : at + size + MIN_EDGE_DISTANCE_PX >= length ? last : ''
  const edges = `${findNearEdge(x, viewSize[0], 'left', 'right')} ${findNearEdge(y, viewSize[1], 'top', 'bottom')}`.trim()
  const inwards = (Math.atan2(y + size / 2 - viewSize[1] / 2, viewSize[0] / 2 - x - size / 2) * 180) / Math.PI
  return SECTORS[edges] ?? [inwards - 180, inwards + 180]
}

/** Returns the angles of `count` cards in the middle of a sector. */
export const spreadAngles = ([from, to]: XY, count: number): number[] => {
  const gap = Math.min(MAX_GAP_DEGREES, (to - from) / count)
  return Array.from({ length: count }, (_, i) => (from + to) / 2 + (i - (count - 1) / 2) * gap)
}

const moveCardTo = (card: Card, x: number, y: number): void =>
  card.style.setProperty('--to', `translate(${Math.round(x)}px, ${Math.round(y)}px)`)

const removeCard = (card: Card): void => void (card as unknown as HTMLDivElement).delete()

const layCard = (unit: Player, card: Card): Card => {
  card.classList.add('thrown')
  card.classList.remove('center')
  card.dataset.position = unit.dataset.position
  unit.$randomMove(card)
  return ui.chess.appendChild(card)
}

/** Lays copies of cards, or a number of card backs, around a unit. The caller removes them. */
const layCopies = (unit: Player, cards: CardsOrCount): Card[] => {
  if (document.hidden) return []
  const createCardBack = (): Card => ui.create.div('.card') as unknown as Card
  const copies = typeof cards === 'number' ? Array.from({ length: cards }, createCardBack) : [cards].flat().map((card) => card.copy(false))
  return copies.map((copy) => Object.assign(layCard(unit, copy), { fixed: true }))
}

export const unitAnimations = {
  /** Adds a card to the fan around the unit and rearranges the others. */
  $randomMove(this: Player, card: Card, radius = FAN_RADIUS_PX, spread = 0): void {
    const laidCards = (this.chessthrown ?? []).filter((old) => old.parentNode === ui.chess && !old.classList.contains('removing'))
    const fan = (this.chessthrown = [...laidCards, card])
    spreadAngles(findSector(this), fan.length).forEach((degrees, i) => {
      const [angle, length] = [(degrees * Math.PI) / 180, radius + (spread && Math.random() * spread)]
      moveCardTo(fan[i], length * Math.cos(angle), -length * Math.sin(angle))
    })
  },
  /** Lays a thrown card beside the unit, not in the middle of the table. */
  $throwordered(this: Player, card: Card): Card {
    lib.listenEnd(layCard(this, card) as unknown as HTMLDivElement)
    return card
  },
  $gainmod(this: Player, cards: CardsOrCount): void {
    for (const copy of layCopies(this, cards)) {
      copy.classList.add('gained')
      setTimeout(() => removeCard(cardAnimations.moveTo.call(copy, this)), 500)
    }
  },
  $givemod(this: Player, cards: CardsOrCount, receiver: Player): void {
    this.chessFocus!()
    for (const copy of layCopies(this, cards)) {
      setTimeout(() => cardAnimations.moveTo.call(copy, receiver), 700)
      setTimeout(() => removeCard(copy), 900)
    }
  },
  $draw_old(this: Player, cards: CardsOrCount): void {
    game.addVideo('chessgainmod', this, typeof cards === 'number' ? cards : get.cardsInfo([cards].flat()))
    this.$gainmod!(cards)
  },
  /** Shows a delayed trick before its judgement, with a dashed line to the unit. */
  $phaseJudge(this: Player, card: Card): void {
    game.addVideo('phaseJudge', this, get.cardInfo(card))
    game.delay()
    if (document.hidden) return
    const { clientWidth, clientHeight } = ui.chessContainer
    const [x, y] = [clientWidth / 2 - FAN_RADIUS_PX, clientHeight / 2]
    moveCardTo(card.copy('thrown', 'judgestart', ui.arena), x - HALF_CARD_PX, y - HALF_CARD_PX)
    game.linexy([x, y, ...get.middleOf(this)], { opacity: 0.5, dashed: true })
  },
}

export const cardAnimations = {
  moveTo(this: Card, unit: Player): Card {
    this.fixed = true
    if (this.parentNode === ui.chess) {
      const [[x, y], [toX, toY]] = [getCoordinates(this), getCoordinates(unit)]
      moveCardTo(this, (toX - x) * CELL_SIZE_PX, (toY - y) * CELL_SIZE_PX)
    } else moveCardTo(this, ...(get.middleOf(unit).map((length) => Number.parseFloat(length) - HALF_CARD_PX) as XY))
    return this
  },
  /** Like `moveTo`, with an additional animation: "flip" or "rotate". */
  moveTox(this: Card, unit: Player, method?: string): Card {
    const axis = Math.random() < 0.5 ? 'X' : 'Y'
    const turn = method === 'flip' ? ` perspective(1000px) rotate${axis}(180deg)` : method === 'rotate' ? ' rotate(180deg)' : ''
    cardAnimations.moveTo.call(this, unit).style.setProperty('--to', this.style.getPropertyValue('--to') + turn)
    return this
  },
}
