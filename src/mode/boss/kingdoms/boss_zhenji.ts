export const boss_zhenji: Character = {
  entry: ['female', 'shen', 4, ['tashui', 'lingbo', 'jiaoxia', 'fanghua'], ['wei', 'boss', 'bossallowed'], 'wei'],
  skills: {
    tashui: {
      unique: true,
      trigger: { player: ['useCard', 'respondAfter'] },
      direct: true,
      filter: ({ card }) => get.color(card) === 'black',
      content: [
        () => game.delay(0.5),
        ({ player }) => player.askTarget({ filter: lib.filter.notMe, line: 'thunder', ai: (target) => (target.isTurnedOver() ? -1 : 1) }),
        ({ target }) => target.turnOver(),
      ],
      ai: { effect: { player: (card) => (get.color(card) === 'black' ? [1, 2] : undefined) } },
    },
    lingbo: {
      trigger: { player: 'respond' },
      frequent: true,
      filter: ({ card }) => card.name === 'shan',
      content: [({ player }) => player.draw(2)],
      ai: {
        threaten: 0.8,
        effect: {
          target: (card, _player, target) => {
            if (!get.tag(card, 'respondShan')) return
            const [dodges, hand] = [target.countCards('h', 'shan'), target.countCards('h')]
            if (dodges > 1 || (dodges && hand > 2)) return [0, 1]
            if (dodges || hand > 2) return [0, 0]
            return hand === 2 ? [1, 0.5] : [1.5, 0]
          },
        },
      },
    },
    jiaoxia: {
      trigger: { target: 'useCardToBegin' },
      frequent: true,
      filter: ({ card }) => get.color(card) === 'red',
      content: [({ player }) => player.draw()],
      ai: { effect: { target: (card) => (get.color(card) === 'red' ? [1, 1] : undefined) } },
    },
    fanghua: {
      unique: true,
      trigger: { player: 'phaseEnd' },
      forced: true,
      filter: () => game.hasPlayer((seat) => seat.isTurnedOver()),
      content: [
        ({ player }) => {
          for (const seat of get.players(player)) if (seat.isTurnedOver()) seat.loseHp()
        },
      ],
    },
  },
  texts: {
    boss_zhenji: '洛水仙子',
    tashui: '踏水',
    tashui_info: '每当你使用或打出一张黑色牌，你可以令一名其他角色翻面。',
    lingbo: '凌波',
    lingbo_info: '每当你打出一张【闪】，你可以摸两张牌。',
    jiaoxia: '皎霞',
    jiaoxia_info: '每当你成为红色牌的目标，你可以摸一张牌。',
    fanghua: '芳华',
    fanghua_info: '锁定技，结束阶段，所有背面朝上的角色各失去1点体力。',
  },
}

export default { boss: { boss_zhenji: { chongzheng: 4 } } }
