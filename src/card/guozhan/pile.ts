import { createPileRows } from '../rows.ts'

/** Add new rows at the end, because settings refer to banned cards by row number. */
export default {
  list: [
    ...createPileRows('yuanjiao', { heart: [9] }),
    ...createPileRows('zhibi', { club: [3, 4] }),
    ...createPileRows('yiyi', { diamond: [4], heart: [11] }),
    ...createPileRows('wuliu', { diamond: [6] }),
    ...createPileRows('sanjian', { diamond: [12] }),
    ...createPileRows('jingfanma', { heart: [3] }),
    ...createPileRows('shunshou', { spade: [4] }),
    ...createPileRows('guohe', { spade: [12] }),
    ...createPileRows('wuxie', { spade: [11] }),
    ...createPileRows('huoshaolianying', { spade: [3], club: [11], heart: [12] }, 'fire'),
    ...createPileRows('huxinjing', { club: [2] }),
    ...createPileRows('diaohulishan', { heart: [2], diamond: [10] }),
    ...createPileRows('lianjunshengyan', { heart: [1] }),
    ...createPileRows('chiling', { club: [3] }),
    ...createPileRows('lulitongxin', { spade: [12], club: [10] }),
    ...createPileRows('shuiyanqijunx', { club: [12], heart: [13] }),
    ...createPileRows('xietianzi', { spade: [1], diamond: [1, 4] }),
    ...createPileRows('yuxi', { club: [1] }),
  ],
} satisfies Partial<CardPack>
