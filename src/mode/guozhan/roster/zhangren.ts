export const gz_zhangren: Character = {
  entry: ['male', 'qun', 4, ['chuanxin', 'fengshi']],
  skills: {
    fengshi: { zhenfa: 'siege', global: 'fengshi_sha' },
    fengshi_sha: {
      trigger: { player: 'shaBegin' },
      logTarget: 'target',
      prompt2: '令其弃置装备区里的一张牌',
      filter: ({ target }, player) => target.countCards('e') > 0 && player.besiegesWith('fengshi', target),
      content: [({ trigger }) => trigger.target.chooseToDiscard('e', true)],
    },
  },
  texts: {
    gz_zhangren: '张任',
    fengshi: '锋矢',
    fengshi_info: '阵法技，在你参与的围攻关系中，围攻角色对被围攻的角色使用【杀】时，可以令其弃置装备区里的一张牌。',
    fengshi_sha: '锋矢',
  },
}
