/** Counts how often skills and cards have an effect in the next game. */
import { callAfter } from './invariants.ts'

export const countEffects = (ids: string[]): Record<string, number> => {
  const counts = Object.fromEntries(ids.map((id) => [id, 0]))
  const countEffect = (name: unknown): void => {
    const id = typeof name === 'string' ? name.replace(/_backup$/, '') : ''
    if (Object.hasOwn(counts, id)) counts[id]++
  }

  /** Counts how often skills change a rule with `mod`. Call this after the mode has started: only then are the skills complete. */
  const countRuleChanges = (): void => {
    for (const id of ids) {
      const skill = lib.skill[id]
      if (!skill?.mod) continue
      // Copy `mod`, because skills that inherit from this skill share it.
      skill.mod = { ...skill.mod }
      for (const hook of Object.keys(skill.mod))
        callAfter(skill.mod, hook, (answer, ...args) => answer != null && answer !== args.at(-1) && countEffect(id))
    }
  }

  let started = false
  callAfter(game, 'createEvent', (_, name) => {
    countEffect(name)
    if (started || name !== 'phasing') return
    started = true
    countRuleChanges()
  })
  const { player } = lib.element
  callAfter(player, 'logSkill', (_, skill) => countEffect(skill))
  for (const verb of ['useCard', 'respond'])
    callAfter(player, verb, (event?: GameEvent) => [event?.skill, (event?.card ?? event?.cards?.[0])?.name].forEach(countEffect))
  // Skills that can neither trigger nor be used, such as groups of other skills, are counted when a seat gets them.
  callAfter(player, 'addSkillTrigger', (_, id) => {
    const { trigger, enable, mod } = lib.skill[id] ?? {}
    if (!trigger && !enable && !mod) countEffect(id)
  })
  return counts
}
