import { rows } from '../rows.ts'

/** Add new rows at the end, because settings refer to banned cards by row number. */
export default {
  list: [
    ...rows('sha', { heart: [4, 7, 10], diamond: [4, 5] }, 'fire'),
    ...rows('sha', { spade: [4, 5, 6, 7, 8], club: [5, 6, 7, 8] }, 'thunder'),
    ...rows('shan', { heart: [8, 9, 11, 12], diamond: [6, 7, 8, 10, 11] }),
    ...rows('tao', { heart: [5, 6], diamond: [2, 3] }),
    ...rows('jiu', { diamond: [9], spade: [3, 9], club: [3, 9] }),

    ...rows('hualiu', { diamond: [13] }),
    ...rows('baiyin', { club: [1] }),
    ...rows('tengjia', { spade: [2], club: [2] }, 'fire'),
    ...rows('guding', { spade: [1] }),
    ...rows('zhuque', { diamond: [1] }, 'fire'),

    ...rows('huogong', { heart: [2, 3], diamond: [12] }, 'fire'),
    ...rows('tiesuo', { spade: [11, 12], club: [10, 11, 12, 13] }),
    ...rows('wuxie', { heart: [13, 13], spade: [13] }),
    ...rows('bingliang', { spade: [10], club: [4] }),
  ],
} satisfies Partial<CardPack>
