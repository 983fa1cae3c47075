import { needsSlot, spell } from '../../spells.ts'

export const spell_tianjiangzhuqun: CardFile = {
  kind: {
    ...spell,
    ...needsSlot,
    career: 'hunter',
    stoneact: 3,
    notarget: true,
    content: [({ player }) => player.addFellows('stone_jiewangzhu', 3)],
    ai: { order: 9, value: 5, useful: 5, result: { player: 1 } },
  },
  texts: { spell_tianjiangzhuqun: '天降蛛群', spell_tianjiangzhuqun_info: '召唤三只结网蛛' },
}
