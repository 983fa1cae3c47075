// Calculates the hashes of the remote functions in a built script. Guests run only functions whose hash is also in their own build.
import { createHash } from 'node:crypto'
import { existsSync, readFileSync, statSync } from 'node:fs'
import { parse } from 'rolldown/utils'
import { findOriginalPosition } from './sourcemap.mjs'
import { isRemoteFunction } from './remote.mjs'

const FUNCTION_TYPES = new Set(['FunctionDeclaration', 'FunctionExpression', 'ArrowFunctionExpression'])

/** Returns the same hash as `encodeHash` in src/game/base/functions.ts. */
const hashText = (text) => createHash('sha256').update(text).digest('base64').slice(0, 22)
/** Converts a method to the same text as `functionText` in src/game/base/functions.ts. */
const toFunctionExpression = (method) => (method.startsWith('async ') ? 'async function ' + method.slice(6) : 'function ' + method)

const isMethod = (node) => node.parent.value === node && (node.parent.method || node.parent.type === 'MethodDefinition')
const findFunctionStart = (node) => (isMethod(node) ? node.parent.start : node.start)

/** Returns a function that converts an offset to a line and a column. Both begin at 1. */
const createLocator = (text) => {
  const starts = [0, ...Array.from(text.matchAll(/\n/g), ({ index }) => index + 1)]
  return (offset) => {
    let line = 0
    for (let step = 1 << 20; step; step >>= 1) if (starts[line + step] <= offset) line += step
    return [line + 1, offset - starts[line] + 1]
  }
}

/** Parses a file. Returns its functions and identifiers, with a `parent` on every node. */
const parseFile = async (file, options) => {
  const text = readFileSync(file, 'utf8')
  const functions = []
  const names = new Map()
  const visit = (value, parent) => {
    if (value.type) {
      value.parent = parent
      if (FUNCTION_TYPES.has(value.type)) functions.push(value)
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
  return { text, functions, names, locate: createLocator(text) }
}

const sourceCache = new Map()
const readSource = (file) => {
  const { mtimeMs } = statSync(file)
  if (sourceCache.get(file)?.mtimeMs !== mtimeMs) sourceCache.set(file, { mtimeMs, source: parseFile(file, { lang: 'ts' }) })
  return sourceCache.get(file).source
}

const readText = (node) => {
  let root = node
  while (root.parent) root = root.parent
  return root.text.slice(node.start, node.end)
}
const isImport = ({ parent }) => parent.type === 'ImportSpecifier'

/** Returns the positions of the remote functions, by file. A function can be remote because of its use in another file. */
const findRemoteFunctions = (sources) => {
  const importers = new Map()
  for (const { names } of sources.values())
    for (const [name, uses] of names) if (uses.some(isImport)) importers.set(name, [...(importers.get(name) ?? []), ...uses])
  const findRemotePositions = ({ functions, names, locate }) => {
    const source = {
      loose: true,
      getText: readText,
      // Compare only names, because this is fast. It does no harm if the result also contains functions that are not remote.
      findUses: ({ id, left = id }) => [...(names.get(left.name) ?? []), ...(importers.get(left.name) ?? [])].filter((use) => use !== left),
    }
    return new Set(functions.filter((node) => isRemoteFunction(node, source)).map((node) => String(locate(findFunctionStart(node)))))
  }
  return new Map(Array.from(sources, ([file, source]) => [file, findRemotePositions(source)]))
}

export const hashRemoteFunctions = async (path) => {
  const { text, functions, locate } = await parseFile(path, { sourceType: 'script' })
  const found = functions
    .map((node) => [node, findOriginalPosition(path, ...locate(findFunctionStart(node)))])
    .filter(([, place]) => place && existsSync(place.file))
  const sources = new Map()
  for (const [, { file }] of found) if (!sources.has(file)) sources.set(file, await readSource(file))
  const remote = findRemoteFunctions(sources)
  const hashes = new Set()
  for (const [node, { file, line, column }] of found) {
    if (!remote.get(file).has(`${line},${column}`)) continue
    const own = text.slice(findFunctionStart(node), node.end)
    hashes.add(hashText(isMethod(node) ? toFunctionExpression(own) : own))
  }
  return [...hashes]
}
