/** Mechanism cards are not tricks, but can be nullified like them. */
export const mechanismCard: CardKind = { type: 'jiguan', fullskin: true, enable: true, wuxieable: true }
