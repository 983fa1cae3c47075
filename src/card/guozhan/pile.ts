import { rows } from '../rows.ts'

/** Add new rows at the end, because settings refer to banned cards by row number. */
export default {
  list: [
    ...rows('yuanjiao', { heart: [9] }),
    ...rows('zhibi', { club: [3, 4] }),
    ...rows('yiyi', { diamond: [4], heart: [11] }),
    ...rows('wuliu', { diamond: [6] }),
    ...rows('sanjian', { diamond: [12] }),
    ...rows('jingfanma', { heart: [3] }),
    ...rows('shunshou', { spade: [4] }),
    ...rows('guohe', { spade: [12] }),
    ...rows('wuxie', { spade: [11] }),
    ...rows('huoshaolianying', { spade: [3], club: [11], heart: [12] }, 'fire'),
    ...rows('huxinjing', { club: [2] }),
    ...rows('diaohulishan', { heart: [2], diamond: [10] }),
    ...rows('lianjunshengyan', { heart: [1] }),
    ...rows('chiling', { club: [3] }),
    ...rows('lulitongxin', { spade: [12], club: [10] }),
    ...rows('shuiyanqijunx', { club: [12], heart: [13] }),
    ...rows('xietianzi', { spade: [1], diamond: [1, 4] }),
    ...rows('yuxi', { club: [1] }),
  ],
} satisfies Partial<CardPack>
