export const stone_xiaoguishouling: Character = {
  entry: ['male', 'qun', 3, ['warlock_zhaogui'], ['minskin', 'stone'], [3, 1, 'warlock']],
  skills: {
    warlock_zhaogui: {
      unique: true,
      trigger: { player: 'damageEnd' },
      forced: true,
      filter: (_event, player) => player.getLeader().canAddFellow(),
      content: [({ player }) => player.getLeader().addFellowAuto('stone_xiaogui')],
    },
  },
  texts: { stone_xiaoguishouling: '小鬼首领', warlock_zhaogui: '召鬼', warlock_zhaogui_info: '每当你受到伤害，己方主将召唤一个小鬼' },
}
