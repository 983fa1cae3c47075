/** Bodies of events: lists of steps, and texts with 'step N' markers, both made into one callable for the loop. */
import { define } from '../../base/define.ts'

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
const MOST_STEPS = 99

const runs = new WeakMap<Content, Run>()

const runSteps =
  (steps: Steps): Run =>
  (record) => {
    const { event, step } = record
    if (event.step >= steps.length) return event.finish()
    steps[step](record)
    // After the last one there is nothing to come back for, unless it has queued something or waits.
    if (event.step + 1 >= steps.length && !event.next.length && !_status.paused) event.finish()
  }

/** Turns the markers of a body into a dispatch on the step's number. */
const dispatch = (code: string): string => {
  if (!code.includes('step 0')) return `if(event.step===1){event.finish();return;}${code}`
  let count = 1
  while (count < MOST_STEPS && code.includes('step ' + count)) count++
  // A marker after a gap stays an inert statement.
  const marked = code
    .replace(/(['"])step 0\1;?/, `if(event.step===${count}){event.finish();return;}switch(step){case 0:`)
    .replace(/(['"])step ([1-9]\d?)\1;?/g, (marker, _quote, number) => (Number(number) < count ? `break;case ${number}:` : marker))
  return marked + '\n}'
}

const runText = (body: TextBody): Run => {
  const text = body.toString()
  const code = dispatch(text.slice(text.indexOf('{') + 1, text.lastIndexOf('}')))
  // A content script's own names are out of reach: a body reads its parameters, the six objects and the page's globals.
  const call = new Function(...PARAMETERS, ...SHARED, code)
  return (record) => call(...PARAMETERS.map((name) => record[name]), _status, lib, game, ui, get, ai)
}

const init = {
  parse(content: Content): Run {
    let run = runs.get(content)
    if (!run) runs.set(content, (run = Array.isArray(content) ? runSteps(content) : runText(content)))
    return run
  },
  /** The source text of a text body as it runs: a function expression in parentheses. */
  parsex(content: TextBody): string {
    const text = content.toString()
    const begin = text.indexOf('{') + 1
    return `(${text.slice(0, begin)}${dispatch(text.slice(begin, text.lastIndexOf('}')))}})`
  },
}
define(lib.init, init)

type Inits = typeof init
declare global {
  interface Init extends Inits {}
}
