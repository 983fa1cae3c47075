/** Skills that nobody holds. */
export default {
  skill: { ttt: { mod: { targetEnabled: (card) => (card.name === 'tao' ? false : undefined) } } },
} satisfies Partial<CharacterPack>
