import { spell } from '../../spells.ts'

export const spell_shengliaoshu: CardFile = {
  kind: {
    ...spell,
    career: 'paladin',
    stoneact: 3,
    filterTarget: true,
    content: [
      ({ target }) => {
        target.recover(2)
        target.draw(2)
      },
    ],
    ai: { order: 4, value: 5, useful: 5, result: { target: (_player, target) => 1 + target.maxHp - target.hp } },
  },
  texts: { spell_shengliaoshu: '圣疗术', spell_shengliaoshu_info: '令一名角色回复两点体力并摸两张牌' },
}
