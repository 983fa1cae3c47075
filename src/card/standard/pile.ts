import { createPileRows } from '../rows.ts'

/** Add new rows at the end, because settings refer to banned cards by row number. */
export default {
  list: [
    ...createPileRows('sha', {
      spade: [7, 8, 8, 9, 9, 10, 10],
      club: [2, 3, 4, 5, 6, 7, 8, 8, 9, 9, 10, 10, 11, 11],
      heart: [10, 10, 11],
      diamond: [6, 7, 8, 9, 10, 13],
    }),
    ...createPileRows('shan', { heart: [2, 2, 13], diamond: [2, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 11] }),
    ...createPileRows('tao', { heart: [3, 4, 6, 7, 8, 9, 12], diamond: [12] }),

    ...createPileRows('bagua', { spade: [2], club: [2] }),
    ...createPileRows('jueying', { spade: [5] }),
    ...createPileRows('dilu', { club: [5] }),
    ...createPileRows('zhuahuang', { heart: [13] }),
    ...createPileRows('chitu', { heart: [5] }),
    ...createPileRows('dawan', { spade: [13] }),
    ...createPileRows('zixin', { diamond: [13] }),
    ...createPileRows('zhuge', { club: [1], diamond: [1] }),
    ...createPileRows('cixiong', { spade: [2] }),
    ...createPileRows('qinggang', { spade: [6] }),
    ...createPileRows('qinglong', { spade: [5] }),
    ...createPileRows('zhangba', { spade: [12] }),
    ...createPileRows('guanshi', { diamond: [5] }),
    ...createPileRows('fangtian', { diamond: [12] }),
    ...createPileRows('qilin', { heart: [5] }),

    ...createPileRows('wugu', { heart: [3, 4] }),
    ...createPileRows('taoyuan', { heart: [1] }),
    ...createPileRows('nanman', { spade: [7, 13], club: [7] }),
    ...createPileRows('wanjian', { heart: [1] }),
    ...createPileRows('juedou', { spade: [1], club: [1], diamond: [1] }),
    ...createPileRows('wuzhong', { heart: [7, 8, 9, 11] }),
    ...createPileRows('shunshou', { spade: [3, 4, 11], diamond: [3, 4] }),
    ...createPileRows('guohe', { spade: [3, 4, 12], club: [3, 4], heart: [12] }),
    ...createPileRows('jiedao', { club: [12, 13] }),
    ...createPileRows('wuxie', { spade: [11], club: [12, 13] }),
    ...createPileRows('lebu', { spade: [6], club: [6], heart: [6] }),

    ...createPileRows('shandian', { spade: [1] }, 'thunder'),
    ...createPileRows('hanbing', { spade: [2] }),
    ...createPileRows('renwang', { club: [2] }),
    ...createPileRows('shandian', { heart: [12] }, 'thunder'),
    ...createPileRows('wuxie', { diamond: [12] }),
  ],
} satisfies Partial<CardPack>
