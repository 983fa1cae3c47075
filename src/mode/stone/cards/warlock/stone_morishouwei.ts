import { onEntry } from '../../triggers.ts'

export const stone_morishouwei: Character = {
  entry: ['male', 'qun', 4, ['stone_chongfeng', 'warlock_zaihuo'], ['minskin', 'stone'], [4, 4, 'warlock']],
  skills: {
    warlock_zaihuo: {
      ...onEntry,
      unique: true,
      content: [({ player }) => player.getLeader().randomDiscard(2, 'h')],
    },
  },
  texts: { stone_morishouwei: '末日守卫', warlock_zaihuo: '灾祸', warlock_zaihuo_info: '你出场时，己方主将随机弃置两张手牌' },
}
