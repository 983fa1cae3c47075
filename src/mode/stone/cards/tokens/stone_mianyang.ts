export const stone_mianyang: Character = {
  entry: ['none', 'qun', 1, ['mage_mianyang'], ['minskin', 'stone', 'stonehidden'], [1, 0]],
  skills: {
    mage_mianyang: { mod: { cardEnabled: (card) => (card.name === 'sha' ? false : undefined) }, ai: { threaten: 0.1 } },
  },
  texts: { stone_mianyang: '绵羊', mage_mianyang: '绵羊', mage_mianyang_info: '你不能使用杀' },
}
