/** Layout that CSS cannot do alone: the hand, the stacked cards of a seat, and transitions of the control bar. */
import { define } from '../../base/define.ts'
import { SELECTED_OFFSET } from '../motion/cards.ts'
import { shouldAnimate } from '../../base/visibility.ts'
import { getCachedSize } from './sizes.ts'
import { drawInNextFrame } from '../../base/redraw.ts'
import { getCurrentLayout } from '../../engine/queries/layouts.ts'

declare global {
  interface Ui {
    /** Called before every layout of the dialogs. */
    updates: (() => void)[]
  }
}

/** Maximum distance between neighbouring hand cards. */
const MAX_SPACING_PX = 112
const MIN_SPACING_PX = 28
/** If hand cards are closer together than this, covered cards show their suit in the visible corner. */
const COMPACT_PX = 72
const CARD_WIDTH_PX = 118
const STACK_OFFSET_PX = 28

/** Returns the children that are not being removed. */
const listRemainingChildren = (container: Element): HTMLElement[] => {
  const nodes: HTMLElement[] = []
  for (let node = container.firstElementChild; node; node = node.nextElementSibling)
    if (!node.classList.contains('removing')) nodes.push(node as HTMLElement)
  return nodes
}

const setTransform = (node: HTMLElement, transform: string, lift = ''): void => {
  const card = node as unknown as Card
  const shown = transform + lift
  if (card._transform === transform && node.style.transform === shown) return
  card._transform = transform
  node.style.transform = shown
}

const layOutHand = (container: HTMLElement): void => {
  const row = container.firstElementChild as HTMLElement | null
  if (!row) return
  const cards = listRemainingChildren(row)
  const width = getCachedSize(container, ui.updatehl)?.width
  const fitting = width && cards.length > 1 && lib.config.fold_card ? (width - 128) / (cards.length - 1) : MAX_SPACING_PX
  const spacing = Math.max(MIN_SPACING_PX, Math.min(MAX_SPACING_PX, fitting))
  container.classList.toggle('scrollh', !lib.config.fold_card || fitting < MIN_SPACING_PX)
  row.classList.toggle('compact', spacing < COMPACT_PX)
  row.style.setProperty('--covered', `${Math.max(0, 100 - spacing)}px`)
  row.style.width = `${spacing * (cards.length - 1) + CARD_WIDTH_PX}px`
  cards.forEach((card, i) => {
    setTransform(card, `translateX(${i * spacing}px)`, card.classList.contains('selected') ? SELECTED_OFFSET : '')
    card.classList.remove('drawinghidden')
  })
}

const layOutHands = (): void => {
  const { handcards1Container: first, handcards2Container: second } = ui
  if (!game.me || !first?.firstChild || !second) return
  layOutHand(first)
  layOutHand(second)
}

const layOutJudges = (): void => {
  for (const seat of [...game.players, ...game.dead]) ui.updatejm(seat, seat.node.judges)
}

const layOutMarks = (): void => {
  for (const seat of [...game.players, ...game.dead]) {
    // The first node is the chain mark. Leave it out of the stack while it is hidden.
    const chained = seat.classList.contains('linked2') && ui.arena.classList.contains('nolink')
    ui.updatejm(seat, seat.node.marks, chained ? 0 : 1, get.is.mobileMe(seat))
  }
}

const DIALOG_SIZES = ['full', 'small', 'tall']
/** `scrollHeight` and `clientHeight` may differ by this much even if the content fits. */
const ROUNDING_PX = 1

/** Sets the front dialog to the first of DIALOG_SIZES in which its content fits. */
const fitDialog = (): void => {
  const { dialog } = ui
  if (!dialog || dialog.classList.contains('noupdate') || !shouldAnimate()) return
  // Hide the scroll bar while measuring, because it takes up space itself.
  dialog.style.overflow = 'hidden'
  for (const size of DIALOG_SIZES) {
    dialog.dataset.size = size
    if (dialog.scrollHeight <= dialog.clientHeight + ROUNDING_PX) break
  }
  dialog.style.overflow = ''
}

/** Height of one row of controls. Dialogs leave room for one row. */
const ROW_HEIGHT_PX = 46

/** Moves the dialogs up if the controls take several rows. */
const moveDialogsAboveControls = (): void => {
  const { offsetHeight } = ui.control
  ui.arena.style.setProperty('--rows', offsetHeight > ROW_HEIGHT_PX ? `${offsetHeight}px` : '')
}

/** Animates the controls from their previous position to their new one. */
const animateControls = (): void => {
  for (const control of ui.controls) {
    const { offsetLeft, _offset: before = offsetLeft, replaceTransition: hasTransition } = control
    if (hasTransition !== false && before !== offsetLeft) control.animate([{ transform: `translateX(${before - offsetLeft}px)` }, {}], 200)
    control._offset = offsetLeft
  }
}

const layoutFunctions = {
  /** Forces a style recalculation, so that the next style change starts a transition. */
  refresh(node: Div): void {
    if (shouldAnimate()) void getComputedStyle(node as unknown as Element).opacity
  },
  updatec(): void {
    if (_status.noupdatec) return
    ui.control.classList.toggle('unpinned', lib.config.wuxie_right === false || !getCurrentLayout().oneRow)
    drawInNextFrame(moveDialogsAboveControls)
    drawInNextFrame(animateControls)
  },
  /** Stacks the marks or judgement cards of a seat. Nodes with an index below `start` are not part of the stack. */
  updatejm(seat: Player, container: HTMLElement, start = 0, reverse?: boolean): void {
    const sideways = get.is.mobileMe(seat) || game.layout === 'default' || seat.classList.contains('linked')
    listRemainingChildren(container).forEach((node, i) => {
      const offset = (i - start) * STACK_OFFSET_PX
      if (i < start) node.style.transform = ''
      else setTransform(node, sideways ? `translateX(${reverse ? -offset : offset}px)` : `translateY(${offset}px)`)
      node.classList.remove('drawinghidden')
    })
  },
  updatem(_seat?: Player): void {
    drawInNextFrame(layOutMarks)
  },
  updatej(_seat?: Player): void {
    drawInNextFrame(layOutJudges)
  },
  /** Lays out the local player's hand. */
  updatehl(): void {
    drawInNextFrame(layOutHands)
  },
  /** Lays out the front dialog. A dialog without buttons is narrow. */
  update(): void {
    for (const update of ui.updates) update()
    const { dialog } = ui
    if (!dialog || dialog.classList.contains('noupdate')) return
    const wide = dialog.buttons?.length || dialog.forcebutton || dialog.classList.contains('fullheight') || get.mode() === 'stone'
    dialog.classList.toggle('nobutton', !wide)
    drawInNextFrame(fitDialog)
  },
  updatex(): void {
    ui.updatec()
    ui.update()
    ui.updatehl()
    for (const resize of lib.onresize) game.attempt(resize)
  },
}
define(ui, layoutFunctions)
ui.updates = []

declare global {
  interface Ui extends Of<typeof layoutFunctions> {}
}
