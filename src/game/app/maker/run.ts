/** Runs code that was typed in the maker, to get the function or object that it defines. */
import { extensionScriptPath, withoutComments } from '../../base/functions.ts'
import { evaluateCode, describeError, type CodeError } from '../extensions/evaluate.ts'
import type { CODE_TEMPLATES } from './templates.ts'

export type CodeKind = keyof typeof CODE_TEMPLATES

/** The game recompiles these functions of cards and skills when they first run. */
const RECOMPILED_FUNCTIONS = ['contentBefore', 'content', 'contentAfter', 'effect', 'cancel', 'onEquip', 'onLose']

const isFunction = (kind: CodeKind): boolean => kind === 'content' || kind === 'precontent'

/** Puts a variable declaration in front of the code. Adds no lines, so that line numbers in errors stay correct. */
const wrapInScript = (kind: CodeKind, code: string): string => `var ${kind}${isFunction(kind) ? '=' : ';'}${code}`

/**
 * Whether the code contains the necessary assignment, such as `skill=`. Functions need none.
 * If the assignment is missing, browsers report an error in a misleading line.
 */
const hasAssignment = (kind: CodeKind, code: string): boolean =>
  isFunction(kind) || new RegExp(`\\b${kind}\\s*=`).test(withoutComments(code))

/** Runs code from the maker, and returns its function or object. Returns undefined if the type is wrong. Throws the errors of the code. */
const runCode = (kind: CodeKind, code: string): object | undefined => {
  const value = evaluateCode(`${wrapInScript(kind, code)}\n;return ${kind}`, extensionScriptPath(kind))
  return value && typeof value === (isFunction(kind) ? 'function' : 'object') ? value : undefined
}

/** Runs code from the maker, and returns its function or object. If the code fails, logs the error and returns undefined. */
export const tryCode = (kind: CodeKind, code: string): object | undefined => {
  try {
    const value = runCode(kind, code)
    if (!value) console.warn(`The code of "${kind}" does not define ${isFunction(kind) ? 'a function' : 'an object'}`)
    return value
  } catch (error) {
    console.warn(error)
  }
}

const listFunctionBodies = (definition: Record<string, any>): TextBody[] => [
  ...RECOMPILED_FUNCTIONS.map((key) => definition[key]).filter((body) => typeof body === 'function'),
  ...Object.values(definition.subSkill ?? {}).flatMap((sub) => listFunctionBodies(sub as object)),
]

/** Checks code before it is saved. Returns the first error, if any. */
export const findCodeError = (kind: CodeKind, code: string): CodeError | undefined => {
  let body: TextBody | undefined
  try {
    const value = runCode(kind, code)
    if (!value) return { text: '代码格式有错误，请对比示例代码仔细检查' }
    if (kind === 'skill' || kind === 'card') for (body of listFunctionBodies(value)) lib.init.parse(body)
  } catch (error) {
    const found = hasAssignment(kind, code) ? describeError(error, wrapInScript(kind, code)) : { line: 1, text: `开头缺少“${kind}=”` }
    const line = found.line ?? (body && code.slice(0, code.indexOf(body.toString())).split('\n').length)
    return { line, text: `代码语法有错误，请仔细检查（${line ? `第${line}行：` : ''}${found.text}）` }
  }
}
