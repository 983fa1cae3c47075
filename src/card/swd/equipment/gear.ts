type Worth = ItemAi['equipValue']

const createGear = (subtype: string, skills: string[], equipValue: Worth): CardKind => ({
  type: 'equip',
  subtype,
  fullskin: true,
  skills,
  ai: { basic: { equipValue } },
})

export const weapon = (range: number, skills: string[], worth: Worth): CardKind => ({
  ...createGear('equip1', skills, worth),
  distance: { attackFrom: 1 - range },
})
export const armour = (skills: string[], worth: Worth): CardKind => createGear('equip2', skills, worth)
export const treasure = (skills: string[], worth: Worth): CardKind => createGear('equip5', skills, worth)

/** The ten artifacts cannot be forged or changed. */
export const artifact = (kind: CardKind): CardKind => ({ ...kind, nomod: true, nopower: true, unique: true })
