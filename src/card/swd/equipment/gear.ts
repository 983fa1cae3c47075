type EquipValue = ItemAi['equipValue']

const createGear = (subtype: string, skills: string[], equipValue: EquipValue): CardKind => ({
  type: 'equip',
  subtype,
  fullskin: true,
  skills,
  ai: { basic: { equipValue } },
})

export const createWeapon = (range: number, skills: string[], worth: EquipValue): CardKind => ({
  ...createGear('equip1', skills, worth),
  distance: { attackFrom: 1 - range },
})
export const createArmour = (skills: string[], worth: EquipValue): CardKind => createGear('equip2', skills, worth)
export const createTreasure = (skills: string[], worth: EquipValue): CardKind => createGear('equip5', skills, worth)

/** The ten artifacts cannot be forged or changed. */
export const createArtifact = (kind: CardKind): CardKind => ({ ...kind, nomod: true, nopower: true, unique: true })
