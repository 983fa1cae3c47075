export const panzhangmazhong: Character = {
  entry: ['male', 'wu', 4, ['anjian', 'duodao']],
  intro:
    '潘璋字文珪，东郡发干人，作战勇猛而性好奢侈；马忠是他帐下的司马。二人在临沮设伏，擒获关羽父子，分得青龙刀与赤兔马；夷陵之战中马忠又以暗箭射中黄忠。',
  skills: {
    anjian: {
      audio: 2,
      trigger: { source: 'damageBegin' },
      forced: true,
      filter: (event, player) => event.card?.name === 'sha' && event.notLink() && get.distance(event.player, player, 'attack') > 1,
      content: [({ trigger }) => void trigger.num++],
    },
    duodao: {
      audio: 2,
      trigger: { player: 'damageEnd' },
      direct: true,
      priority: 5,
      filter: ({ source, card }, player) => card?.name === 'sha' && source?.getEquip(1) && player.countCards('he') > 0,
      content: [
        ({ player, trigger: { source } }) =>
          player.askDiscard({ target: source, position: 'he', worth: get.attitude(player, source) <= 0 && 6 }),
        ({ player, trigger: { source } }) => {
          const weapon = source.getEquip(1)
          if (weapon) source.give(weapon, player)
        },
      ],
      ai: { maixie_defend: true },
    },
  },
  texts: {
    panzhangmazhong: '潘璋马忠',
    anjian: '暗箭',
    anjian_info: '锁定技，当你使用【杀】对目标角色造成伤害时，若你不在其攻击范围内，此伤害+1。',
    duodao: '夺刀',
    duodao_info: '当你受到【杀】造成的伤害后，你可以弃置一张牌，获得伤害来源装备区里的武器牌。',
  },
}
