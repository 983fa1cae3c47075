export const gz_madai: Character = {
  entry: ['male', 'shu', 4, ['mashu', 'gzqianxi']],
  skills: {
    gzqianxi: {
      audio: 'qianxi',
      trigger: { player: 'phaseBegin' },
      content: [
        ({ player }) => player.judge(),
        ({ event, player, result }) => {
          event.$color = result.color
          player.askTarget({
            among: game.filterPlayer((seat) => seat !== player && get.distance(player, seat) <= 1),
            prompt: `潜袭：令一名角色本回合不能使用或打出${get.translation(result.color)}的牌`,
            ai: (target, player) => -get.attitude(player, target),
            forced: true,
            skill: false,
          })
        },
        ({ event, player, target }) => {
          player.line(target, 'green')
          target.storage.qianxi2 = event.$color
          target.syncStorage('qianxi2')
          target.addTempSkill('qianxi2')
        },
      ],
    },
  },
  texts: {
    gz_madai: '马岱',
    gzqianxi: '潜袭',
    gzqianxi_info: '准备阶段，你可以进行判定，然后选择一名距离为1的角色：本回合内，该角色不能使用或打出与判定结果颜色相同的牌。',
  },
}
