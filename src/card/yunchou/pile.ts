import { rows } from '../rows.ts'

/** Add new rows at the end, because settings refer to banned cards by row number. */
export default {
  list: [
    ...rows('huoshan', { heart: [6] }, 'fire'),
    ...rows('hongshui', { club: [7] }),
    ...rows('guohe', { diamond: [3] }),
    ...rows('fudichouxin', { diamond: [4], club: [6], spade: [1] }),
    ...rows('shuiyanqijun', { club: [7, 8] }),
    ...rows('guohe', { club: [8] }),
    ...rows('shuiyanqijun', { spade: [9] }),
    ...rows('toulianghuanzhu', { heart: [9], club: [10] }),
    ...rows('guohe', { spade: [13] }),
    ...rows('wangmeizhike', { heart: [6], club: [1] }),
    ...rows('chenhuodajie', { diamond: [6, 9], club: [3] }),
    ...rows('suolianjia', { club: [13] }),
    ...rows('caochuanjiejian', { club: [3], spade: [7] }),
    ...rows('geanguanhuo', { heart: [1], spade: [6] }),
    ...rows('shezhanqunru', { heart: [4], club: [8] }),
    ...rows('diaobingqianjiang', { diamond: [1], spade: [2] }),
    ...rows('youdishenru', { heart: [12], club: [2], spade: [9] }),
  ],
} satisfies Partial<CardPack>
