import { needsSlot, targetsCaster, spell } from '../../spells.ts'

export const spell_zhaohuanchongwu: CardFile = {
  kind: {
    ...spell,
    ...needsSlot,
    ...targetsCaster,
    career: 'hunter',
    stoneact: 2,
    content: [({ player }) => player.addFellowAuto(lib.beastList.randomGet())],
    ai: { order: 6, value: 5, useful: 5, result: { player: 1 } },
  },
  texts: { spell_zhaohuanchongwu: '动物伙伴', spell_zhaohuanchongwu_info: '召唤一只随机野兽' },
}
