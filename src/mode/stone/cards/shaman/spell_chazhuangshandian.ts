import { needsEnemyMinion, spell } from '../../spells.ts'

export const spell_chazhuangshandian: CardFile = {
  kind: {
    ...spell,
    ...needsEnemyMinion,
    career: 'shaman',
    stoneact: 2,
    notarget: true,
    content: [({ player }) => player.strike(player.getFellow(true).randomGets(2), 1, 'thunder')],
    ai: { order: 5, result: { player: 1 } },
  },
  texts: { spell_chazhuangshandian: '叉状闪电', spell_chazhuangshandian_info: '对两名随机敌方随从各造成一点雷电伤害' },
}
