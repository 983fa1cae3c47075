import { spell } from '../../spells.ts'

export const spell_ansezhadan: CardFile = {
  kind: {
    ...spell,
    career: 'warlock',
    stoneact: 3,
    filterTarget: true,
    content: [({ target }) => target.damage(2)],
    ai: { order: 8, value: 5, useful: 5, result: { target: -2 }, tag: { damage: 2 } },
  },
  texts: { spell_ansezhadan: '暗色炸弹', spell_ansezhadan_info: '造成两点伤害' },
}
