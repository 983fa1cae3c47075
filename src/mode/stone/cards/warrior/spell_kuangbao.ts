import { spell } from '../../spells.ts'

export const spell_kuangbao: CardFile = {
  kind: {
    ...spell,
    career: 'warrior',
    stoneact: 3,
    filterTarget: (_card, _player, target) => target.isMin() && target.isDamaged(),
    content: [({ target }) => target.draw(4)],
    ai: { order: 6, value: 3, useful: 3, result: { target: 1 } },
  },
  texts: { spell_kuangbao: '狂暴', spell_kuangbao_info: '令一名已受伤的随从摸四张牌' },
}
