import { targetsEnemyLeader, spell } from '../../spells.ts'

export const spell_xinlinghanbao: CardFile = {
  kind: {
    ...spell,
    ...targetsEnemyLeader,
    career: 'priest',
    stoneact: 2,
    content: [({ target }) => target.damage(2)],
    ai: { order: 6, value: 5, useful: 5, result: { target: -2 }, tag: { damage: 2 } },
  },
  texts: { spell_xinlinghanbao: '心灵撼爆', spell_xinlinghanbao_info: '对敌方主将造成两点伤害' },
}
