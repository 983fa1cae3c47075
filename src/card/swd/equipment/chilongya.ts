import { createWeapon } from './gear.ts'

export const chilongya: CardFile = {
  kind: createWeapon(2, ['chilongya'], 4),
  skills: {
    chilongya: {
      trigger: { source: 'damageBegin' },
      forced: true,
      filter: (event) => event.nature === 'fire' && event.notLink(),
      content: [({ trigger }) => void trigger.num++],
    },
  },
  texts: { chilongya: '赤龙牙', chilongya_info: '锁定技，你造成的火焰伤害+1。' },
}
