export const gw_haizhiyezhu: Character = {
  entry: ['male', 'qun', 4, ['yangfan']],
  skills: {
    yangfan: {
      trigger: { player: 'useCard' },
      forced: true,
      filter: ({ card }, player) => get.type(card) !== 'equip' && player.hasCard((held) => get.color(held) === get.color(card), 'h'),
      content: [
        () => game.delay(0.5),
        ({ player, trigger: { card } }) => {
          const sameColour = player.getCards('h', (held) => get.color(held) === get.color(card))
          const recast = sameColour.filter((held) => get.suit(held) === get.suit(card)).randomGet() ?? sameColour.randomGet()
          if (!recast) return
          player.lose(recast)
          player.$throw(recast, 1000)
          game.log(player, '重铸了', recast)
          game.delay(0.5)
          player.draw().log = false
        },
      ],
      ai: { pretao: true },
    },
  },
  texts: {
    gw_haizhiyezhu: '海之野猪',
    yangfan: '扬帆',
    yangfan_info: '锁定技，当你使用非装备牌时，你随机重铸一张与之花色相同的手牌；若没有，改为颜色相同的手牌。',
  },
}
