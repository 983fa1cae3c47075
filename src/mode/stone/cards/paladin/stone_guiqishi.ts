import { onEntry } from '../../triggers.ts'

export const stone_guiqishi: Character = {
  entry: ['male', 'qun', 5, ['paladin_tuxi'], ['minskin', 'stone'], [5, 4, 'paladin']],
  skills: {
    paladin_tuxi: {
      ...onEntry,
      unique: true,
      logTarget: (_event, player) => player.getLeader(),
      filter: (_event, player) => player.getLeader().isDamaged(),
      content: [
        ({ player }) => player.getLeader().judge((shown) => (get.color(shown) === 'red' ? 1 : -1)),
        ({ player, result }) => {
          if (result.judge > 0) player.getLeader().recover()
        },
      ],
    },
  },
  texts: {
    stone_guiqishi: '龟骑士',
    paladin_tuxi: '吐息',
    paladin_tuxi_info: '你出场时，若己方主将已受伤，其进行判定：若为红色，回复一点体力',
  },
}
