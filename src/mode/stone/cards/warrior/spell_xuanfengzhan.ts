import { targetsMinion, spell } from '../../spells.ts'

export const spell_xuanfengzhan: CardFile = {
  kind: {
    ...spell,
    ...targetsMinion,
    career: 'warrior',
    stoneact: 2,
    selectTarget: -1,
    content: [({ target }) => target.damage()],
    ai: { order: 9, value: 5, useful: 5, result: { target: -1.5 }, tag: { damage: 1, multitarget: 1, multineg: 1 } },
  },
  texts: { spell_xuanfengzhan: '旋风斩', spell_xuanfengzhan_info: '对所有随从造成一点伤害' },
}
