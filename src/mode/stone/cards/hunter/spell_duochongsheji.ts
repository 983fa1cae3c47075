import { needsEnemyMinion, spell } from '../../spells.ts'

export const spell_duochongsheji: CardFile = {
  kind: {
    ...spell,
    ...needsEnemyMinion,
    career: 'hunter',
    stoneact: 4,
    notarget: true,
    content: [({ player }) => player.strike(player.getFellow(true).randomGets(2), 2)],
    ai: { order: 5, result: { player: 1 } },
  },
  texts: { spell_duochongsheji: '多重射击', spell_duochongsheji_info: '对两名随机敌方随从各造成两点伤害' },
}
