export const hs_mijiaojisi: Character = {
  entry: ['female', 'wu', 3, ['kuixin']],
  intro: '侍奉暗影的女祭司。只要与她对视片刻，你心里藏着的东西便不再属于你。',
  skills: {
    kuixin: {
      trigger: { player: 'phaseEnd' },
      direct: true,
      among: (_event, player) =>
        game.filterPlayer((seat) => seat !== player && seat.countCards('h') >= Math.max(1, player.countCards('h'))),
      content: [
        ({ player }) =>
          player.askTarget({
            ai: (target, player) => -get.attitude(player, target) / (target.hasSkillTag('noe') ? 3 : 1),
          }),
        ({ player, target }) => player.randomGain(target, 'h'),
      ],
    },
  },
  texts: {
    hs_mijiaojisi: '秘教祭司',
    kuixin: '窥心',
    kuixin_info: '结束阶段，你可以随机获得一名手牌数不少于你的其他角色的一张手牌。',
  },
}
