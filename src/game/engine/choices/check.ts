/**
 * Determines what can be selected in the running choice, and whether the selection is complete. If the local player chooses, also marks
 * the items on the screen.
 */
import { define } from '../../base/define.ts'
import { GRID_REACH, updateControls } from './offer.ts'

declare global {
  interface GameEvent {
    /** The choice needs at least one target, even if it selects all valid seats automatically. */
    targetRequired?: boolean
    /** Shows numbers on the selected items, because their order matters. */
    inOrder?: boolean
    /** On a grid board: seats at any distance can be selected. */
    chessForceAll?: boolean
  }
  interface Seat {
    /** On a grid board: the seat's portrait in the list of turns. */
    instance?: HTMLElement
  }
  /** The state while the player selects seats by dragging the pointer over them. */
  interface Status {
    mousedown?: boolean
    /** The pointer is still down, but has left the pressed item. */
    mouseleft?: boolean
    /** The position where the player began to drag; undefined if the player is not dragging. */
    mousedragging?: { clientX: number; clientY: number }
    /** The card, seat or button on which the player began to drag. */
    mousedragorigin?: SelectableItem
    touchnocheck?: boolean
    /** The seats that the drag has selected, in order. */
    lastdragchange: Player[]
    dragline: (HTMLElement | undefined)[]
  }
  interface Ui {
    /** The lines to selected seats. They are removed when the selection is cleared. */
    touchlines: HTMLDivElement[]
  }
}

type SelectionKind = 'button' | 'card' | 'target'
type SelectableItem = Button | Card | Player
type SelectionRange = [min: number, max: number]

/** The buttons, cards and seats that can be selected next. */
export const selectableItems: { buttons: Button[]; cards: Card[]; targets: Player[] } = { buttons: [], cards: [], targets: [] }

const SELECTION_KEYS = { button: 'buttons', card: 'cards', target: 'targets' } as const
const SELECTION_KINDS = Object.keys(SELECTION_KEYS) as SelectionKind[]

/** The buttons, cards and seats that the screen shows as selected or selectable. */
const markedItems: Record<SelectionKind, Set<SelectableItem>> = { button: new Set(), card: new Set(), target: new Set() }
/** Whether the screen shows which items the local player can select. */
let isChoiceShown = false

/** Whether the seat is choosing its characters. Online games use `chooseButtonOL` for this. */
const choosesCharacters = (event: GameEvent): boolean => ['chooseCharacter', 'chooseButtonOL'].includes(event.getParent().name)

const setClass = ({ classList }: Pick<Element, 'classList'>, name: string, on: boolean): void => {
  if (classList.contains(name) !== on) classList.toggle(name, on)
}

/** Shows an item as selected or selectable. On a grid board, also marks its portrait in the list of turns. */
const showMarks = (item: SelectableItem, selected: boolean, selectable: boolean): void => {
  if (item.classList.contains('selected') !== selected && get.itemtype(item) === 'card') (item as Card).updateTransform(selected)
  for (const node of [item, (item as Player).instance])
    if (node) {
      setClass(node, 'selected', selected)
      setClass(node, 'selectable', selectable)
    }
}

/** Finds the items of one kind that can be selected next. Returns whether there are any. */
const findSelectable = <T extends SelectableItem>(
  event: GameEvent,
  kind: SelectionKind,
  items: T[],
  max: number,
  test: (item: T) => unknown,
): boolean => {
  const chosen = ui.selected[SELECTION_KEYS[kind]] as T[]
  const selectable: T[] = []
  if (max === -1) {
    // The choice selects all valid items automatically.
    for (const item of items) {
      const isValidItem = !!test(item)
      if (chosen.includes(item) === isValidItem) continue
      if (isValidItem) chosen.push(item)
      else chosen.remove(item)
    }
  } else if (chosen.length < max) for (const item of items) if (test(item) && !chosen.includes(item)) selectable.push(item)
  ;(selectableItems[SELECTION_KEYS[kind]] as SelectableItem[]) = selectable
  if (event.isMine()) {
    const numbered = max > 1 && (event.inOrder || choosesCharacters(event))
    for (const item of items) {
      const selected = chosen.includes(item)
      showMarks(item, selected, selected || selectable.includes(item))
      if (numbered) item.dataset.order = String(chosen.indexOf(item) + 1)
      markedItems[kind].add(item)
    }
  }
  return selectable.length > 0
}

/** Returns whether enough items are selected. A forced choice is also complete if nothing more can be selected. */
const isSelectionComplete = (event: GameEvent, count: number, min: number, canSelectMore: boolean): boolean =>
  count >= min || !!(event.forced && !canSelectMore && !event.complexSelect)

const checkButtonSelection = (event: GameEvent, [min, max]: SelectionRange): boolean => {
  const { player, dialog } = event
  const { buttons: chosen } = ui.selected
  const buttons = ((dialog?.buttons ?? []) as Button[]).filter(({ classList }) => !classList.contains('unselectable'))
  const canSelectMore = findSelectable(
    event,
    'button',
    buttons,
    max,
    (button) => event.filterButton(button, player) && lib.filter.buttonIncluded(button),
  )
  return isSelectionComplete(event, chosen.length, min, canSelectMore || choosesCharacters(event))
}

/** Finds the cards that can be selected next, and caches them unless they depend on the selection. */
const findSelectableCards = (event: GameEvent, max: number): boolean => {
  const { player, selectCard } = event
  if (player.isOut()) return findSelectable(event, 'card', [], max, () => false)
  const validCards: Card[] = []
  const canSelectMore = findSelectable(event, 'card', player.getCards(event.position), max, (card) => {
    if (!lib.filter.cardAiIncluded(card) || card.classList.contains('uncheck')) return false
    if (!lib.filter.cardRespondable(card, player) || !event.filterCard(card, player)) return false
    if (!lib.filter.cardPermitted(card, player)) return false
    validCards.push(card)
    return true
  })
  const dependsOnSelection = typeof selectCard === 'function' || event.complexCard || lib.config.compatiblemode
  if (!dependsOnSelection && ui.selected.cards.length < max) event._cardChoice = validCards
  return canSelectMore
}

const checkCardSelection = (event: GameEvent, [min, max]: SelectionRange): boolean => {
  const cachedCards: Card[] | undefined = event._cardChoice
  const canSelectMore = cachedCards
    ? findSelectable(event, 'card', cachedCards, max, (card) => lib.filter.cardAiIncluded(card))
    : findSelectableCards(event, max)
  return isSelectionComplete(event, ui.selected.cards.length, min, canSelectMore)
}

/** Returns the cached targets of a card. Only used in the local player's play phase, where cards are often selected several times. */
const findCachedTargets = (event: GameEvent, card: Card): Player[] | undefined => {
  if (event.name !== 'chooseToUse' || event.skill || event.getParent().name !== 'phaseUse' || !event.isMine()) return
  if (!event._cardChoice?.includes(card)) return
  const { complexTarget, singleCard } = lib.card[card.name]
  if (complexTarget || singleCard) return
  // With the tag `complexTarget`, the valid targets depend on the seats selected so far.
  if (event.player.hasSkillTag('complexTarget')) return
  const cache: Map<Card, Player[]> = (event._targetChoice ??= new Map())
  if (!cache.has(card))
    cache.set(
      card,
      game.players.filter((seat) => event.filterTarget(card, event.player, seat)),
    )
  return cache.get(card)
}

const checkSeatSelection = (event: GameEvent, [min, max]: SelectionRange): boolean => {
  const { player } = event
  const { targets: chosen } = ui.selected
  const card = get.card()
  const cachedTargets = findCachedTargets(event, card)
  const isValidTarget = (seat: Player): unknown =>
    (!seat.isOut() || event.includeOut) && (cachedTargets ? cachedTargets.includes(seat) : event.filterTarget(card, player, seat))
  const isLimited = game.chess && player && !event.chessForceAll
  const isValidNearbyTarget = (seat: Player): unknown => get.distance(player, seat, 'pure') <= GRID_REACH && isValidTarget(seat)
  let canSelectMore = findSelectable(event, 'target', game.players, max, isLimited ? isValidNearbyTarget : isValidTarget)
  // A forced choice needs a target. If no seat is near enough, allow any distance.
  if (isLimited && event.forced && !canSelectMore && chosen.length < min)
    canSelectMore = findSelectable(event, 'target', game.players, max, isValidTarget)
  if (max === -1 && event.targetRequired && !chosen.length) return false
  return isSelectionComplete(event, chosen.length, min, canSelectMore)
}

/** Whether selectable equipment moves out of its row, to be easier to press. Only on phones. */
const popsEquipment = ({ player, position }: GameEvent): boolean =>
  !!lib.config.popequip &&
  get.is.phoneLayout() &&
  typeof position === 'string' &&
  position.includes('e') &&
  player.getCards('e').some(({ classList }) => classList.contains('selectable'))

const clearSelection = (kind: SelectionKind): void => {
  const list = SELECTION_KEYS[kind]
  // Check the length first, because setting it is slow even for an empty array.
  for (const items of [selectableItems[list], ui.selected[list]]) if (items.length) items.length = 0
}

/** Stops showing buttons, cards or seats as selected or selectable. */
const hideMarks = (kinds: SelectionKind[]): void => {
  if (game.chess) for (const cell of [...document.getElementsByClassName('playergrid temp')]) cell.remove()
  for (const kind of kinds) {
    for (const item of markedItems[kind]) {
      showMarks(item, false, false)
      delete item.dataset.order
    }
    markedItems[kind].clear()
  }
  if (kinds.includes('card')) setClass(game.me.node.equips, 'popequip', false)
  for (const line of _status.dragline.splice(0)) line?.remove()
  setClass(ui.arena, 'dragging', false)
}

/** Resets the state of a drag and removes its lines. */
const clearDrag = (): void => {
  ui.ctx.clearRect(0, 0, ui.canvas.width, ui.canvas.height)
  setClass(ui.arena, 'selecting', false)
  setClass(ui.arena, 'tempnoe', false)
  _status.lastdragchange.length = 0
  _status.mousedragging = _status.mousedragorigin = undefined
  for (const line of ui.touchlines.splice(0)) line.delete()
}

/** If several seats have the same name, labels the seats that a question about 无懈可击 names. */
const labelNamesakes = ({ type, source, source2 }: GameEvent): void => {
  if (type !== 'wuxie') return
  const names = game.players.map((seat) => get.translation(seat))
  for (const seat of [source2 ?? source ?? []].flat() as Player[])
    if (names.filter((name) => name === get.translation(seat)).length > 1) seat.prompt('目标')
}

const gameMethods = {
  /** Updates what can be selected. Returns whether the selection is complete, or undefined if the choice has nothing to select. */
  check(event: GameEvent = _status.event): boolean | undefined {
    const { player } = event
    const mine = event.isMine()
    if (mine) isChoiceShown = true
    if (!event.filterButton && !event.filterCard && !event.filterTarget && !(event.skill && event._backup)) {
      if (event.choosing) _status.imchoosing = true
      return
    }
    if (mine) setClass(player.node.equips, 'popequip', false)
    let complete = true
    // Only choices of exactly one item, or without anything to decide, can be confirmed automatically.
    let canAutoConfirm = true
    const checkKind = (kind: SelectionKind, select: unknown, find: (event: GameEvent, range: SelectionRange) => boolean): void => {
      if (complete) {
        const range = get.select(select)
        if (range[0] !== range[1] || range[0] > 1) canAutoConfirm = false
        complete = find(event, range)
      } else game.uncheck(kind)
      event.custom.add[kind]?.()
    }
    if (event.filterButton) checkKind('button', event.selectButton, checkButtonSelection)
    if (event.filterCard) checkKind('card', event.selectCard, checkCardSelection)
    if (event.filterTarget) checkKind('target', event.selectTarget, checkSeatSelection)
    if (mine) {
      const hasPoppedEquipment = popsEquipment(event)
      if (hasPoppedEquipment) player.node.equips.classList.add('popequip')
      labelNamesakes(event)
      updateControls(event, complete, canAutoConfirm, hasPoppedEquipment)
    }
    return complete
  },
  /** Deselects all items of these kinds. Without arguments, deselects everything and removes the choice from the screen. */
  uncheck(...kinds: SelectionKind[]): void {
    const all = !kinds.length
    const cleared = all ? SELECTION_KINDS : kinds
    cleared.forEach(clearSelection)
    if (all || isChoiceShown) for (const seat of game.players) if (seat.node.prompt) seat.unprompt()
    if (all) _status.imchoosing = false
    if (!isChoiceShown) return
    hideMarks(cleared)
    if (!all) return
    clearDrag()
    isChoiceShown = false
  },
}
define(game, gameMethods)
ui.touchlines = []

declare global {
  interface Game extends Of<typeof gameMethods> {}
}
