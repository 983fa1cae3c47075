import { allTargetsAtOnce, needsEnemyMinion, targetsEnemyMinion, spell } from '../../spells.ts'

export const spell_fuchouzhinu: CardFile = {
  kind: {
    ...spell,
    ...needsEnemyMinion,
    ...targetsEnemyMinion,
    ...allTargetsAtOnce,
    career: 'paladin',
    stoneact: 4,
    content: [({ player, targets }) => player.scatter(targets, 5)],
    ai: { order: 9, value: 5, useful: 5, result: { target: -1.5 }, tag: { damage: 1 } },
  },
  texts: { spell_fuchouzhinu: '复仇之怒', spell_fuchouzhinu_info: '造成五点伤害，随机分配给敌方随从' },
}
