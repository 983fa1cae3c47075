import { targetsEnemy, spell } from '../../spells.ts'

export const spell_yingyongdaji: CardFile = {
  kind: {
    ...spell,
    ...targetsEnemy,
    career: 'warrior',
    stoneact: 2,
    content: [
      ({ player, target }) => player.damage(2, target),
      ({ target }) => {
        if (target.isAlive()) target.damage(2)
      },
    ],
    ai: {
      order: 8,
      value: 5,
      useful: 5,
      result: { target: (player) => (player.hujia >= 2 || (player.hujia === 1 && player.hp > 3) ? -1.5 : 0) },
      tag: { damage: 1 },
    },
  },
  texts: { spell_yingyongdaji: '英勇打击', spell_yingyongdaji_info: '令一名敌方角色对你造成两点伤害，然后你对其造成两点伤害' },
}
