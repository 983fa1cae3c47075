/** Returns the source of a function as an expression. Methods become function expressions. */
export const functionText = (value: Function): string => {
  const text = value.toString()
  if (/^(async\b\s*)?(function\b|\(|[\p{L}\w$]+\s*=>)/u.test(text)) return text
  return text.startsWith('async ') ? 'async function ' + text.slice(6) : 'function ' + text
}

/** Removes comments from code, but keeps its line numbers. */
export const withoutComments = (code: string): string => window.tavrik_parser?.withoutComments(code) ?? code

/** Returns a SHA-256 hash as a short text. */
export const encodeHash = (hash: Uint8Array): string => btoa(String.fromCharCode(...hash)).slice(0, 22)

/** Returns the path of an extension's script, as it appears in stack traces. */
export const extensionScriptPath = (extension: string): string => `extension/${encodeURIComponent(extension)}/extension.js`

/** Source code of extensions by path, to find the line numbers of functions that are compiled separately. */
export const extensionSources = new Map<string, string>()

/** Compiles a function. Unlike with `new Function`, the line numbers of errors match `code`. */
export const compileFunction = (
  parameters: readonly string[],
  code: string,
  source: string,
  kind = 'function',
): ((...args: any[]) => any) => {
  const text = `(${kind} (${parameters.join()}) {${code}\n})`
  // oxlint-disable-next-line no-eval
  const evaluateExpression = (expression: string): ((...args: any[]) => any) => (0, eval)(`${expression}\n//# sourceURL=${source}`)
  try {
    // `countPasses()` adds code that stops endless loops.
    return evaluateExpression(window.tavrik_parser?.countPasses(text) ?? text)
  } catch {
    // Without the added code, the same error is thrown at its real position.
    return evaluateExpression(text)
  }
}

/** Returns where an error occurred, if it was in the script of an extension. */
export const findErrorLocation = (error: unknown): { extension: string; line: number } | undefined => {
  const [, name, line] = /extension\/([^/\s]+)\/extension\.js:(\d+)/.exec((error as Error | undefined)?.stack ?? '') ?? []
  return line ? { extension: decodeURIComponent(name), line: Number(line) } : undefined
}
