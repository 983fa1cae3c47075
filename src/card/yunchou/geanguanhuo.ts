export const geanguanhuo: CardFile = {
  kind: {
    type: 'trick',
    fullskin: true,
    enable: () => game.countPlayer() > 2,
    chongzhu: () => game.countPlayer() <= 2,
    selectTarget: 2,
    singleCard: true,
    multitarget: true,
    multiline: true,
    multicheck: (_card, player) => game.countPlayer((seat) => seat !== player && seat.countCards('h') > 0) >= 2,
    filterTarget: (_card, player, target) => target !== player && target.countCards('h') > 0,
    content: [
      ({ event, target }) => target.chooseToCompare(event.addedTarget!),
      ({ event, player, target, result }) => {
        if (result.tie) {
          target.line(player)
          target.discardPlayerCard(player)
          return
        }
        const [winner, loser] = result.bool ? [target, event.addedTarget!] : [event.addedTarget!, target]
        if (!loser.countCards('he')) return
        winner.line(loser)
        winner.gainPlayerCard(loser, true)
      },
    ],
    ai: {
      basic: { order: 5, useful: [4, 1], value: [7, 1] },
      result: { target: -1 },
    },
  },
  texts: {
    geanguanhuo: '隔岸观火',
    geanguanhuo_info:
      '出牌阶段对一名其他角色使用，令目标与一名你指定的另一名角色拼点，赢的角色获得对方的一张牌；若点数相同，目标可弃置你一张牌（存活角色不超过2时可重铸）',
  },
}
