/** Only a name, because nothing creates this card. */
export const ziyangdan: CardFile = { kind: { type: 'basic', fullskin: true }, texts: {} }
