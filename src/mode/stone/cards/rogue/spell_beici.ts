import { spell } from '../../spells.ts'

export const spell_beici: CardFile = {
  kind: {
    ...spell,
    career: 'rogue',
    stoneact: 0,
    filterTarget: (_card, _player, target) => target.isMin() && !target.isDamaged(),
    content: [({ target }) => target.loseHp()],
    ai: { order: 9, value: 6, useful: 6, result: { target: -1 } },
  },
  texts: { spell_beici: '背刺', spell_beici_info: '令一名未受伤的随从失去一点体力' },
}
