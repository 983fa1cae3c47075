export const gz_xusheng: Character = {
  entry: ['male', 'wu', 4, ['yicheng']],
  skills: {
    yicheng: {
      trigger: { global: 'shaBegin' },
      logTarget: 'target',
      filter: ({ target }, player) => target.isFriendOf(player),
      content: [
        ({ trigger: { target } }) => {
          target.draw()
          target.chooseToDiscard('he', true)
        },
      ],
    },
  },
  texts: {
    gz_xusheng: '徐盛',
    yicheng: '疑城',
    yicheng_info: '当与你势力相同的角色成为【杀】的目标后，你可以令其摸一张牌，然后弃置一张牌。',
  },
}
