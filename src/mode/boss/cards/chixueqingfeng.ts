import { createRelic } from './relic.ts'

export const chixueqingfeng: CardFile = {
  kind: createRelic('chixueqingfeng', 'equip1', { range: 2 }),
  skills: {
    chixueqingfeng: {
      trigger: { player: 'shaBegin' },
      forced: true,
      content: [({ trigger }) => trigger.target.addTempSkill('chixueqingfeng2', 'shaAfter')],
      ai: { unequip: true, skillTagFilter: (_player, _tag, arg) => arg?.name === 'sha' },
    },
    chixueqingfeng2: { inherit: 'nocards', mark: false },
  },
  texts: {
    chixueqingfeng: '赤血青锋',
    chixueqingfeng_info: '锁定技，你使用的【杀】无视防具，且此【杀】结算结束前，目标角色不能使用或打出牌。',
  },
}
