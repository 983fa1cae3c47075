// Maps positions in built scripts to the source files.
import { readFileSync, statSync } from 'node:fs'
import { SourceMap } from 'node:module'
import { dirname, relative, resolve } from 'node:path'

const sourceMaps = new Map()
const readSourceMap = (script) => {
  const { mtimeMs } = statSync(`${script}.map`)
  if (sourceMaps.get(script)?.mtimeMs !== mtimeMs)
    sourceMaps.set(script, { mtimeMs, map: new SourceMap(JSON.parse(readFileSync(`${script}.map`, 'utf8'))) })
  return sourceMaps.get(script).map
}

/** Returns the source file, line and column for a position in a built script. Lines and columns begin at 1. */
export const findOriginalPosition = (script, line, column) => {
  const { originalSource, originalLine, originalColumn } = readSourceMap(script).findEntry(line - 1, column - 1)
  if (originalSource) return { file: resolve(dirname(script), originalSource), line: originalLine + 1, column: originalColumn + 1 }
}

/** Replaces positions in built scripts with positions in the source files. */
export const mapStack = (stack, dist) =>
  stack.replace(
    /(?:file|https?):\/\/\S*?\/((?:game|card|character|mode|extension|play)\/[^\s:?]+\.js)(?:\?[^\s:]*)?:(\d+):(\d+)/g,
    (place, script, line, column) => {
      const source = findOriginalPosition(resolve(dist, script), Number(line), Number(column))
      return source ? `${relative('.', source.file)}:${source.line}:${source.column}` : place
    },
  )
