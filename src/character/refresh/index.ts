export default {
  connect: true,
  // The character belongs to another pack, which has no name for her.
  translate: { re_huangyueying: '新黄月英' },
} satisfies Partial<CharacterPack>
