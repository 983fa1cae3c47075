export const stone_cike: Character = {
  entry: ['male', 'qun', 1, ['rogue_cisha', 'stone_qianxing'], ['minskin', 'stone'], [1, 1, 'rogue']],
  skills: {
    rogue_cisha: {
      unique: true,
      trigger: { source: 'damageEnd' },
      forced: true,
      filter: (event) => event.player.isMin() && event.player.isAlive(),
      content: [({ player, trigger }) => trigger.player.die({ source: player })],
    },
  },
  texts: { stone_cike: '刺客', rogue_cisha: '刺杀', rogue_cisha_info: '每当你对一名随从造成伤害，立即杀死它' },
}
