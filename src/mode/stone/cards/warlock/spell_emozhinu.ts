import { targetsMinion, spell } from '../../spells.ts'

export const spell_emozhinu: CardFile = {
  kind: {
    ...spell,
    ...targetsMinion,
    career: 'warlock',
    stoneact: 4,
    selectTarget: -1,
    content: [({ target }) => target.damage(2)],
    ai: { order: 9, value: 5, useful: 5, result: { target: -1.5 }, tag: { damage: 1, multitarget: 1, multineg: 1 } },
  },
  texts: { spell_emozhinu: '恶魔之怒', spell_emozhinu_info: '对所有随从造成两点伤害' },
}
