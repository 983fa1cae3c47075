/** Shows the change log after an update of the game or of an extension. */
import { define } from '../../base/define.ts'

declare global {
  interface Status {
    /** Change logs to show at this start, by the name of the extension. */
    extensionChangeLog?: Record<string, string>
  }
}

/** Lines of the change log that begin with `players://` or `cards://` contain an array of ids. */
const LISTED_KINDS = ['players', 'cards'] as const

const parseIds = (json: string): string[] => {
  try {
    return JSON.parse(json)
  } catch {
    return []
  }
}

interface ChangeLog {
  items: string[]
  players: string[]
  cards: string[]
}

const parseChangeLog = (log: string[]): ChangeLog => {
  const changes: ChangeLog = { items: [], players: [], cards: [] }
  for (const line of log) {
    const kind = LISTED_KINDS.find((list) => line.startsWith(list + '://'))
    if (kind) changes[kind] = parseIds(line.slice(kind.length + 3))
    else changes.items.push(line)
  }
  return changes
}

const addChangedItems = (dialog: Dialog, items: any[], type: ButtonType): void => {
  if (!items.length) return
  const buttons = ui.create.div('.buttons.smallzoom', dialog.content)
  dialog.classList.add('forcebutton', 'withbg')
  ui.create.buttons(items, type, buttons, type === 'vcard')
}

const waitUntilRead = (dialog: Dialog): void => {
  const wasAutoShown = !ui.auto.classList.contains('hidden')
  if (wasAutoShown) ui.auto.hide()
  game.pause()
  const control = ui.create.control('确定', () => {
    dialog.close()
    control.close()
    if (wasAutoShown) ui.auto.show()
    game.resume()
  })
}

const changeLogMethods = {
  showChangeLog(): void {
    const { version } = lib
    const { extensionChangeLog = {} } = _status
    const updated = version !== lib.config.version
    if (!updated && !_status.extensionChangeLog) return
    const { items, players, cards } = parseChangeLog(updated ? lib.changeLog : [])
    game.saveConfig('version', version)
    for (const [name, text] of Object.entries(extensionChangeLog)) items.push(`${name}：${text}`)
    if (!items.length && !players.length && !cards.length) return

    const dialog = ui.create.dialog(updated ? version + '更新内容' : '扩展更新', 'hidden')
    const list: HTMLUListElement = ui.create.node('ul.changes', dialog.content)
    for (const item of items) ui.create.node('li', list, get.sanitizeHtml(item))
    addChangedItems(
      dialog,
      players.filter((id) => lib.character[id]),
      'character',
    )
    const known = cards.filter((name) => lib.card[name])
    addChangedItems(
      dialog,
      known.map((name) => [get.translation(get.type(name)), '', name]),
      'vcard',
    )
    dialog.open()
    waitUntilRead(dialog)
    lib.init.onfree()
  },
  /** Shows the change log of an extension once for each version. */
  showExtensionChangeLog(str: string, extname: string = _status.extension!): void {
    const version = lib.extensionPack[extname]?.version
    if (!lib.extensionPack[extname] || version === game.getExtensionConfig(extname, 'changelog')) return
    game.saveExtensionConfig(extname, 'changelog', version)
    ;(_status.extensionChangeLog ??= {})[extname] = str
  },
}
define(game, changeLogMethods)

declare global {
  interface Game extends Of<typeof changeLogMethods> {}
}
