import { rows } from '../rows.ts'

/** Settings ban rows by their place: new rows go to the end. */
export default {
  list: [
    ...rows('sha', {
      spade: [7, 8, 8, 9, 9, 10, 10],
      club: [2, 3, 4, 5, 6, 7, 8, 8, 9, 9, 10, 10, 11, 11],
      heart: [10, 10, 11],
      diamond: [6, 7, 8, 9, 10, 13],
    }),
    ...rows('shan', { heart: [2, 2, 13], diamond: [2, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 11] }),
    ...rows('tao', { heart: [3, 4, 6, 7, 8, 9, 12], diamond: [12] }),
    // Until the tricks and the equipment are there, more of the same.
    ...rows('sha', { spade: [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13], club: [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13] }),
    ...rows('shan', { heart: [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13], diamond: [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13] }),
  ],
} satisfies Partial<CardPack>
