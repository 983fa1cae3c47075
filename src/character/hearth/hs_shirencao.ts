export const hs_shirencao: Character = {
  entry: ['male', 'wu', 3, ['srjici']],
  skills: {
    srjici: {
      trigger: { source: 'damageEnd' },
      forced: true,
      content: [
        ({ player }) => player.draw(),
        ({ trigger }) => {
          if (trigger.victimRemains()) trigger.player.randomDiscard()
        },
      ],
      ai: { threaten: 1.4 },
    },
  },
  texts: {
    hs_shirencao: '食人草',
    srjici: '棘刺',
    srjici_info: '锁定技，当你造成伤害后，你摸一张牌，受伤角色随机弃置一张牌。',
  },
}
