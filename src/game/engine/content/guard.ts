/**
 * The functions of extensions. What one of them throws is reported, with the id of its skill or card; it gives no answer then, and a filter says
 * no. So the others go on: a computer seat judges by the rest, a person chooses among the rest.
 */
import { isParsed } from '../events/steps.ts'

/** Verbs queue what they do: nothing of it has happened where today's JavaScript would have waited for it. */
const awaited = (run: Function): string | undefined =>
  Array.from(run.toString().matchAll(/\bawait\s+[\w$.]+\.([\w$]+)\(/g), ([, verb]) => verb).find((verb) => verb in lib.element.player)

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

const guarded = (run: Function, key: string, culprit: { extension: string; id: string }): Function => {
  const guard = function (this: unknown, ...args: unknown[]): unknown {
    try {
      return run.apply(this, args)
    } catch (error) {
      const isForgotten = error instanceof ReferenceError && PARAMETERS[key]?.split(', ').includes(error.message.split(' ')[0])
      game.reportMistake(error, { ...culprit, hint: isForgotten ? `（${key}要写成function (${PARAMETERS[key]})）` : undefined })
      return /filter/i.test(key) ? false : undefined
    }
  }
  // A body is compiled from its text.
  guard.toString = () => run.toString()
  return guard
}

export const isPlain = (value: unknown): value is Record<string, unknown> => Object.getPrototypeOf(value ?? 0) === Object.prototype

export const guard = (extension: string, id: string, record: Record<string, any>): void => {
  owners.set(record, extension)
  for (const [key, { value, writable }] of Object.entries(Object.getOwnPropertyDescriptors(record))) {
    const verb = typeof value === 'function' && awaited(value)
    if (verb) {
      faulty.add(id)
      game.reportMistake(`await不会等待${verb}：之后的代码要写到下一步（'step 0'、'step 1'…）`, { extension, id })
    }
    if (typeof value === 'function' && writable && !isParsed(value)) record[key] = guarded(value, key, { extension, id })
    else if (isPlain(value) && !owners.has(value) && ![lib, game, ui, get, ai, _status].includes(value as never))
      guard(extension, id, value)
  }
}
