import { targetsMinion, spell } from '../../spells.ts'

export const spell_zuzhou: CardFile = {
  kind: {
    ...spell,
    ...targetsMinion,
    career: 'warlock',
    stoneact: 1,
    content: [
      ({ player, target }) => {
        target.turnOver()
        player.draw()
      },
    ],
    ai: { order: 6, result: { target: (_player, target) => (target.isTurnedOver() ? 1 : -1) } },
  },
  texts: { spell_zuzhou: '诅咒', spell_zuzhou_info: '将一名随从翻面，你摸一张牌' },
}
