export const stone_shenshengyongshi: Character = {
  entry: ['male', 'qun', 3, ['priest_shengguang'], ['minskin', 'stone'], [4, 3, 'priest']],
  skills: {
    priest_shengguang: {
      unique: true,
      trigger: { global: 'recoverEnd' },
      forced: true,
      filter: (event) => event.player.isMin(),
      content: [({ player }) => player.draw()],
    },
  },
  texts: { stone_shenshengyongshi: '神圣勇士', priest_shengguang: '圣光', priest_shengguang_info: '每当一名随从回复体力，你摸一张牌' },
}
