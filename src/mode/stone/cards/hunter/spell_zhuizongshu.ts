import { targetsCaster, spell } from '../../spells.ts'

export const spell_zhuizongshu: CardFile = {
  kind: {
    ...spell,
    ...targetsCaster,
    career: 'hunter',
    stoneact: 1,
    content: [
      ({ player }) => player.chooseCardButton(player.getDeckCards!(3), '选择一张加入手牌', true).set('ai', () => 1),
      ({ player, result }) => player.gain(result.links, 'draw'),
    ],
    ai: { order: 2, value: 3, useful: 3, result: { player: 1 } },
  },
  texts: { spell_zhuizongshu: '追踪术', spell_zhuizongshu_info: '从牌库中随机取出三张牌，选择一张加入手牌，其余两张移出游戏' },
}
