/** The game log. Lines from replays and hosts are not trusted, so each line is sanitized when it becomes HTML. */
import { define } from '../../base/define.ts'
import { shouldAnimate } from '../../base/visibility.ts'
import { drawInNextFrame } from '../../base/redraw.ts'

/** Maximum number of log lines on the table. */
const MAX_LINES_ON_TABLE = 40
const LINE_DURATION_MS = 1000
const COLOUR_CLASSES: Record<string, string> = { b: 'bluetext', y: 'yellowtext', g: 'greentext' }

/** A part of a line, and its colour if coloured lines are switched on. */
type LinePiece = [text: string, colour?: string]

const formatItem = (item: any): LinePiece => {
  if (typeof item === 'string') {
    if (item[0] === '#') return [get.translation(item.slice(2)), COLOUR_CLASSES[item[1]] ?? 'text']
    // Do not translate text with markup. It is not an id, and looking it up would be slow.
    return [item.includes('<') ? item : get.translation(item), item[0] === '【' && item.endsWith('】') ? 'greentext' : undefined]
  }
  if (typeof item !== 'object' || item === null) return [String(item ?? '')]
  const kind = get.itemtype(item)
  if (kind === 'player' || kind === 'players') return [get.translation(item), 'bluetext']
  return [get.translation(item), kind === 'card' || kind === 'cards' || item.name ? 'yellowtext' : undefined]
}

let logSidebar: HTMLDivElement
const pendingLines: string[] = []

/** Creates the nodes of new log lines and returns the log. Called only when somebody reads the log, because most lines are never seen. */
const renderLog = (): HTMLDivElement => {
  for (const markup of pendingLines.splice(0)) {
    const line = document.createElement('div')
    line.innerHTML = get.sanitizeHtml(markup)
    logSidebar.prepend(line)
  }
  return logSidebar
}
Object.defineProperty(ui, 'sidebar', {
  get: renderLog,
  set: (node: HTMLDivElement) => {
    logSidebar = node
  },
})

/** Adds new lines to the log if it is open. */
const showNewLines = (): void => {
  if (logSidebar.isConnected) renderLog()
}

export const clearLog = (): void => {
  pendingLines.length = 0
  logSidebar.replaceChildren()
}

const showLineOnTable = (markup: string): void => {
  const { arenalog } = ui
  const { clear_log } = lib.config
  if (clear_log) for (const older of Array.from(arenalog.children) as HTMLDivElement[]) if (!older.timeout) older.remove()
  const line = ui.create.div(arenalog, 0)
  line.innerHTML = get.sanitizeHtml(markup)
  line.classList.toggle('growing', !lib.config.low_performance)
  if (clear_log) line.timeout = setTimeout(() => line.delete(), LINE_DURATION_MS)
  else if (arenalog.childElementCount > MAX_LINES_ON_TABLE) arenalog.lastChild!.remove()
}

/** Shows or hides the log on the table, as set in the options. */
export const showTableLog = (): void => {
  const { show_log } = lib.config
  const { arenalog } = ui
  arenalog.dataset.position = show_log
  arenalog.classList.toggle('nodisplay', show_log === 'off')
  if (show_log === 'off') arenalog.replaceChildren()
}

const logFunctions = {
  /** Writes a line of seats, cards and texts to the log. */
  log(...items: any[]): void {
    let entry: string | undefined
    let markup = ''
    for (const item of items) {
      if (typeof item === 'object' && item?.logvid && item.parentNode === ui.historybar) entry = item.logvid
      else {
        const [piece, colour] = formatItem(item)
        markup += colour && lib.config.log_highlight ? `<span class="${colour}">${piece}</span>` : piece
      }
    }
    pendingLines.push(markup)
    drawInNextFrame(showNewLines)
    game.addVideo('log', null, markup)
    game.broadcast((line: string) => game.log(line), markup)
    // Also add the line to a history bar entry: the entry among `items`, or else the entry of the current action.
    if (!_status.video && !game.online) {
      entry ??= _status.event.getLogv?.()
      if (entry) game.logv(entry, `<div class="text center">${markup}</div>`)
    }
    if (lib.config.show_log !== 'off' && !game.chess && shouldAnimate()) showLineOnTable(markup)
  },
}
define(game, logFunctions)

declare global {
  interface Game extends Of<typeof logFunctions> {}
}

define(ui, { clearLog })
declare global {
  interface Ui {
    clearLog: typeof clearLog
  }
}
