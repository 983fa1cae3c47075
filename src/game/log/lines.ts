/** The log: what happens at the table, as lines of text. */
import { define } from '../define.ts'
import { seen } from '../motion/seen.ts'

/** More than the strip on the table can show. */
const MOST_ON_TABLE = 40
const LIFE = 1000
const COLOURS: Record<string, string> = { b: 'bluetext', y: 'yellowtext', g: 'greentext' }

const paint = (text: string, colour: string): string => (lib.config.log_highlight ? `<span class="${colour}">${text}</span>` : text)

const textOf = (item: any): string => {
  if (typeof item === 'string') {
    if (item[0] === '#') return paint(get.translation(item.slice(2)), COLOURS[item[1]] ?? 'text')
    const text = get.translation(item)
    return item[0] === '【' && item.endsWith('】') ? paint(text, 'greentext') : text
  }
  if (typeof item !== 'object' || item === null) return String(item ?? '')
  const kind = get.itemtype(item)
  if (kind === 'player' || kind === 'players') return paint(get.translation(item), 'bluetext')
  return kind === 'card' || kind === 'cards' || item.name ? paint(get.translation(item), 'yellowtext') : get.translation(item)
}

/** Shows a line on the table itself, where the player wants that. */
const showOnTable = (line: HTMLDivElement): void => {
  const { arenalog } = ui
  const { clear_log } = lib.config
  const copy = line.cloneNode(true) as HTMLDivElement
  if (clear_log) for (const older of arenalog.children as unknown as HTMLDivElement[]) if (!older.timeout) older.remove()
  arenalog.prepend(copy)
  if (clear_log) copy.timeout = setTimeout(() => copy.delete(), LIFE)
  else if (arenalog.childElementCount > MOST_ON_TABLE) arenalog.lastChild!.remove()
}

const logging = {
  /** Seats, cards and texts in order. An entry of the history bar among them takes the line too. */
  log(...items: any[]): void {
    let entry: string | undefined
    let text = ''
    for (const item of items) {
      if (item?.parentNode === ui.historybar && item?.logvid) entry = item.logvid
      else text += textOf(item)
    }
    const line = ui.create.div()
    line.innerHTML = text
    ui.sidebar.prepend(line)
    game.addVideo('log', null, text)
    game.broadcast((text: string) => game.log(text), text)
    if (!_status.video && !game.online) {
      entry ??= _status.event.getLogv?.()
      if (entry) game.logv(entry, `<div class="text center">${text}</div>`)
    }
    if ((lib.config.show_log ?? 'off') !== 'off' && !game.chess && seen()) showOnTable(line)
  },
}
define(game, logging)

type Logging = typeof logging
declare global {
  interface Game extends Logging {}
}
