import { onEntry } from '../../triggers.ts'

export const stone_meimo: Character = {
  entry: ['male', 'qun', 3, ['warlock_huanmeng'], ['minskin', 'stone'], [2, 3, 'warlock']],
  skills: {
    warlock_huanmeng: {
      ...onEntry,
      unique: true,
      content: [({ player }) => player.getLeader().randomDiscard('h')],
    },
  },
  texts: { stone_meimo: '魅魔', warlock_huanmeng: '幻梦', warlock_huanmeng_info: '你出场时，己方主将随机弃置一张手牌' },
}
