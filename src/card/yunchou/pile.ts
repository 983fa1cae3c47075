import { createPileRows } from '../rows.ts'

/** Add new rows at the end, because settings refer to banned cards by row number. */
export default {
  list: [
    ...createPileRows('huoshan', { heart: [6] }, 'fire'),
    ...createPileRows('hongshui', { club: [7] }),
    ...createPileRows('guohe', { diamond: [3] }),
    ...createPileRows('fudichouxin', { diamond: [4], club: [6], spade: [1] }),
    ...createPileRows('shuiyanqijun', { club: [7, 8] }),
    ...createPileRows('guohe', { club: [8] }),
    ...createPileRows('shuiyanqijun', { spade: [9] }),
    ...createPileRows('toulianghuanzhu', { heart: [9], club: [10] }),
    ...createPileRows('guohe', { spade: [13] }),
    ...createPileRows('wangmeizhike', { heart: [6], club: [1] }),
    ...createPileRows('chenhuodajie', { diamond: [6, 9], club: [3] }),
    ...createPileRows('suolianjia', { club: [13] }),
    ...createPileRows('caochuanjiejian', { club: [3], spade: [7] }),
    ...createPileRows('geanguanhuo', { heart: [1], spade: [6] }),
    ...createPileRows('shezhanqunru', { heart: [4], club: [8] }),
    ...createPileRows('diaobingqianjiang', { diamond: [1], spade: [2] }),
    ...createPileRows('youdishenru', { heart: [12], club: [2], spade: [9] }),
  ],
} satisfies Partial<CardPack>
