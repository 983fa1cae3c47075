/** The properties of cards that are not in the pile, but created by a skill of the character `derivation`. */
export const createDerivedKind = (derivation: string, type: string): CardKind => ({
  type,
  derivation,
  enable: true,
  fullimage: true,
  vanish: true,
})
