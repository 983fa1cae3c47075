import { createPileRows } from '../rows.ts'

/** Add new rows at the end, because settings refer to banned cards by row number. */
export default {
  list: [
    ...createPileRows('changshezhen', { diamond: [1], club: [1] }),
    ...createPileRows('tianfuzhen', { diamond: [2], spade: [2], heart: [2] }),
    ...createPileRows('dizaizhen', { diamond: [3], spade: [3], heart: [3] }),
    ...createPileRows('qixingzhen', { diamond: [7], club: [7], spade: [7] }),
    ...createPileRows('niaoxiangzhen', { diamond: [11], spade: [11], heart: [11] }),
  ],
} satisfies Partial<CardPack>
