export default {
  connect: true,
  // Perfect pairs of characters that are defined in other packs.
  perfectPair: { huangzhong: ['weiyan'] },
  translate: { pileTop: '牌堆顶', pileBottom: '牌堆底' },
} satisfies Partial<CharacterPack>
