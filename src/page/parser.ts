/**
 * Adds a counter to each loop in extensions, because an infinite loop would freeze the page. Line numbers do not change.
 * The page loads this file only if there are extensions.
 */
import { parser as language } from '@lezer/javascript'

type Insertion = [at: number, text: string]

/** Matches code that may contain a loop. All other code is not parsed, because parsing everything would slow down the start. */
const LOOP_KEYWORD = /\b(?:do|for|while)\b/
const COMMENT_START = /\/[/*]/

const LOOP_STATEMENTS = ['WhileStatement', 'DoStatement', 'ForStatement']

const CLOSING_TEXT = '/*tavrik*/}'
const ADDED_CODE = /\{const tavrik_pass=tavrik_loop\(\d+\);|\{tavrik_pass\(\);|\/\*tavrik\*\/\}/g

/** The number of loops that have a counter so far. */
let loopCount = 0

const insertTexts = (code: string, insertions: Insertion[]): string => {
  let end = 0
  const pieces = insertions
    .toSorted(([a], [b]) => a - b)
    .map(([at, text]) => {
      const piece = code.slice(end, at) + text
      end = at
      return piece
    })
  return pieces.join('') + code.slice(end)
}

const parser = {
  /** Returns the start of each loop, the start and end of its body, and the end of the loop. A labelled loop starts at its label. */
  findLoops(code: string): number[] {
    const positions: number[] = []
    language.parse(code).iterate({
      enter({ name, node }) {
        if (!LOOP_STATEMENTS.includes(name)) return
        let whole = node
        while (whole.parent?.name === 'LabeledStatement') whole = whole.parent
        let body = name === 'DoStatement' ? node.firstChild!.nextSibling! : node.lastChild!
        while (body.name.endsWith('Comment')) body = body.nextSibling!
        positions.push(whole.from, body.from, body.to, whole.to)
      },
    })
    return positions
  },
  countPasses(code: string): string {
    if (!LOOP_KEYWORD.test(code)) return code
    const texts = [() => `{const tavrik_pass=tavrik_loop(${++loopCount});`, () => '{tavrik_pass();', () => CLOSING_TEXT, () => CLOSING_TEXT]
    return insertTexts(
      code,
      parser.findLoops(code).map((at, i) => [at, texts[i % texts.length]()]),
    )
  },
  /** Removes comments without changing line numbers. */
  withoutComments(code: string): string {
    if (!COMMENT_START.test(code)) return code
    let [text, end] = ['', 0]
    language.parse(code).iterate({
      enter({ name, from, to }) {
        if (name !== 'LineComment' && name !== 'BlockComment') return
        text += code.slice(end, from) + ' ' + code.slice(from, to).replace(/[^\n]+/g, '')
        end = to
      },
    })
    return text + code.slice(end)
  },
}

const { toString } = Function.prototype
/** Leaves out the code that `countPasses` has added, because extensions read, change and store the source of functions. */
Function.prototype.toString = function () {
  return toString.call(this).replace(ADDED_CODE, '')
}

window.tavrik_parser ??= parser
declare global {
  interface Window {
    tavrik_parser?: typeof parser
  }
}
