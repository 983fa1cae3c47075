export const hs_jiawodun: Character = {
  entry: ['male', 'wu', 4, ['jinhua']],
  skills: {
    jinhua: {
      trigger: { target: 'useCardToBegin' },
      forced: true,
      filter: (event, player) => event.player === player && get.type(event.card, 'trick') === 'trick' && !get.is.converted(event),
      content: [
        ({ player }) => player.chooseSkill(get.gainableSkills((_info, skill) => !player.hasSkill(skill)).randomGets(3)).orEnd(),
        ({ player, result }) => {
          player.addSkillLog(result.control)
          player.checkConflict()
          game.delay()
        },
      ],
      ai: { effect: { target: (card, player, target) => (player === target && get.type(card, 'trick') === 'trick' ? [1, 1] : undefined) } },
    },
  },
  texts: {
    hs_jiawodun: '嘉沃顿',
    jinhua: '进化',
    jinhua_info: '锁定技，当你使用的非转化锦囊牌对你生效前，你从三个随机技能中选择一个获得。',
  },
}
