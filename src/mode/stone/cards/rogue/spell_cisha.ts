import { targetsMinion, removalResult, spell } from '../../spells.ts'

export const spell_cisha: CardFile = {
  kind: {
    ...spell,
    ...targetsMinion,
    career: 'rogue',
    stoneact: 4,
    content: [({ player, target }) => target.die({ source: player })],
    ai: { order: 8.8, value: 5, useful: 5, result: removalResult },
  },
  texts: { spell_cisha: '刺杀', spell_cisha_info: '杀死一名随从' },
}
