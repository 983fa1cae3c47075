export default {
  connect: true,
  // 新黄月英 is defined in the pack `diy`, which has no name for her.
  translate: { re_huangyueying: '新黄月英' },
} satisfies Partial<CharacterPack>
