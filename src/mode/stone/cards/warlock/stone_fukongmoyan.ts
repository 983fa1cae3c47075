export const stone_fukongmoyan: Character = {
  entry: ['male', 'qun', 4, ['warlock_shijie'], ['minskin', 'stone'], [5, 4, 'warlock']],
  skills: {
    warlock_shijie: {
      unique: true,
      trigger: { global: 'damageEnd' },
      forced: true,
      filter: (event, player) => event.player === player.getLeader(),
      content: [
        ({ player }) => {
          player.grow()
          player.draw()
        },
      ],
      ai: { threaten: 1.6 },
    },
  },
  texts: {
    stone_fukongmoyan: '浮空魔眼',
    warlock_shijie: '视界',
    warlock_shijie_info: '每当己方主将受到伤害，你增加一点体力和体力上限并摸一张牌',
  },
}
