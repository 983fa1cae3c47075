/** Code of extensions, run where it sees the six shared objects by their names. */
import { define } from '../../base/define.ts'
import { functionText } from '../../base/functions.ts'

const SHARED = ['lib', 'game', 'ui', 'get', 'ai', '_status']

/** `name` is what errors in it are reported under. */
export const evaluate = (code: string, name = 'extension'): unknown =>
  new Function(...SHARED, `${code}\n//# sourceURL=${encodeURI(name)}`)(lib, game, ui, get, ai, _status)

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

type Evaluation = typeof evaluation
declare global {
  interface Init extends Evaluation {}
}
