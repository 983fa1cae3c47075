export const hs_huzhixiannv: Character = {
  entry: ['female', 'wu', 3, ['jingmeng', 'qingliu']],
  intro: '住在镜湖深处的仙女。向湖里投下什么，她便从倒影中还你一件相似的东西。',
  skills: {
    jingmeng: {
      trigger: { player: 'useCard' },
      frequent: true,
      filter: (_event, player) => _status.currentPhase === player && player.countUsed() === 1,
      content: [
        ({ player, trigger }) => {
          const card = get.cardPile2((each) => get.type(each) === get.type(trigger.card))
          if (card) player.gain(card, 'gain2', 'log')
        },
      ],
      ai: { threaten: 1.1 },
    },
  },
  texts: {
    hs_huzhixiannv: '湖之仙女',
    jingmeng: '镜梦',
    jingmeng_info: '当你于回合内使用第一张牌时，你可以从牌堆中获得一张类别相同的牌。',
  },
}
