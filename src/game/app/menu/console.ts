/** The console: runs commands, and shows their results and the output of the game. */
import { type Menu, type MenuPage, addCornerButtons, addEntry, openEntry, disableEntry } from './frame.ts'

/** Maximum length of an object in the console's output. Longer objects are not printed in full. */
const MAX_PRINTED_LENGTH = 5000

const formatOutput = (item: unknown): string => {
  if (!get.is.object(item)) return String(item)
  try {
    const source = lib.init.stringify(item)
    if (source && source.length < MAX_PRINTED_LENGTH) return source
  } catch {
    // Events and seats refer to each other in circles.
  }
  return String(item)
}

/** An object in which commands of the console can keep values for later commands. */
const keptValues = {}

/** Runs a command and returns its value. In scope are the shared objects, the developer commands, and `g` for kept values. */
const runCommand = (command: string): unknown =>
  new Function('lib', 'game', 'ui', 'get', 'ai', '_status', 'cheat', 'g', 'return eval(arguments[8])')(
    ...[lib, game, ui, get, ai, _status, lib.cheat, keptValues, command],
  )

export const buildConsolePage = (page: MenuPage, { menuUpdates }: Menu): void => {
  const entry = addEntry(page, '命令')
  const pane = entry.link
  pane.classList.add('console')
  const input: HTMLInputElement = ui.create.node('input', pane)
  const output = lib.setScroll(ui.create.div('.output', pane))
  const history: string[] = []
  /** The position in the history of commands; -1 is a new command. */
  let position = -1

  const showOlderCommand = (): boolean => {
    if (position + 1 >= history.length) return false
    input.value = history[++position]
    return true
  }
  const showNewerCommand = (): boolean => {
    if (position < 0) return false
    input.value = history[--position] ?? ''
    return true
  }
  const printOutput = (...items: unknown[]): void => {
    output.append(items.map(formatOutput).join(' ') + '\n')
    output.scrollTop = output.scrollHeight
  }
  const clearOutput = (): void => output.replaceChildren()
  const consoleCommands: Record<string, () => void> = {
    cls() {
      clearOutput()
      input.value = ''
    },
    up: () => {
      if (!showOlderCommand()) input.value = ''
    },
    down: () => {
      if (!showNewerCommand()) input.value = ''
    },
  }
  const runTypedCommand = (): void => {
    const { value: command } = input
    if (command && command !== 'up' && command !== 'down') {
      position = -1
      history.unshift(command)
    }
    if (Object.hasOwn(consoleCommands, command)) return consoleCommands[command]()
    try {
      printOutput(runCommand(command))
    } catch (error) {
      printOutput(error)
    }
    input.value = ''
  }
  const keyHandlers: Record<string, () => unknown> = { Enter: runTypedCommand, ArrowUp: showOlderCommand, ArrowDown: showNewerCommand }
  input.addEventListener('keydown', (event) => {
    if (event.isComposing || !Object.hasOwn(keyHandlers, event.key)) return
    event.preventDefault()
    keyHandlers[event.key]()
  })
  addCornerButtons(pane, { 执: runTypedCommand, 清: clearOutput })

  ui.commandnode = entry
  ui.click.consoleMenu = () => {
    ui.click.menuTab!('其它')
    if (!entry.classList.contains('disabled')) openEntry(page, entry)
  }
  game.print = printOutput
  for (const items of _status.toprint ?? []) printOutput(...items)
  delete _status.toprint
  menuUpdates.push(() => {
    if (_status.connectMode && !lib.config.debug) disableEntry(page, entry)
  })
}

declare global {
  interface Ui {
    /** The menu entry of the console. */
    commandnode?: HTMLDivElement
  }
  interface Click {
    /** Shows the console in the open menu. */
    consoleMenu(): void
  }
}
