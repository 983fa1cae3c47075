export default {
  connect: true,
  // A character of another pack that has no name there.
  translate: { re_huangyueying: '新黄月英' },
} satisfies Partial<CharacterPack>
