export const swd_huanglei: Character = {
  entry: ['male', 'qun', 3, ['jilve', 'gongshen', 'gaizao']],
  intro: '醉心机关之术的巧匠，什么器物到了他手里都要拆开改造一番。他点子极多，常在绝境里想出旁人想不到的办法。',
  skills: {
    jilve: {
      alter: true,
      enable: 'phaseUse',
      usable: 3,
      onChooseToUse: (event) => {
        if (!game.online) event.set('$jilvecards', game.peekPile(get.is.altered('jilve') ? 2 : 3))
      },
      chooseButton: {
        dialog: (event) => ['极略：选择一张基本牌或锦囊牌使用', event.$jilvecards],
        filter: ({ link }) => get.type(link) !== 'equip' && _status.event.getParent().accepts(link),
        check: ({ link }) => Number(link.name !== 'du'),
        backup: ([card]) => ({
          filterCard: () => false,
          selectCard: -1,
          viewAs: card,
          onuse: (result) => {
            result.card = lib.skill[result.skill!].viewAs as Card
            result.cards = [result.card as Card]
          },
        }),
        prompt: ([card]) => `选择${get.translation(card)}的目标`,
      },
      ai: { order: 12, threaten: 1.7, result: { player: 1 } },
    },
    gongshen: {
      trigger: { global: 'useCard' },
      direct: true,
      priority: 15,
      filter: ({ player: user, card, targets, finished }, player) =>
        user !== player &&
        !finished &&
        targets.length > 0 &&
        ['basic', 'trick'].includes(get.type(card, 'trick')!) &&
        player.countCards('he', { type: 'equip' }) > 0,
      /** Returns whether a used card is so harmful that the AI discards equipment to cancel it. */
      $isHarmfulUse: ({ player: user, card, targets }: GameEvent, player: Player): boolean => {
        const [first] = targets
        if (targets.reduce((sum, seat) => sum + get.effect(seat, card, user, player), 0) >= 0) return false
        if (get.type(card) === 'trick' && get.value(card) >= 7) return true
        if (['shunshou', 'guohe', 'jiedao', 'yihuajiemu'].includes(card.name)) return first === player
        if (card.name === 'juedou') return first === player || first.hp === 1
        if (card.name === 'lebu') return first.countCards('h') > first.hp
        if (card.name === 'sha') return first.hp === 1 && !first.hasShan()
        if (card.name === 'shuiyanqijun') return targets.includes(player)
        return [
          'tao',
          'wuzhong',
          'zengbin',
          'wangmeizhike',
          'liuxinghuoyu',
          'nanman',
          'wanjian',
          'jingleishan',
          'chiyuxi',
          'chenhuodajie',
        ].includes(card.name)
      },
      content: [
        ({ player, trigger }) => {
          const { player: user, targets, card } = trigger
          player
            .askDiscard({
              target: user,
              filterCard: { type: 'equip' },
              position: 'he',
              worth: lib.skill.gongshen.$isHarmfulUse(trigger, player) && 9,
              prompt: get.prompt('gongshen'),
              prompt2: `弃置一张装备牌令${get.translation(user)}对${get.translation(targets)}的${get.translation(card)}失效`,
            })
            .set('autodelay', true)
        },
        ({ trigger }) => trigger.cancel(),
      ],
      ai: {
        threaten: 2,
        expose: 0.3,
        effect: {
          player: (card, player) => {
            if (get.type(card) === 'equip' && !player.needsToDiscard()) return [0, 0, 0, 0]
          },
        },
      },
    },
    gaizao: {
      trigger: { player: 'useCardToBegin' },
      direct: true,
      $needsOtherSlot: ({ name }: CardLike, player: Player): boolean => {
        if (player.countCards('e') >= 5 || !lib.inpile.includes(name)) return false
        const { type, subtype, nomod, unique } = lib.card[name]
        return type === 'equip' && !nomod && !unique && !!subtype && !!player.getEquip(subtype)
      },
      /** Defines a copy of the equipment for another slot, and returns its name. */
      $defineForSlot: (original: string, subtype: string): string => {
        const name = `${original}_gaizao_${subtype}`
        const { translate } = lib
        lib.card[name] ??= Object.assign(get.copy(lib.card[original]), { subtype, epic: true, cardimage: original, source: [original] })
        translate[name] = translate[original]
        translate[name + '_info'] = translate[original + '_info']
        game.addVideo('newcard', null, {
          name,
          translate: translate[name],
          info: translate[name + '_info'],
          card: original,
          subtype,
          epic: true,
        })
        return name
      },
      filter: ({ target, card }, player) =>
        target === player && get.itemtype(card) === 'card' && lib.skill.gaizao.$needsOtherSlot(card, player),
      content: [
        ({ player, trigger }) => {
          const freeSlots = [1, 2, 3, 4, 5].filter((slot) => !player.getEquip(slot)).map((slot) => 'equip' + slot)
          player
            .chooseControl([...freeSlots, 'cancel2'])
            .set('prompt', `改造：是否改变${get.translation(trigger.card.name)}的装备类型？`)
            .set('choice', get.rand(0, freeSlots.length))
            .orEnd()
        },
        ({ player, trigger, result }) => {
          const card = trigger.card as Card
          player.logSkill('gaizao')
          card.init([card.suit, card.number, lib.skill.gaizao.$defineForSlot(card.name, result.control), card.nature])
        },
      ],
      ai: {
        effect: {
          target: (card, player, target) => {
            if (player === target && lib.skill.gaizao.$needsOtherSlot(card, player)) return [1, 3]
          },
        },
      },
    },
  },
  texts: {
    swd_huanglei: '黄雷',
    jilve: '极略',
    jilve_info: '出牌阶段限三次，你可以观看牌堆顶的三张牌，并使用其中的一张基本牌或锦囊牌。',
    jilve_info_alter: '出牌阶段限三次，你可以观看牌堆顶的两张牌，并使用其中的一张基本牌或锦囊牌。',
    jilve_backup: '极略',
    gongshen: '工神',
    gongshen_info: '每当其他角色使用有目标的基本牌或锦囊牌时，你可以弃置一张装备牌令其失效。',
    gaizao: '改造',
    gaizao_info: '每当你使用装备牌时，若对应的装备栏已有牌，你可以将其永久改造为另一种装备类型，置入空置的装备栏。',
  },
}
