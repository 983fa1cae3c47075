import { targetsMinion, spell } from '../../spells.ts'

export const spell_liliangzhufu: CardFile = {
  kind: {
    ...spell,
    ...targetsMinion,
    career: 'paladin',
    stoneact: 1,
    content: [({ target }) => target.draw(2)],
    ai: { order: 6, value: 5, useful: 5, result: { target: 1 } },
  },
  texts: { spell_liliangzhufu: '力量祝福', spell_liliangzhufu_info: '令一名随从摸两张牌' },
}
