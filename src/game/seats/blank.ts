/** A seat without a character: what it remembers is empty. */
export const forget = (player: Player): void => {
  Object.assign(player, {
    skipList: [],
    skills: [],
    initedSkills: [],
    hiddenSkills: [],
    awakenedSkills: [],
    additionalSkills: {},
    disabledSkills: {},
    forbiddenSkills: {},
    tempSkills: {},
    storage: {},
    marks: {},
    stat: [{ card: {}, skill: {} }],
    ai: { friend: [], enemy: [], neutral: [], handcards: { global: [], source: [], viewed: [] } },
  } satisfies Partial<Player>)
}
