/** What the style sheets cannot place alone: the hand, the stacks on a seat, and controls that glide when the bar changes. */
import { define } from '../../base/define.ts'
import { LIFT } from '../motion/cards.ts'
import { shouldAnimate } from '../../base/visibility.ts'
import { cachedSize } from './sizes.ts'
import { inNextFrame } from '../../base/redraw.ts'
import { layout } from '../../engine/queries/layouts.ts'

declare global {
  interface Ui {
    /** Called first by every layout of the dialogs. */
    updates: (() => void)[]
  }
}

/** From one card of the hand to the next, at most and at least, and below which the corner with the suit gets in the way. */
const WIDEST = 112
const NARROWEST = 28
const COMPACT = 72
const CARD = 118
const STACKED = 28

/** The nodes of a row or stack that are not leaving it. */
const staying = (container: Element): HTMLElement[] => {
  const nodes: HTMLElement[] = []
  for (let node = container.firstElementChild; node; node = node.nextElementSibling)
    if (!node.classList.contains('removing')) nodes.push(node as HTMLElement)
  return nodes
}

const moveTo = (node: HTMLElement, transform: string, lift = ''): void => {
  const card = node as unknown as Card
  const shown = transform + lift
  if (card._transform === transform && node.style.transform === shown) return
  card._transform = transform
  node.style.transform = shown
}

const layHand = (container: HTMLElement): void => {
  const row = container.firstElementChild as HTMLElement | null
  if (!row) return
  const cards = staying(row)
  const width = cachedSize(container, ui.updatehl)?.width
  const fitting = width && cards.length > 1 && lib.config.fold_card ? (width - 128) / (cards.length - 1) : WIDEST
  const spacing = Math.max(NARROWEST, Math.min(WIDEST, fitting))
  container.classList.toggle('scrollh', !lib.config.fold_card || fitting < NARROWEST)
  row.classList.toggle('compact', spacing < COMPACT)
  row.style.setProperty('--covered', `${Math.max(0, 100 - spacing)}px`)
  row.style.width = `${spacing * (cards.length - 1) + CARD}px`
  cards.forEach((card, i) => {
    moveTo(card, `translateX(${i * spacing}px)`, card.classList.contains('selected') ? LIFT : '')
    card.classList.remove('drawinghidden')
  })
}

const layHands = (): void => {
  const { handcards1Container: first, handcards2Container: second } = ui
  if (!game.me || !first?.firstChild || !second) return
  layHand(first)
  layHand(second)
}

const layJudges = (): void => {
  for (const seat of [...game.players, ...game.dead]) ui.updatejm(seat, seat.node.judges)
}

/** The chain mark comes first, and takes part only where chains are shown as marks. */
const layMarks = (): void => {
  for (const seat of [...game.players, ...game.dead]) {
    const chained = seat.classList.contains('linked2') && ui.arena.classList.contains('nolink')
    ui.updatejm(seat, seat.node.marks, chained ? 0 : 1, get.is.mobileMe(seat))
  }
}

const SIZES = ['full', 'small', 'tall']
/** The two heights of what just fits may differ by this. */
const ROUNDING = 1

/** Finds the size in which the dialog in front shows all that it holds. */
const fitDialog = (): void => {
  const { dialog } = ui
  if (!dialog || dialog.classList.contains('noupdate') || !shouldAnimate()) return
  // A scroll bar would stay because of the room that it takes itself.
  dialog.style.overflow = 'hidden'
  for (const size of SIZES) {
    dialog.dataset.size = size
    if (dialog.scrollHeight <= dialog.clientHeight + ROUNDING) break
  }
  dialog.style.overflow = ''
}

/** Questions have room above one row of controls. */
const ROW = 46

/** Many options take several rows, and the question stands above them. */
const makeRoom = (): void => {
  const { offsetHeight } = ui.control
  ui.arena.style.setProperty('--rows', offsetHeight > ROW ? `${offsetHeight}px` : '')
}

/** Lets the controls glide to where the style sheet has put them since the last frame. */
const glide = (): void => {
  for (const control of ui.controls) {
    const { offsetLeft, _offset: before = offsetLeft, replaceTransition: glides } = control
    if (glides !== false && before !== offsetLeft) control.animate([{ transform: `translateX(${before - offsetLeft}px)` }, {}], 200)
    control._offset = offsetLeft
  }
}

const operations = {
  /** Makes the page compute the node's style now, so that the next change of it glides. */
  refresh(node: Div): void {
    if (shouldAnimate()) void getComputedStyle(node as unknown as Element).opacity
  },
  updatec(): void {
    if (_status.noupdatec) return
    ui.control.classList.toggle('unpinned', lib.config.wuxie_right === false || !layout().oneRow)
    inNextFrame(makeRoom)
    inNextFrame(glide)
  },
  /** Stacks the nodes of a seat; those before `start` keep their own place. */
  updatejm(seat: Player, container: HTMLElement, start = 0, reverse?: boolean): void {
    const sideways = get.is.mobileMe(seat) || game.layout === 'default' || seat.classList.contains('linked')
    staying(container).forEach((node, i) => {
      const offset = (i - start) * STACKED
      if (i < start) node.style.transform = ''
      else moveTo(node, sideways ? `translateX(${reverse ? -offset : offset}px)` : `translateY(${offset}px)`)
      node.classList.remove('drawinghidden')
    })
  },
  updatem(_seat?: Player): void {
    inNextFrame(layMarks)
  },
  updatej(_seat?: Player): void {
    inNextFrame(layJudges)
  },
  /** The hand of the local seat. */
  updatehl(): void {
    inNextFrame(layHands)
  },
  /** The dialog in front: the style sheet fits it to its content, a narrow one when there is nothing to choose in it. */
  update(): void {
    for (const update of ui.updates) update()
    const { dialog } = ui
    if (!dialog || dialog.classList.contains('noupdate')) return
    const wide = dialog.buttons?.length || dialog.forcebutton || dialog.classList.contains('fullheight') || get.mode() === 'stone'
    dialog.classList.toggle('nobutton', !wide)
    inNextFrame(fitDialog)
  },
  updatex(): void {
    ui.update()
    ui.updatehl()
    for (const resize of lib.onresize) game.attempt(resize)
  },
}
define(ui, operations)
ui.updates = []

declare global {
  interface Ui extends Of<typeof operations> {}
}
