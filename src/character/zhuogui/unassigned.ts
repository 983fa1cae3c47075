/** Skills and names that no character of this pack has. */
export default { translate: { zuijiu: '醉酒' } } satisfies Partial<CharacterPack>
