/** Used like a trick, and open to nullification although it is none. */
export const mechanism: CardKind = { type: 'jiguan', fullskin: true, enable: true, wuxieable: true }
