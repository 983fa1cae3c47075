/** Used like a trick, and can be nullified although it is none. */
export const mechanism: CardKind = { type: 'jiguan', fullskin: true, enable: true, wuxieable: true }
