import { targetsCaster, spell } from '../../spells.ts'

export const spell_yexingchengzhang: CardFile = {
  kind: {
    ...spell,
    ...targetsCaster,
    career: 'druid',
    stoneact: 2,
    enable: (_card, player) => !player.isMin() && !player.hasSkill('druid_yexingchengzhang'),
    content: [({ player }) => player.addSkill('druid_yexingchengzhang')],
    ai: { order: 2, value: 5, useful: 5, result: { player: 1 } },
  },
  skills: {
    druid_yexingchengzhang: {
      trigger: { player: 'phaseUseBegin' },
      forced: true,
      mark: true,
      intro: { content: '下个出牌阶段开始时，获得三点行动值' },
      marktext: '长',
      content: [
        ({ event, player }) => {
          player.gainAct(3)
          player.removeSkill(event.name)
        },
      ],
    },
  },
  texts: {
    spell_yexingchengzhang: '野性成长',
    spell_yexingchengzhang_info: '你的下个出牌阶段开始时，获得三点行动值',
    druid_yexingchengzhang: '成长',
    druid_yexingchengzhang_info: '下个出牌阶段开始时，获得三点行动值',
  },
}
