import { createPileRows } from '../rows.ts'

/** Add new rows at the end, because settings refer to banned cards by row number. */
export default {
  list: [
    ...createPileRows('caomu', { spade: [1], club: [3] }),
    ...createPileRows('shengdong', { heart: [12], club: [9], spade: [9] }),
    ...createPileRows('zengbin', { diamond: [4], heart: [6], spade: [7] }),
    ...createPileRows('du', { spade: [3, 9], club: [3, 9], diamond: [5, 9] }),
    ...createPileRows('muniu', { diamond: [5] }),
    ...createPileRows('yinyueqiang', { diamond: [12] }),
    ...createPileRows('jinchan', { spade: [11], club: [12, 13] }),
    ...createPileRows('qijia', { club: [12, 13] }),
    ...createPileRows('fulei', { spade: [1] }, 'thunder'),
    ...createPileRows('qibaodao', { spade: [6] }),
    ...createPileRows('zhungangshuo', { spade: [5] }),
    ...createPileRows('lanyinjia', { spade: [2], club: [2] }),
  ],
} satisfies Partial<CardPack>
