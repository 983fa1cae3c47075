export const nianshou: Character = {
  entry: ['male', 'shu', 4, ['nianrui', 'qixiang']],
  skills: {
    qixiang: {
      locked: true,
      group: ['qixiang1', 'qixiang2'],
      ai: { effect: { target: (card) => (['lebu', 'bingliang'].includes(card.name) ? 0.8 : undefined) } },
    },
    qixiang1: {
      trigger: { player: 'judge' },
      forced: true,
      filter: ({ card }) => (card?.viewAs || card?.name) === 'lebu',
      content: [({ player }) => player.addTempSkill('qixiang3', 'phaseJudgeAfter')],
    },
    qixiang2: {
      trigger: { player: 'judge' },
      forced: true,
      filter: ({ card }) => (card?.viewAs || card?.name) === 'bingliang',
      content: [({ player }) => player.addTempSkill('qixiang4', 'phaseJudgeAfter')],
    },
    qixiang3: { mod: { suit: (_card, suit) => (suit === 'diamond' ? 'heart' : suit) } },
    qixiang4: { mod: { suit: (_card, suit) => (suit === 'spade' ? 'club' : suit) } },
    nianrui: {
      trigger: { player: ['phaseBegin', 'phaseEnd'] },
      content: [
        ({ player }) => player.judge((card) => (get.color(card) === 'red' ? 1 : 0)),
        ({ player, result }) => {
          if (result.bool) player.draw()
        },
      ],
    },
  },
  texts: {
    nianshou: '年兽',
    nianrui: '年瑞',
    nianrui_info: '准备阶段和结束阶段，你可以进行判定，若结果为红色，你摸一张牌。',
    qixiang: '祺祥',
    qixiang_info: '锁定技，你为【乐不思蜀】判定时，方片视为红桃；你为【兵粮寸断】判定时，黑桃视为梅花。',
    qixiang1: '祺祥',
    qixiang2: '祺祥',
  },
}
