export const stone_leiouke: Character = {
  entry: ['male', 'shu', 2, ['hunter_zhanhuo'], ['minskin', 'stone'], [3, 1, 'hunter']],
  skills: {
    hunter_zhanhuo: { global: 'hunter_zhanhuo2', ai: { threaten: 1.8 } },
    hunter_zhanhuo2: {
      trigger: { player: 'phaseDrawBegin' },
      forced: true,
      filter: (_event, player) => player.isMin() && player.hasFellowSkill('hunter_zhanhuo', true),
      content: [
        ({ player, trigger }) => {
          trigger.num += player.countFellowSkill('hunter_zhanhuo', true)
        },
      ],
    },
  },
  texts: {
    stone_leiouke: '雷欧克',
    hunter_zhanhuo: '战火',
    hunter_zhanhuo_info: '其他友方随从在摸牌阶段多摸一张牌',
    hunter_zhanhuo2: '战火',
  },
}
