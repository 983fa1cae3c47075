import { allTargetsAtOnce, needsEnemyMinion, targetsEnemyMinion, spell } from '../../spells.ts'

export const spell_aoshufeidan: CardFile = {
  kind: {
    ...spell,
    ...needsEnemyMinion,
    ...targetsEnemyMinion,
    ...allTargetsAtOnce,
    career: 'mage',
    stoneact: 2,
    content: [({ player, targets }) => player.scatter(targets, 3)],
    ai: { order: 9, value: 5, useful: 5, result: { target: -1.5 }, tag: { damage: 1 } },
  },
  texts: { spell_aoshufeidan: '奥术飞弹', spell_aoshufeidan_info: '造成三点伤害，随机分配给敌方随从' },
}
