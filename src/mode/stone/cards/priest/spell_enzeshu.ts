import { targetsMinion, spell } from '../../spells.ts'

export const spell_enzeshu: CardFile = {
  kind: {
    ...spell,
    ...targetsMinion,
    career: 'priest',
    stoneact: 3,
    content: [({ target }) => target.grow(3)],
    ai: { order: 5, value: 3, useful: 3, result: { target: (_player, target) => Math.max(1, 10 - target.hp) } },
  },
  texts: { spell_enzeshu: '恩泽术', spell_enzeshu_info: '令一名随从增加三点体力和体力上限' },
}
