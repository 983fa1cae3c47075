/** Code of extensions, run where it sees the six shared objects by their names. */
import { define } from '../../base/define.ts'
import { compile, functionText, errorLocation, scripts } from '../../base/functions.ts'

const SHARED = ['lib', 'game', 'ui', 'get', 'ai', '_status']
/** What a keyboard writes that was left in Chinese. */
const FULL_WIDTH = /^[‘’“”，、。；：（）【】｛｝！？＝]/

/** `source` is what errors in it are reported under. */
export const evaluate = (code: string, source = 'extension'): unknown => {
  scripts.set(source, code)
  return compile(SHARED, code, source)(lib, game, ui, get, ai, _status)
}

export interface Mistake {
  line?: number
  text: string
}

/** Why code does not compile, and in which line: the browser says that only when it reports a script of the page's own. */
const findMistake = (code: string): Mistake | undefined => {
  let mistake: Mistake | undefined
  const hear = (event: ErrorEvent): void => {
    const { lineno: line, colno: column, message } = event
    event.preventDefault()
    event.stopImmediatePropagation()
    const [mark] =
      script.text
        .split('\n')
        [line - 1]?.slice(column - 1)
        .match(FULL_WIDTH) ?? []
    const reason = message.replace(/^.*: /, '')
    // What is missing at the end of a line is missed in the next.
    const hint = reason.startsWith('Unexpected') ? `这里或上一行的标点有误（${reason}）` : reason
    mistake = { line, text: mark ? `“${mark}”是中文标点` : hint }
  }
  const script = document.createElement('script')
  window.addEventListener('error', hear, true)
  try {
    script.text = `(function () {${code}\n})`
    document.head.append(script)
  } catch {
    // The page of an online guest takes no code.
  } finally {
    script.remove()
    window.removeEventListener('error', hear, true)
  }
  return mistake
}

/** What went wrong when code was to run, in words for its author. */
export const explain = (error: unknown, code: string): Mistake => {
  const line = errorLocation(error)?.line
  return (line ? undefined : findMistake(code)) ?? { line, text: String(error) }
}

const evaluation = {
  /** Makes functions anew from their text, also those in a record or list, so that they see the shared objects. */
  eval<T>(value: T): T {
    if (typeof value === 'function') {
      const text = functionText(value)
      return (text.includes('[native code]') ? value : evaluate(`return (${text})`)) as T
    }
    if (Array.isArray(value) || get.is.object(value)) {
      const members = value as Record<string, unknown>
      for (const key of Object.keys(members)) members[key] = lib.init.eval(members[key])
    }
    return value
  },
}
define(lib.init, evaluation)

declare global {
  interface Init extends Of<typeof evaluation> {}
}
