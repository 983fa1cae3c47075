/** A function as it may stand behind a key: methods become function expressions. */
export const functionText = (value: Function): string => {
  const text = value.toString()
  if (/^(async\s+)?(function\b|\(|[\w$]+\s*=>)/.test(text)) return text
  return text.startsWith('async ') ? 'async function ' + text.slice(6) : 'function ' + text
}
