import { targetsMinion, spell } from '../../spells.ts'

export const spell_wangzhezhufu: CardFile = {
  kind: {
    ...spell,
    ...targetsMinion,
    stoneact: 4,
    content: [
      ({ target }) => {
        target.grow(2)
        target.draw(2)
      },
    ],
    ai: { order: 7, result: { target: (_player, target) => Math.max(1, 10 - target.hp) } },
  },
  texts: { spell_wangzhezhufu: '王者祝福', spell_wangzhezhufu_info: '令一名随从增加两点体力和体力上限并摸两张牌' },
}
