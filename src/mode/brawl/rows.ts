/** Random cards that brawls add to the pile. */

export const SUITS = ['heart', 'diamond', 'club', 'spade']

export const createRandomRow = (name: string): PileRow => [SUITS.randomGet(), get.rand(1, 13), name]

export const createRandomRows = (name: string, count: number): PileRow[] => Array.from({ length: count }, () => createRandomRow(name))
