export const caiyong: Character = {
  entry: ['male', 'qun', 3, ['bizhuan', 'tongbo']],
  skills: {
    bizhuan: {
      trigger: { player: 'useCardAfter', target: 'useCardToBegin' },
      frequent: true,
      locked: false,
      filter: ({ player: user, card }, player, name) =>
        get.suit(card) === 'spade' && player.stashed('bizhuan').length < 4 && (name === 'useCardAfter' || user !== player),
      intro: { content: 'cards' },
      content: [
        ({ player }) => {
          const cards: Card[] = get.cards()
          player.$draw(cards)
          player.stash('bizhuan', cards)
          game.delay()
        },
      ],
      mod: { maxHandcard: (player, limit) => limit + player.stashed('bizhuan').length },
    },
    tongbo: {
      trigger: { player: 'phaseDrawAfter' },
      direct: true,
      locked: false,
      filter: ({ num }, player) => num > 0 && player.stashed('bizhuan').length > 0 && player.countCards('h') > 0,
      $getSuits: (cards: Card[]) => new Set(cards.map((card) => get.suit(card))),
      /** The AI's value of storing a hand card. `$aim` is 'four' to store all four suits, and 'nofour' to prevent that. */
      $getStoreValue: (card: Card) => {
        const { player, $aim } = _status.event
        const value = get.value(card)
        if ($aim === 'four')
          return lib.skill.tongbo.$getSuits([...player.stashed('bizhuan'), ...ui.selected.cards]).has(get.suit(card))
            ? 0
            : value < 0
              ? 10
              : 1
        return value < 0 ? 10 : player.skipList.includes('phaseUse') ? value : 10 - value
      },
      /** The AI's value of taking a stored card back. */
      $getTakeValue: (card: Card) => {
        const { player, $aim } = _status.event
        const value = get.value(card)
        if (!$aim) return value < 0 ? -10 : player.skipList.includes('phaseUse') ? -value : value
        const left = player.stashed('bizhuan').filter((book) => !get.links(ui.selected.buttons).includes(book))
        const sameSuitCount = left.filter((book) => get.suit(book) === get.suit(card)).length
        if ($aim === 'nofour' && lib.skill.tongbo.$getSuits(left).size < 4) return value
        return ($aim === 'four' ? sameSuitCount > 1 : sameSuitCount !== 2) ? Math.max(0.01, value) : 0
      },
      content: [
        ({ event, player }) => {
          const [books, hand] = [player.stashed('bizhuan'), player.getCards('h')]
          if (!player.hasFriend()) event.$aim = 'nofour'
          else if (books.length === 4 && lib.skill.tongbo.$getSuits([...books, ...hand]).size === 4) event.$aim = 'four'
          player
            .chooseCard([1, Math.min(hand.length, books.length)], '选择任意张手牌与“书”交换')
            .set('promptx', [books])
            .set('$aim', event.$aim)
            .set('ai', (card) => lib.skill.tongbo.$getStoreValue(card))
            .orEnd()
        },
        ({ event, player, result }) => {
          player.logSkill('tongbo')
          player.stash('bizhuan', result.cards, 'quiet')
          event.num = result.cards.length
        },
        ({ event, player, num }) =>
          player
            .chooseCardButton(player.stashed('bizhuan'), num, true, `选择${num}张牌作为手牌`)
            .set('$aim', event.$aim)
            .set('ai', ({ link }) => lib.skill.tongbo.$getTakeValue(link)),
        ({ event, player, result }) => {
          player.gain(player.unstash('bizhuan', result.links)).quiet()
          if (player === game.me && !event.isMine()) game.delay(0.5)
          if (lib.skill.tongbo.$getSuits(player.stashed('bizhuan')).size < 4) event.finish()
        },
        // The cards stay set aside until they are given away, so that they are discarded if the owner dies.
        ({ event, player }) => {
          const links = player.stashed('bizhuan')
          if (!links.length) event.finish()
          else if (links.length === 1) event._result = { links } as Result
          else
            player
              .chooseCardButton(links, [1, links.length], true, '将所有“书”交给任意名其他角色')
              .set('ai', () => Number(!ui.selected.buttons.length))
        },
        ({ event, player, result: { links } }) => {
          event.cards = links
          player
            .askTarget({
              filter: lib.filter.notMe,
              forced: true,
              skill: false,
              prompt: `将${get.translation(links)}交给一名其他角色`,
              ai: (target, player) => {
                const attitude = get.attitude(player, target)
                return _status.event.$harmful ? -attitude : attitude / (attitude > 0 ? 1 + target.countCards('h') : 100)
              },
            })
            .set('$harmful', get.value(links[0], player, 'raw') < 0)
        },
        ({ event, player, target, cards }) => {
          target.gain(player.unstash('bizhuan', cards), 'draw')
          player.line(target, 'green')
          game.log(target, `获得了${get.cnNumber(cards.length)}张`, '#g“书”')
          event.goto(4)
        },
      ],
      ai: { combo: 'bizhuan' },
    },
  },
  texts: {
    caiyong: '蔡邕',
    bizhuan: '辟撰',
    bizhuan_info:
      '当你使用黑桃牌后，或成为其他角色使用的黑桃牌的目标后，你可以将牌堆顶的一张牌置于武将牌上，称为“书”（至多四张）；每有一张“书”，你的手牌上限+1。',
    bizhuan_bg: '书',
    tongbo: '通博',
    tongbo_info: '摸牌阶段摸牌后，你可以用任意张手牌交换等量的“书”；然后若“书”包含四种花色，你须将所有“书”交给任意名其他角色。',
  },
}
