import { rows } from '../rows.ts'

/** Add new rows at the end, because settings refer to banned cards by row number. */
export default {
  list: [
    ...rows('caomu', { spade: [1], club: [3] }),
    ...rows('shengdong', { heart: [12], club: [9], spade: [9] }),
    ...rows('zengbin', { diamond: [4], heart: [6], spade: [7] }),
    ...rows('du', { spade: [3, 9], club: [3, 9], diamond: [5, 9] }),
    ...rows('muniu', { diamond: [5] }),
    ...rows('yinyueqiang', { diamond: [12] }),
    ...rows('jinchan', { spade: [11], club: [12, 13] }),
    ...rows('qijia', { club: [12, 13] }),
    ...rows('fulei', { spade: [1] }, 'thunder'),
    ...rows('qibaodao', { spade: [6] }),
    ...rows('zhungangshuo', { spade: [5] }),
    ...rows('lanyinjia', { spade: [2], club: [2] }),
  ],
} satisfies Partial<CardPack>
