/** Creates the equipment card of a god. The card and its skill have the same id. Other skills cannot change or copy the card. */
export const createRelic = (id: string, subtype: string, { range = 1, equipValue = 9 } = {}): CardKind => ({
  type: 'equip',
  subtype,
  fullimage: true,
  modeimage: 'boss',
  nomod: true,
  nopower: true,
  unique: true,
  ...(range > 1 && { distance: { attackFrom: 1 - range } }),
  skills: [id],
  ai: { equipValue },
})
