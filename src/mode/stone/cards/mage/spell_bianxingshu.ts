import { targetsMinion, spell } from '../../spells.ts'

export const spell_bianxingshu: CardFile = {
  kind: {
    ...spell,
    ...targetsMinion,
    career: 'mage',
    stoneact: 1,
    content: [({ target }) => target.become('stone_mianyang')],
    ai: { order: 7, value: 5, useful: 5, result: { target: (_player, target) => -target.hp } },
  },
  texts: { spell_bianxingshu: '变形术', spell_bianxingshu_info: '将一名随从变成一只绵羊' },
}
