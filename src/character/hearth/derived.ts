/** `derivation` is the id of the character whose skill creates the card. */
export const createDerivedKind = (derivation: string, type: string): CardKind => ({
  type,
  derivation,
  enable: true,
  fullimage: true,
  vanish: true,
})
