/**
 * Catches errors in the functions of extensions, and reports them with the id of the skill or card. The function then returns undefined, or
 * false if it is a filter, and the game continues.
 */
import { functionText, withoutComments } from '../../base/functions.ts'
import { isParsed } from '../events/steps.ts'

/** Methods with a result. */
const QUESTION = /^(?:choose|judge|(?:discard|gain)PlayerCard)/
/** Code that reads the state of a seat. */
const READS_SEAT = /\.(?:(?:count|get|has|is)[A-Z]\w*\(|(?:hp|maxHp)\b)/

/**
 * Returns the name of a method for which the code waits with `await`. These methods only queue an event, so `await` does not wait for it. That is
 * a mistake if the code uses the result, or reads the state of seats afterwards.
 */
const findAwaited = (run: Function): string | undefined => {
  const code = withoutComments(functionText(run))
  return Array.from(code.matchAll(/([=(]\s*)?\bawait\s+[\w$.]+\.([\w$]+)\((?=([^;\n]*))/g)).find(
    ({ 0: call, 1: isUsed, 2: verb, 3: rest, index }) =>
      verb in lib.element.player && (isUsed || QUESTION.test(verb) || READS_SEAT.test(code.slice(index + call.length + rest.length))),
  )?.[2]
}

/** Skills with a mistake that was already reported. It is the cause of their later errors, which are not reported. */
export const brokenSkills = new Set<string>()

const owners = new WeakMap<object, string>()

/** Returns the extension that defines a skill or card. */
export const ownerOf = (id: string): string | undefined => {
  const definition = lib.skill[id] ?? lib.card[id]
  return definition && owners.get(definition)
}

/** Parameters that authors often forget to declare. */
const PARAMETERS: Record<string, string> = {
  filter: 'event, player',
  filterTarget: 'card, player, target',
  filterCard: 'card, player',
}

/** Wraps a function in a proxy, which keeps classes and members of functions usable. */
const createGuard = (run: Function, key: string, source: { extension: string; id: string }): Function =>
  new Proxy(run, {
    apply(_run, self, args) {
      try {
        return Reflect.apply(run, self, args)
      } catch (error) {
        const isForgotten = error instanceof ReferenceError && PARAMETERS[key]?.split(', ').includes(error.message.split(' ')[0])
        game.reportError(error, { ...source, hint: isForgotten ? `（${key}要写成function (${PARAMETERS[key]})）` : undefined })
        return /filter/i.test(key) ? false : undefined
      }
    },
    // Content is compiled from its source text, which a proxy does not have.
    get: (_run, member) => (member === 'toString' ? () => run.toString() : Reflect.get(run, member)),
  })

const isPlain = (value: unknown): value is Record<string, unknown> => Object.getPrototypeOf(value ?? 0) === Object.prototype

/** Returns the fields of an object without calling getters. References to the shared objects are left out. */
const valuesIn = (record: object): [key: string, value: unknown, writable?: boolean][] =>
  Object.entries(Object.getOwnPropertyDescriptors(record))
    .filter(([, { value }]) => ![lib, game, ui, get, ai, _status].includes(value))
    .map(([key, { value, writable }]) => [key, value, writable])

export const functionsIn = (value: unknown, seen = new Set()): Function[] => {
  if (typeof value === 'function') return [value]
  if (seen.has(value) || !(isPlain(value) || Array.isArray(value))) return []
  seen.add(value)
  return valuesIn(value).flatMap(([, member]) => functionsIn(member, seen))
}

export const guard = (extension: string, id: string, record: Record<string, any>): void => {
  owners.set(record, extension)
  for (const [key, value, writable] of valuesIn(record)) {
    const verb = typeof value === 'function' && findAwaited(value)
    if (verb) {
      brokenSkills.add(id)
      game.reportError(`await不会等待${verb}：之后的代码要写到下一步（'step 0'、'step 1'…）`, { extension, id })
    }
    if (typeof value === 'function' && writable && !isParsed(value as TextBody)) record[key] = createGuard(value, key, { extension, id })
    else if (isPlain(value) && !owners.has(value)) guard(extension, id, value)
  }
}
