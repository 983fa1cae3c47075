/** Names that this pack provides, but does not use. */
export default { translate: { xk_dongfangweiming: '东方未明', xk_shenxiangyun: '沈湘芸' } } satisfies Partial<CharacterPack>
