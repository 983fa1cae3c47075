import { onEntry } from '../../triggers.ts'

export const stone_huangyeqishi: Character = {
  entry: ['male', 'wei', 4, ['druid_chicheng'], ['minskin', 'stone'], [5, 2, 'druid']],
  skills: {
    druid_chicheng: {
      ...onEntry,
      unique: true,
      filter: (_event, player) => _status.currentPhase === player.getLeader() && player.getMates().length,
      content: [({ player }) => player.getLeader().gainAct(player.getMates().length)],
    },
  },
  texts: {
    stone_huangyeqishi: '荒野骑士',
    druid_chicheng: '驰骋',
    druid_chicheng_info: '你出场时，每有一名其他友方随从，己方主将获得一点行动值',
  },
}
