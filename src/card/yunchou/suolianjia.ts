import { createNatureProtection } from '../natureproof.ts'

export const suolianjia: CardFile = {
  kind: {
    type: 'equip',
    subtype: 'equip2',
    fullskin: true,
    skills: ['suolianjia'],
    onEquip: [({ player }) => player.link(true)],
    onLose: [({ player }) => player.link(false)],
    ai: { basic: { equipValue: 5 } },
  },
  skills: { suolianjia: createNatureProtection() },
  texts: {
    suolianjia: '锁链甲',
    suolianjia_bg: '链',
    suolianjia_info: '锁定技，你防止即将受到的属性伤害，当装备时进入连环状态，当卸下时解除连环状态',
  },
}
