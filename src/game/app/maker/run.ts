/** Running what a person has typed, to get the function or the record that it stands for. */
import { evaluate } from '../extensions/evaluate.ts'
import type { TEMPLATES } from './templates.ts'

export type CodeKind = keyof typeof TEMPLATES

const SOURCE = 'typed-code'
/** Lines that the browser puts before the body of a function made from text. */
const HEAD = 2

const isFunction = (kind: CodeKind): boolean => kind === 'content' || kind === 'precontent'

/** The code as statements, on the lines where it was typed. A function stands alone; a record is assigned to the name of its kind. */
export const asScript = (kind: CodeKind, code: string): string => `var ${kind}${isFunction(kind) ? '=' : ';'}${code}`

/** Nothing when it gives a value of another kind. Its errors are the caller's. */
export const runCode = (kind: CodeKind, code: string): object | undefined => {
  const value = evaluate(`${asScript(kind, code)}\n;return ${kind}`, SOURCE)
  return value && typeof value === (isFunction(kind) ? 'function' : 'object') ? value : undefined
}

/** The same for code that nobody is looking at: only the console hears what is wrong. */
export const tryCode = (kind: CodeKind, code: string): object | undefined => {
  try {
    const value = runCode(kind, code)
    if (!value) console.warn(`The code of "${kind}" gives no ${isFunction(kind) ? 'function' : 'record'}`)
    return value
  } catch (error) {
    console.warn(error)
  }
}

/** Where an error was thrown while the code ran. */
export const lineOfThrow = (error: unknown): number | undefined => {
  const line = (error as Error | undefined)?.stack?.match(new RegExp(`${SOURCE}:(\\d+)`))?.[1]
  return line ? Number(line) - HEAD : undefined
}
