import { createRelic } from './relic.ts'

export const chiyanzhenhunqin: CardFile = {
  kind: createRelic('chiyanzhenhunqin', 'equip1', { range: 4, equipValue: 5 }),
  skills: {
    chiyanzhenhunqin: { trigger: { source: 'damageBefore' }, forced: true, content: [({ trigger }) => void (trigger.nature = 'fire')] },
  },
  texts: { chiyanzhenhunqin: '赤焰镇魂琴', chiyanzhenhunqin_info: '锁定技，你造成的伤害均视为火焰伤害。' },
}
