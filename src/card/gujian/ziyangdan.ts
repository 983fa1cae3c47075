/** An unused card without an effect. */
export const ziyangdan: CardFile = { kind: { type: 'basic', fullskin: true }, texts: {} }
