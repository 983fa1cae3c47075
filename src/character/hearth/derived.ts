/** A card that no pile holds: a skill of that character makes it. */
export const derived = (derivation: string, type: string): CardKind => ({ type, derivation, enable: true, fullimage: true, vanish: true })
