export const pozhenjue: CardFile = {
  kind: {
    type: 'zhenfa',
    mode: ['guozhan'],
    chongzhu: true,
    enable: true,
    notarget: true,
    content: [
      () => {
        const seats = game.filterPlayer()
        for (let left = seats.length; left; left--) game.swapSeat(seats.randomGet(), seats.randomGet())
      },
    ],
    ai: { order: 8, result: { player: 1 } },
  },
  texts: { pozhenjue: '破阵决' },
}
