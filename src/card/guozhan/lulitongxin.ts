export const lulitongxin: CardFile = {
  kind: {
    type: 'trick',
    fullskin: true,
    mode: ['guozhan'],
    chongzhu: true,
    enable: () => game.hasPlayer((seat) => seat.isMajor!()),
    filterTarget: true,
    changeTarget: (_player, targets) => {
      const [picked] = targets
      const major = picked.isMajor!()
      targets.addArray(game.filterPlayer((seat) => seat.isMajor!() === major && !seat.hasSkill('diaohulishan')))
    },
    content: [
      ({ target }) => {
        if (target.isLinked()) target.draw()
        else target.link()
      },
    ],
    ai: {
      basic: { order: 7.5, useful: 2, value: 4 },
      wuxie: () => 0,
      result: {
        player: (player, target) => {
          const major = target.isMajor!()
          return game.countPlayer((seat) => seat.isMajor!() === major && get.attitude(player, seat) * (seat.isLinked() ? 1 : -0.8))
        },
      },
    },
  },
  texts: {
    lulitongxin: '勠力同心',
    lulitongxin_info: '出牌阶段，对所有大势力角色或所有小势力角色使用。若目标角色：不处于“连环状态”，其横置；处于“连环状态”，其摸一张牌',
  },
}
