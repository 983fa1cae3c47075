import { spell } from '../../spells.ts'

export const spell_zhongnian: CardFile = {
  kind: {
    ...spell,
    career: 'warrior',
    stoneact: 3,
    enable: (_card, player) => player.getWounded().length,
    filterTarget: true,
    content: [({ player, target }) => target.damage(Math.min(3, player.getWounded().length))],
    ai: {
      order: 7.2,
      value: 5,
      useful: 5,
      result: { target: (player) => (player.getWounded().length >= 2 ? -1.5 : 0) },
      tag: { damage: 1 },
    },
  },
  texts: { spell_zhongnian: '重碾', spell_zhongnian_info: '造成X点伤害，X为已受伤的友方角色数且至多为3' },
}
