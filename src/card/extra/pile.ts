import { createPileRows } from '../rows.ts'

/** Add new rows at the end, because settings refer to banned cards by row number. */
export default {
  list: [
    ...createPileRows('sha', { heart: [4, 7, 10], diamond: [4, 5] }, 'fire'),
    ...createPileRows('sha', { spade: [4, 5, 6, 7, 8], club: [5, 6, 7, 8] }, 'thunder'),
    ...createPileRows('shan', { heart: [8, 9, 11, 12], diamond: [6, 7, 8, 10, 11] }),
    ...createPileRows('tao', { heart: [5, 6], diamond: [2, 3] }),
    ...createPileRows('jiu', { diamond: [9], spade: [3, 9], club: [3, 9] }),

    ...createPileRows('hualiu', { diamond: [13] }),
    ...createPileRows('baiyin', { club: [1] }),
    ...createPileRows('tengjia', { spade: [2], club: [2] }, 'fire'),
    ...createPileRows('guding', { spade: [1] }),
    ...createPileRows('zhuque', { diamond: [1] }, 'fire'),

    ...createPileRows('huogong', { heart: [2, 3], diamond: [12] }, 'fire'),
    ...createPileRows('tiesuo', { spade: [11, 12], club: [10, 11, 12, 13] }),
    ...createPileRows('wuxie', { heart: [13, 13], spade: [13] }),
    ...createPileRows('bingliang', { spade: [10], club: [4] }),
  ],
} satisfies Partial<CardPack>
