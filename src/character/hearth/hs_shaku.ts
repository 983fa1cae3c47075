export const hs_shaku: Character = {
  entry: ['male', 'wei', 3, ['shouji']],
  intro: '出没于码头的收藏家。与他交过手的人，往往在他的货架上看见和自己一模一样的东西。',
  skills: {
    shouji: {
      group: ['shouji_begin', 'shouji_miss'],
      subSkill: {
        begin: {
          trigger: { player: 'shaBegin' },
          frequent: true,
          usable: 1,
          filter: ({ target }) => target.countCards('h') > 0,
          content: [({ player, trigger }) => player.gainNew(trigger.target.getCards('h').randomGet(), 'draw')],
        },
        miss: {
          trigger: { player: 'shaMiss' },
          frequent: true,
          usable: 1,
          filter: ({ target }) => target.countCards('e', ({ name }) => !lib.card[name].unique) > 0,
          content: [
            ({ player, trigger }) => player.gainNew(trigger.target.getCards('e', ({ name }) => !lib.card[name].unique).randomGet(), 'draw'),
          ],
        },
      },
    },
  },
  texts: {
    hs_shaku: '沙库尔',
    shouji: '收集',
    shouji_info:
      '每回合各限一次：当你使用【杀】指定目标后，你可以获得其一张随机手牌的复制；当你的【杀】被闪避后，你可以获得目标装备区里一张随机牌的复制。',
  },
}
