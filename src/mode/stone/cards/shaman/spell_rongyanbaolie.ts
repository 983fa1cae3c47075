import { spell } from '../../spells.ts'

export const spell_rongyanbaolie: CardFile = {
  kind: {
    ...spell,
    career: 'shaman',
    stoneact: 3,
    filterTarget: true,
    content: [
      ({ player, target }) => {
        target.damage(3, 'fire')
        player.loseHp()
      },
    ],
    ai: {
      order: 8,
      value: 6,
      useful: 5,
      result: { target: ({ hp }) => (hp > 1 ? -2 : 0) },
      tag: { damage: 2, natureDamage: 2, fireDamage: 2 },
    },
  },
  texts: { spell_rongyanbaolie: '熔岩爆裂', spell_rongyanbaolie_info: '造成三点火焰伤害，然后你失去一点体力' },
}
