export const yxs_chengjisihan: Character = {
  entry: ['male', 'qun', 4, ['mashu', 'qianglue']],
  intro:
    '孛儿只斤·铁木真，幼年丧父，历尽艰辛而统一蒙古各部，1206年在斡难河源被推为大汗。他创立千户制，颁布大札撒，率铁骑南攻金朝、西征花剌子模，奠定了横跨欧亚的帝国，最后病逝于征讨西夏的途中。',
  skills: {
    qianglue: {
      trigger: { player: 'shaMiss' },
      priority: -1,
      logTarget: 'target',
      filter: ({ target }) => target.countCards('he') > 0,
      check: ({ target }, player) => get.attitude(player, target) < 0,
      content: [
        ({ player }) => player.judge((card) => (get.color(card) === 'black' ? 1 : -1)),
        ({ player, trigger, result }) => {
          if (result.bool) player.gainPlayerCard(trigger.target, 'he')
        },
      ],
    },
  },
  texts: {
    yxs_chengjisihan: '成吉思汗',
    qianglue: '强掠',
    qianglue_info: '当你使用的【杀】被闪避后，你可以进行判定，若结果为黑色，你可以获得目标角色的一张牌。',
  },
}
