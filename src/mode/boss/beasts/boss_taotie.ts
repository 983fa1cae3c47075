export const boss_taotie: Character = {
  entry: [
    'male',
    'shen',
    20,
    ['boss_xiongshou', 'boss_tanyu', 'boss_cangmu', 'boss_jicai', 'boss_jicai_switch'],
    ['qun', 'boss', 'bossallowed'],
    'qun',
  ],
  skills: {
    boss_tanyu: {
      group: 'boss_tanyu_hp',
      trigger: { player: 'phaseDiscardBefore' },
      forced: true,
      content: [({ trigger }) => trigger.cancel()],
      subSkill: {
        hp: {
          trigger: { player: 'phaseEnd' },
          forced: true,
          popup: false,
          filter: (_event, player) => !game.hasPlayer((seat) => seat.countCards('h') > player.countCards('h')),
          content: [({ player }) => player.loseHp()],
        },
      },
    },
    boss_cangmu: {
      trigger: { player: 'phaseDrawBegin' },
      forced: true,
      content: [({ trigger }) => void (trigger.num += game.countPlayer() - 2)],
    },
    boss_jicai: {
      trigger: { global: 'recoverAfter' },
      forced: true,
      logTarget: 'player',
      content: [({ player, trigger }) => (trigger.player === player ? player.draw(2) : game.asyncDraw([player, trigger.player]))],
    },
    boss_jicai_switch: { inherit: 'boss_yinzei_switch' },
  },
  texts: {
    boss_taotie: '饕餮',
    boss_tanyu: '贪欲',
    boss_tanyu_info: '锁定技，你跳过弃牌阶段；结束阶段，若你的手牌数为全场最多，你失去1点体力。',
    boss_cangmu: '藏目',
    boss_cangmu_info: '锁定技，摸牌阶段，你的摸牌基数改为存活角色数。',
    boss_jicai: '积财',
    boss_jicai_info: '体力值首次减至一半或更少时获得。锁定技，一名角色回复体力后，你与其各摸一张牌。',
    boss_jicai_switch: '积财',
  },
}
