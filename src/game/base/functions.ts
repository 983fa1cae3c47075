/** A function as it may stand behind a key: methods become function expressions. */
export const functionText = (value: Function): string => {
  const text = value.toString()
  if (/^(async\s+)?(function\b|\(|[\w$]+\s*=>)/.test(text)) return text
  return text.startsWith('async ') ? 'async function ' + text.slice(6) : 'function ' + text
}

/** What stands for a function in the list of a build's own: the beginning of its text's SHA-256. */
export const markOf = (hash: Uint8Array): string => btoa(String.fromCharCode(...hash)).slice(0, 22)
