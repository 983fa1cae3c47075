export const gjqt_yuewuyi: Character = {
  entry: ['male', 'wei', 4, ['yanjia', 'xiuhua', 'liuying']],
  intro: '长安富商家的公子，不爱剑术，独独痴迷于偃甲机关。他为寻访传说中的大偃师离家远游，性情温厚，相信手中的技艺应当用来让人活得更好。',
  skills: {
    yanjia: {
      enable: 'phaseUse',
      position: 'he',
      selectCard: 2,
      complexCard: true,
      $isPart: ({ name }: CardLike): boolean => {
        const { type, nomod, unique } = lib.card[name]
        return type === 'equip' && !nomod && !unique && lib.inpile.includes(name)
      },
      /** Returns equipment with the effects of both source cards, in the slot of the first one. */
      $combineEquipment: (source: string[]): CardKind => {
        const parts = source.map((name) => lib.card[name])
        const distance: Record<string, number> = {}
        for (const [key, steps] of parts.flatMap((part) => Object.entries(part.distance ?? {})))
          distance[key] = (distance[key] ?? 0) + steps
        const kind: CardKind = {
          type: 'equip',
          subtype: parts[0].subtype,
          cardimage: parts[0].cardimage ?? source[0],
          source,
          vanish: true,
          legend: true,
          enable: true,
          selectTarget: -1,
          filterTarget: (_card, player, target) => target === player,
          modTarget: true,
          content: lib.element.content.equipCard,
          distance,
          skills: parts.flatMap((part) => part.skills ?? []),
          ai: {
            order: 8.9,
            equipValue: 10,
            useful: 2.5,
            value: (card, player) => {
              const worn = player.getCards('e', { subtype: get.subtype(card)! })[0]
              return worn && worn !== card ? 10 - get.value(worn, player) : 10
            },
            result: { target: (player, target, card) => get.equipResult(player, target, card.name) },
          },
        }
        for (const moment of ['onEquip', 'onLose'] as const) {
          const effects = parts.flatMap((part) => (part[moment] ? [part[moment] as Steps] : []))
          if (effects.length) kind[moment] = effects
        }
        return kind
      },
      filter: (_event, player) => player.countCards('he', lib.skill.yanjia.$isPart) > 1,
      filterCard: (card) => lib.skill.yanjia.$isPart(card) && card.name !== ui.selected.cards[0]?.name,
      check: (card) => get.value(card),
      content: [
        ({ player, cards }) => {
          const { translate } = lib
          const source = cards.map((card) => card.name)
          const name = source.join('_')
          if (!lib.card[name]) {
            const [first, second] = source.map((id) => translate[id + '_info'] ?? '')
            lib.card[name] = lib.skill.yanjia.$combineEquipment(source)
            translate[name] = source.map((id) => translate[id + '_ab'] ?? translate[id]?.slice(0, 2) ?? id).join('')
            translate[name + '_info'] = `${first.replace(/[.。]$/, '')}；${second}`
          }
          // The card may have been created in an earlier game, but the replay of this game needs it too.
          if (!lib.video.some((record) => record.type === 'newcard' && 'content' in record && record.content.name === name))
            game.addVideo('newcard', null, {
              name,
              translate: translate[name],
              info: translate[name + '_info'],
              card: source[0],
              legend: true,
            })
          player.gainNew({ name, suit: cards[0].suit, number: cards[0].number })
        },
      ],
      ai: { order: 9.5, result: { player: 1 } },
    },
    xiuhua: {
      trigger: { global: ['loseEnd', 'discardAfter'] },
      frequent: true,
      $listUsedEquipment: ({ cards }: GameEvent): Card[] => get.spent(cards).filter((card) => get.type(card) === 'equip'),
      filter: (event, player) =>
        event.player !== player &&
        (event.name === 'discard' || event.getParent().name === 'equip') &&
        lib.skill.xiuhua.$listUsedEquipment(event).length > 0,
      content: [
        ({ trigger }) => {
          if (trigger.delay === false) game.delay()
        },
        ({ player, trigger }) => {
          const scrap: Card[] = lib.skill.xiuhua.$listUsedEquipment(trigger)
          if (scrap.length) player.gain(scrap, 'gain2')
        },
      ],
    },
    liuying: {
      trigger: { player: 'useCardAfter' },
      direct: true,
      among: (_event, player) => game.filterPlayer((seat) => !player.storage.liuying?.includes(seat) && player.canUse('sha', seat, false)),
      group: ['liuying_count1', 'liuying_count2'],
      onremove: true,
      filter: ({ card }) => card.name === 'sha',
      content: [
        ({ player }) =>
          player.askTarget({
            ai: (target, player) => get.effect(target, { name: 'sha' }, player, player),
          }),
        ({ event, player, target }) => {
          event.cards = get.cards()
          for (const card of event.cards) card.discard()
          player.showCards(event.cards, `${get.translation(player)}对${get.translation(target)}发动了【流影】`)
        },
        ({ player, target, cards }) => {
          if (get.color(cards[0]) === 'black') player.useCard({ name: 'sha' }, target, false).animate = false
        },
      ],
      subSkill: {
        count1: {
          trigger: { player: 'shaAfter' },
          silent: true,
          content: [({ player, trigger }) => (player.storage.liuying ??= []).add(trigger.target)],
        },
        count2: { trigger: { player: 'phaseAfter' }, silent: true, content: [({ player }) => void delete player.storage.liuying] },
      },
    },
  },
  texts: {
    gjqt_yuewuyi: '乐无异',
    yanjia: '偃甲',
    yanjia_info: '出牌阶段，你可以弃置两张名称不同的普通装备牌，获得一张兼具两者效果的强化装备，其类别与先选的一张相同。',
    xiuhua: '袖花',
    xiuhua_info: '当其他角色的装备牌因弃置或被替换而进入弃牌堆后，你可以获得之。',
    liuying: '流影',
    liuying_info:
      '当你使用【杀】结算后，你可以选择一名本回合未成为过你【杀】的目标的角色，亮出并弃置牌堆顶的一张牌：若为黑色，视为你对其使用一张不计入次数的【杀】。',
  },
}
