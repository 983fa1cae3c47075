/** A name only: nothing makes this card. */
export const ziyangdan: CardFile = { kind: { type: 'basic', fullskin: true }, texts: {} }
