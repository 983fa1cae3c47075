/** Shows the board. It is larger than the window, can be dragged, and scrolls to the unit that acts. */
import { getCoordinates } from './cells.ts'
import { buildQueue } from './queue.ts'

declare global {
  interface Ui {
    /** A style sheet with a rule for each cell, so that `data-position` places a node. */
    chesssheet: HTMLStyleElement
    chessscroll1?: HTMLDivElement
    chessscroll2?: HTMLDivElement
  }
  interface HTMLDivElement {
    /** Set while the board is dragged: the first event, and the scroll position at that time. */
    _chessdrag?: [press: MouseEvent, left: number, top: number]
  }
  interface Status {
    /** The timer that scrolls the board while the mouse is at an edge. */
    chessscrolling?: ReturnType<typeof setInterval>
    /** The id of the next animation frame while the board scrolls to a unit. */
    currentChessFocus?: number
  }
  interface Game extends Of<typeof viewMethods> {}
}

export const CELL_SIZE_PX = 148
/** The height of the controls and prompts that cover the bottom of the view. */
const COVERED_HEIGHT_PX = 110
const MAX_PRESS_MOVEMENT_PX = 4
const FRAME_MS = 16

const cancelScroll = (): void => {
  if (_status.currentChessFocus) cancelAnimationFrame(_status.currentChessFocus)
  _status.currentChessFocus = undefined
}

const listenToDrags = (): void => {
  const { chess: board, chessContainer: frame } = ui
  frame.addEventListener('mousedown', (press) => {
    if ((press.target as Element).closest('.button, .card, .player')) return
    cancelScroll()
    board._chessdrag = [press, frame.scrollLeft, frame.scrollTop]
  })
  frame.addEventListener('mousemove', (move) => {
    move.preventDefault()
    if (!board._chessdrag) return
    const [press, left, top] = board._chessdrag
    const [dx, dy] = [move.clientX - press.clientX, move.clientY - press.clientY].map((way) => way / game.documentZoom)
    frame.scrollTo(left - dx, top - dy)
    // Without this, releasing the mouse would count as a press on the table.
    if (Math.hypot(dx, dy) > MAX_PRESS_MOVEMENT_PX) _status.clicked = true
  })
  for (const end of ['mouseup', 'mouseleave']) frame.addEventListener(end, () => (board._chessdrag = undefined))
  frame.addEventListener('wheel', cancelScroll, { passive: true })
}

const createScrollEdge = (side: string, direction: number): HTMLDivElement => {
  const edge = ui.create.div(`.chessscroll.${side}`, ui.arena)
  const stopScrolling = (): void => {
    clearInterval(_status.chessscrolling)
    _status.chessscrolling = undefined
  }
  edge.addEventListener('mouseenter', () => {
    const speed = Number.parseInt(get.config('chessscroll_speed'))
    stopScrolling()
    if (speed) _status.chessscrolling = setInterval(() => ui.chessContainer.scrollBy(speed * direction, 0), FRAME_MS)
  })
  edge.addEventListener('mouseleave', stopScrolling)
  return edge
}

/** Returns the position and size of a unit's cell in the view, and how far to scroll to show the whole cell. */
export const locateUnit = (unit: Player): { position: XY; size: number; viewSize: XY; scrollBy: XY } => {
  const [board, frame] = [ui.chess, ui.chessContainer].map(get.area)
  const { documentZoom: zoom } = game
  const size = board.width / ui.chesswidth / zoom
  const [x, y] = getCoordinates(unit)
  const position: XY = [(board.left - frame.left) / zoom + x * size, (board.top - frame.top) / zoom + y * size]
  const viewSize: XY = [frame.width / zoom, frame.height / zoom - COVERED_HEIGHT_PX]
  const scrollBy = position.map((at, i) => Math.round(at < 0 ? at : Math.max(0, at + size - viewSize[i]))) as XY
  return { position, size, viewSize, scrollBy }
}

const scrollSmoothly = ([dx, dy]: XY): void => {
  let framesLeft = lib.config.low_performance ? 6 : 12
  const step = [Math.trunc(dx / framesLeft), Math.trunc(dy / framesLeft)]
  const remainder = [dx - step[0] * framesLeft, dy - step[1] * framesLeft]
  const scrollNextStep = (): void => {
    const [x, y] = framesLeft ? step : remainder
    ui.chessContainer.scrollBy(x, y)
    _status.currentChessFocus = framesLeft-- ? requestAnimationFrame(scrollNextStep) : undefined
  }
  scrollNextStep()
}

/** Scrolls the board by the result of `getDistance`, beginning in the next frame. Stops an earlier scroll. */
const scrollTo = (getDistance: () => XY): void => {
  if (document.hidden || ui.chess._chessdrag || _status.chessscrolling) return
  cancelScroll()
  _status.currentChessFocus = requestAnimationFrame(() => {
    const distance = getDistance()
    _status.currentChessFocus = undefined
    if (distance.some(Boolean)) scrollSmoothly(distance)
  })
}

/** Scrolls a unit to the middle of the view, so that its surroundings are visible. */
export const centreOn = (unit: Player): void =>
  scrollTo(() => {
    const { position, size, viewSize } = locateUnit(unit)
    return position.map((at, i) => Math.round(at + (size - viewSize[i]) / 2)) as XY
  })

export const focusMethods = {
  chessFocus(this: Player): void {
    game.addVideo('chessFocus', this)
    scrollTo(() => locateUnit(this).scrollBy)
  },
}

export const viewMethods = {
  /** Builds the empty board and the area of the hand. `ui.chesswidth` and `ui.chessheight` must be set. */
  initChess(): void {
    const { chesswidth: width, chessheight: height } = ui
    ui.arena.classList.add('chess')
    ui.chessContainer = lib.setScroll(ui.create.div('#chess-container', ui.arena, 0))
    ui.chess = ui.create.div('#chess', ui.chessContainer, { width: `${CELL_SIZE_PX * width}px`, height: `${CELL_SIZE_PX * height}px` })
    // Swipes on the controls must not run swipe actions.
    lib.setScroll(ui.control as HTMLDivElement)
    ui.canvas2 = ui.create.node('canvas#canvas2', ui.chess)
    ui.ctx2 = ui.canvas2.getContext('2d')!
    ui.chesssheet = ui.create.node('style', ui.chessContainer)
    ui.chesssheet.textContent = Array.from({ length: width * height }, (_, cell) => {
      const [left, top] = getCoordinates(cell).map((i) => (i + 0.5) * CELL_SIZE_PX)
      return `#chess > [data-position='${cell}'] { left: ${left}px; top: ${top}px }`
    }).join('\n')
    if (_status.video) game.playerMap = lib.posmap as Game['playerMap']

    ui.create.me(true)
    buildQueue()
    game.showSingleHand()
    ui.fakeme!.hide()
    if (lib.config.touchscreen) return
    listenToDrags()
    ui.chessscroll1 = createScrollEdge('left', -1)
    ui.chessscroll2 = createScrollEdge('right', 1)
  },
}

export const _chesscenter: Skill = {
  trigger: {
    player: ['phaseBegin', 'useCardBegin', 'useSkillBegin', 'respondBegin', 'damageBegin', 'loseHpBegin'],
    target: 'useCardToBegin',
  },
  forced: true,
  popup: false,
  priority: 100,
  content: [({ player }) => player.chessFocus!()],
}

/** Lets the round button open the menu if no swipe does. Swiping down usually opens it, but drags the board here. */
export const showMenuButton = (): void => {
  const { config } = lib
  const opensBySwipe = [config.swipe_left, config.swipe_right, config.swipe_up].some((action) => action === 'system' || action === 'menu')
  if (!get.is.phoneLayout() || !config.touchscreen || opensBySwipe) return
  if (config.round_menu_func !== 'menu') config.round_menu_func = 'system'
  ui.roundmenu.style.setProperty('display', 'block', 'important')
}

/** Prepares a game on a board. `game.me` is an empty seat until the units are created. */
export const prepareBoard = (): void => {
  game.fixSeats()
  game.me = ui.create.player()
  game.me.side = false
  ui.create.cardsAsync()
  game.finishCards()
  game.addGlobalSkill('autoswap')
}
