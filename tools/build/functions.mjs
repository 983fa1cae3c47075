// The marks of the functions in a built script that travel: an online guest runs only those that it finds in its own build.
import { createHash } from 'node:crypto'
import { existsSync, readFileSync, statSync } from 'node:fs'
import { parse } from 'rolldown/utils'
import { originalPosition } from './sourcemap.mjs'
import { isRemoteFunction } from './remote.mjs'

const FUNCTIONS = new Set(['FunctionDeclaration', 'FunctionExpression', 'ArrowFunctionExpression'])

/** As `functionText` and `markOf` of the page give them. */
const markOf = (text) => createHash('sha256').update(text).digest('base64').slice(0, 22)
const asExpression = (method) => (method.startsWith('async ') ? 'async function ' + method.slice(6) : 'function ' + method)

const isMethod = (node) => node.parent.value === node && (node.parent.method || node.parent.type === 'MethodDefinition')
const startOf = (node) => (isMethod(node) ? node.parent.start : node.start)

/** Answers lines and columns from 1, as in a source map. */
const placesIn = (text) => {
  const starts = [0, ...Array.from(text.matchAll(/\n/g), ({ index }) => index + 1)]
  return (offset) => {
    let line = 0
    for (let step = 1 << 20; step; step >>= 1) if (starts[line + step] <= offset) line += step
    return [line + 1, offset - starts[line] + 1]
  }
}

/** The functions and names in a file. Every node knows its parent. */
const read = async (file, options) => {
  const text = readFileSync(file, 'utf8')
  const functions = []
  const names = new Map()
  const visit = (value, parent) => {
    if (value.type) {
      value.parent = parent
      if (FUNCTIONS.has(value.type)) functions.push(value)
      else if (value.type === 'Identifier') {
        if (!names.has(value.name)) names.set(value.name, [])
        names.get(value.name).push(value)
      }
      parent = value
    }
    for (const key in value) if (key !== 'parent' && typeof value[key] === 'object' && value[key]) visit(value[key], parent)
  }
  const { program } = await parse(file, text, { preserveParens: false, ...options })
  visit(program)
  program.text = text
  return { text, functions, names, placeOf: placesIn(text) }
}

const known = new Map()
/** A source file is read once for each of its states. */
const readSource = (file) => {
  const { mtimeMs } = statSync(file)
  if (known.get(file)?.mtimeMs !== mtimeMs) known.set(file, { mtimeMs, source: read(file, { lang: 'ts' }) })
  return known.get(file).source
}

const textOf = (node) => {
  let root = node
  while (root.parent) root = root.parent
  return root.text.slice(node.start, node.end)
}
const isImport = ({ parent }) => parent.type === 'ImportSpecifier'

/** Where the functions of these source files begin that travel, by file. One that another file imports may do so there. */
const travellersIn = (sources) => {
  const importers = new Map()
  for (const { names } of sources.values())
    for (const [name, uses] of names) if (uses.some(isImport)) importers.set(name, [...(importers.get(name) ?? []), ...uses])
  const travellersOf = ({ functions, names, placeOf }) => {
    const source = {
      loose: true,
      getText: textOf,
      // One of the same name elsewhere lists a function too many at worst.
      usesOf: ({ id, left = id }) => [...(names.get(left.name) ?? []), ...(importers.get(left.name) ?? [])].filter((use) => use !== left),
    }
    return new Set(functions.filter((node) => isRemoteFunction(node, source)).map((node) => String(placeOf(startOf(node)))))
  }
  return new Map(Array.from(sources, ([file, source]) => [file, travellersOf(source)]))
}

export const functionHashesIn = async (path) => {
  const { text, functions, placeOf } = await read(path, { sourceType: 'script' })
  const found = functions
    .map((node) => [node, originalPosition(path, ...placeOf(startOf(node)))])
    .filter(([, place]) => place && existsSync(place.file))
  const sources = new Map()
  for (const [, { file }] of found) if (!sources.has(file)) sources.set(file, await readSource(file))
  const travellers = travellersIn(sources)
  const marks = new Set()
  for (const [node, { file, line, column }] of found) {
    if (!travellers.get(file).has(`${line},${column}`)) continue
    const own = text.slice(startOf(node), node.end)
    marks.add(markOf(isMethod(node) ? asExpression(own) : own))
  }
  return [...marks]
}
