import { spell } from '../../spells.ts'

export const spell_fennuzhichui: CardFile = {
  kind: {
    ...spell,
    career: 'paladin',
    stoneact: 2,
    filterTarget: true,
    content: [({ target }) => target.damage(), ({ player }) => player.drawDeck()],
    ai: { order: 8, value: 5, useful: 5, result: { target: -1.5 }, tag: { damage: 1 } },
  },
  texts: { spell_fennuzhichui: '愤怒之锤', spell_fennuzhichui_info: '造成一点伤害，从牌库中获得一张牌' },
}
