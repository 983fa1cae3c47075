export const jg_pangtong: Character = {
  // The skill 栖梧 is defined in the boss mode.
  entry: ['male', 'shu', 3, ['qiwu', 'tianyu']],
  skills: {
    tianyu: {
      trigger: { player: 'phaseEnd' },
      direct: true,
      filter: (_event, player) => game.hasPlayer((seat) => seat !== player && !seat.isLinked()),
      content: [
        ({ player }) => {
          const among = game.filterPlayer((seat) => seat !== player && !seat.isLinked())
          player.askTarget({ among, count: [1, among.length], ai: (target, player) => -get.attitude(player, target) })
        },
        ({ targets }) => {
          for (const seat of targets) seat.link(true)
        },
      ],
      ai: { expose: 0.3 },
    },
  },
  texts: { jg_pangtong: '浴火士元', tianyu: '天狱', tianyu_info: '结束阶段，你可以横置任意名未横置的其他角色。' },
}
