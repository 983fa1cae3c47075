/**
 * Parses the code of extensions, and is only loaded together with them. An infinite loop would freeze the page, so each loop gets a
 * counter. The added code does not change line numbers.
 */
import { parser as language } from '@lezer/javascript'

type Place = [at: number, text: string]

/** Quick tests for code that needs no parsing. Parsing everything would slow down the start. */
const LOOP = /\b(?:do|for|while)\b/
const COMMENT = /\/[/*]/

const LOOPS = ['WhileStatement', 'DoStatement', 'ForStatement']
const FUNCTIONS = ['FunctionDeclaration', 'FunctionExpression', 'ArrowFunction', 'MethodDeclaration']

const CLOSE = '/*tavrik*/}'
const ADDED = /\{const tavrik_pass=tavrik_loop\(\d+\);|\{tavrik_pass\(\);|\/\*tavrik\*\/\}/g

/** Each loop gets a number, which identifies the loop when it runs again. */
let count = 0

const insert = (code: string, places: Place[]): string => {
  let end = 0
  const pieces = places
    .toSorted(([a], [b]) => a - b)
    .map(([at, text]) => {
      const piece = code.slice(end, at) + text
      end = at
      return piece
    })
  return pieces.join('') + code.slice(end)
}

const parser = {
  countPasses(code: string): string {
    if (!LOOP.test(code)) return code
    const loops: { places: Place[]; isAsync: boolean }[] = []
    /** The loops enclosing the current node. `undefined` marks the start of a function. */
    const enclosing: ((typeof loops)[number] | undefined)[] = []
    const isFunction = ({ name, node }: { name: string; node: { getChild(name: string): unknown } }): boolean =>
      FUNCTIONS.includes(name) || (name === 'Property' && !!node.getChild('ParamList'))
    language.parse(code).iterate({
      enter(at) {
        const { name, node } = at
        if (LOOPS.includes(name)) {
          let whole = node
          while (whole.parent?.name === 'LabeledStatement') whole = whole.parent
          let body = name === 'DoStatement' ? node.firstChild!.nextSibling! : node.lastChild!
          while (body.name.endsWith('Comment')) body = body.nextSibling!
          const places: Place[] = [
            [whole.from, `{const tavrik_pass=tavrik_loop(${++count});`],
            [body.from, '{tavrik_pass();'],
            [body.to, CLOSE],
            [whole.to, CLOSE],
          ]
          const loop = { places, isAsync: false }
          loops.push(loop)
          enclosing.push(loop)
        } else if (isFunction(at)) enclosing.push(undefined)
        // Loops that await or yield do not block the page.
        else if (name === 'await' || name === 'yield') for (let i = enclosing.length; enclosing[--i];) enclosing[i]!.isAsync = true
      },
      leave(at) {
        if (LOOPS.includes(at.name) || isFunction(at)) enclosing.pop()
      },
    })
    return insert(
      code,
      loops.flatMap(({ places, isAsync }) => (isAsync ? [] : places)),
    )
  },
  /** Removes comments without changing line numbers. */
  withoutComments(code: string): string {
    if (!COMMENT.test(code)) return code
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
/** Returns the original source without the counters, because extensions read, change and store the text of functions. */
Function.prototype.toString = function () {
  return toString.call(this).replace(ADDED, '')
}

window.tavrik_parser ??= parser
declare global {
  interface Window {
    tavrik_parser?: typeof parser
  }
}
