/**
 * What broke, in words that the player sees: phones have no console.
 *
 * `game.reportMistake(error, { extension, id })` is for what somebody has written wrongly. It says so once, in a box that stays until it is
 * read, and in the console of the menu; the caller passes over what broke, and the game goes on. The error may also be a mere text. What is not
 * given is found out where that is possible: `extension` from `_status.extension` or the error's stack, the line from the stack.
 *
 * `game.reportFailure` is for what has stopped the game.
 */
import { define } from '../../base/define.ts'
import { errorLocation, extensionScriptPath, scripts } from '../../base/functions.ts'
import { faulty, ownerOf } from '../content/guard.ts'

interface Culprit {
  extension?: string
  /** Of a skill, card or character. */
  id?: string
  /** Where the error's stack cannot tell it. */
  line?: number
  /** What its author may not know, after the error. */
  hint?: string
}

/** Bodies are compiled apart, step by step. */
const OUT_OF_REACH = '（content的每一步只能用自己的变量，要留给下一步的写在event上）'

/** What breaks off steps or a queue that would never end. */
export class InfiniteLoopError extends Error {
  constructor() {
    super('一直重复，没有尽头')
    this.name = ''
  }
}

interface Use {
  use: GameEvent
  id: string
}

/** The use of a skill or card to which an event belongs, and its id. */
const useOf = (event: GameEvent): Use | undefined => {
  for (let use: GameEvent | undefined = event; use; use = use.parent) {
    const id = use.name === 'trigger' || use.name === 'useSkill' ? use.skill! : use.name
    if (lib.skill[id] || use.type === 'card') return { use, id }
  }
}

/** The first of those uses that have led to one another. */
const firstOf = ({ use, id }: Use): GameEvent => {
  let first = use
  for (let next = useOf(use.parent!); next; next = next.use.parent && useOf(next.use.parent)) if (next.id === id) first = next.use
  return first
}

/** The line as its author wrote it: what the maker writes has other numbers than what was typed there. */
const quote = (extension: string, line: number): string => {
  const text = scripts.get(extensionScriptPath(extension))?.split('\n')[line - 1]?.trim()
  return text ? `“${text.length > MAX_QUOTED ? text.slice(0, MAX_QUOTED) + '…' : text}”` : ''
}
const MAX_QUOTED = 40

/** As in: 扩展“好运”，“手气”(haoyun)，第12行“player.drew(2)” */
const describe = (error: unknown, culprit: Culprit): string => {
  const place = errorLocation(error)
  const { id, extension = place?.extension ?? _status.extension ?? (id && ownerOf(id)), line = place?.line } = culprit
  const name = id && lib.translate[id]
  return [
    extension && `扩展“${extension}”`,
    id && (name && name !== id ? `“${name}”(${id})` : `“${id}”`),
    line && `第${line}行${quote(extension ?? '', line)}`,
  ]
    .filter(Boolean)
    .join('，')
}

const create = (id: string, role: string, lines: string[], buttons: Record<string, () => void>): HTMLElement => {
  const box = document.createElement('div')
  box.id = id
  box.className = 'failure'
  box.setAttribute('role', role)
  for (const text of lines) box.append(paragraph(text))
  for (const [label, run] of Object.entries(buttons)) {
    const button = document.createElement('button')
    button.textContent = label
    button.onclick = () => {
      box.remove()
      run()
    }
    box.append(button)
  }
  lib.setScroll(box as never)
  document.body.append(box)
  return box
}

const paragraph = (text: string): HTMLElement => Object.assign(document.createElement('p'), { textContent: text })

const told = new Set<string>()
/** Uses that have broken off. */
const passed = new WeakSet<GameEvent>()

const failure = {
  reportError(error: unknown, culprit: Culprit = {}): void {
    if (error instanceof Error && culprit.id && faulty.has(culprit.id)) return
    const place = describe(error, culprit)
    const text = `${place}${place && '：'}${error}${culprit.hint ?? ''}`
    if (told.has(text)) return
    told.add(text)
    console.error(error)
    game.print('游戏出错：' + text)
    const box = document.getElementById('mistakes') ?? create('mistakes', 'status', [], { 知道了: () => {} })
    box.lastElementChild!.before(paragraph(text))
  },
  /**
   * Whether the game goes on after a step broke. Of an extension's skill or card all that is left of its use is passed over. In an online game,
   * and where the player asked for it, an event goes on with its next step.
   */
  handleStepError(event: GameEvent, error: unknown): boolean {
    const found = useOf(event)
    const id = found?.id ?? event.name
    const isEndless = error instanceof InfiniteLoopError
    const use = found && isEndless ? firstOf(found) : found?.use
    const isForeign = !!ownerOf(id) || !!errorLocation(error)
    if (!isForeign && !lib.config.compatiblemode && (!_status.connectMode || lib.config.debug)) return false
    // What such a use has queued may break as well: that is the same mistake.
    if (!isForeign || !use || !passed.has(use))
      game.reportError(error, { id, hint: isForeign && error instanceof ReferenceError ? OUT_OF_REACH : undefined })
    if (isForeign && use) {
      passed.add(use)
      for (let each = event; ; each = each.parent!) {
        // Reactions to its end would begin it again.
        if (isEndless) each.untrigger(true)
        each.finish()
        if (each === use) break
      }
    }
    return true
  },
  /** Runs somebody's code in passing: what it breaks off is reported, and the caller goes on. */
  attempt<Result>(run: () => Result, culprit?: Culprit): Result | undefined {
    try {
      return run()
    } catch (error) {
      game.reportError(error, culprit)
    }
  },
  /** `skip` leaves out what broke, as compatibility mode does. */
  reportCrash(event: GameEvent, error: unknown, skip?: () => void): void {
    if (!document.body || document.getElementById('failure')) return
    create('failure', 'alertdialog', [`游戏出错：${describe(error, { id: useOf(event)?.id ?? event.name })}`, String(error)], {
      继续游戏: () => {
        skip?.()
        game.loop()
      },
      重新开始: () => game.reload(),
    })
  },
}
define(game, failure)

declare global {
  interface Game extends Of<typeof failure> {}
}
