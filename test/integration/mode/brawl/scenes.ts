export const createSeatEntry = (identity: string, name: string, more?: Partial<SeatEntry>): SeatEntry => ({
  identity,
  name,
  name2: 'none',
  position: 0,
  handcards: [],
  equips: [],
  judges: [],
  ...more,
})

export const createTestScene = (players: SeatEntry[], more?: Partial<Scene>): Scene => ({
  name: 'test',
  intro: '',
  players,
  cardPileTop: [],
  cardPileBottom: [],
  discardPile: [],
  ...more,
})

export const RANDOM_CARD: CardEntry = ['random', 'random', 'random']

export const pressStart = (): boolean => {
  const button = document.querySelector<HTMLElement>('.launcher .fight')
  button?.click()
  return !!button
}
