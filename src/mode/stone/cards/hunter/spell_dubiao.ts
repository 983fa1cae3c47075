import { spell } from '../../spells.ts'

export const spell_dubiao: CardFile = {
  kind: {
    ...spell,
    career: 'hunter',
    stoneact: 0,
    notarget: true,
    content: [({ player }) => player.strike(player.getSide(true).randomGet())],
    ai: { order: 7, value: 5, useful: 5, result: { player: 1 } },
  },
  texts: { spell_dubiao: '毒镖', spell_dubiao_info: '对一名随机敌方角色造成一点伤害' },
}
