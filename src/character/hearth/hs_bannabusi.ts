export const hs_bannabusi: Character = {
  entry: ['male', 'wu', 14, ['qingtian']],
  skills: {
    qingtian: {
      trigger: { player: 'damageBegin' },
      forced: true,
      filter: (_event, player) => player.isMaxHp(true),
      content: [({ trigger }) => void trigger.num++],
    },
  },
  texts: {
    hs_bannabusi: '班纳布斯',
    qingtian: '擎天',
    qingtian_info: '锁定技，若你的体力值为全场唯一最多，你受到的伤害+1。',
  },
}
