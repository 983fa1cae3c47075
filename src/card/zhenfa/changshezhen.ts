export const changshezhen: CardFile = {
  kind: {
    type: 'zhenfa',
    mode: ['guozhan'],
    chongzhu: true,
    enable: (_card, player) => player.inline!() || game.hasPlayer((seat) => seat !== player && seat.isFriendOf(player)),
    notarget: true,
    content: [
      ({ player }) => {
        if (player.inline!()) {
          const formation = game.filterPlayer((seat) => seat === player || player.inline!(seat))
          player.line(formation)
          return game.asyncDraw(formation)
        }
        const next = player.getNext()
        const [nearest] = game.filterPlayer((seat) => seat !== player && seat.isFriendOf(player)).sortBySeat(player)
        if (!next || !nearest) return
        player.line(nearest, 'green')
        game.swapSeat(nearest, next, true, true)
      },
    ],
    ai: { order: 6.5, result: { player: 1 }, tag: { draw: 1 } },
  },
  texts: {
    changshezhen: '长蛇阵',
    changshezhen_info: '若你处于队列中，与你同一队列的所有角色摸一张牌，否则将与你逆时针距离最近的同势力角色移至你下家',
  },
}
