export const swd_rongshuang: Character = {
  entry: ['female', 'wu', 3, ['suiyan', 'duanxing']],
  pairs: ['swd_zhuoshanzhu'],
  intro: '蜀地的铸器女子，爽朗能干，挥得动开山的重锤。她以天外陨星为材锻造兵刃，与浊山铸是一对欢喜冤家。',
  skills: {
    suiyan: {
      trigger: { source: 'damageEnd' },
      direct: true,
      filter: ({ player: hurt, _notrigger }, player) =>
        !_notrigger.includes(hurt) && hurt.countDiscardableCards(player, 'e') > 0 && player.countCards('he') > 0,
      content: [
        ({ player, trigger }) =>
          player.askDiscard({
            target: trigger.player,
            position: 'he',
            worth: get.attitude(player, trigger.player) < 0 && 7,
            prompt: get.prompt('suiyan'),
          }),
        ({ player, trigger: { player: hurt } }) => hurt.discard(hurt.getDiscardableCards(player, 'e')),
      ],
      ai: { expose: 0.3 },
    },
    duanxing: {
      trigger: { player: 'equipEnd' },
      direct: true,
      filter: ({ card }) => lib.inpile.includes(card.name),
      content: [({ player }) => player.askUse({ name: 'sha' }, { line: false })],
      ai: { expose: 0.2 },
    },
  },
  texts: {
    swd_rongshuang: '蓉霜',
    suiyan: '碎岩',
    suiyan_info: '每当你造成伤害后，你可以弃置一张牌，令受伤角色弃置装备区里的所有牌。',
    duanxing: '锻星',
    duanxing_info: '每当你装备一张未经煅造的装备牌后，你可以视为使用一张无距离限制的【杀】。',
  },
}
