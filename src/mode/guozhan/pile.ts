/** The pile of kingdom war. Nullifications marked 国 protect a whole kingdom. Cards marked 连 can be given to another kingdom. */
import { createPileRows } from '../../card/rows.ts'

declare global {
  interface Lib {
    guozhanPile: PileRow[]
  }
}

const addTag = (tag: string, cards: PileRow[]): PileRow[] =>
  cards.map(([suit, number, name, nature]) => [suit, number, name, nature, [tag]])

export default {
  guozhanPile: [
    ...createPileRows('sha', {
      spade: [4, 5, 7, 7, 8, 8, 8, 9, 10, 11],
      heart: [10, 10, 11, 12],
      club: [2, 3, 4, 4, 5, 6, 7, 8, 8, 9, 10, 11, 11],
      diamond: [10, 11, 12],
    }),
    ...createPileRows('sha', { heart: [4], diamond: [4, 5, 8, 9] }, 'fire'),
    ...createPileRows('sha', { spade: [6, 7, 9, 10], club: [6, 7, 8] }, 'thunder'),
    ...createPileRows('shan', { heart: [2, 4, 5, 6, 7, 11, 13], diamond: [2, 3, 6, 6, 7, 7, 7, 8, 8, 9, 10, 11, 13, 13] }),
    ...createPileRows('tao', { heart: [4, 6, 7, 8, 8, 9, 9, 10, 12], diamond: [2, 2] }),
    ...createPileRows('jiu', { spade: [9], club: [9, 9], diamond: [9] }),
    ...createPileRows('wuxie', { spade: [11, 13] }),
    ...createPileRows('bagua', { spade: [2] }),
    ...createPileRows('baiyin', { club: [1] }),
    ...createPileRows('bingliang', { spade: [10], club: [10] }),
    ...createPileRows('chiling', { club: [3] }),
    ...createPileRows('chitu', { heart: [5] }),
    ...createPileRows('dawan', { spade: [13] }),
    ...createPileRows('diaohulishan', { heart: [2] }),
    ...createPileRows('dilu', { club: [5] }),
    ...createPileRows('dinglanyemingzhu', { diamond: [6] }),
    ...createPileRows('fangtian', { diamond: [12] }),
    ...createPileRows('feilongduofeng', { spade: [2] }),
    ...createPileRows('guanshi', { diamond: [5] }),
    ...createPileRows('guohe', { spade: [3, 4], heart: [12] }),
    ...createPileRows('hanbing', { spade: [2] }),
    ...createPileRows('huogong', { heart: [2, 3] }, 'fire'),
    ...createPileRows('huoshaolianying', { spade: [3] }, 'fire'),
    ...createPileRows('jiedao', { club: [12] }),
    ...createPileRows('juedou', { spade: [1], club: [1] }),
    ...createPileRows('jueying', { spade: [5] }),
    ...createPileRows('lebu', { heart: [6], club: [6] }),
    ...createPileRows('lianjunshengyan', { heart: [1] }),
    ...createPileRows('lulitongxin', { spade: [12], club: [10] }),
    ...createPileRows('minguangkai', { spade: [2] }),
    ...createPileRows('muniu', { diamond: [5] }),
    ...createPileRows('nanman', { spade: [13], club: [7] }),
    ...createPileRows('qilin', { heart: [5] }),
    ...createPileRows('qinggang', { spade: [6] }),
    ...createPileRows('qinglong', { spade: [5] }),
    ...createPileRows('renwang', { club: [2] }),
    ...createPileRows('sanjian', { diamond: [12] }),
    ...createPileRows('shandian', { spade: [1] }, 'thunder'),
    ...createPileRows('shuiyanqijunx', { heart: [13], club: [12] }),
    ...createPileRows('shunshou', { spade: [3, 4], diamond: [3] }),
    ...createPileRows('taipingyaoshu', { heart: [3] }),
    ...createPileRows('taoyuan', { heart: [1] }),
    ...createPileRows('tengjia', { club: [2] }, 'fire'),
    ...createPileRows('tiesuo', { spade: [12], club: [12, 13] }),
    ...createPileRows('wanjian', { heart: [1] }),
    ...createPileRows('wuliu', { diamond: [6] }),
    ...createPileRows('wuzhong', { heart: [7, 8] }),
    ...createPileRows('yiyi', { heart: [11], diamond: [4] }),
    ...createPileRows('yuanjiao', { heart: [9] }),
    ...createPileRows('yuxi', { club: [1] }),
    ...createPileRows('zhangba', { spade: [12] }),
    ...createPileRows('zhibi', { club: [3, 4] }),
    ...createPileRows('zhuahuang', { heart: [13] }),
    ...createPileRows('zhuge', { diamond: [1] }),
    ...createPileRows('zhuque', { diamond: [1] }),
    ...createPileRows('zixin', { diamond: [13] }),
    ...addTag('guo', [...createPileRows('wuxie', { club: [13, 13], diamond: [11, 12] })]),
    ...addTag('lianheng', [
      ...createPileRows('sha', { spade: [11], club: [5] }, 'thunder'),
      ...createPileRows('tao', { diamond: [3] }),
      ...createPileRows('jiu', { spade: [6] }),
      ...createPileRows('diaohulishan', { diamond: [10] }),
      ...createPileRows('huoshaolianying', { heart: [12], club: [11] }, 'fire'),
      ...createPileRows('huxinjing', { club: [2] }),
      ...createPileRows('jingfanma', { heart: [3] }),
      ...createPileRows('xietianzi', { spade: [1], diamond: [1, 4] }),
    ]),
  ],
} satisfies Partial<ModeModule>
