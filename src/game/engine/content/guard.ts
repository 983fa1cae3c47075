/**
 * The functions of extensions. What one of them throws is reported, with the id of its skill or card; it gives no answer then, and a filter says
 * no. So the others go on: a computer seat judges by the rest, a person chooses among the rest.
 */
import { functionText, withoutComments } from '../../base/functions.ts'
import { isParsed } from '../events/steps.ts'

const QUESTION = /^(?:choose|judge|(?:discard|gain)PlayerCard)/
/** What has to do with seats as they are. */
const LOOK = /\.(?:(?:count|get|has|is)[A-Z]\w*\(|(?:hp|maxHp)\b)/

/**
 * Verbs queue what they do: nothing of it has happened where today's JavaScript would have waited for it. That is wrong where an answer is wanted,
 * or where the code goes on to look at the table.
 */
const awaited = (run: Function): string | undefined => {
  const code = withoutComments(functionText(run))
  return Array.from(code.matchAll(/([=(]\s*)?\bawait\s+[\w$.]+\.([\w$]+)\((?=([^;\n]*))/g)).find(
    ({ 0: call, 1: isUsed, 2: verb, 3: rest, index }) =>
      verb in lib.element.player && (isUsed || QUESTION.test(verb) || LOOK.test(code.slice(index + call.length + rest.length))),
  )?.[2]
}

/** Skills whose code was reported as it came: what breaks in it later is the same mistake. */
export const faulty = new Set<string>()

const owners = new WeakMap<object, string>()

/** The extension that defines a skill or card, if one does. */
export const ownerOf = (id: string): string | undefined => {
  const definition = lib.skill[id] ?? lib.card[id]
  return definition && owners.get(definition)
}

/** What the functions are given, where authors forget to write it down. */
const PARAMETERS: Record<string, string> = {
  filter: 'event, player',
  filterTarget: 'card, player, target',
  filterCard: 'card, player',
}

/** It stays what it is: a class can still be built, and a function has its own members. */
const guarded = (run: Function, key: string, culprit: { extension: string; id: string }): Function =>
  new Proxy(run, {
    apply(_run, self, args) {
      try {
        return Reflect.apply(run, self, args)
      } catch (error) {
        const isForgotten = error instanceof ReferenceError && PARAMETERS[key]?.split(', ').includes(error.message.split(' ')[0])
        game.reportError(error, { ...culprit, hint: isForgotten ? `（${key}要写成function (${PARAMETERS[key]})）` : undefined })
        return /filter/i.test(key) ? false : undefined
      }
    },
    // A body is compiled from its text, which a proxy does not tell.
    get: (_run, member) => (member === 'toString' ? () => run.toString() : Reflect.get(run, member)),
  })

const isPlain = (value: unknown): value is Record<string, unknown> => Object.getPrototypeOf(value ?? 0) === Object.prototype

/** What a definition holds, without asking what it works out, and without what is only mentioned in it. */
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
    const verb = typeof value === 'function' && awaited(value)
    if (verb) {
      faulty.add(id)
      game.reportError(`await不会等待${verb}：之后的代码要写到下一步（'step 0'、'step 1'…）`, { extension, id })
    }
    if (typeof value === 'function' && writable && !isParsed(value as TextBody)) record[key] = guarded(value, key, { extension, id })
    else if (isPlain(value) && !owners.has(value)) guard(extension, id, value)
  }
}
