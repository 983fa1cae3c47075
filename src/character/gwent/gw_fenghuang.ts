export const gw_fenghuang: Character = {
  entry: ['male', 'shu', 4, ['gwliaotian']],
  skills: {
    gwliaotian: {
      enable: 'phaseUse',
      usable: 2,
      delay: 0,
      filter: (_event, player) => player.countCards('h') > 1 && new Set(player.getCards('h').map((card) => get.color(card))).size === 1,
      content: [
        ({ player }) => {
          const hand = player.getCards('h')
          player.lose(hand)
          player.$throw(hand)
          player.draw(hand.length, 'nodelay')
        },
        ({ player }) => {
          for (const enemy of player.pickEnemies(1, { line: false })) player.useCard({ name: 'sha' }, enemy, false)
        },
      ],
      ai: { order: 9, result: { player: 1 } },
    },
  },
  texts: {
    gw_fenghuang: '凤凰',
    gwliaotian: '燎天',
    gwliaotian_info:
      '出牌阶段限两次，若你有至少两张手牌且颜色都相同，你可以重铸所有手牌，然后视为对一名随机敌人使用一张不计入次数的【杀】。',
  },
}
