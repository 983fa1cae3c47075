export const stone_yisela: Character = {
  entry: ['female', 'qun', 4, ['stone_chenshui'], ['minskin', 'stone', 'stonehidden', 'stonelegend'], [6, 2]],
  skills: {
    stone_chenshui: {
      trigger: { player: 'phaseEnd' },
      forced: true,
      logTarget: (_event, player) => player.getLeader(),
      content: [
        ({ player }) => {
          const dreams = [
            'hsmengjing_feicuiyoulong',
            'hsmengjing_huanxiaojiemei',
            'hsmengjing_suxing',
            'hsmengjing_mengye',
            'hsmengjing_mengjing',
          ]
          player.getLeader().gainNew(dreams.randomGet(), 'draw')
        },
      ],
      ai: { threaten: 2 },
    },
  },
  texts: { stone_yisela: '伊瑟拉', stone_chenshui: '沉睡', stone_chenshui_info: '结束阶段，己方主将获得一张随机梦境牌' },
}
