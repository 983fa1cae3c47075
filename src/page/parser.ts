/**
 * What has to understand the code of extensions, not only run it: it comes with them. Loops are given a count of their passes, for one that
 * never ends would freeze the page; what is added stands on the lines that are there.
 */
import { parser as language } from '@lezer/javascript'

type Place = [at: number, text: string]

/** Most functions have nothing that is looked for: reading them would hold up the start. */
const LOOP = /\b(?:do|for|while)\b/
const COMMENT = /\/[/*]/

const LOOPS = ['WhileStatement', 'DoStatement', 'ForStatement']
const FUNCTIONS = ['FunctionDeclaration', 'FunctionExpression', 'ArrowFunction', 'MethodDeclaration']

const CLOSE = '/*tavrik*/}'
const ADDED = /\{const tavrik_pass=tavrik_loop\(\d+\);|\{tavrik_pass\(\);|\/\*tavrik\*\/\}/g

/** Each loop has a number, by which it is known when it comes again. */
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
    const loops: { places: Place[]; waits: boolean }[] = []
    /** What surrounds a node: loops, and nothing where a function begins. */
    const around: ((typeof loops)[number] | undefined)[] = []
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
          const loop = { places, waits: false }
          loops.push(loop)
          around.push(loop)
        } else if (isFunction(at)) around.push(undefined)
        // Whoever waits in between does not hold up the page.
        else if (name === 'await' || name === 'yield') for (let i = around.length; around[--i];) around[i]!.waits = true
      },
      leave(at) {
        if (LOOPS.includes(at.name) || isFunction(at)) around.pop()
      },
    })
    return insert(
      code,
      loops.flatMap(({ places, waits }) => (waits ? [] : places)),
    )
  },
  /** Its lines stay where they are. */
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
/** A function tells what its author wrote: extensions read, change and store such texts as well. */
Function.prototype.toString = function () {
  return toString.call(this).replace(ADDED, '')
}

window.tavrik_parser ??= parser
declare global {
  interface Window {
    tavrik_parser?: typeof parser
  }
}
