import { toArray } from '../seats/hooks.ts'

/**
 * Removes references that lead from a skill back to itself, because following them would never end. `path` contains the skills that
 * lead to the skill `id`.
 */
export const cutCycles = (key: 'group' | 'inherit', id: string, path: string[] = []): void => {
  const info: Pick<Skill, typeof key> | undefined = lib.skill[id]
  if (!info?.[key]) return
  const references = toArray(info[key])
  const validReferences = references.filter((other) => other !== id && !path.includes(other))
  if (validReferences.length < references.length) {
    if (key === 'group') info.group = validReferences
    else delete info.inherit
    // A skill that refers directly to itself is harmless, and is not reported.
    const [first] = references.filter((other) => path.includes(other))
    if (first) game.reportError(`${key}中的“${first}”又指向这个技能，已忽略`, { id })
  }
  for (const other of validReferences) cutCycles(key, other, [...path, id])
}
