import { targetsMinion, spell } from '../../spells.ts'

export const spell_hanbingjian: CardFile = {
  kind: {
    ...spell,
    ...targetsMinion,
    career: 'mage',
    stoneact: 2,
    content: [
      ({ target }) => target.damage(2),
      ({ target }) => {
        if (target.isAlive()) target.turnOver(true)
      },
    ],
    ai: { order: 8, value: 5, useful: 5, result: { target: -1 }, tag: { damage: 2 } },
  },
  texts: { spell_hanbingjian: '寒冰箭', spell_hanbingjian_info: '对一名随从造成两点伤害，然后令其背面朝上' },
}
