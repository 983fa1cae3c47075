/** Skills and names that no character of this pack has. */
export default { translate: { xk_dongfangweiming: '东方未明', xk_shenxiangyun: '沈湘芸' } } satisfies Partial<CharacterPack>
