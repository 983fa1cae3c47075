import { removalResult, spell } from '../../spells.ts'

export const spell_zhansha: CardFile = {
  kind: {
    ...spell,
    career: 'warrior',
    stoneact: 1,
    filterTarget: (_card, _player, target) => target.isMin() && target.isDamaged(),
    content: [({ target }) => target.die()],
    ai: { order: 8, value: 5, useful: 5, result: removalResult },
  },
  texts: { spell_zhansha: '斩杀', spell_zhansha_info: '令一名已受伤的随从死亡' },
}
