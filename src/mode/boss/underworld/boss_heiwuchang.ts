export const boss_heiwuchang: Character = {
  entry: [
    'male',
    'shen',
    9,
    ['boss_guiji', 'boss_taiping', 'boss_suoming', 'boss_xixing', 'boss_bianshen4'],
    ['shu', 'hiddenboss', 'bossallowed'],
  ],
  skills: {
    boss_taiping: { trigger: { player: 'phaseDrawBegin' }, forced: true, content: [({ trigger }) => void (trigger.num += 2)] },
    boss_suoming: {
      trigger: { player: 'phaseEnd' },
      direct: true,
      content: [
        ({ player }) => {
          const among = game.filterPlayer((seat) => seat !== player && !seat.isLinked())
          player.askTarget({ among, count: [1, among.length], ai: (target, player) => -get.attitude(player, target) })
        },
        ({ targets }) => {
          for (const target of targets) target.link()
        },
      ],
    },
    boss_xixing: { inherit: 'boss_luolei', $reaches: (seat: Player) => seat.isLinked(), $heals: true },
  },
  texts: {
    boss_heiwuchang: '黑无常',
    boss_taiping: '太平',
    boss_taiping_info: '锁定技，摸牌阶段，你额外摸两张牌。',
    boss_suoming: '索命',
    boss_suoming_info: '结束阶段，你可以横置任意名未横置的其他角色。',
    boss_xixing: '吸星',
    boss_xixing_info: '回合开始时，你可以对一名横置的其他角色造成1点雷电伤害，然后回复1点体力。',
  },
}
