import { targetsCaster, spell } from '../../spells.ts'

export const spell_yemanpaoxiao: CardFile = {
  kind: {
    ...spell,
    ...targetsCaster,
    career: 'druid',
    stoneact: 2,
    enable: (_card, player) => !player.hasSkill('spell_yemanpaoxiao'),
    content: [({ player }) => player.addTempSkill('spell_yemanpaoxiao', { player: 'phaseBegin' })],
    ai: { order: 1, value: 5, useful: 5, result: { player: (player) => (player.countFellow() >= 2 ? 1 : 0) } },
  },
  skills: {
    spell_yemanpaoxiao: {
      mark: true,
      marktext: '咆',
      intro: { content: '友方角色造成的伤害+1' },
      global: 'spell_yemanpaoxiao2',
    },
    spell_yemanpaoxiao2: {
      trigger: { source: 'damageBegin' },
      forced: true,
      filter: (event, player) => player.getLeader().hasSkill('spell_yemanpaoxiao') && event.notLink(),
      content: [({ trigger }) => trigger.num++],
    },
  },
  texts: {
    spell_yemanpaoxiao: '野蛮咆哮',
    spell_yemanpaoxiao_info: '所有友方角色造成的伤害+1，直到你的下个回合开始',
    spell_yemanpaoxiao2: '咆哮',
  },
}
