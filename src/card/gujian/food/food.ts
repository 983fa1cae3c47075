/** A food gives whoever eats it the skill of the same name, for some turns. Its mark is the card, with the turns that are left. */
interface Dish {
  name: string
  /** What it does, for the mark and the rules text. */
  effect: string
  turns: 2 | 3 | 4 | 5
  /** Its trigger counts the turns, after the steps that it has. */
  skill: Skill & { content?: Steps }
  /** After it has been eaten. */
  eaten?: Steps
  ai: CardAi
  skills?: Record<string, Skill>
}

const eat: Steps = [
  ({ target, card, cards }) => {
    const { name } = card
    const dish = cards[0]?.name === name ? cards[0] : game.createCard(card)
    target.$gain2(dish)
    Object.assign(target.storage, { [name]: dish, [name + '_markcount']: lib.card[name].$turns })
    target.syncStorage(name + '_markcount')
    target.addSkill(name)
  },
]

const digest: Steps = [
  ({ event: { name }, player }) => {
    const left = player.countDown(name, name + '_markcount')
    if (!left && lib.skill[name].$announcesEnd) player.logSkill(name)
  },
]

export const food = (id: string, { name, effect, turns, skill, eaten = [], ai: values, skills }: Dish): CardFile => ({
  kind: {
    type: 'food',
    fullskin: true,
    enable: true,
    $turns: turns,
    filterTarget: (card, _player, target) => !target.hasSkill(card.name),
    content: [...eat, ...eaten],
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
      content: [...(skill.content ?? []), ...digest],
    },
  },
  texts: { [id]: name, [id + '_info']: `${effect}，持续${'两三四五'[turns - 2]}回合。` },
})

/** Food for those who attack. */
export const forAttackers: CardAi['result'] = {
  target: (player, target) => {
    const hand = target.countCards('h')
    if (target === player ? target.hasSha() : hand >= 3 || target.hasSha() || (hand && Math.random() < 0.5))
      return target === player ? 2 : 1
    return player.needsToDiscard() ? 0.2 : 0
  },
}
