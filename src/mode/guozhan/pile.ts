/** The pile of kingdom war. Nullifications marked 国 protect a whole kingdom. Cards marked 连 can be given to another kingdom. */
import { rows } from '../../card/rows.ts'

declare global {
  interface Lib {
    guozhanPile: PileRow[]
  }
}

const addTag = (tag: string, cards: PileRow[]): PileRow[] =>
  cards.map(([suit, number, name, nature]) => [suit, number, name, nature, [tag]])

export default {
  guozhanPile: [
    ...rows('sha', {
      spade: [4, 5, 7, 7, 8, 8, 8, 9, 10, 11],
      heart: [10, 10, 11, 12],
      club: [2, 3, 4, 4, 5, 6, 7, 8, 8, 9, 10, 11, 11],
      diamond: [10, 11, 12],
    }),
    ...rows('sha', { heart: [4], diamond: [4, 5, 8, 9] }, 'fire'),
    ...rows('sha', { spade: [6, 7, 9, 10], club: [6, 7, 8] }, 'thunder'),
    ...rows('shan', { heart: [2, 4, 5, 6, 7, 11, 13], diamond: [2, 3, 6, 6, 7, 7, 7, 8, 8, 9, 10, 11, 13, 13] }),
    ...rows('tao', { heart: [4, 6, 7, 8, 8, 9, 9, 10, 12], diamond: [2, 2] }),
    ...rows('jiu', { spade: [9], club: [9, 9], diamond: [9] }),
    ...rows('wuxie', { spade: [11, 13] }),
    ...rows('bagua', { spade: [2] }),
    ...rows('baiyin', { club: [1] }),
    ...rows('bingliang', { spade: [10], club: [10] }),
    ...rows('chiling', { club: [3] }),
    ...rows('chitu', { heart: [5] }),
    ...rows('dawan', { spade: [13] }),
    ...rows('diaohulishan', { heart: [2] }),
    ...rows('dilu', { club: [5] }),
    ...rows('dinglanyemingzhu', { diamond: [6] }),
    ...rows('fangtian', { diamond: [12] }),
    ...rows('feilongduofeng', { spade: [2] }),
    ...rows('guanshi', { diamond: [5] }),
    ...rows('guohe', { spade: [3, 4], heart: [12] }),
    ...rows('hanbing', { spade: [2] }),
    ...rows('huogong', { heart: [2, 3] }, 'fire'),
    ...rows('huoshaolianying', { spade: [3] }, 'fire'),
    ...rows('jiedao', { club: [12] }),
    ...rows('juedou', { spade: [1], club: [1] }),
    ...rows('jueying', { spade: [5] }),
    ...rows('lebu', { heart: [6], club: [6] }),
    ...rows('lianjunshengyan', { heart: [1] }),
    ...rows('lulitongxin', { spade: [12], club: [10] }),
    ...rows('minguangkai', { spade: [2] }),
    ...rows('muniu', { diamond: [5] }),
    ...rows('nanman', { spade: [13], club: [7] }),
    ...rows('qilin', { heart: [5] }),
    ...rows('qinggang', { spade: [6] }),
    ...rows('qinglong', { spade: [5] }),
    ...rows('renwang', { club: [2] }),
    ...rows('sanjian', { diamond: [12] }),
    ...rows('shandian', { spade: [1] }, 'thunder'),
    ...rows('shuiyanqijunx', { heart: [13], club: [12] }),
    ...rows('shunshou', { spade: [3, 4], diamond: [3] }),
    ...rows('taipingyaoshu', { heart: [3] }),
    ...rows('taoyuan', { heart: [1] }),
    ...rows('tengjia', { club: [2] }, 'fire'),
    ...rows('tiesuo', { spade: [12], club: [12, 13] }),
    ...rows('wanjian', { heart: [1] }),
    ...rows('wuliu', { diamond: [6] }),
    ...rows('wuzhong', { heart: [7, 8] }),
    ...rows('yiyi', { heart: [11], diamond: [4] }),
    ...rows('yuanjiao', { heart: [9] }),
    ...rows('yuxi', { club: [1] }),
    ...rows('zhangba', { spade: [12] }),
    ...rows('zhibi', { club: [3, 4] }),
    ...rows('zhuahuang', { heart: [13] }),
    ...rows('zhuge', { diamond: [1] }),
    ...rows('zhuque', { diamond: [1] }),
    ...rows('zixin', { diamond: [13] }),
    ...addTag('guo', [...rows('wuxie', { club: [13, 13], diamond: [11, 12] })]),
    ...addTag('lianheng', [
      ...rows('sha', { spade: [11], club: [5] }, 'thunder'),
      ...rows('tao', { diamond: [3] }),
      ...rows('jiu', { spade: [6] }),
      ...rows('diaohulishan', { diamond: [10] }),
      ...rows('huoshaolianying', { heart: [12], club: [11] }, 'fire'),
      ...rows('huxinjing', { club: [2] }),
      ...rows('jingfanma', { heart: [3] }),
      ...rows('xietianzi', { spade: [1], diamond: [1, 4] }),
    ]),
  ],
} satisfies Partial<ModeModule>
