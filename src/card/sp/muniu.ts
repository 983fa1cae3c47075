const info =
  '出牌阶段限一次，你可以将一张手牌扣置于你装备区里的【木牛流马】下，若如此做，你可以将此装备移动到一名其他角色的装备区里；你可以将此装备牌下的牌如手牌般使用或打出。'

/** 木牛流马 can store cards. The stored cards are in the special zone, and listed in the field `cards` of 木牛流马. */
export const muniu: CardFile = {
  kind: {
    type: 'equip',
    subtype: 'equip5',
    fullskin: true,
    nomod: true,
    skills: ['muniu_skill', 'muniu_skill2', 'muniu_skill6', 'muniu_skill7'],
    equipDelay: false,
    onEquip: [({ player }) => player.markSkill('muniu_skill6')],
    loseDelay: false,
    clearLose: true,
    onLose: [
      ({ event, player, card }) => {
        player.unmarkSkill('muniu_skill6')
        const { sync } = lib.skill.muniu_skill
        const cards = sync!(card as Card)
        // Discards the stored cards, unless 木牛流马 moves to another equipment zone, or stays with a resting character.
        if (['equip', 'rest'].includes(event.getParent().type!) || !cards.length) return
        player.$throw(cards, 1000)
        player.popup('muniu')
        game.log(card, '掉落了', cards)
        for (const stored of cards) stored.discard()
        sync!(card as Card)
      },
    ],
    ai: {
      basic: { equipValue: 7 },
      equipValue: (card) => 7 + ((card as Card).cards?.length ?? 0),
    },
  },
  skills: {
    muniu_skill: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('h') > 0,
      filterCard: true,
      discard: false,
      lose: true,
      prepare: (_cards, player) => player.$give(1, player, false),
      check: (card) => {
        const { player } = _status.event
        if (card.name === 'du') return 20
        if (player.needsToDiscard()) return 10 - get.useful(card)
        const hand = player.countCards('h')
        return hand < 3 ? 0 : (hand === 3 ? 5 : 7) - get.value(card)
      },
      content: [
        ({ event, player, cards }) => {
          const muniu = player.getEquip('muniu')
          const [card] = cards
          if (card.destroyed) return event.finish()
          if (!muniu) {
            card.discard()
            return event.finish()
          }
          card.fix()
          ui.special.append(card)
          ;(muniu.cards ??= []).push(card)
          lib.skill.muniu_skill.sync!(muniu)
          event.card = muniu

          const isCloseFriend = (seat: Player): boolean => get.attitude(player, seat) >= 3 && get.attitude(seat, player) >= 3
          const friends = game.filterPlayer((seat) => seat !== player && !seat.getEquip(5) && !seat.isTurnedOver() && isCloseFriend(seat))
          player
            .chooseTarget('是否移动木牛流马？', (_card: CardLike, player: Player, target: Player) => {
              return target !== player && !target.isMin() && !target.getEquip(5)
            })
            .set('friend', friends.sortBySeat(player)[0])
            .set('ai', (target: Player) => (target === _status.event.friend ? 1 : -1))
        },
        ({ event, player, result }) => {
          if (!result.bool) return player.updateMarks()
          const [target] = result.targets
          const muniu = event.card as Card
          target.equip(muniu)
          player.$give(muniu, target)
          player.line(target, 'green')
          game.delay()
        },
      ],
      sync: (muniu) => {
        muniu.cards ??= []
        if (game.online) return muniu.cards
        // Another effect may have taken some of the stored cards.
        muniu.cards = muniu.cards.filter((card) => get.position(card) === 's')
        game.broadcast(
          (muniu, cards) => {
            muniu.cards = cards
            get.owner(muniu)?.updateMarks()
          },
          muniu,
          muniu.cards,
        )
        return muniu.cards
      },
      ai: {
        order: 1,
        expose: 0.1,
        result: { player: 1 },
        save: true,
        respondSha: true,
        respondShan: true,
        skillTagFilter: (player, tag) => {
          const helps = { respondSha: ['sha'], respondShan: ['shan'], save: ['tao', 'spell_zhiliaoshui'] }[tag]
          if (!helps) return false
          if (tag === 'save' && _status.event.dying === player) helps.push('jiu', 'tianxianjiu')
          return !!player.getEquip('muniu')?.cards?.some((card) => helps.includes(card.name))
        },
      },
    },
    muniu_skill2: { group: ['muniu_skill3', 'muniu_skill4'] },
    muniu_skill3: {
      trigger: { player: 'chooseToRespondBegin' },
      direct: true,
      filter: (event, player) => {
        const muniu = player.getEquip('muniu')
        if (event.responded || !muniu?.cards) return false
        return lib.skill.muniu_skill.sync!(muniu).some((card) => event.accepts(card))
      },
      content: [
        ({ player, trigger }) => {
          const { cards } = player.getEquip('muniu')!
          const fitting = cards!.filter((card) => trigger.accepts(card))
          player
            .chooseButton(['木牛流马' + (trigger.dialog ? `：${trigger.dialog}` : ''), cards])
            .set('fitting', fitting)
            .set('filterButton', ({ link }: Button) => _status.event.fitting.includes(link))
            .set('ai', ({ link }: Button) => {
              const question = _status.event.getTrigger()
              // Guests do not have the AI function of the original choice, so all cards count the same.
              return question.ai && !game.online ? question.asAsked(() => question.ai(link)) : 1
            })
        },
        ({ player, trigger, result }) => {
          if (!result.bool) return
          const [card] = result.links
          card.discard()
          lib.skill.muniu_skill.sync!(player.getEquip('muniu')!)
          player.updateMarks()
          trigger.untrigger()
          trigger.responded = true
          trigger.result = { bool: true, card }
        },
      ],
      ai: { order: 4, useful: -1, value: -1 },
    },
    muniu_skill4: {
      enable: 'chooseToUse',
      filter: (event, player) => {
        const muniu = player.getEquip('muniu')
        return !!muniu?.cards && lib.skill.muniu_skill.sync!(muniu).some((card) => event.accepts(card))
      },
      chooseButton: {
        dialog: (_event, player) => ['木牛流马', player.getEquip('muniu')!.cards],
        filter: ({ link }) => _status.event.getParent().accepts(link),
        check: ({ link: card }) => {
          const { player } = _status.event
          const { selectTarget } = get.info(card)
          if (card.name === 'du') return -2
          if (card.name === 'xingjiegoutong' && player.countCards('h') > 1) return -2
          if (get.select(selectTarget)[1] !== -1) return 1
          const worn = player.getEquip(card)
          if (worn && get.equipValue(worn) >= get.equipValue(card)) return -1
          if (get.type(card) === 'delay' || get.tag(card, 'multitarget') || card.name === 'huoshaolianying') return -1
          return card.name === 'jiu' && get.effect(player, { name: 'jiu' }, player, player) <= 0 ? -1 : 1
        },
        backup: ([card]) => ({
          filterCard: () => false,
          selectCard: -1,
          viewAs: card,
          onuse: ({ card }, player) => {
            const muniu = player.getEquip('muniu')!
            muniu.cards!.remove(card as Card)
            lib.skill.muniu_skill.sync!(muniu)
            player.updateMarks()
          },
        }),
        prompt: ([card]) => `选择${get.translation(card)}的目标`,
      },
      ai: {
        order: 4,
        useful: -1,
        value: -1,
        result: {
          player: (player) => {
            const { dying } = _status.event
            return dying ? get.attitude(player, dying) : 1
          },
        },
      },
    },
    muniu_skill6: {
      mark: true,
      intro: {
        markcount: (_storage: unknown, player: Player) => player.getEquip('muniu')?.cards?.length ?? 0,
        content: (_storage: unknown, player: Player) => {
          const cards = player.getEquip('muniu')?.cards ?? []
          return cards.length && player.isUnderControl(true) ? get.translation(cards) : `共有${get.cnNumber(cards.length)}张牌`
        },
        mark: (dialog: Dialog, _storage: unknown, player: Player) => {
          const cards = player.getEquip('muniu')?.cards ?? []
          if (cards.length && player.isUnderControl(true)) dialog.addAuto(cards)
          else return `共有${get.cnNumber(cards.length)}张牌`
        },
      },
    },
    muniu_skill7: {
      hiddenCard: (player, name) => {
        const muniu = player.getEquip('muniu')
        return !!muniu && lib.skill.muniu_skill.sync!(muniu).some((card) => card.name === name)
      },
    },
  },
  texts: {
    muniu: '木牛流马',
    muniu_bg: '牛',
    muniu_info: info,
    muniu_skill: '木牛',
    muniu_skill_info: info,
    muniu_skill2: '流马',
    muniu_skill3: '流马',
    muniu_skill4: '流马',
    muniu_skill4_backup: '流马',
    muniu_skill6: '木牛流马',
    muniu_skill6_bg: '辎',
  },
}

declare global {
  interface GameEvent {
    /** The cards under 木牛流马 that are valid in the choice. */
    fitting?: any
    /** The friend to whom the AI moves 木牛流马. */
    friend?: any
  }
}
