export const boss_hundun: Character = {
  entry: [
    'male',
    'shen',
    20,
    ['boss_xiongshou', 'boss_wuzang', 'boss_xiangde', 'boss_yinzei', 'boss_yinzei_switch'],
    ['qun', 'boss', 'bossallowed'],
    'qun',
  ],
  skills: {
    boss_wuzang: {
      trigger: { player: 'phaseDrawBegin' },
      forced: true,
      content: [({ player, trigger }) => void (trigger.num += Math.max(5, Math.floor(player.hp / 2)) - 2)],
      mod: { maxHandcard: (player, limit) => limit - player.hp },
    },
    boss_xiangde: {
      trigger: { player: 'damageBegin' },
      forced: true,
      filter: ({ source }, player) => source?.isIn() && source !== player && source.getEquip(1),
      content: [({ trigger }) => void trigger.num++],
    },
    boss_yinzei: {
      trigger: { player: 'damageEnd' },
      forced: true,
      logTarget: 'source',
      filter: ({ source }, player) => source?.isIn() && source !== player && source.countCards('he') > 0 && !player.countCards('h'),
      content: [({ trigger }) => trigger.source.randomDiscard()],
    },
  },
  texts: {
    boss_hundun: '混沌',
    boss_wuzang: '无脏',
    boss_wuzang_info: '锁定技，摸牌阶段，你的摸牌基数改为X（X为你体力值的一半且至少为5）；你的手牌上限基数为0。',
    boss_xiangde: '相德',
    boss_xiangde_info: '锁定技，装备着武器的其他角色对你造成的伤害+1。',
    boss_yinzei: '隐贼',
    boss_yinzei_info: '体力值首次减至一半或更少时获得。锁定技，其他角色对你造成伤害后，若你没有手牌，其随机弃置一张牌。',
  },
}
