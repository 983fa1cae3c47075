/** A function as it may stand behind a key: methods become function expressions. */
export const functionText = (value: Function): string => {
  const text = value.toString()
  if (/^(async\s+)?(function\b|\(|[\w$]+\s*=>)/.test(text)) return text
  return text.startsWith('async ') ? 'async function ' + text.slice(6) : 'function ' + text
}

/** Its lines stay where they are. */
export const withoutComments = (code: string): string => window.tavrik_parser?.withoutComments(code) ?? code

/** What stands for a function in the list of a build's own: the beginning of its text's SHA-256. */
export const functionHash = (hash: Uint8Array): string => btoa(String.fromCharCode(...hash)).slice(0, 22)

/** Where the script of an extension lies. Stored code runs under this address too, so that an error tells its place in the same way. */
export const extensionScriptPath = (extension: string): string => `extension/${encodeURIComponent(extension)}/extension.js`

/** The texts of extensions' scripts, by their addresses: bodies are compiled apart, and their lines are looked up here. */
export const scripts = new Map<string, string>()

/**
 * Makes a function from a text. The lines of errors in it are those of the text, which `new Function` would move. Where the parser is there, no
 * loop in it goes on for ever.
 */
export const compile = (parameters: readonly string[], code: string, source: string, kind = 'function'): ((...args: any[]) => any) => {
  const text = `(${kind} (${parameters.join()}) {${code}\n})`
  // oxlint-disable-next-line no-eval
  const make = (made: string): ((...args: any[]) => any) => (0, eval)(`${made}\n//# sourceURL=${source}`)
  try {
    return make(window.tavrik_parser?.countPasses(text) ?? text)
  } catch {
    // What is wrong is told of the code as it was written.
    return make(text)
  }
}

/** The line of an extension's script in which an error arose, if it was in one. */
export const errorLocation = (error: unknown): { extension: string; line: number } | undefined => {
  const [, name, line] = /extension\/([^/\s]+)\/extension\.js:(\d+)/.exec((error as Error | undefined)?.stack ?? '') ?? []
  return line ? { extension: decodeURIComponent(name), line: Number(line) } : undefined
}
