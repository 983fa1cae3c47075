/**
 * What may be selected in the running choice, and whether the selection is complete. Lists hold it; the buttons, cards and
 * seats themselves are marked only when the person at this page chooses.
 */
import { define } from '../../base/define.ts'
import { GRID_REACH, offer } from './offer.ts'

declare global {
  interface GameEvent {
    /** When every fitting seat is taken, there must be one. */
    targetRequired?: boolean
    /** What is chosen first, second and so on makes a difference: the items bear their numbers. */
    inOrder?: boolean
    /** On a grid board, seats out of reach may be chosen too. */
    chessForceAll?: boolean
  }
  interface Seat {
    /** On a grid board: the seat's picture in the order of turns. */
    instance?: HTMLElement
  }
  /** A press that is held, and a selection that is dragged over the table. */
  interface Status {
    mousedown?: boolean
    /** The held pointer has left what it pressed. */
    mouseleft?: boolean
    /** Where the stroke began, and on which item; unset while none runs. */
    mousedragging?: { clientX: number; clientY: number }
    mousedragorigin?: Item
    touchnocheck?: boolean
    /** The seats that the stroke has picked, in order. */
    lastdragchange: Player[]
    dragline: (HTMLElement | undefined)[]
  }
  interface Ui {
    /** Lines that belong to the selection and go with it. */
    touchlines: HTMLDivElement[]
  }
}

type Kind = 'button' | 'card' | 'target'
type Item = Button | Card | Player
type Range = [fewest: number, most: number]

/** What may be selected next. */
export const free: { buttons: Button[]; cards: Card[]; targets: Player[] } = { buttons: [], cards: [], targets: [] }

const LISTS = { button: 'buttons', card: 'cards', target: 'targets' } as const
const KINDS = Object.keys(LISTS) as Kind[]

/** What bears the marks of a person's choice. */
const marked: Record<Kind, Set<Item>> = { button: new Set(), card: new Set(), target: new Set() }
/** The table shows a person's choice. */
let shown = false

/** In a choice of characters the first one leads. It takes its time, even when nothing is left to select. */
const choosesCharacters = (event: GameEvent): boolean => ['chooseCharacter', 'chooseButtonOL'].includes(event.getParent().name)

const mark = ({ classList }: Pick<Element, 'classList'>, name: string, on: boolean): void => {
  if (classList.contains(name) !== on) classList.toggle(name, on)
}

/** On a grid board a seat's picture in the order of turns bears the same marks. */
const show = (item: Item, selected: boolean, selectable: boolean): void => {
  if (item.classList.contains('selected') !== selected && get.itemtype(item) === 'card') (item as Card).updateTransform(selected)
  for (const node of [item, (item as Player).instance])
    if (node) {
      mark(node, 'selected', selected)
      mark(node, 'selectable', selectable)
    }
}

/** Finds what may be selected next among the items of one kind; true when there is something. */
const seek = <T extends Item>(event: GameEvent, kind: Kind, items: T[], most: number, test: (item: T) => unknown): boolean => {
  const chosen = ui.selected[LISTS[kind]] as T[]
  const open: T[] = []
  if (most === -1) {
    // Everything that fits is selected, and nothing else.
    for (const item of items) {
      const fits = !!test(item)
      if (chosen.includes(item) === fits) continue
      if (fits) chosen.push(item)
      else chosen.remove(item)
    }
  } else if (chosen.length < most) for (const item of items) if (test(item) && !chosen.includes(item)) open.push(item)
  ;(free[LISTS[kind]] as Item[]) = open
  if (event.isMine()) {
    const numbered = most > 1 && (event.inOrder || choosesCharacters(event))
    for (const item of items) {
      const selected = chosen.includes(item)
      show(item, selected, selected || open.includes(item))
      if (numbered) item.dataset.order = String(chosen.indexOf(item) + 1)
      marked[kind].add(item)
    }
  }
  return open.length > 0
}

/** A forced choice in which nothing is left to select is complete. */
const suffices = (event: GameEvent, count: number, fewest: number, open: boolean): boolean =>
  count >= fewest || !!(event.forced && !open && !event.complexSelect)

const findButtons = (event: GameEvent, [fewest, most]: Range): boolean => {
  const { player, dialog } = event
  const { buttons: chosen } = ui.selected
  const buttons = ((dialog?.buttons ?? []) as Button[]).filter(({ classList }) => !classList.contains('unselectable'))
  const open = seek(event, 'button', buttons, most, (button) => event.filterButton(button, player) && lib.filter.buttonIncluded(button))
  return suffices(event, chosen.length, fewest, open || choosesCharacters(event))
}

/** Of all cards in question the first check asks; it remembers which ones fit, unless that depends on the selection. */
const seekCards = (event: GameEvent, most: number): boolean => {
  const { player, selectCard } = event
  if (player.isOut()) return seek(event, 'card', [], most, () => false)
  const fitting: Card[] = []
  const open = seek(event, 'card', player.getCards(event.position), most, (card) => {
    if (!lib.filter.cardAiIncluded(card) || card.classList.contains('uncheck')) return false
    if (!lib.filter.cardRespondable(card, player) || !event.filterCard(card, player)) return false
    fitting.push(card)
    return true
  })
  const depends = typeof selectCard === 'function' || event.complexCard || lib.config.compatiblemode
  if (!depends && ui.selected.cards.length < most) event._cardChoice = fitting
  return open
}

const findCards = (event: GameEvent, [fewest, most]: Range): boolean => {
  const known: Card[] | undefined = event._cardChoice
  const open = known ? seek(event, 'card', known, most, (card) => lib.filter.cardAiIncluded(card)) : seekCards(event, most)
  return suffices(event, ui.selected.cards.length, fewest, open)
}

/** In their play phase the person may change their mind often: whom a card may be used on is asked once. */
const targetsOf = (event: GameEvent, card: Card): Player[] | undefined => {
  if (event.name !== 'chooseToUse' || event.skill || event.getParent().name !== 'phaseUse' || !event.isMine()) return
  if (!event._cardChoice?.includes(card)) return
  const { complexTarget, singleCard } = lib.card[card.name]
  if (complexTarget || singleCard) return
  // A skill with this tag makes a target depend on those that are chosen so far.
  if (event.player.hasSkillTag('complexTarget')) return
  const known: Map<Card, Player[]> = (event._targetChoice ??= new Map())
  if (!known.has(card))
    known.set(
      card,
      game.players.filter((seat) => event.filterTarget(card, event.player, seat)),
    )
  return known.get(card)
}

const findSeats = (event: GameEvent, [fewest, most]: Range): boolean => {
  const { player } = event
  const { targets: chosen } = ui.selected
  const card = get.card()
  const known = targetsOf(event, card)
  const fits = (seat: Player): unknown =>
    (!seat.isOut() || event.includeOut) && (known ? known.includes(seat) : event.filterTarget(card, player, seat))
  const isLimited = game.chess && player && !event.chessForceAll
  const fitsNearby = (seat: Player): unknown => get.distance(player, seat, 'pure') <= GRID_REACH && fits(seat)
  let open = seek(event, 'target', game.players, most, isLimited ? fitsNearby : fits)
  // Skills count on an answer where one must be given: when nobody on a board is near enough, it may be anybody.
  if (isLimited && event.forced && !open && chosen.length < fewest) open = seek(event, 'target', game.players, most, fits)
  if (most === -1 && event.targetRequired && !chosen.length) return false
  return suffices(event, chosen.length, fewest, open)
}

/** On phones the equipment that may be chosen pops out of its row. */
const popsEquipment = ({ player, position }: GameEvent): boolean =>
  !!lib.config.popequip &&
  get.is.phoneLayout() &&
  typeof position === 'string' &&
  position.includes('e') &&
  player.getCards('e').some(({ classList }) => classList.contains('selectable'))

const forget = (kind: Kind): void => {
  const list = LISTS[kind]
  // To empty a list takes long, even an empty one.
  for (const items of [free[list], ui.selected[list]]) if (items.length) items.length = 0
}

/** Takes a person's marks of these kinds off the table. */
const hide = (kinds: Kind[]): void => {
  if (game.chess) for (const cell of [...document.getElementsByClassName('playergrid temp')]) cell.remove()
  for (const kind of kinds) {
    for (const item of marked[kind]) {
      show(item, false, false)
      delete item.dataset.order
    }
    marked[kind].clear()
  }
  if (kinds.includes('card')) mark(game.me.node.equips, 'popequip', false)
  for (const line of _status.dragline.splice(0)) line?.remove()
  mark(ui.arena, 'dragging', false)
}

/** Ends the person's choosing: the lines that they drew, and the state of a drag. */
const clearInput = (): void => {
  ui.ctx.clearRect(0, 0, ui.canvas.width, ui.canvas.height)
  mark(ui.arena, 'selecting', false)
  mark(ui.arena, 'tempnoe', false)
  _status.lastdragchange.length = 0
  _status.mousedragging = _status.mousedragorigin = undefined
  for (const line of ui.touchlines.splice(0)) line.delete()
}

const checks = {
  /** Finds what may be selected next. Nothing for a choice without items, else whether the selection may be confirmed. */
  check(event: GameEvent = _status.event): boolean | undefined {
    const { player } = event
    const mine = event.isMine()
    if (mine) shown = true
    if (!event.filterButton && !event.filterCard && !event.filterTarget && !(event.skill && event._backup)) {
      if (event.choosing) _status.imchoosing = true
      return
    }
    if (mine) mark(player.node.equips, 'popequip', false)
    let complete = true
    // A choice of one item, or of none, needs no confirmation.
    let exact = true
    const examine = (kind: Kind, select: unknown, find: (event: GameEvent, range: Range) => boolean): void => {
      if (complete) {
        const range = get.select(select)
        if (range[0] !== range[1] || range[0] > 1) exact = false
        complete = find(event, range)
      } else game.uncheck(kind)
      event.custom.add[kind]?.()
    }
    if (event.filterButton) examine('button', event.selectButton, findButtons)
    if (event.filterCard) examine('card', event.selectCard, findCards)
    if (event.filterTarget) examine('target', event.selectTarget, findSeats)
    if (mine) {
      const pops = popsEquipment(event)
      if (pops) player.node.equips.classList.add('popequip')
      offer(event, complete, exact, pops)
    }
    return complete
  },
  /** Forgets the selection of these kinds, and what else may be selected; without kinds all of it, and the person's choosing ends. */
  uncheck(...kinds: Kind[]): void {
    const all = !kinds.length
    const cleared = all ? KINDS : kinds
    cleared.forEach(forget)
    if (all || shown) for (const seat of game.players) if (seat.node.prompt) seat.unprompt()
    if (all) _status.imchoosing = false
    if (!shown) return
    hide(cleared)
    if (!all) return
    clearInput()
    shown = false
  },
}
define(game, checks)
ui.touchlines = []

declare global {
  interface Game extends Of<typeof checks> {}
}
