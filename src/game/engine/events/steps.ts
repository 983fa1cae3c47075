/** Compiles the content of events for the event loop: arrays of steps, and functions with `'step 0'` markers. */
import { define } from '../../base/define.ts'
import { compileFunction, functionText, extensionSources, withoutComments } from '../../base/functions.ts'

declare global {
  /** The argument of a step: the event, and copies of its fields. To change a field for later steps, set it on `event`. */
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
    /** The event that triggered this event. */
    trigger: GameEvent
    /** The latest result of a child event. It can come from an earlier step. */
    result: Result
  }
  type Steps = ((step: Step) => void)[]
  /** Content in one function, with the markers 'step 0', 'step 1', … between its steps. */
  type TextBody = (...parameters: any[]) => void
  type Content = Steps | TextBody
  type StepRunner = (step: Step) => void
}

const STEP_PARAMETERS = [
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
const SHARED_OBJECTS = ['_status', 'lib', 'game', 'ui', 'get', 'ai']
const MAX_STEPS = 99

const compiledContents = new WeakMap<Content, StepRunner>()

/** Whether content has been compiled. Such content must not be wrapped or copied, because the cache would not recognise it. */
export const isCompiledContent = (body: TextBody): boolean => compiledContents.has(body)

/** If a step has returned a promise, pauses the game until the promise is settled. Extensions can thus have asynchronous steps. */
const awaitStep = (event: GameEvent, step: unknown): void => {
  if (!(step instanceof Promise)) return
  event.awaited = step
  game.pause()
  void step
    .catch((error) => game.handleStepError(event, error))
    .then(() => {
      // The player or the step itself may have resumed the game already.
      if (_status.event === event && event.awaited === step) game.resume()
    })
}

const runSteps =
  (steps: Steps): StepRunner =>
  (record) => {
    const { event, step } = record
    if (event.step >= steps.length) return event.finish()
    awaitStep(event, steps[step](record))
    // Finishes the event directly after its last step, to save a pass of the event loop. Queued events and pauses must end first.
    if (event.step + 1 >= steps.length && !event.next.length && !_status.paused) event.finish()
  }

/** A marker is a statement that consists of a string only. Formatters put it in parentheses. */
const STEP_MARKER = /(^|[;{}\n]|\*\/)([^\S\n]*)\(?(['"])step (\d\d?)\3\)?(?=\s*?(?:[;}\n]|\/[/*]|$));?/g

/** Like `STEP_MARKER`, but also matches markers with small mistakes. */
const LOOSE_STEP_MARKER = /(^|[;{}\n]|\*\/)\s*\(?(['"`])\s*step\s*(\d+)\s*\2\)?(?=\s*?(?:[;}\n]|\/[/*]|$))/gi

/** Turns the markers into a `switch` on the step number. */
const compileStepMarkers = (written: string): string => {
  const codeWithMarkers = withoutComments(written)
  const markedSteps = new Set([...codeWithMarkers.matchAll(STEP_MARKER)].map((marker) => Number(marker[4])))
  let count = markedSteps.has(0) ? 1 : 0
  while (count && count < MAX_STEPS && markedSteps.has(count)) count++
  // Markers after a gap in the numbers have no effect.
  const steps = codeWithMarkers.replace(STEP_MARKER, (marker, before, space, _quote, number) => {
    if (Number(number) >= count) return marker
    return (
      before + space + (Number(number) ? `break;case ${number}:` : `if(event.step===${count}){event.finish();return;}switch(step){case 0:`)
    )
  })
  // The outer braces allow variables with the same names as parameters.
  return count ? `{${steps}\n}}` : `if(event.step===1){event.finish();return;}{${codeWithMarkers}\n}`
}

/** Returns the index at which the parameters of a function end. */
const findEndOfParameters = (text: string): number => {
  let depth = 0
  for (let i = 0; i < text.length; i++) {
    if ('([{'.includes(text[i])) depth++
    else if (')]}'.includes(text[i]) && !--depth) return i + 1
  }
  return 0
}

/** Splits the text of a function into its head and its body. */
const splitFunction = (text: string): [head: string, code: string] => {
  const [lone = ''] = /^(async\s+)?[\p{L}\w$]+(?=\s*=>)/u.exec(text) ?? []
  const end = lone.length || findEndOfParameters(text)
  const begin = end + /^\s*(=>\s*)?\{?/.exec(text.slice(end))![0].length
  const head = text.slice(0, begin)
  return head.endsWith('{') ? [head, text.slice(begin, text.lastIndexOf('}'))] : [head + '{', text.slice(begin)]
}

/** Returns the code of each step, without comments. */
export const getStepCode = (content: Content): string[] => {
  const getCodeOfFunction = (run: Function): string => withoutComments(splitFunction(functionText(run))[1])
  return Array.isArray(content) ? content.map(getCodeOfFunction) : getCodeOfFunction(content).split(/(?:'step [1-9]\d*'|"step [1-9]\d*")/)
}

/** Whether the markers are wrong: they must be at the top level of the function, and count from 0 without gaps. */
export const hasInvalidSteps = (body: TextBody): boolean => {
  const text = functionText(body)
  const code = withoutComments(splitFunction(text)[1])
  const numbers = Array.from(code.matchAll(STEP_MARKER), (marker) => Number(marker[4])).toSorted((a, b) => a - b)
  if (numbers.some((number, index) => number !== index) || Array.from(code.matchAll(LOOSE_STEP_MARKER)).length !== numbers.length)
    return true
  if (!numbers.length) return false
  try {
    compileFunction([], compileStepMarkers(code), 'content', text.startsWith('async') ? 'async function' : 'function')
    return false
  } catch {
    return true
  }
}

/** Finds the extension script that contains a function. `above` consists of the line breaks before the code: they keep line numbers right. */
const findScriptPosition = (body: TextBody, code: string): [source: string, above: string] => {
  const text = body.toString()
  for (const [source, script] of extensionSources) {
    const place = script.indexOf(text)
    if (place >= 0) return [source, script.slice(0, place + text.indexOf(code)).replace(/[^\n]+/g, '')]
  }
  return ['content', '']
}

const compileTextBody = (body: TextBody): StepRunner => {
  const text = functionText(body)
  const [, code] = splitFunction(text)
  const [source, above] = findScriptPosition(body, code)
  // The compiled code only knows these parameters and globals, not the variables of its script.
  const call = compileFunction(
    [...STEP_PARAMETERS, ...SHARED_OBJECTS],
    above + compileStepMarkers(code),
    source,
    text.startsWith('async') ? 'async function' : 'function',
  )
  return (record) => {
    awaitStep(record.event, call(...STEP_PARAMETERS.map((name) => record[name]), _status, lib, game, ui, get, ai))
  }
}

const initMethods = {
  parse(content: Content): StepRunner {
    let run = compiledContents.get(content)
    if (!run) {
      if (typeof content !== 'function' && !Array.isArray(content)) throw new TypeError('content应写成function () { }')
      run = Array.isArray(content) ? runSteps(content) : compileTextBody(content)
      compiledContents.set(content, run)
      compiledContents.set(run as Content, run)
    }
    return run
  },
  /** Returns the compiled code of a function with markers, as an expression in parentheses. */
  parsex(content: TextBody): string {
    const [head, code] = splitFunction(functionText(content))
    return `(${head}${compileStepMarkers(code)}})`
  },
}
define(lib.init, initMethods)

declare global {
  interface Init extends Of<typeof initMethods> {}
}
