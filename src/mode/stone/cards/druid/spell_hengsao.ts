import { targetsEnemy, spell } from '../../spells.ts'

export const spell_hengsao: CardFile = {
  kind: {
    ...spell,
    ...targetsEnemy,
    career: 'druid',
    stoneact: 4,
    content: [
      ({ player, target }) => {
        target.damage(2)
        player.strike(target.getSide().filter((seat) => seat !== target))
      },
    ],
    ai: { order: 9, value: 5, useful: 5, result: { target: -2 }, tag: { damage: 1 } },
  },
  texts: { spell_hengsao: '横扫', spell_hengsao_info: '对一名敌方角色造成两点伤害，然后对其他敌方角色各造成一点伤害' },
}
