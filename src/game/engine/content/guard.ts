/** Catches errors in the functions of extensions, and reports them with the id of the skill or card. The game then continues. */
import { isCompiledContent } from '../events/steps.ts'

/** Skills with an error that was already reported. Later errors in these skills have the same cause, and are not reported. */
export const brokenSkills = new Set<string>()

const extensionsByDefinition = new WeakMap<object, string>()

/** Returns the extension that defines a skill or card. */
export const findExtension = (id: string): string | undefined => {
  const definition = lib.skill[id] ?? lib.card[id]
  return definition && extensionsByDefinition.get(definition)
}

/** Parameters that authors often forget to declare. */
const EXPECTED_PARAMETERS: Record<string, string> = {
  filter: 'event, player',
  filterTarget: 'card, player, target',
  filterCard: 'card, player',
}

/** Wraps a function so that its errors are reported. Uses a proxy, so that classes and functions with members keep working. */
const createGuard = (run: Function, key: string, source: { extension: string; id: string }): Function =>
  new Proxy(run, {
    apply(_run, self, args) {
      try {
        return Reflect.apply(run, self, args)
      } catch (error) {
        const isForgotten = error instanceof ReferenceError && EXPECTED_PARAMETERS[key]?.split(', ').includes(error.message.split(' ')[0])
        game.reportError(error, { ...source, hint: isForgotten ? `（${key}要写成function (${EXPECTED_PARAMETERS[key]})）` : undefined })
        return /filter/i.test(key) ? false : undefined
      }
    },
    // Content is compiled from its source text, which a proxy does not have.
    get: (_run, member) => (member === 'toString' ? () => run.toString() : Reflect.get(run, member)),
  })

const isPlainObject = (value: unknown): value is Record<string, unknown> => Object.getPrototypeOf(value ?? 0) === Object.prototype

/**
 * Returns the fields of an object, except for references to `lib`, `game` and the other shared objects. The value of getters is undefined,
 * because they are not called.
 */
export const getFields = (record: object): [key: string, value: unknown, writable?: boolean][] =>
  Object.entries(Object.getOwnPropertyDescriptors(record))
    .filter(([, { value }]) => ![lib, game, ui, get, ai, _status].includes(value))
    .map(([key, { value, writable }]) => [key, value, writable])

export const findFunctions = (value: unknown, seen = new Set()): Function[] => {
  if (typeof value === 'function') return [value]
  if (seen.has(value) || !(isPlainObject(value) || Array.isArray(value))) return []
  seen.add(value)
  return getFields(value).flatMap(([, member]) => findFunctions(member, seen))
}

/** Wraps all functions in the definition of a skill or card, so that their errors are caught. */
export const guardFunctions = (extension: string, id: string, record: Record<string, any>): void => {
  extensionsByDefinition.set(record, extension)
  for (const [key, value, writable] of getFields(record)) {
    if (typeof value === 'function' && writable && !isCompiledContent(value as TextBody))
      record[key] = createGuard(value, key, { extension, id })
    else if (isPlainObject(value) && !extensionsByDefinition.has(value)) guardFunctions(extension, id, value)
  }
}
