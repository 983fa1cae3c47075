import { spell } from '../../spells.ts'

export const spell_laojiuhuoba: CardFile = {
  kind: {
    ...spell,
    career: 'mage',
    stoneact: 2,
    filterTarget: true,
    content: [
      ({ player, target }) => {
        target.damage('fire')
        player.addToDeck('spell_chirehuoba')
      },
    ],
    ai: { order: 7, value: 4, useful: 4, result: { target: -1 }, tag: { damage: 1, natureDamage: 1, fireDamage: 1 } },
  },
  texts: { spell_laojiuhuoba: '老旧火把', spell_laojiuhuoba_info: '造成一点火焰伤害，将一张炽热火把置入你的牌库' },
}
