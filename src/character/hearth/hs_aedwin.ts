export const hs_aedwin: Character = {
  entry: ['male', 'wu', 4, ['lianzhan']],
  intro: '他曾率石匠们重建王城，却没有拿到一枚工钱。于是工匠蒙上红面巾，成了王国最头疼的盗匪。',
  skills: {
    lianzhan: {
      trigger: { source: 'damageEnd' },
      forced: true,
      content: [
        ({ player, trigger }) => {
          if (player.getStat('damage') <= trigger.num) return player.draw(2)
          player.gainMaxHp()
          player.recover()
        },
      ],
      ai: { damageBonus: true },
    },
  },
  texts: {
    hs_aedwin: '艾德温',
    lianzhan: '连斩',
    lianzhan_info: '锁定技，当你造成伤害后，若这是自你的回合开始以来你首次造成伤害，你摸两张牌，否则你加1点体力上限并回复1点体力。',
  },
}
