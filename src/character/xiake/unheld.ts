/** Names without a character. */
export default { translate: { xk_dongfangweiming: '东方未明', xk_shenxiangyun: '沈湘芸' } } satisfies Partial<CharacterPack>
