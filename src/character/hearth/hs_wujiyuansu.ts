export const hs_wujiyuansu: Character = {
  entry: ['male', 'wei', 3, ['hswuji']],
  skills: {
    hswuji: {
      trigger: { player: 'phaseUseEnd' },
      frequent: true,
      filter: (_event, player) => player.countUsed() > 0,
      content: [({ player }) => player.draw(player.countUsed())],
      ai: { threaten: 1.3 },
    },
  },
  texts: {
    hs_wujiyuansu: '无羁元素',
    hswuji: '无羁',
    hswuji_info: '出牌阶段结束时，你可以摸X张牌（X为你本回合使用的牌数）。',
  },
}
