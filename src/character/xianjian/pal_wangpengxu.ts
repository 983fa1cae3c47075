export const pal_wangpengxu: Character = {
  entry: ['female', 'shu', 3, ['duxinshu', 'feixu']],
  intro: '修成人形的五毒兽，娇小温柔，贪恋美食，能读懂别人的心思。与南宫煌等人结伴而行，对星璇一往情深，愿以一生守候。',
  skills: {
    duxinshu: {
      enable: 'phaseUse',
      usable: 1,
      filterTarget: (_card, player, target) => target !== player && target.countCards('h') > 0,
      content: [
        ({ event, player, target }) => {
          if (player.countCards('h'))
            return player
              .chooseCardButton('读心', target.getCards('h'))
              .set('ai', ({ link }) => get.value(link) - 5)
              .orEnd()
          player.viewHandcards(target)
          event.finish()
        },
        ({ event, player, result }) => {
          event.cards = result.links
          player
            .chooseCard(true, `用一张手牌替换${get.translation(result.links)}`)
            .set('ai', (card) => -get.value(card))
            .orEnd()
        },
        ({ player, target, cards, result }) => {
          target.give(cards, player)
          player.give(result.cards, target)
          game.log(player, '与', target, '交换了一张手牌')
        },
      ],
      ai: { order: 10, threaten: 1.3, expose: 0.2, result: { target: (_player, target) => -target.countCards('h') } },
    },
    feixu: {
      trigger: { global: 'respond' },
      logTarget: 'player',
      filter: ({ card }) => card?.name === 'shan',
      check: (event, player) => get.attitude(player, event.player) > 0,
      content: [({ trigger }) => trigger.player.draw()],
      ai: { mingzhi: false, threaten: 2, expose: 0.2 },
    },
  },
  texts: {
    pal_wangpengxu: '王蓬絮',
    duxinshu: '读心',
    duxinshu_info: '出牌阶段限一次，你可以观看一名其他角色的手牌，然后可以用一张手牌交换其中一张。',
    feixu: '飞絮',
    feixu_info: '当一名角色打出【闪】时，你可以令其摸一张牌。',
  },
}
