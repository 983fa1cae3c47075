/** Running what a person has typed, to get the function or the record that it stands for. */
import { extensionScriptPath, withoutComments } from '../../base/functions.ts'
import { evaluate, explain, type Mistake } from '../extensions/evaluate.ts'
import type { TEMPLATES } from './templates.ts'

export type CodeKind = keyof typeof TEMPLATES

/** The functions of a definition that the game compiles once more, when they first run. */
const BODIES = ['contentBefore', 'content', 'contentAfter', 'effect', 'cancel', 'onEquip', 'onLose']

const isFunction = (kind: CodeKind): boolean => kind === 'content' || kind === 'precontent'

/** The code as statements, on the lines where it was typed. A function stands alone; a record is assigned to the name of its kind. */
const asScript = (kind: CodeKind, code: string): string => `var ${kind}${isFunction(kind) ? '=' : ';'}${code}`

/** A record that was copied from elsewhere begins with its bracket, and what is then wrong with it stands further down. */
const isAssigned = (kind: CodeKind, code: string): boolean => isFunction(kind) || new RegExp(`\\b${kind}\\s*=`).test(withoutComments(code))

/** Nothing when it gives a value of another kind. Its errors are the caller's. */
const runCode = (kind: CodeKind, code: string): object | undefined => {
  const value = evaluate(`${asScript(kind, code)}\n;return ${kind}`, extensionScriptPath(kind))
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

const bodiesOf = (definition: Record<string, any>): TextBody[] => [
  ...BODIES.map((key) => definition[key]).filter((body) => typeof body === 'function'),
  ...Object.values(definition.subSkill ?? {}).flatMap((sub) => bodiesOf(sub as object)),
]

/** What keeps code from being saved. */
export const mistakeIn = (kind: CodeKind, code: string): Mistake | undefined => {
  let body: TextBody | undefined
  try {
    const value = runCode(kind, code)
    if (!value) return { text: '代码格式有错误，请对比示例代码仔细检查' }
    if (kind === 'skill' || kind === 'card') for (body of bodiesOf(value)) lib.init.parse(body)
  } catch (error) {
    const found = isAssigned(kind, code) ? explain(error, asScript(kind, code)) : { line: 1, text: `开头缺少“${kind}=”` }
    const line = found.line ?? (body && code.slice(0, code.indexOf(body.toString())).split('\n').length)
    return { line, text: `代码语法有错误，请仔细检查（${line ? `第${line}行：` : ''}${found.text}）` }
  }
}
