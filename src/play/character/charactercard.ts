/** All skill cards share this definition. Each grants a random skill of the character in `$character`. */

export const SKILL_CARD: CardKind = {
  type: 'character',
  enable: true,
  color: 'white',
  opacity: 1,
  textShadow: 'black 0 0 2px',
  chongzhu: true,
  filterTarget: (_card, player, target) => player === target,
  selectTarget: -1,
  content: [
    ({ card, cards, target }) => {
      target.$gain2(cards)
      const [, , , skills] = lib.character[lib.card[card.name].$character]
      const lent = skills
        .filter((id) => lib.translate[id + '_info'] && lib.skill[id] && !lib.skill[id].unique && !target.hasSkill(id))
        .randomGet()
      target.removeSkill('charactercard')
      if (!lent) return target.draw(2)
      target.popup(lent)
      game.log(target, '获得技能', `【${get.translation(lent)}】`)
      target.addAdditionalSkill('charactercard', lent)
      target.checkMarks()
      target.storage.charactercard = get.itemtype(card) === 'card' ? card : game.createCard(card.name)
      target.syncStorage('charactercard')
      target.addSkill('charactercard')
    },
  ],
  ai: {
    order: 9,
    result: {
      target: (_player: Player, target: Player, card: CardLike = get.card()) => {
        const hp = lib.character[lib.card[card?.name]?.$character]?.[2]
        return Number(hp <= 4 && !target.hasSkill('charactercard'))
      },
    },
  },
}

const charactercard: Skill = {
  trigger: { player: 'phaseUseBegin' },
  forced: true,
  popup: false,
  mark: 'card',
  // The mark describes the granted skill. In replays, it describes the card, because the skill is unknown.
  intro: {
    name: (card, player) => get.translation(player.additionalSkills.charactercard?.[0] ?? card?.name),
    content: (card: Card | undefined, player: Player) => lib.translate[`${player.additionalSkills.charactercard?.[0] ?? card?.name}_info`],
    onunmark: (_card, player) => {
      player.removeAdditionalSkill('charactercard')
      delete player.storage.charactercard
    },
  },
  content: [({ player }) => player.removeSkill('charactercard')],
}

export default { skill: { charactercard } }
