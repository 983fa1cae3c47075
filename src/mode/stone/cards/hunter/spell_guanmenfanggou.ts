import { targetsCaster, spell } from '../../spells.ts'

export const spell_guanmenfanggou: CardFile = {
  kind: {
    ...spell,
    ...targetsCaster,
    career: 'hunter',
    stoneact: 2,
    enable: (_card, player) => player.getEnemy().hasFellow() && player.canAddFellow(),
    content: [({ player }) => player.addFellows('stone_liegou', player.getEnemy().countFellow())],
    ai: { order: 7, value: 5, useful: 5, result: { target: 1 } },
  },
  texts: { spell_guanmenfanggou: '关门放狗', spell_guanmenfanggou_info: '每有一名敌方随从，召唤一个具有冲锋的猎狗' },
}
