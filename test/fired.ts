/** Counts how often skills do something: react, are used, make a card, or bend a rule. */
export const countSkills = (): Record<string, number> => {
  const fired: Record<string, number> = {}
  const note = (skill?: string): void => {
    if (skill && lib.skill[skill]) fired[skill] = (fired[skill] ?? 0) + 1
  }
  const { createEvent } = game
  game.createEvent = (name, ...rest) => {
    note(name)
    return createEvent(name, ...rest)
  }
  const verbs: Record<string, any> = lib.element.player
  for (const verb of ['useCard', 'respond']) {
    const act = verbs[verb]
    verbs[verb] = function (this: Player, ...args: unknown[]): GameEvent {
      const event: GameEvent = act.apply(this, args)
      note(event.skill)
      return event
    }
  }
  for (const verb of ['addSkill', 'addTempSkill']) {
    const add = verbs[verb]
    verbs[verb] = function (this: Player, skill: string, ...rest: unknown[]): unknown {
      note(skill)
      return add.call(this, skill, ...rest)
    }
  }
  for (const [id, { mod = {} }] of Object.entries(lib.skill as Record<string, { mod?: Record<string, (...args: unknown[]) => unknown> }>))
    for (const [hook, bend] of Object.entries(mod))
      mod[hook] = (...args) => {
        const answer = bend(...args)
        if (answer != null && answer !== args.at(-1)) note(id)
        return answer
      }
  return fired
}
