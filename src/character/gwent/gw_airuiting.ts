export const gw_airuiting: Character = {
  entry: ['male', 'wei', 4, ['kuanglie']],
  skills: {
    kuanglie: {
      trigger: { player: 'useCardToBegin' },
      forced: true,
      init: (player) => void (player.storage.kuanglie ??= 0),
      filter: ({ card, target }, player) => target && target !== player && target.countCards('he') > 0 && get.color(card) === 'black',
      content: [
        ({ player, trigger }) => {
          trigger.target.randomDiscard()
          if (++player.storage.kuanglie % 2 === 0) player.draw()
        },
      ],
    },
  },
  texts: {
    gw_airuiting: '艾瑞汀',
    kuanglie: '狂猎',
    kuanglie_info: '锁定技，当你使用黑色牌指定其他角色为目标后，其随机弃置一张牌；每以此法累计弃置两张牌，你摸一张牌。',
  },
}
