export const gz_lingtong: Character = {
  entry: ['male', 'wu', 4, ['xuanlve', 'yongjin']],
  skills: {
    xuanlve: {
      trigger: { player: 'loseEnd' },
      direct: true,
      among: (_event, player) => game.filterPlayer((seat) => seat !== player && seat.countDiscardableCards(player, 'he')),
      filter: ({ cards }) => cards.some(({ original }) => original === 'e'),
      content: [
        ({ player }) =>
          player.askTarget({
            ai: (target, player) => -get.attitude(player, target),
          }),
        ({ player, target }) => player.discardPlayerCard(target, 'he', true),
      ],
      ai: { noe: true, reverseEquip: true, effect: { target: (card) => (get.type(card) === 'equip' ? [1, 1] : undefined) } },
    },
    yongjin: {
      limited: true,
      enable: 'phaseUse',
      filter: () => game.hasPlayer((seat) => seat.countCards('e')),
      /** Returns the cards that the AI would move: valuable equipment of enemies that a friend could use. */
      $listCardsToMove: (player: Player): Card[] => {
        const friends = game.filterPlayer((seat) => get.attitude(player, seat) >= 4)
        const rated = game.filterPlayer().flatMap((seat) => {
          const attitude = get.attitude(player, seat)
          return attitude > 0 ? [] : seat.getCards('e').map((card) => ({ card, worth: get.equipValue(card) - (attitude >= -1 ? 2 : 0) }))
        })
        const cardsToMove: Card[] = []
        for (const { card, worth } of rated.sort((a, b) => b.worth - a.worth)) {
          const freeSlots = friends.filter((seat) => seat.canEquip(card)).length
          if (worth > 0 && cardsToMove.filter((other) => get.subtype(other) === get.subtype(card)).length < freeSlots)
            cardsToMove.push(card)
        }
        return cardsToMove.slice(0, 3)
      },
      content: [
        ({ player }) => {
          player.awakenSkill('yongjin')
          const rows = game
            .filterPlayer((seat) => seat.countCards('e'))
            .flatMap((seat) => [`<div class="text center">${get.translation(seat)}</div>`, seat.getCards('e')])
          player
            .chooseButton(['请选择要移动的装备', ...rows], [1, 3], true)
            .set('filterButton', (button) => game.hasPlayer((seat) => seat.canEquip(button.link)))
            .set('$booty', lib.skill.yongjin.$listCardsToMove(player))
            .set('ai', (button) => (_status.event.$booty.includes(button.link) ? 1 : -1))
            .orEnd()
        },
        ({ event, result }) => void (event.cards = result.links.slice()),
        ({ event, player }) => {
          event.cards = event.cards.filter((card) => get.position(card) === 'e')
          const card = (event.card = event.cards.shift()!)
          if (!card) return event.finish()
          player
            .chooseTarget('选择一个目标装备' + get.translation(card), (_card, _player, target) => target.canEquip(_status.event.$moved))
            .set('$moved', card)
            .set('ai', (target) => get.attitude(_status.event.player, target) + (target.hasSkillTag('noe') ? 3 : 0))
        },
        ({ event, player, result }) => {
          event.goto(2)
          if (!result.bool) return
          const card = event.card as Card
          const [holder, taker] = [get.owner(card)!, result.targets[0]]
          player.line2([holder, taker], 'green')
          holder.$give(card, taker)
          game.delayx()
          taker.equip(card)
        },
      ],
      ai: {
        order: 7,
        result: {
          player: (player) => {
            const { length } = lib.skill.yongjin.$listCardsToMove(player)
            return length >= 3 ? 1 : length && player.hp === 1 ? 0.5 : 0
          },
        },
      },
    },
  },
  texts: {
    gz_lingtong: '凌统',
    xuanlve: '旋略',
    xuanlve_info: '当你失去装备区里的牌后，你可以弃置一名其他角色的一张牌。',
    yongjin: '勇进',
    yongjin_info: '限定技，出牌阶段，你可以移动场上的至多三张装备牌。',
  },
}
