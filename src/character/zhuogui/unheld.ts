/** A name without a skill. */
export default { translate: { zuijiu: '醉酒' } } satisfies Partial<CharacterPack>
