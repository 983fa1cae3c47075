export const fudichouxin: CardFile = {
  kind: {
    type: 'trick',
    fullskin: true,
    enable: true,
    filterTarget: (_card, player, target) => target !== player && target.countCards('h') > 0,
    content: [
      ({ player, target }) => Object.assign(player.chooseToCompare(target), { preserve: 'win', clear: false }),
      ({ player, result }) => {
        if (result.cancelled) return
        const cards = [result.player, result.target]
        if (result.bool) {
          player.gain(cards, 'gain2')
          return
        }
        game.broadcastAll((cards) => {
          for (const { clone } of cards) clone?.delete()
        }, cards)
        game.addVideo('deletenode', player, get.cardsInfo(cards))
      },
    ],
    ai: {
      basic: { order: 4, value: [4, 1] },
      result: {
        target: (player) => (player.countCards('h') > 1 ? -1 : 0),
        player: (player) => (player.countCards('h') > 1 ? 0.5 : 0),
      },
      tag: { loseCard: 1 },
    },
  },
  texts: {
    fudichouxin: '釜底抽薪',
    fudichouxin_info: '与一名角色进行拼点，若成功则获得双方拼点牌',
  },
}
