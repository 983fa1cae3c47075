import { onEntry } from '../../triggers.ts'

export const stone_nuoziduomu: Character = {
  entry: ['male', 'qun', 4, ['stone_shixu'], ['minskin', 'stone', 'stonehidden', 'stonelegend'], [6, 4]],
  skills: {
    stone_shixu: {
      ...onEntry,
      logTarget: (_event, player) => player.getLeader(),
      filter: (_event, player) => _status.currentPhase === player.getLeader(),
      content: [({ player }) => player.getLeader().gainAct(4)],
    },
  },
  texts: { stone_nuoziduomu: '诺兹多姆', stone_shixu: '时序', stone_shixu_info: '你在己方主将的回合内出场时，其获得四点行动值' },
}
