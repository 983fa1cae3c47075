import { rows } from '../rows.ts'

/** Add new rows at the end, because settings refer to banned cards by row number. */
export default {
  list: [
    ...rows('changshezhen', { diamond: [1], club: [1] }),
    ...rows('tianfuzhen', { diamond: [2], spade: [2], heart: [2] }),
    ...rows('dizaizhen', { diamond: [3], spade: [3], heart: [3] }),
    ...rows('qixingzhen', { diamond: [7], club: [7], spade: [7] }),
    ...rows('niaoxiangzhen', { diamond: [11], spade: [11], heart: [11] }),
  ],
} satisfies Partial<CardPack>
