/** Names that this pack provides, but does not use. */
export default { translate: { zuijiu: '醉酒' } } satisfies Partial<CharacterPack>
