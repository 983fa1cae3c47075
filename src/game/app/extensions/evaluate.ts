/** Runs the code of extensions, with the six shared objects in scope. */
import { define } from '../../base/define.ts'
import { compileFunction, functionText, findErrorLocation, extensionSources } from '../../base/functions.ts'

const SHARED_OBJECTS = ['lib', 'game', 'ui', 'get', 'ai', '_status']
/** Matches full-width punctuation at the start of a text. Chinese input methods type it by mistake. */
const FULL_WIDTH_PUNCTUATION = /^[‘’“”，、。；：（）【】｛｝！？＝]/

/** Runs code with the shared objects in scope, and returns its value. Errors show `source` as their file. */
export const evaluateCode = (code: string, source = 'extension'): unknown => {
  extensionSources.set(source, code)
  return compileFunction(SHARED_OBJECTS, code, source)(lib, game, ui, get, ai, _status)
}

export interface CodeError {
  line?: number
  text: string
}

/** Returns the syntax error in the code, with its line. Browsers report the line only if the code is in a `<script>` element. */
const findSyntaxError = (code: string): CodeError | undefined => {
  let syntaxError: CodeError | undefined
  const onError = (event: ErrorEvent): void => {
    const { lineno: line, colno: column, message } = event
    event.preventDefault()
    event.stopImmediatePropagation()
    const [punctuation] =
      script.text
        .split('\n')
        [line - 1]?.slice(column - 1)
        .match(FULL_WIDTH_PUNCTUATION) ?? []
    const reason = message.replace(/^.*: /, '')
    // If something is missing at the end of a line, browsers report the error in the next line.
    const hint = reason.startsWith('Unexpected') ? `这里或上一行的标点有误（${reason}）` : reason
    syntaxError = { line, text: punctuation ? `“${punctuation}”是中文标点` : hint }
  }
  const script = document.createElement('script')
  window.addEventListener('error', onError, true)
  try {
    script.text = `(function () {${code}\n})`
    document.head.append(script)
  } catch {
    // The page of an online guest does not allow new scripts. The error is then reported without its line.
  } finally {
    script.remove()
    window.removeEventListener('error', onError, true)
  }
  return syntaxError
}

/** Returns a description of an error and its line, for the author of the code. */
export const describeError = (error: unknown, code: string): CodeError => {
  const line = findErrorLocation(error)?.line
  return (line ? undefined : findSyntaxError(code)) ?? { line, text: String(error) }
}

const evaluationMethods = {
  /** Recreates functions from their source text, with the shared objects in scope. Also recreates functions in objects and arrays. */
  eval<T>(value: T): T {
    if (typeof value === 'function') {
      const text = functionText(value)
      return (text.includes('[native code]') ? value : evaluateCode(`return (${text})`)) as T
    }
    if (Array.isArray(value) || get.is.object(value)) {
      const members = value as Record<string, unknown>
      for (const key of Object.keys(members)) members[key] = lib.init.eval(members[key])
    }
    return value
  },
}
define(lib.init, evaluationMethods)

declare global {
  interface Init extends Of<typeof evaluationMethods> {}
}
