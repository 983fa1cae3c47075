export const hs_zhishigushu: Character = {
  entry: ['male', 'shu', 4, ['jiaohui']],
  intro: '年轮里记着万年往事的古树。它说话很慢，肯听完的人总能有所收获。',
  skills: {
    jiaohui: {
      trigger: { player: 'phaseEnd' },
      direct: true,
      filter: (_event, player) => !player.getStat('damage'),
      content: [
        ({ player }) =>
          player.askTarget({
            ai: (target, player) => {
              const attitude = get.attitude(player, target)
              return attitude > 1 ? attitude + (target.hp <= 1 ? 3 : target.hp <= 2 ? 1 : 0) : attitude
            },
          }),
        ({ target }) => target.chooseDrawRecover(true),
      ],
    },
  },
  texts: {
    hs_zhishigushu: '知识古树',
    jiaohui: '教诲',
    jiaohui_info: '结束阶段，若你本回合未造成过伤害，你可以令一名角色摸一张牌或回复1点体力。',
  },
}
