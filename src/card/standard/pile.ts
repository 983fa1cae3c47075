import { rows } from '../rows.ts'

/** Add new rows at the end, because settings refer to banned cards by row number. */
export default {
  list: [
    ...rows('sha', {
      spade: [7, 8, 8, 9, 9, 10, 10],
      club: [2, 3, 4, 5, 6, 7, 8, 8, 9, 9, 10, 10, 11, 11],
      heart: [10, 10, 11],
      diamond: [6, 7, 8, 9, 10, 13],
    }),
    ...rows('shan', { heart: [2, 2, 13], diamond: [2, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 11] }),
    ...rows('tao', { heart: [3, 4, 6, 7, 8, 9, 12], diamond: [12] }),

    ...rows('bagua', { spade: [2], club: [2] }),
    ...rows('jueying', { spade: [5] }),
    ...rows('dilu', { club: [5] }),
    ...rows('zhuahuang', { heart: [13] }),
    ...rows('chitu', { heart: [5] }),
    ...rows('dawan', { spade: [13] }),
    ...rows('zixin', { diamond: [13] }),
    ...rows('zhuge', { club: [1], diamond: [1] }),
    ...rows('cixiong', { spade: [2] }),
    ...rows('qinggang', { spade: [6] }),
    ...rows('qinglong', { spade: [5] }),
    ...rows('zhangba', { spade: [12] }),
    ...rows('guanshi', { diamond: [5] }),
    ...rows('fangtian', { diamond: [12] }),
    ...rows('qilin', { heart: [5] }),

    ...rows('wugu', { heart: [3, 4] }),
    ...rows('taoyuan', { heart: [1] }),
    ...rows('nanman', { spade: [7, 13], club: [7] }),
    ...rows('wanjian', { heart: [1] }),
    ...rows('juedou', { spade: [1], club: [1], diamond: [1] }),
    ...rows('wuzhong', { heart: [7, 8, 9, 11] }),
    ...rows('shunshou', { spade: [3, 4, 11], diamond: [3, 4] }),
    ...rows('guohe', { spade: [3, 4, 12], club: [3, 4], heart: [12] }),
    ...rows('jiedao', { club: [12, 13] }),
    ...rows('wuxie', { spade: [11], club: [12, 13] }),
    ...rows('lebu', { spade: [6], club: [6], heart: [6] }),

    ...rows('shandian', { spade: [1] }, 'thunder'),
    ...rows('hanbing', { spade: [2] }),
    ...rows('renwang', { club: [2] }),
    ...rows('shandian', { heart: [12] }, 'thunder'),
    ...rows('wuxie', { diamond: [12] }),
  ],
} satisfies Partial<CardPack>
