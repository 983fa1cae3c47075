import { optionalTarget, targetsEnemyMinion, spell } from '../../spells.ts'

export const spell_xingchenzhuiluo: CardFile = {
  kind: {
    ...spell,
    ...targetsEnemyMinion,
    ...optionalTarget,
    career: 'druid',
    stoneact: 6,
    targetprompt: '造成五点伤害',
    content: [
      ({ player, target }) => {
        if (target) target.damage(5)
        else player.strike(player.getFellow(true), 2)
      },
    ],
    ai: { order: 7, value: 5, useful: 5, result: { target: -1 }, tag: { damage: 2 } },
  },
  texts: {
    spell_xingchenzhuiluo: '星辰坠落',
    spell_xingchenzhuiluo_info: '对一名敌方随从造成五点伤害；或不指定目标，对所有敌方随从造成两点伤害',
  },
}
