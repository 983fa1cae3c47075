/** Unused skills that gain, create and convert cards. */

/** Discards a trick to equip a random card. */
const equipForTrick: Skill = {
  enable: 'phaseUse',
  usable: 1,
  filterCard: (card) => get.type(card, 'trick') === 'trick',
  check: (card) => 8 - get.value(card),
  ai: { order: 9, result: { player: 1 } },
}

const skill: Record<string, Skill> = {
  hjifeng: {
    enable: 'phaseUse',
    usable: 1,
    filterCard: true,
    check: (card) => 6 - get.value(card),
    lose: false,
    prepare: 'throw2',
    $vessels: { spade: 'qinglongzhigui', club: 'baishouzhihu', diamond: 'zhuquezhizhang', heart: 'xuanwuzhihuang' },
    filter: (_event, player) => lib.card.qinglongzhigui && player.countCards('h') > 0 && !player.countCards('h', { type: 'jiqi' }),
    content: [
      ({ cards }) => game.putOnPile(cards),
      ({ player, cards }) => {
        const name = lib.skill.hjifeng.$vessels[get.suit(cards[0])]
        player.gain(get.cardPile(name) ?? game.createCard(name), 'draw')
      },
    ],
    ai: { order: 4, result: { player: 1 } },
  },
  hjifeng_old: {
    trigger: { player: 'phaseEnd' },
    direct: true,
    $findRelic: (): Card | null =>
      get.cardPile((card) => get.type(card) === 'jiqi' && !card.name.startsWith('yuchan')) ??
      get.cardPile((card) => get.type(card) === 'jiqi'),
    filter: (_event, player) =>
      player.countCards('he', { type: 'equip' }) > 0 && !player.countCards('h', { type: 'jiqi' }) && lib.skill.hjifeng_old.$findRelic(),
    content: [
      ({ player }) =>
        player.askDiscard({
          filterCard: { type: 'equip' },
          position: 'he',
          worth: 6,
          prompt: '祭风：是否弃置一张装备牌并获得一张祭器牌？',
          skill: 'hjifeng',
        }),
      ({ player }) => {
        const vessel = lib.skill.hjifeng_old.$findRelic()
        if (vessel) player.gain(vessel, 'draw')
      },
    ],
  },
  zaowu: {
    enable: 'phaseUse',
    usable: 1,
    filterCard: { suit: ['spade', 'heart'] },
    viewAs: { name: 'fengyinzhidan' },
    viewAsFilter: (player) => player.countCards('h', { suit: ['spade', 'heart'] }) > 0,
    check: (card) => 7 - get.value(card),
    ai: { order: 8.5 },
  },
  zaowu_old: {
    enable: 'phaseUse',
    usable: 1,
    position: 'he',
    selectCard: 3,
    complexCard: true,
    check: (card) => 10 - get.value(card),
    filterCard: (card) => ui.selected.cards.every((chosen) => get.type(chosen, 'trick') !== get.type(card, 'trick')),
    $listCardNames: (): string[] =>
      Object.keys(lib.card).filter((name) => name !== 'list' && (lib.card[name].mode?.includes(get.mode()) ?? true)),
    content: [
      ({ player }) => {
        const [suit, number] = [['heart', 'diamond', 'club', 'spade'].randomGet(), get.rand(1, 13)]
        const names: string[] = lib.skill.zaowu_old.$listCardNames().filter((name: string) => get.value({ name }) < 10)
        player
          .chooseButton(['造物', [names.map((name) => [suit, number, name]), 'vcard']], 2, true)
          .set('ai', ({ link }) => get.value({ name: link[2] }, _status.event.player))
      },
      ({ player, result }) => {
        player.gainNew(
          result.links.map(([suit, number, name]) => ({ name, suit, number })),
          'gain',
        )
        game.delay()
      },
    ],
    ai: { order: 8, threaten: 1.6, result: { player: 1 } },
  },
  xianjiang_old: {
    enable: 'phaseUse',
    usable: 1,
    position: 'he',
    prompt: '将一张装备牌永久转化为任意一张装备牌',
    init: (player) => void (player.storage.xianjiang = []),
    filterCard: (card, player) => get.type(card) === 'equip' && !player.storage.xianjiang.includes(card),
    check: (card) => 10 - get.value(card),
    content: [
      ({ event, player, cards: [card] }) => {
        if (get.position(card) !== 'd') return event.finish()
        const names: string[] = lib.skill.zaowu_old
          .$listCardNames()
          .filter((name: string) => lib.card[name].type === 'equip' && name !== card.name && get.equipValue({ name }) < 10)
        player
          .chooseButton(['仙匠', [names.map((name) => [card.suit, card.number, name]), 'vcard']], true)
          .set('ai', ({ link }) => get.value({ name: link[2] }, _status.event.player))
      },
      ({ player, cards: [card], result }) => {
        card.init(result.links[0])
        player.gain(card, 'gain')
        game.delay()
        player.storage.xianjiang.add(card)
      },
    ],
    ai: { order: 9, threaten: 2, result: { player: 1 } },
  },
  xianjiang2: {
    trigger: { player: 'phaseUseBegin' },
    forced: true,
    popup: false,
    filter: (_event, player) => player.hasSkill('xianjiang'),
    content: [({ player }) => void (player.storage.xianjiang = [])],
  },
  qiaoxie: {
    group: ['qiaoxie2', 'qiaoxie3'],
    ai: {
      reverseEquip: true,
      noe: true,
      effect: {
        target: (card) => {
          if (get.type(card) === 'equip') return [1, 3]
        },
      },
    },
  },
  qiaoxie2: { trigger: { player: 'equipEnd' }, frequent: true, content: [({ player }) => player.draw()] },
  qiaoxie3: {
    trigger: { player: 'loseEnd' },
    direct: true,
    among: (_event, player) => game.filterPlayer((seat) => seat !== player && seat.countCards('he')),
    filter: ({ cards }, player) => !player.equiping && cards.some(({ original }) => original === 'e'),
    content: [
      ({ player }) =>
        player
          .askTarget({
            prompt: '请选择巧械的目标',
            ai: (target, player) => -get.attitude(player, target),
          })
          .set('autodelay', 0.5),
      ({ player, target }) => player.discardPlayerCard(target, 'he', true),
    ],
  },
  qiaoxie4: {
    trigger: { player: 'loseEnd' },
    frequent: true,
    filter: ({ cards }, player) =>
      typeof lib.cardType.hslingjian === 'number' && player.equiping && cards.some(({ original }) => original === 'e'),
    content: [({ player }) => player.gainNew(get.typeCard('hslingjian').randomGet())],
  },
  xianjiang: {
    ...equipForTrick,
    alter: true,
    filter: (_event, player) =>
      player.hasCard((card) => get.type(card, 'trick') === 'trick') && !(get.is.altered('xianjiang') && player.countCards('e')),
    content: [({ player }) => player.equipNew(get.inpile('equip')), () => game.delay()],
  },
  cyqiaoxie_old: {
    ...equipForTrick,
    filter: (_event, player) => player.countCards('e') < 5 && player.hasCard((card) => get.type(card, 'trick') === 'trick'),
    content: [({ player }) => player.equipNew(get.inpile('equip').filter((name) => !player.getEquip(get.subtype({ name }))))],
  },
}

const translate = {
  hjifeng: '祭风',
  hjifeng_info: '出牌阶段限一次，若你的手牌中没有祭器牌，你可以将一张手牌置于牌堆顶，并按其花色获得一张祭器牌。',
  zaowu: '造物',
  zaowu_info: '出牌阶段限一次，你可以将一张黑桃或红桃手牌当【封印之蛋】使用。',
  zaowu_old_info: '出牌阶段限一次，你可以弃置三张类别各不相同的牌，创造任意两张牌并获得之。',
  xianjiang_old_info: '出牌阶段限一次，你可以将一张装备牌永久转化为任意一张其他装备牌。',
  qiaoxie: '巧械',
  qiaoxie_info: '每当你装备一张牌后，你可以摸一张牌；每当你不因替换而失去装备区里的牌后，你可以弃置一名其他角色的一张牌。',
  qiaoxie2: '巧械',
  qiaoxie3: '巧械',
  qiaoxie4: '巧械',
  xianjiang: '仙匠',
  xianjiang_info: '出牌阶段限一次，你可以弃置一张锦囊牌，随机装备一件装备。',
  xianjiang_info_alter: '出牌阶段限一次，若你的装备区里没有牌，你可以弃置一张锦囊牌，随机装备一件装备。',
}

export default { skill, translate }
