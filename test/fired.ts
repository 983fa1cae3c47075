/** Counts how often skills and cards do something in the next game: react, are used, make a card, or bend a rule. */
import { after } from './invariants.ts'

export const countFired = (ids: string[]): Record<string, number> => {
  const fired = Object.fromEntries(ids.map((id) => [id, 0]))
  const note = (name: unknown): void => {
    const id = typeof name === 'string' ? name.replace(/_backup$/, '') : ''
    if (Object.hasOwn(fired, id)) fired[id]++
  }

  /** Definitions are complete only when the mode has begun. */
  const watchDefinitions = (): void => {
    for (const id of ids) {
      const skill = lib.skill[id]
      if (!skill?.mod) continue
      // Heirs share the record.
      skill.mod = { ...skill.mod }
      for (const hook of Object.keys(skill.mod))
        after(skill.mod, hook, (answer, ...args) => answer != null && answer !== args.at(-1) && note(id))
    }
  }

  let begun = false
  after(game, 'createEvent', (_, name) => {
    note(name)
    if (begun || name !== 'phasing') return
    begun = true
    watchDefinitions()
  })
  const { player } = lib.element
  after(player, 'logSkill', (_, skill) => note(skill))
  for (const verb of ['useCard', 'respond'])
    after(player, verb, (event?: GameEvent) => [event?.skill, (event?.card ?? event?.cards?.[0])?.name].forEach(note))
  // What only marks a seat, or gathers other skills, has done all it can when it is held.
  after(player, 'addSkillTrigger', (_, id) => {
    const { trigger, enable, mod } = lib.skill[id] ?? {}
    if (!trigger && !enable && !mod) note(id)
  })
  return fired
}
