/** Finds misspelt fields in the skills and cards of extensions. */
import { extensionScriptPath, scripts } from '../../base/functions.ts'
import { ownerOf } from './guard.ts'

/** Shorter names are too similar to each other. */
const MIN_LENGTH = 6

const known = new WeakMap<object, Set<string>>()

/** Returns the fields that the game's own skills or cards have. */
const knownFields = (table: Record<string, object>): Set<string> => {
  if (!known.has(table)) {
    const ids = Object.keys(table).filter((id) => !ownerOf(id))
    known.set(table, new Set(ids.flatMap((id) => Object.keys(table[id]))))
  }
  return known.get(table)!
}

/** Whether two names differ by one letter, by two letters in the wrong order, or by the case of letters. */
const isSimilar = (...names: [string, string]): boolean => {
  const [a, b] = names.map((name) => name.toLowerCase())
  if (a === b) return true
  let start = 0
  while (a[start] === b[start]) start++
  let end = 0
  while (end < Math.min(a.length, b.length) - start && a.at(-1 - end) === b.at(-1 - end)) end++
  const [x, y] = [a, b].map((name) => name.slice(start, name.length - end))
  return (x.length < 2 && y.length < 2) || (x.length === 2 && x === y[1] + y[0])
}

/** Whether an extension uses a field that it has invented. */
const isRead = (field: string): boolean => {
  const use = new RegExp(`\\.${field}\\b|\\b${field}\\b(?!['"]?\\s*[:(])`)
  return Array.from(scripts.values()).some((script) => use.test(script))
}

/** Returns a message about a misspelt field, if the definition lacks the correct one. */
export const findTypo = (definition: object, table: Record<string, object>, extension: string): string | undefined => {
  if (!scripts.has(extensionScriptPath(extension))) return undefined
  const fields = knownFields(table)
  for (const field of Object.keys(definition)) {
    if (fields.has(field) || !/^[a-z]+$/i.test(field)) continue
    const correct = [...fields].find((name) => name.length >= MIN_LENGTH && !(name in definition) && isSimilar(field, name))
    if (correct && !isRead(field)) return `“${field}”应写成${correct}`
  }
}
