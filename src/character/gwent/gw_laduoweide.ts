export const gw_laduoweide: Character = {
  entry: ['male', 'wei', 4, ['gwxiaoshou']],
  skills: {
    gwxiaoshou: {
      enable: 'phaseUse',
      usable: 2,
      filter: (_event, player) => player.countCards('he') > 0,
      filterCard: true,
      position: 'he',
      filterTarget: (_card, _player, target) => target.isMaxHp(),
      check: (card) => 7 - get.value(card),
      content: [({ target }) => target.damage()],
      ai: { order: 7, result: { target: (player, target) => get.damageEffect(target, player) } },
    },
  },
  texts: {
    gw_laduoweide: '拉多维德',
    gwxiaoshou: '枭首',
    gwxiaoshou_info: '出牌阶段限两次，你可以弃置一张牌，对体力值最多（或之一）的一名角色造成1点伤害。',
  },
}
