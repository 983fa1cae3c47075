/** Nothing creates this card, so it needs no effect and no texts. */
export const ziyangdan: CardFile = { kind: { type: 'basic', fullskin: true }, texts: {} }
