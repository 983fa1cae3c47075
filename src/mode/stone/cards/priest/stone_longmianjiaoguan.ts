import { onEntry } from '../../triggers.ts'

export const stone_longmianjiaoguan: Character = {
  entry: ['male', 'qun', 2, ['priest_xundao'], ['minskin', 'stone'], [2, 2, 'priest']],
  skills: {
    priest_xundao: {
      ...onEntry,
      unique: true,
      filter: (_event, player) => player.getLeader().heldMinions().length,
      content: [
        ({ player }) => {
          player.draw()
          player.addSkill('chaofeng')
        },
      ],
    },
  },
  texts: {
    stone_longmianjiaoguan: '龙眠教官',
    priest_xundao: '训导',
    priest_xundao_info: '你出场时，若己方主将的手牌中有随从牌，你摸一张牌并获得嘲讽',
  },
}
