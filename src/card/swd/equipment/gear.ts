type Worth = ItemAi['equipValue']

const createGear = (subtype: string, skills: string[], equipValue: Worth): CardKind => ({
  type: 'equip',
  subtype,
  fullskin: true,
  skills,
  ai: { basic: { equipValue } },
})

export const createWeapon = (range: number, skills: string[], worth: Worth): CardKind => ({
  ...createGear('equip1', skills, worth),
  distance: { attackFrom: 1 - range },
})
export const createArmour = (skills: string[], worth: Worth): CardKind => createGear('equip2', skills, worth)
export const createTreasure = (skills: string[], worth: Worth): CardKind => createGear('equip5', skills, worth)

/** The ten artifacts cannot be forged or changed. */
export const createArtifact = (kind: CardKind): CardKind => ({ ...kind, nomod: true, nopower: true, unique: true })
