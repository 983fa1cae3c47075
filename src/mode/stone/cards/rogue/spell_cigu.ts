import { spell } from '../../spells.ts'

export const spell_cigu: CardFile = {
  kind: {
    ...spell,
    career: 'rogue',
    stoneact: 2,
    filterTarget: true,
    content: [
      ({ event, player }) => {
        event.$asked = player.countCards('e') > 0
        if (event.$asked) player.chooseToDiscard('e', '是否弃置一张装备区内的牌令伤害+1？').set('ai', (worn) => 7 - get.value(worn))
      },
      ({ event, target, result }) => {
        if (target.isAlive()) target.damage(event.$asked && result.bool ? 2 : 1)
      },
    ],
    ai: { order: 8, value: 6, useful: 6, result: { target: -1.5 }, tag: { damage: 1 } },
  },
  texts: { spell_cigu: '刺骨', spell_cigu_info: '造成一点伤害，你可以弃置一张装备区内的牌令伤害+1' },
}
