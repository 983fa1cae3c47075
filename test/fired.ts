/** Counts how often skills and cards have an effect in the next game. */
import { after } from './invariants.ts'

export const countFired = (ids: string[]): Record<string, number> => {
  const fired = Object.fromEntries(ids.map((id) => [id, 0]))
  const count = (name: unknown): void => {
    const id = typeof name === 'string' ? name.replace(/_backup$/, '') : ''
    if (Object.hasOwn(fired, id)) fired[id]++
  }

  /** Counts when skills change a rule with `mod`. Must run after the mode has started, because definitions are incomplete before. */
  const watchDefinitions = (): void => {
    for (const id of ids) {
      const skill = lib.skill[id]
      if (!skill?.mod) continue
      // Copy `mod`, because skills that inherit from this skill share it.
      skill.mod = { ...skill.mod }
      for (const hook of Object.keys(skill.mod))
        after(skill.mod, hook, (answer, ...args) => answer != null && answer !== args.at(-1) && count(id))
    }
  }

  let started = false
  after(game, 'createEvent', (_, name) => {
    count(name)
    if (started || name !== 'phasing') return
    started = true
    watchDefinitions()
  })
  const { player } = lib.element
  after(player, 'logSkill', (_, skill) => count(skill))
  for (const verb of ['useCard', 'respond'])
    after(player, verb, (event?: GameEvent) => [event?.skill, (event?.card ?? event?.cards?.[0])?.name].forEach(count))
  // Skills that can neither trigger nor be used, such as groups of other skills, are counted when a seat gets them.
  after(player, 'addSkillTrigger', (_, id) => {
    const { trigger, enable, mod } = lib.skill[id] ?? {}
    if (!trigger && !enable && !mod) count(id)
  })
  return fired
}
