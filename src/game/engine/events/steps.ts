/** Bodies of events: lists of steps, and texts with 'step N' markers, both made into one callable for the loop. */
import { define } from '../../base/define.ts'
import { compile, functionText, scripts, withoutComments } from '../../base/functions.ts'

declare global {
  /** What a step takes apart: the event, and its fields as they were when the pass began. */
  interface Step {
    event: GameEvent
    step: number
    source: Player
    player: Player
    target: Player
    targets: Player[]
    card: CardLike
    cards: Card[]
    skill: string
    forced: boolean
    num: number
    /** The event that made this one happen. */
    trigger: GameEvent
    /** The answer of the last child that gave one: an older one when the step before asked nobody. */
    result: Result
  }
  type Steps = ((step: Step) => void)[]
  /** An extension's body: a function whose text holds 'step 0', 'step 1', … */
  type TextBody = (...parameters: any[]) => void
  type Content = Steps | TextBody
  type Run = (step: Step) => void
}

const PARAMETERS = [
  'event',
  'step',
  'source',
  'player',
  'target',
  'targets',
  'card',
  'cards',
  'skill',
  'forced',
  'num',
  'trigger',
  'result',
] as const
const SHARED = ['_status', 'lib', 'game', 'ui', 'get', 'ai']
const MAX_STEPS = 99

const runs = new WeakMap<Content, Run>()

/** Whether a body is known as it is: a copy of it would be another. */
export const isParsed = (body: TextBody): boolean => runs.has(body)

const runSteps =
  (steps: Steps): Run =>
  (record) => {
    const { event, step } = record
    if (event.step >= steps.length) return event.finish()
    steps[step](record)
    // After the last one there is nothing to come back for, unless it has queued something or waits.
    if (event.step + 1 >= steps.length && !event.next.length && !_status.paused) event.finish()
  }

/** A marker stands alone: a statement that is only a text. Formatters put it in brackets. */
const MARKER = /(^|[;{}\n]|\*\/)([^\S\n]*)\(?(['"])step (\d\d?)\3\)?(?=\s*?(?:[;}\n]|\/[/*]|$));?/g

/** What authors mean by one, also where it is none. */
const MEANT = /(^|[;{}\n]|\*\/)\s*\(?(['"`])\s*step\s*(\d+)\s*\2\)?(?=\s*?(?:[;}\n]|\/[/*]|$))/gi

/** Turns the markers of a body into a dispatch on the step's number. A block of its own lets a body name its variables like its parameters. */
const dispatch = (written: string): string => {
  const code = withoutComments(written)
  const marked = new Set([...code.matchAll(MARKER)].map((marker) => Number(marker[4])))
  let count = marked.has(0) ? 1 : 0
  while (count && count < MAX_STEPS && marked.has(count)) count++
  // A marker after a gap stays an inert statement.
  const steps = code.replace(MARKER, (marker, before, space, _quote, number) => {
    if (Number(number) >= count) return marker
    return (
      before + space + (Number(number) ? `break;case ${number}:` : `if(event.step===${count}){event.finish();return;}switch(step){case 0:`)
    )
  })
  return count ? `{${steps}\n}}` : `if(event.step===1){event.finish();return;}{${code}\n}`
}

/** Where the parameters of a function end, which may hold brackets of their own. */
const endOfParameters = (text: string): number => {
  let depth = 0
  for (let i = 0; i < text.length; i++) {
    if ('([{'.includes(text[i])) depth++
    else if (')]}'.includes(text[i]) && !--depth) return i + 1
  }
  return 0
}

/** The parts of a function's text: the statements, or what an arrow points to, and all before them. */
const parts = (text: string): [head: string, code: string] => {
  const [lone = ''] = /^(async\s+)?[\p{L}\w$]+(?=\s*=>)/u.exec(text) ?? []
  const end = lone.length || endOfParameters(text)
  const begin = end + /^\s*(=>\s*)?\{?/.exec(text.slice(end))![0].length
  const head = text.slice(0, begin)
  return head.endsWith('{') ? [head, text.slice(begin, text.lastIndexOf('}'))] : [head + '{', text.slice(begin)]
}

/** The code of each step, without comments. */
export const stepsOf = (content: Content): string[] => {
  const code = (run: Function): string => withoutComments(parts(functionText(run))[1])
  return Array.isArray(content) ? content.map(code) : code(content).split(/(?:'step [1-9]\d*'|"step [1-9]\d*")/)
}

/** Whether a body's markers do not part it as its author means: each stands at the top of it, and they count from 0. */
export const isMisstepped = (body: TextBody): boolean => {
  const text = functionText(body)
  const code = withoutComments(parts(text)[1])
  const numbers = Array.from(code.matchAll(MARKER), (marker) => Number(marker[4])).toSorted((a, b) => a - b)
  if (numbers.some((number, place) => number !== place) || Array.from(code.matchAll(MEANT)).length !== numbers.length) return true
  if (!numbers.length) return false
  try {
    compile([], dispatch(code), 'content', text.startsWith('async') ? 'async function' : 'function')
    return false
  } catch {
    return true
  }
}

/** The script of an extension in which a function was written, and the lines before its statements. */
const origin = (body: TextBody, code: string): [source: string, above: string] => {
  const text = body.toString()
  for (const [source, script] of scripts) {
    const place = script.indexOf(text)
    if (place >= 0) return [source, script.slice(0, place + text.indexOf(code)).replace(/[^\n]+/g, '')]
  }
  return ['content', '']
}

/** An asynchronous step holds the game up until it has ended. */
const awaitStep = (event: GameEvent, step: Promise<void>): void => {
  game.pause()
  void step.catch((error) => game.handleStepError(event, error)).then(() => game.resume())
}

const runText = (body: TextBody): Run => {
  const text = functionText(body)
  const [, code] = parts(text)
  const [source, above] = origin(body, code)
  // A content script's own names are out of reach: a body reads its parameters, the six objects and the page's globals.
  const call = compile([...PARAMETERS, ...SHARED], above + dispatch(code), source, text.startsWith('async') ? 'async function' : 'function')
  return (record) => {
    const running = call(...PARAMETERS.map((name) => record[name]), _status, lib, game, ui, get, ai)
    if (running instanceof Promise) awaitStep(record.event, running)
  }
}

const init = {
  parse(content: Content): Run {
    let run = runs.get(content)
    if (!run) {
      if (typeof content !== 'function' && !Array.isArray(content)) throw new TypeError('content应写成function () { }')
      run = Array.isArray(content) ? runSteps(content) : runText(content)
      runs.set(content, run)
      runs.set(run as Content, run)
    }
    return run
  },
  /** The source text of a text body as it runs: a function expression in parentheses. */
  parsex(content: TextBody): string {
    const [head, code] = parts(functionText(content))
    return `(${head}${dispatch(code)}})`
  },
}
define(lib.init, init)

declare global {
  interface Init extends Of<typeof init> {}
}
