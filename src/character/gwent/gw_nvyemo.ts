export const gw_nvyemo: Character = {
  entry: ['female', 'shu', 3, ['gwgouhun']],
  skills: {
    gwgouhun: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('h') > 0,
      filterCard: true,
      discard: false,
      lose: false,
      prepare: 'give',
      filterTarget: (_card, player, target) => target !== player && target.countCards('h') > 0,
      check: (card) => 7 - get.value(card),
      /** Returns the AI's choice. `suited` counts the hand cards of the named suit, `others` the rest. */
      $chooseOption: (suited: number, others: number): string => {
        if ((!suited || suited > 2) && (!others || others > 3)) return 'mad'
        if (!suited || !others) return suited ? 'give' : 'discard'
        return suited * 2 === others ? ['give', 'discard'].randomGet() : suited * 2 > others ? 'discard' : 'give'
      },
      content: [
        ({ event, player, target, cards }) => {
          event.$suit = get.suit(cards[0])
          target.gain(cards, player)
        },
        ({ event, player, target }) => {
          const suited = target.countCards('h', { suit: event.$suit })
          const others = target.countCards('h') - suited
          const suit = get.translation(event.$suit)
          const options = {
            ...(suited && { give: `将手牌中的${suit}牌交给${get.translation(player)}` }),
            ...(others && { discard: `弃置手牌中的非${suit}牌` }),
            mad: '进入混乱状态直到下一回合结束',
          }
          event.$options = Object.keys(options)
          if (suited || others)
            target
              .chooseControl()
              .set('prompt', '勾魂：选择一项')
              .set('choiceList', Object.values(options))
              .set('choice', event.$options.indexOf(lib.skill.gwgouhun.$chooseOption(suited, others)))
        },
        ({ event, player, target, result }) => {
          const chosen = event.$options.length > 1 ? event.$options[result.index] : 'mad'
          if (chosen === 'give') target.give(target.getCards('h', { suit: event.$suit }), player)
          else if (chosen === 'discard') target.discard(target.getCards('h', (card) => get.suit(card) !== event.$suit))
          else target.goMad({ player: 'phaseAfter' })
        },
      ],
      ai: { order: 9, threaten: 1.5, result: { target: (_player, target) => -Math.sqrt(target.countCards('h')) } },
    },
  },
  texts: {
    gw_nvyemo: '女夜魔',
    gwgouhun: '勾魂',
    gwgouhun_info:
      '出牌阶段限一次，你可以交给一名有手牌的其他角色一张手牌，令其选择一项：将与之花色相同的手牌全部交给你；弃置其他花色的所有手牌；或进入混乱状态直到其下个回合结束。',
  },
}
