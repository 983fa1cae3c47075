export default {
  connect: true,
  // Pairs of characters whose own files stand in other packs.
  perfectPair: { huangzhong: ['weiyan'] },
  translate: { pileTop: '牌堆顶', pileBottom: '牌堆底' },
} satisfies Partial<CharacterPack>
