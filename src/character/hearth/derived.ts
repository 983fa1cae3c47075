/** The properties of cards that are not in the pile, but created by a skill of this character. */
export const derived = (derivation: string, type: string): CardKind => ({ type, derivation, enable: true, fullimage: true, vanish: true })
