export const diy_lukang: Character = {
  entry: ['male', 'wu', 4, ['luweiyan', 'qianxun']],
  intro:
    '字幼节，吴郡吴县人，陆逊次子，东吴最后的名将。公元272年步阐据西陵降晋，他筑围困城、决堰断粮，击退三路晋军。与羊祜隔境对峙而互示信义，传为佳话。',
  skills: {
    luweiyan: {
      enable: 'phaseUse',
      usable: 1,
      position: 'he',
      filterCard: (card) => get.type(card) !== 'basic',
      viewAs: { name: 'shuiyanqijun' },
      viewAsFilter: (player) => player.countCards('he', (card) => get.type(card) !== 'basic') > 0,
      prompt: '将一张非基本牌当水淹七军使用',
      check: (card) => 8 - get.value(card),
      group: 'luweiyan2',
    },
    luweiyan2: {
      trigger: { player: 'useCardAfter' },
      direct: true,
      filter: ({ skill }) => skill === 'luweiyan',
      content: [
        ({ player, trigger }) =>
          player.askUse(
            { name: 'sha' },
            { among: trigger.targets.filter((seat) => seat.isIn()), prompt: '是否视为使用一张杀？', skill: false },
          ),
      ],
    },
  },
  texts: {
    diy_lukang: '陆抗',
    luweiyan: '围堰',
    luweiyan_info: '出牌阶段限一次，你可以将一张非基本牌当【水攻】使用；结算后，你可以视为对其中一个目标使用一张不计入次数的【杀】。',
  },
}
