import { needsSlot, targetsCaster, spell } from '../../spells.ts'

export const spell_ziranzhili: CardFile = {
  kind: {
    ...spell,
    ...needsSlot,
    ...targetsCaster,
    career: 'druid',
    stoneact: 4,
    content: [({ player }) => player.addFellows('stone_shuren', 3)],
    ai: { order: 6, value: 5, useful: 5, result: { player: 1 } },
  },
  texts: { spell_ziranzhili: '自然之力', spell_ziranzhili_info: '召唤三个具有冲锋的自爆树人' },
}
