import { onEntry } from '../../triggers.ts'

export const stone_longwangpeiou: Character = {
  entry: ['female', 'qun', 4, ['paladin_zhaohuan'], ['minskin', 'stone'], [5, 4, 'paladin']],
  skills: {
    paladin_zhaohuan: {
      ...onEntry,
      unique: true,
      content: [({ player }) => player.getLeader().addSkill('paladin_zhaohuan2')],
    },
    paladin_zhaohuan2: {
      trigger: { player: 'useCard' },
      forced: true,
      mark: true,
      intro: { content: '使用下一张随从牌时，获得两点行动值' },
      filter: (event) => get.type(event.card) === 'stonecharacter',
      content: [
        ({ event, player }) => {
          player.gainAct(2)
          player.removeSkill(event.name)
        },
      ],
    },
  },
  texts: {
    stone_longwangpeiou: '龙王配偶',
    paladin_zhaohuan: '召唤',
    paladin_zhaohuan_info: '你出场后，己方主将使用下一张随从牌时获得两点行动值',
    paladin_zhaohuan2: '召唤',
  },
}
