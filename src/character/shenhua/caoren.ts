export const caoren: Character = {
  entry: ['male', 'wei', 4, ['xinjushou', 'xinjiewei']],
  intro:
    '字子孝，沛国谯县人，曹操从弟。江陵之战率数十骑冲入吴军重围救出部将，时人惊为“天人”；镇守樊城，水淹数尺仍死守不降，终待援军到来。官至大司马。',
  skills: {
    xinjushou: {
      audio: 'jushou',
      trigger: { player: 'phaseEnd' },
      content: [
        ({ player }) => {
          player.draw(4)
          player.turnOver()
        },
        ({ player }) => {
          player
            .chooseCard(true, '弃置一张手牌，若以此法弃置的是装备牌，则你改为使用之', lib.filter.cardDiscardable)
            .set('ai', (card: Card) => (get.type(card) === 'equip' ? 5 : 0) - get.value(card))
        },
        ({ event, player, result }) => {
          const [card] = result.bool ? result.cards : []
          if (card && get.type(card) === 'equip') {
            event.card = card
            player.$give(card, player)
            player.lose(card, ui.special)
          } else {
            if (card) player.discard(card)
            event.finish()
          }
        },
        () => game.delay(),
        ({ player, card }) => player.equip(card as Card),
      ],
      ai: {
        effect: {
          target: (card) => {
            if (card.name === 'guiyoujie') return [0, 1]
          },
        },
      },
    },
    jushou: {
      inherit: 'xinjushou',
      audio: true,
      content: [
        ({ player }) => {
          player.draw(3)
          player.turnOver()
        },
      ],
    },
    xinjiewei: {
      audio: 'yanzheng',
      enable: 'chooseToUse',
      position: 'e',
      filterCard: true,
      viewAs: { name: 'wuxie' },
      viewAsFilter: (player) => player.countCards('e') > 0,
      prompt: '将一张装备区内的牌当无懈可击使用',
      check: (card) => 8 - get.equipValue(card),
      group: 'xinjiewei_move',
      subSkill: {
        move: {
          audio: 'yanzheng',
          trigger: { player: 'turnOverEnd' },
          direct: true,
          filter: (_event, player) => !player.isTurnedOver() && player.canMoveCard(),
          content: [
            ({ player }) => {
              player
                .chooseToDiscard('he', get.prompt('xinjiewei'), '弃置一张牌并移动场上的一张牌')
                .set('logSkill', 'xinjiewei')
                .set('$helps', player.canMoveCard(true))
                .set('ai', (card: Card) => (_status.event.$helps ? 7 - get.value(card) : 0))
            },
            ({ player, result }) => {
              if (result.bool) player.moveCard(true)
            },
          ],
        },
      },
    },
    jiewei: {
      audio: 2,
      trigger: { player: 'turnOverEnd' },
      direct: true,
      content: [
        ({ player }) => {
          player
            .chooseToUse(
              (card: CardLike, player: Player) => ['trick', 'equip'].includes(get.type2(card)!) && lib.filter.filterCard(card, player),
              '是否使用一张锦囊牌或装备牌？',
            )
            .set('logSkill', 'jiewei')
        },
        ({ event, player, result }) => {
          if (!result.bool) return event.finish()
          const type = get.type(result.used)!
          event.position = type === 'equip' ? 'e' : 'j'
          if (!game.hasPlayer((seat) => seat.countCards(event.position) > 0)) return event.finish()
          player
            .chooseTarget(
              `是否弃置场上的一张${get.translation(type)}牌？`,
              (_card: unknown, _player: Player, target: Player) => target.countCards(_status.event.$zone) > 0,
            )
            .set('$zone', event.position)
            .set('ai', (target: Player) => {
              const attitude = get.attitude(_status.event.player, target)
              return _status.event.$zone === 'e' ? -attitude : attitude
            })
        },
        ({ event, player, result }) => {
          if (!result.bool) return
          const [target] = result.targets
          player.line(target, 'green')
          player.discardPlayerCard(target, event.position, true)
        },
      ],
    },
  },
  texts: {
    caoren: '曹仁',
    xinjushou: '据守',
    xinjushou_info: '结束阶段，你可以摸四张牌并翻面，然后弃置一张手牌，若此牌为装备牌，则你改为使用之。',
    jushou: '据守',
    jushou_info: '结束阶段，你可以摸三张牌并翻面。',
    xinjiewei: '解围',
    xinjiewei_info: '你可以将装备区里的一张牌当【无懈可击】使用；当你从背面翻至正面后，你可以弃置一张牌，然后移动场上的一张牌。',
    jiewei: '解围',
    jiewei_info: '当你翻面后，你可以使用一张锦囊牌或装备牌，然后你可以弃置场上的一张同类别的牌。',
  },
}
