export const hs_tyrande: Character = {
  entry: ['female', 'wei', 3, ['yuelu', 'xingluo']],
  intro: '月神的高阶女祭司，带领暗夜精灵走过了一万年。她的祈祷能唤回将死之人，也能召下满天星辰。',
  skills: {
    yuelu: {
      alter: true,
      enable: 'chooseToUse',
      filter: (event, player) => event.type === 'dying' && player.countCards('he', { color: 'black' }) > 0,
      position: 'he',
      filterCard: { color: 'black' },
      check: (card) => 11 - get.value(card),
      selectTarget: -1,
      filterTarget: (_card, _player, target) => target === _status.event.dying,
      content: [
        ({ target }) => {
          target.recover()
          if (!get.is.altered('yuelu')) target.changeHujia()
        },
      ],
      ai: {
        order: 10,
        save: true,
        skillTagFilter: (player) => player.countCards('he', { color: 'black' }) > 0,
        result: { target: 3 },
        threaten: 2.5,
      },
    },
    xingluo: {
      trigger: { player: 'phaseBegin' },
      direct: true,
      filter: (_event, player) => !player.isMaxHandcard(),
      content: [
        ({ player }) => {
          const among = game.filterPlayer((seat) => seat.countCards('h') > player.countCards('h'))
          player.askTarget({ among, count: [1, among.length], ai: (target, player) => 0.5 - get.attitude(player, target) })
        },
        ({ event, player, targets }) => {
          event.$discards = targets
            .slice()
            .sortBySeat(player)
            .map((seat) => seat.chooseToDiscard(true))
        },
        ({ event, player }) => {
          const cards = get.spent((event.$discards as GameEvent[]).flatMap(({ result }) => result?.cards ?? []))
          if (cards.length)
            player
              .chooseCardButton(cards, '选择一张加入手牌')
              .set('ai', ({ link }) => get.value(link))
              .orEnd()
          else event.finish()
        },
        ({ player, result }) => player.gain(result.links, 'gain2'),
      ],
      ai: { expose: 0.2 },
    },
  },
  texts: {
    hs_tyrande: '泰兰德',
    yuelu: '月露',
    yuelu_info: '当一名角色处于濒死状态时，你可以弃置一张黑色牌，令其回复1点体力并获得1点护甲。',
    yuelu_info_alter: '当一名角色处于濒死状态时，你可以弃置一张黑色牌，令其回复1点体力。',
    xingluo: '星落',
    xingluo_info: '准备阶段，你可以令任意名手牌多于你的角色各弃置一张手牌，然后你可以获得其中的一张。',
  },
}
