import { selfTargetCard } from '../self.ts'

export const jihuocard: CardFile = {
  kind: {
    ...selfTargetCard,
    type: 'trick',
    fullskin: true,
    toself: true,
    content: [
      ({ target }) => {
        if (_status.currentPhase === target) target.addTempSkill('jihuocard2')
        target.draw()
      },
    ],
    ai: { order: 10, result: { target: 1 } },
  },
  skills: { jihuocard2: { mod: { maxHandcard: (_player, limit) => limit + 2 } } },
  texts: { jihuocard: '激活', jihuocard_info: '出牌阶段，对自己使用。摸一张牌，本回合手牌上限+2。' },
}
