export const shepanzhen: CardFile = {
  kind: {
    type: 'zhenfa',
    mode: ['guozhan'],
    chongzhu: true,
    enable: (_card, player) => game.hasPlayer((seat) => seat !== player && seat.isFriendOf(player) && !player.inline!(seat)),
    notarget: true,
    content: [
      ({ player }) => {
        const allies = game.filterPlayer((seat) => seat.isFriendOf(player)).sortBySeat(player)
        for (const [i, seat] of allies.entries()) if (i) game.swapSeat(seat, allies[i - 1].next, false)
        game.log(get.translation(player.identity) + '势力角色摆成了蛇蟠阵')
      },
    ],
    ai: { order: 7, result: { player: 1 } },
  },
  texts: { shepanzhen: '蛇蟠阵', shepanzhen_bg: '列' },
}
