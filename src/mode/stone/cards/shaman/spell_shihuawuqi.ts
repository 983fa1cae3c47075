import { endsAtLeaderTurn } from '../../triggers.ts'
import { spell } from '../../spells.ts'

export const spell_shihuawuqi: CardFile = {
  kind: {
    ...spell,
    career: 'shaman',
    stoneact: 1,
    filterTarget: (_card, _player, target) => target.isMin() && !target.hasSkill('shaman_shihuawuqi'),
    content: [({ target }) => target.addSkill('shaman_shihuawuqi')],
    ai: {
      order: 4,
      value: 4,
      useful: 4,
      result: { target: (_player, target) => (target.isTurnedOver() ? 0 : target.hp + (target.hasSkill('shaman_fengnu') ? 3 : 0)) },
    },
  },
  skills: {
    shaman_shihuawuqi: {
      trigger: { player: 'phaseBegin' },
      forced: true,
      mark: true,
      intro: { content: '准备阶段，你摸三张牌' },
      group: 'shaman_shihuawuqi2',
      content: [({ player }) => player.draw(3)],
    },
    shaman_shihuawuqi2: endsAtLeaderTurn,
  },
  texts: {
    spell_shihuawuqi: '石化武器',
    spell_shihuawuqi_info: '令一名随从在其回合开始时摸三张牌，直到其主将的下个回合开始',
    shaman_shihuawuqi: '充能',
    shaman_shihuawuqi_info: '准备阶段，你摸三张牌',
  },
}
