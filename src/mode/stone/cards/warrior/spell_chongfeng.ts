import { spell } from '../../spells.ts'

export const spell_chongfeng: CardFile = {
  kind: {
    ...spell,
    career: 'warrior',
    stoneact: 2,
    filterTarget: (_card, _player, target) => target.isMin() && target.isTurnedOver(),
    content: [({ target }) => target.draw(3), ({ target }) => target.turnOver(false)],
    ai: { order: 6, value: 3, useful: 3, result: { target: (_player, target) => (target.isTurnedOver() ? 2 : 1) } },
  },
  texts: { spell_chongfeng: '冲锋', spell_chongfeng_info: '令一名背面朝上的随从摸三张牌并翻至正面' },
}
