import { targetsMinion, spell } from '../../spells.ts'

export const spell_zhenyanshu: CardFile = {
  kind: {
    ...spell,
    ...targetsMinion,
    career: 'priest',
    stoneact: 1,
    content: [
      ({ player, target }) => {
        target.grow()
        player.drawDeck()
      },
    ],
    ai: { order: 7, value: 3, useful: 3, result: { target: (_player, target) => Math.max(1, 10 - target.hp) } },
  },
  texts: { spell_zhenyanshu: '真言术', spell_zhenyanshu_info: '令一名随从增加一点体力和体力上限，你从牌库中获得一张牌' },
}
