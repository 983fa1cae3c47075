import { onEntry } from '../../triggers.ts'

export const stone_heishitanfan: Character = {
  entry: ['male', 'qun', 2, ['warlock_anyu'], ['minskin', 'stone'], [2, 2, 'warlock']],
  skills: {
    warlock_anyu: {
      ...onEntry,
      unique: true,
      content: [({ player }) => player.getLeader().discover(get.stonecard!().filter((name) => lib.card[name].stoneact === 1))],
    },
  },
  texts: {
    stone_heishitanfan: '黑市摊贩',
    warlock_anyu: '暗语',
    warlock_anyu_info: '你出场时，己方主将从三张消耗为1的随机牌中选择一张加入手牌',
  },
}
