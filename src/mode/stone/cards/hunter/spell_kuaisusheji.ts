import { spell } from '../../spells.ts'

export const spell_kuaisusheji: CardFile = {
  kind: {
    ...spell,
    career: 'hunter',
    stoneact: 2,
    filterTarget: true,
    content: [
      ({ player, target }) => {
        target.damage()
        player.draw()
      },
    ],
    ai: { order: 7, value: 5, useful: 5, result: { target: -1.5 }, tag: { damage: 1 } },
  },
  texts: { spell_kuaisusheji: '快速射击', spell_kuaisusheji_info: '造成一点伤害，摸一张牌' },
}
