/** Eating a food gives the skill of the same name for some turns. The mark shows the card and the remaining turns. */

interface Food {
  name: string
  /** The effect, as shown in the mark and the rules. */
  effect: string
  turns: 2 | 3 | 4 | 5
  /** The skill that the food gives. It ends after `turns` uses. */
  skill: Skill & { content?: Steps }
  /** Steps that run after eating. */
  eaten?: Steps
  ai: CardAi
  skills?: Record<string, Skill>
}

const gainFoodSkill: Steps = [
  ({ target, card, cards }) => {
    const { name } = card
    const dish = cards[0]?.name === name ? cards[0] : game.createCard(card)
    target.$gain2(dish)
    Object.assign(target.storage, { [name]: dish, [name + '_markcount']: lib.card[name].$turns })
    for (const key of [name, name + '_markcount']) target.syncStorage(key)
    target.addSkill(name)
  },
]

const countDownTurns: Steps = [
  ({ event: { name }, player }) => {
    const left = player.countDown(name, name + '_markcount')
    if (!left && lib.skill[name].$announcesEnd) player.logSkill(name)
  },
]

export const createFood = (id: string, { name, effect, turns, skill, eaten = [], ai: values, skills }: Food): CardFile => ({
  kind: {
    type: 'food',
    fullskin: true,
    enable: true,
    $turns: turns,
    filterTarget: (card, _player, target) => !target.hasSkill(card.name),
    content: [...gainFoodSkill, ...eaten],
    ai: { order: 2, value: 4, ...values },
  },
  skills: {
    ...skills,
    [id]: {
      ...skill,
      forced: true,
      popup: false,
      nopop: true,
      mark: 'card',
      $effect: effect,
      intro: {
        content: (_dish: unknown, { storage }: Player, id: string) => `${lib.skill[id].$effect}（剩余${storage[id + '_markcount']}回合）`,
      },
      onremove: [id, id + '_markcount'],
      content: [...(skill.content ?? []), ...countDownTurns],
    },
  },
  texts: { [id]: name, [id + '_info']: `${effect}，持续${'两三四五'[turns - 2]}回合。` },
})

/** The AI's value of food that helps attackers. */
export const attackFoodValue: CardAi['result'] = {
  target: (player, target) => {
    const hand = target.countCards('h')
    if (target === player ? target.hasSha() : hand >= 3 || target.hasSha() || (hand && Math.random() < 0.5))
      return target === player ? 2 : 1
    return player.needsToDiscard() ? 0.2 : 0
  },
}
