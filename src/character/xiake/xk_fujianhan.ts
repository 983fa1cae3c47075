export const xk_fujianhan: Character = {
  entry: ['male', 'qun', 4, ['zuijian', 'zitong']],
  skills: {
    zitong: {
      trigger: { player: 'useCard' },
      frequent: true,
      filter: (_event, player) => lib.card.chuansongmen && _status.currentPhase === player && player.countUsed() === 3,
      content: [({ player }) => player.gain(get.cardPile('chuansongmen') ?? game.createCard('chuansongmen'), 'gain2')],
      ai: { threaten: 1.2 },
    },
  },
  texts: {
    xk_fujianhan: '傅剑寒',
    zitong: '通悟',
    zitong_info: '当你于回合内使用第三张牌时，你可以获得一张【传送门】。',
  },
}
