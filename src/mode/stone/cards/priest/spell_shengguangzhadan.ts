import { spell } from '../../spells.ts'

export const spell_shengguangzhadan: CardFile = {
  kind: {
    ...spell,
    career: 'priest',
    stoneact: 2,
    selectTarget: -1,
    filterTarget: (_card, _player, target) => target.isMin() && target.countCards('h') > 0,
    content: [
      ({ target }) => {
        if (target.countCards('h')) target.damage(target.countCards('h'))
      },
    ],
    ai: {
      order: 7,
      value: 5,
      useful: 5,
      result: { target: (_player, target) => -Math.min(target.countCards('h'), target.hp) },
      tag: { damage: 1, multitarget: 1, multineg: 1 },
    },
  },
  texts: { spell_shengguangzhadan: '圣光炸弹', spell_shengguangzhadan_info: '对所有随从造成等同于其手牌数的伤害' },
}
