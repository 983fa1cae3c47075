import { allTargetsAtOnce, targetsOwnMinion, spell } from '../../spells.ts'

export const spell_shixue: CardFile = {
  kind: {
    ...spell,
    ...targetsOwnMinion,
    ...allTargetsAtOnce,
    career: 'shaman',
    stoneact: 4,
    content: [({ targets }) => game.asyncDraw(targets, 2)],
    ai: { order: 5, value: 5, useful: 5, result: { target: 2 }, tag: { multitarget: 1 } },
  },
  texts: { spell_shixue: '嗜血', spell_shixue_info: '所有友方随从摸两张牌' },
}
