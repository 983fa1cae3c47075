export const stone_shachuisaman: Character = {
  entry: ['male', 'qun', 3, ['shaman_fengnu'], ['minskin', 'stone'], [4, 4, 'shaman']],
  texts: { stone_shachuisaman: '砂槌萨满' },
}
