/** Finds misspelt fields in the skills and cards of extensions. */
import { extensionScriptPath, extensionSources } from '../../base/functions.ts'
import { findExtension } from './guard.ts'

/** Shorter field names are never suggested, because too many names are similar to them. */
const MIN_SUGGESTION_LENGTH = 6

const fieldCache = new WeakMap<object, Set<string>>()

/** Returns the fields that the game's own skills or cards have. */
const listKnownFields = (table: Record<string, object>): Set<string> => {
  if (!fieldCache.has(table)) {
    const ids = Object.keys(table).filter((id) => !findExtension(id))
    fieldCache.set(table, new Set(ids.flatMap((id) => Object.keys(table[id]))))
  }
  return fieldCache.get(table)!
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

/** Whether an extension uses this field in its code. If so, the field is not a typo. */
const isFieldUsed = (field: string): boolean => {
  const use = new RegExp(`\\.${field}\\b|\\b${field}\\b(?!['"]?\\s*[:(])`)
  return Array.from(extensionSources.values()).some((script) => use.test(script))
}

/** Returns a message if a field of the definition is misspelt. */
export const findTypo = (definition: object, table: Record<string, object>, extension: string): string | undefined => {
  if (!extensionSources.has(extensionScriptPath(extension))) return undefined
  const fields = listKnownFields(table)
  for (const field of Object.keys(definition)) {
    if (fields.has(field) || !/^[a-z]+$/i.test(field)) continue
    const suggestion = [...fields].find((name) => name.length >= MIN_SUGGESTION_LENGTH && !(name in definition) && isSimilar(field, name))
    if (suggestion && !isFieldUsed(field)) return `“${field}”应写成${suggestion}`
  }
}
