/** For each suit, the numbers (1 to 13) of a card's copies in the pile. */
type Numbers = { [suit in 'spade' | 'heart' | 'club' | 'diamond']?: number[] }

export const createPileRows = (name: string, numbers: Numbers, nature?: string): PileRow[] =>
  Object.entries(numbers).flatMap(([suit, ofSuit]) =>
    ofSuit.map((number): PileRow => (nature ? [suit, number, name, nature] : [suit, number, name])),
  )
