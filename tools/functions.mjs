// The marks of the functions in a built script: an online guest runs only those that it finds in its own build.
import { createHash } from 'node:crypto'
import { parse } from 'rolldown/utils'

const FUNCTIONS = new Set(['FunctionDeclaration', 'FunctionExpression', 'ArrowFunctionExpression'])

/** As `functionText` and `markOf` of the page give them. */
const markOf = (text) => createHash('sha256').update(text).digest('base64').slice(0, 22)
const asExpression = (method) => (method.startsWith('async ') ? 'async function ' + method.slice(6) : 'function ' + method)

export const marksIn = async (script) => {
  const marks = new Set()
  const visit = (node, parent) => {
    if (FUNCTIONS.has(node.type)) {
      const isMethod = parent.value === node && (parent.method || parent.type === 'MethodDefinition')
      marks.add(markOf(isMethod ? asExpression(script.slice(parent.start, node.end)) : script.slice(node.start, node.end)))
    }
    for (const key in node) if (typeof node[key] === 'object' && node[key]) visit(node[key], node)
  }
  visit((await parse('script.js', script, { sourceType: 'script', preserveParens: false })).program)
  return [...marks]
}
