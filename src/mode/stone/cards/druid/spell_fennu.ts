import { targetsMinion, spell } from '../../spells.ts'

export const spell_fennu: CardFile = {
  kind: {
    ...spell,
    ...targetsMinion,
    career: 'druid',
    stoneact: 2,
    content: [
      ({ player }) => player.chooseControl('两点', '一点').set('prompt', '造成两点伤害，或造成一点伤害并从牌库中获得一张牌'),
      ({ event, target, result }) => {
        target.damage(result.control === '两点' ? 2 : 1)
        if (result.control === '两点') event.finish()
      },
      ({ player }) => player.drawDeck(),
    ],
    ai: { order: 8, value: 5, useful: 5, result: { target: -1 }, tag: { damage: 2 } },
  },
  texts: { spell_fennu: '愤怒', spell_fennu_info: '对一名随从造成两点伤害，或造成一点伤害并从牌库中获得一张牌' },
}
