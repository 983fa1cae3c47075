export const shezhanqunru: CardFile = {
  kind: {
    type: 'trick',
    fullskin: true,
    toself: true,
    enable: true,
    selectTarget: -1,
    filterTarget: (_card, player, target) => target === player,
    modTarget: true,
    content: [
      ({ event, player }) => {
        const responders: Player[] = (event.$responders = [])
        player.oneByOne(
          game.filterPlayer((seat) => seat !== player && seat.countCards('h') > 0),
          [
            ({ target }) =>
              target
                .chooseBool(`是否响应${get.translation(player)}的舌战群儒？`, () => {
                  const { player, source, hasTarget } = _status.event
                  return lib.card.shezhanqunru.$isWillingToRespond(player, source, hasTarget)
                })
                .set('source', player)
                .set('hasTarget', responders.length)
                .orEnd(),
            ({ target }) => {
              responders.push(target)
              target.line(player, 'green')
              target.popup('响应')
              game.log(target, '响应了舌战群儒')
              game.delayx(0.5)
            },
          ],
        )
      },
      ({ event, player }) => {
        event.num = event.$responders.length ? 0 : 1
        if (event.$responders.length) player.chooseToCompare(event.$responders).callback = lib.card.shezhanqunru.callback
      },
      ({ player, num }) => {
        if (num > 0) player.draw(3)
      },
    ],
    callback: [
      ({ event }) => {
        event.getParent(2).num += event.num1 > event.num2 ? 1 : -1
      },
    ],
    $isWillingToRespond: (player: Player, speaker: Player, others: number): boolean => {
      if (get.attitude(player, speaker) >= 0) return false
      return player.getCards('h').some((card) => {
        if (card.name === 'du' && player.hasSkillTag('nodu')) return false
        const value = get.value(card)
        const number = get.number(card)
        if (value < 0) return true
        if (!others) return (number >= 8 && value <= 7) || value <= 3
        return others % 2 === 1 && number >= 11 && value <= 6
      })
    },
    ai: {
      basic: { order: 8.5, useful: [3, 1], value: [6, 1] },
      result: {
        target: (player) => {
          const isGoodForComparison = (card: Card): boolean => {
            const value = get.value(card)
            return (get.number(card) >= 7 && value <= 6) || value <= 3
          }
          return player.countCards('h', isGoodForComparison) ? 1 : 0
        },
      },
      tag: { draw: 1 },
    },
  },
  texts: {
    shezhanqunru: '舌战群儒',
    shezhanqunru_info:
      '出牌阶段，对你使用。你请求所有有手牌的其他角色响应，然后同时与响应的角色拼点。若有角色响应且结果中你赢的次数更多，或若没有角色响应，你摸三张牌',
  },
}

declare global {
  interface CardKind {
    /** Runs after each comparison of a 拼点 with several seats. */
    callback?: Content
  }
  interface GameEvent {
    /** Not a boolean, despite the name: the number of seats that have already responded to 舌战群儒. */
    hasTarget?: any
  }
}
