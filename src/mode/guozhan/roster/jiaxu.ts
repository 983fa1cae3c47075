import { immunity } from '../immunity.ts'

export const gz_jiaxu: Character = {
  entry: ['male', 'qun', 3, ['wansha', 'luanwu', 'gzweimu']],
  skills: {
    gzweimu: {
      ...immunity,
      audio: 'weimu',
      filter: ({ card }) => get.type2(card) === 'trick' && get.color(card) === 'black',
      ai: { effect: { target: (card) => (get.type2(card) === 'trick' && get.color(card) === 'black' ? [0, 0, 0, 0] : undefined) } },
    },
  },
  texts: {
    gz_jiaxu: '贾诩',
    gzweimu: '帷幕',
    gzweimu_info: '锁定技，当你成为黑色锦囊牌的目标时，此牌对你无效。',
  },
}
