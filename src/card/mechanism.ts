/** Mechanism cards are not tricks, but can be nullified like them. */
export const mechanism: CardKind = { type: 'jiguan', fullskin: true, enable: true, wuxieable: true }
