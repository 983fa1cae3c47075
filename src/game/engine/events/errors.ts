/**
 * Shows errors to the player, because phones have no console.
 *
 * - `game.reportError()` is for mistakes in extensions: the caller skips the broken part, and the game continues. Each error is shown once, in
 *   a box that stays open until it is read, and in the console of the menu.
 * - `game.reportCrash()` is for errors that have stopped the game.
 */
import { define } from '../../base/define.ts'
import { findErrorLocation, extensionScriptPath, extensionSources } from '../../base/functions.ts'
import { brokenSkills, findExtension } from '../content/guard.ts'

/** Where an error comes from. Missing fields are taken from the stack trace if possible. */
interface ErrorSource {
  extension?: string
  /** The id of a skill, card or character. */
  id?: string
  line?: number
  /** A hint for the extension's author, shown after the error message. */
  hint?: string
}

/** Shown after a `ReferenceError`. Each step is compiled on its own, so it cannot use the variables around it. */
const SCOPE_HINT = '（content的每一步只能用自己的变量，要留给下一步的写在event上）'

/** Thrown to stop steps, loops and queues that never end. */
export class InfiniteLoopError extends Error {
  constructor() {
    super('一直重复，没有尽头')
    this.name = ''
  }
}

interface RunningUse {
  use: GameEvent
  id: string
}

/** Returns the running skill or card to which an event belongs. */
export const findUse = (event: GameEvent): RunningUse | undefined => {
  for (let use: GameEvent | undefined = event; use; use = use.parent) {
    const id = use.name === 'trigger' || use.name === 'useSkill' ? use.skill! : use.name
    if (lib.skill[id] || use.type === 'card') return { use, id }
  }
}

/** Finds the use that has started an endless loop: the outermost one of the same skill or card. */
const findOutermostUse = ({ use, id }: RunningUse): GameEvent => {
  let first = use
  for (let next = findUse(use.parent!); next; next = next.use.parent && findUse(next.use.parent)) if (next.id === id) first = next.use
  return first
}

/** Returns the text of a line, because authors who use the extension editor do not see line numbers. */
const quoteLine = (extension: string, line: number): string => {
  const text = extensionSources.get(extensionScriptPath(extension))?.split('\n')[line - 1]?.trim()
  return text ? `“${text.length > MAX_QUOTE_LENGTH ? text.slice(0, MAX_QUOTE_LENGTH) + '…' : text}”` : ''
}
const MAX_QUOTE_LENGTH = 40

/** Describes where an error comes from, for example: 扩展“好运”，“手气”(haoyun)，第12行“player.drew(2)” */
export const describeSource = (error: unknown, source: ErrorSource): string => {
  const place = findErrorLocation(error)
  const { id, extension = place?.extension ?? _status.extension ?? (id && findExtension(id)), line = place?.line } = source
  const name = id && lib.translate[id]
  return [
    extension && `扩展“${extension}”`,
    id && (name && name !== id ? `“${name}”(${id})` : `“${id}”`),
    line && `第${line}行${quoteLine(extension ?? '', line)}`,
  ]
    .filter(Boolean)
    .join('，')
}

export const createErrorBox = (id: string, ariaRole: string, lines: string[], buttons: Record<string, () => void>): HTMLElement => {
  const errorBox = document.createElement('div')
  errorBox.id = id
  errorBox.className = 'failure'
  errorBox.setAttribute('role', ariaRole)
  for (const text of lines) errorBox.append(createParagraph(text))
  for (const [label, run] of Object.entries(buttons)) {
    const button = document.createElement('button')
    button.textContent = label
    button.onclick = () => {
      errorBox.remove()
      run()
    }
    errorBox.append(button)
  }
  lib.setScroll(errorBox as never)
  document.body.append(errorBox)
  return errorBox
}

const createParagraph = (text: string): HTMLElement => Object.assign(document.createElement('p'), { textContent: text })

const reportedErrors = new Set<string>()
const failedUses = new WeakSet<GameEvent>()

/** Ends a skill or card early: finishes all events from `running` up to `use`. */
export const skipUse = (running: GameEvent, use: GameEvent, isEndless = false): void => {
  failedUses.add(use)
  for (let event = running; ; event = event.parent!) {
    // Do not fire the last stages: a skill could react and start the loop again.
    if (isEndless) event.untrigger(true)
    event.finish()
    if (event === use) break
  }
}

const gameMethods = {
  /** Shows a mistake in an extension. `error` can also be a text. */
  reportError(error: unknown, source: ErrorSource = {}): void {
    if (error instanceof Error && source.id && brokenSkills.has(source.id)) return
    const place = describeSource(error, source)
    const text = `${place}${place && '：'}${error}${source.hint ?? ''}`
    if (reportedErrors.has(text)) return
    reportedErrors.add(text)
    console.error(error)
    game.print('游戏出错：' + text)
    const errorBox = document.getElementById('mistakes') ?? createErrorBox('mistakes', 'status', [], { 知道了: () => {} })
    errorBox.lastElementChild!.before(createParagraph(text))
  },
  /** Handles an error in a step. Returns false if the error must stop the game. In an extension, skips the rest of the skill or card. */
  handleStepError(event: GameEvent, error: unknown): boolean {
    const found = findUse(event)
    const id = found?.id ?? event.name
    const isEndless = error instanceof InfiniteLoopError
    const use = found && isEndless ? findOutermostUse(found) : found?.use
    const isFromExtension = !!findExtension(id) || !!findErrorLocation(error)
    if (!isFromExtension && !lib.config.compatiblemode && (!_status.connectMode || lib.config.debug)) return false
    // After a skill or card has failed, the events that it has queued often fail, too. Only the first error is reported.
    if (!isFromExtension || !use || !failedUses.has(use))
      game.reportError(error, { id, hint: isFromExtension && error instanceof ReferenceError ? SCOPE_HINT : undefined })
    if (isFromExtension && use) skipUse(event, use, isEndless)
    return true
  },
  /** Runs code that may belong to an extension. If it throws an error, reports the error and returns undefined. */
  attempt<Result>(run: () => Result, source?: ErrorSource): Result | undefined {
    try {
      return run()
    } catch (error) {
      game.reportError(error, source)
    }
  },
  /** Shows an error that has stopped the game. If the player continues, `skip` skips the step that failed. */
  reportCrash(event: GameEvent, error: unknown, skip?: () => void): void {
    if (!document.body || document.getElementById('failure')) return
    createErrorBox(
      'failure',
      'alertdialog',
      [`游戏出错：${describeSource(error, { id: findUse(event)?.id ?? event.name })}`, String(error)],
      {
        继续游戏: () => {
          skip?.()
          game.loop()
        },
        重新开始: () => game.reload(),
      },
    )
  },
}
define(game, gameMethods)

declare global {
  interface Game extends Of<typeof gameMethods> {}
}
