export const stone_aolajier: Character = {
  entry: [
    'male',
    'qun',
    4,
    ['stone_chongfeng', 'shaman_fengnu', 'paladin_hudun', 'chaofeng'],
    ['minskin', 'stone', 'stonehidden', 'stonelegend_shaman'],
    [6, 4],
  ],
  texts: { stone_aolajier: '奥拉基尔' },
}
