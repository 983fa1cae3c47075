export const jg_xiahouyuan: Character = {
  entry: ['male', 'wei', 4, ['xinshensu', 'juechen']],
  skills: {
    juechen: {
      trigger: { player: 'useCard' },
      direct: true,
      among: (event, player) => game.filterPlayer((seat) => seat !== player && !event.targets.includes(seat) && seat.countCards('he')),
      filter: ({ card }) => card.name === 'sha',
      content: [
        ({ player }) =>
          player.askTarget({
            ai: (target, player) => -get.attitude(player, target),
          }),
        ({ player, target }) => player.discardPlayerCard(target, 'he', true),
      ],
    },
  },
  texts: {
    jg_xiahouyuan: '绝尘妙才',
    juechen: '绝尘',
    juechen_info: '当你使用【杀】时，你可以弃置一名不是此【杀】目标的其他角色的一张牌。',
  },
}
