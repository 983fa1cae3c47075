import { onEntry } from '../../triggers.ts'

export const stone_haidaotoumu: Character = {
  entry: ['male', 'qun', 2, ['rogue_zhaomu'], ['minskin', 'stone'], [2, 2, 'rogue']],
  skills: {
    rogue_zhaomu: {
      ...onEntry,
      unique: true,
      filter: (_event, player) => player.getLeader().canAddFellow(),
      content: [
        ({ player }) => player.getLeader().addFellowAuto('stone_haidao'),
        ({ player, result }) => player.line(result as unknown as Player, 'green'),
      ],
    },
  },
  texts: { stone_haidaotoumu: '海盗头目', rogue_zhaomu: '结伙', rogue_zhaomu_info: '你出场时，己方主将召唤一个海盗' },
}
