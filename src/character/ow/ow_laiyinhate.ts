export const ow_laiyinhate: Character = {
  entry: ['male', 'qun', 4, ['zhongdun', 'mengji']],
  intro:
    '年过花甲仍不肯卸甲的老骑士，嗓门和他的战锤一样惊人。他恪守早已过时的骑士信条，举着巨盾走在队伍最前面；盾牌碎裂之时，便是他放手冲锋之日。',
  skills: {
    zhongdun: {
      unique: true,
      alter: true,
      init2: (player) => {
        if (player.storage.zhongdun) return
        player.storage.zhongdun = true
        player.hujia += get.is.altered('zhongdun') ? 6 : 8
        player.update()
      },
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.hujia > 0,
      position: 'he',
      filterCard: true,
      filterTarget: (_card, _player, target) => !target.hujia,
      check: (card) => (game.hasPlayer((seat) => seat.hp === 1 && get.attitude(_status.event.player, seat) > 2) ? 7 : 5) - get.value(card),
      content: [
        ({ player, target }) => {
          player.changeHujia(-1)
          target.changeHujia()
        },
      ],
      ai: { order: 5, expose: 0.2, result: { target: (_player, target) => 1 / Math.max(1, target.hp) } },
    },
    mengji: {
      unique: true,
      trigger: { source: 'damageBegin' },
      forced: true,
      filter: (event, player) => player.storage.zhongdun && !player.hujia && event.card?.name === 'sha' && event.notLink(),
      content: [({ trigger }) => void trigger.num++],
    },
  },
  texts: {
    ow_laiyinhate: '莱因哈特',
    zhongdun: '重盾',
    zhongdun_info: '游戏开始时，你获得8点护甲。出牌阶段限一次，你可以弃置一张牌，将1点护甲交给一名没有护甲的角色。',
    zhongdun_info_alter: '游戏开始时，你获得6点护甲。出牌阶段限一次，你可以弃置一张牌，将1点护甲交给一名没有护甲的角色。',
    mengji: '猛击',
    mengji_info: '锁定技，若你已失去【重盾】的全部护甲，你使用【杀】造成的伤害+1。',
  },
}
