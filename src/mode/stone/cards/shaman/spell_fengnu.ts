import { spell } from '../../spells.ts'

export const spell_fengnu: CardFile = {
  kind: {
    ...spell,
    career: 'shaman',
    stoneact: 2,
    filterTarget: (_card, _player, target) => target.isMin() && !target.hasSkill('shaman_fengnu'),
    content: [({ target }) => target.addSkill('shaman_fengnu')],
    ai: {
      order: 4,
      value: 4,
      useful: 4,
      result: { target: (_player, target) => (target.hp > 1 && !target.hasSkill('shaman_tuteng') ? target.hp : 0) },
    },
  },
  skills: {
    shaman_fengnu: {
      trigger: { player: 'phaseAfter' },
      forced: true,
      mark: true,
      intro: { content: '回合结束后，你进行一个额外的回合' },
      filter: (event) => event.skill !== 'shaman_fengnu',
      content: [({ player }) => player.insertPhase()],
      ai: { threaten: 1.5 },
    },
  },
  texts: {
    spell_fengnu: '风怒',
    spell_fengnu_info: '令一名随从获得风怒：回合结束后进行一个额外的回合',
    shaman_fengnu: '风怒',
    shaman_fengnu_info: '回合结束后，你进行一个额外的回合',
  },
}
