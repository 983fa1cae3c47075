/** Soldiers with supporting skills. */
const skill: Record<string, Skill> = {
  junyi: {
    enable: 'phaseUse',
    usable: 1,
    filterTarget: (_card, _player, target) => target.hp < target.maxHp,
    content: [({ target }) => target.recover()],
    ai: {
      order: 9,
      threaten: 3,
      result: { target: (player: Player, target: Player) => (player === target && player.countCards('h') > player.hp ? 5 : 2) },
    },
  },
  chihou: {
    trigger: { player: 'phaseUseBegin' },
    direct: true,
    filter: (_phase, player) => game.hasPlayer((seat) => seat !== player && seat.countCards('h')),
    content: [
      ({ player }) =>
        player.askTarget({
          prompt: '斥侯：观看一名角色的手牌',
          among: game.filterPlayer((seat) => seat !== player && seat.countCards('h')),
          ai: (target, player) => -get.attitude(player, target),
        }),
      ({ player, target }) => player.viewHandcards(target),
    ],
  },
  tongxinbing: {
    global: 'tongxinbing2',
    enable: 'phaseUse',
    usable: 1,
    filterCard: true,
    filterTarget: (_card, player, target) => player !== target,
    discard: false,
    lose: false,
    check: (card) => 10 - get.value(card),
    content: [
      ({ player, target, cards }) => {
        player.give(cards, target)
        player.draw(cards.length)
      },
    ],
    ai: { order: 10, result: { target: (_player: Player, target: Player) => Math.max(1, 5 - target.countCards('h')) } },
  },
  tongxinbing2: {
    inherit: 'tongxinbing',
    global: [],
    prompt: '将一张手牌交给通信兵，然后摸一张牌',
    filter: (_choice, player) => !player.hasSkill('tongxinbing') && game.hasPlayer((seat) => seat.hasSkill('tongxinbing')),
    filterTarget: (_card, _player, target) => target.hasSkill('tongxinbing'),
  },
  yunshubing: {
    enable: 'phaseUse',
    usable: 1,
    content: [
      ({ event, player }) => {
        event.takeTop(player.maxHp)
        const lost = player.maxHp - player.hp
        if (!lost) player.viewCards('运输兵', event.cards)
        else
          player
            .chooseCardButton(event.cards, [1, lost], `运输兵：获得其中至多${get.cnNumber(lost)}张牌`)
            .set('ai', ({ link }) => get.value(link))
        event.$mayKeep = lost > 0
      },
      ({ event, player, cards, result }) => {
        const kept: Card[] = event.$mayKeep && result.bool ? result.links : []
        for (const card of cards) if (!kept.includes(card)) card.discard()
        if (kept.length) player.gain(kept, 'draw')
      },
    ],
    ai: { order: 8, result: { player: 2 } },
  },
  qixiebing: {
    trigger: { player: 'loseEnd' },
    direct: true,
    /** Returns the equipment in play that fits into a free slot of this seat. A slot whose card is being replaced is not free. */
    $listFittingEquipment: (loss: GameEvent, player: Player): Card[] => {
      const { name, player: wearer, card: coming } = loss.getParent()
      const refilled = name === 'equip' && wearer === player && get.subtype(coming)
      const worn = game.filterPlayer().flatMap((seat) => seat.getCards('e'))
      return worn.filter((card) => get.subtype(card) !== refilled && !player.getEquip(get.subtype(card)))
    },
    filter: (loss, player) =>
      loss.cards.some(({ original }) => original === 'e') && lib.skill.qixiebing.$listFittingEquipment(loss, player).length,
    content: [
      ({ event, player, trigger }) => {
        const wanted: Card[] = (event.$wanted = lib.skill.qixiebing.$listFittingEquipment(trigger, player))
        player.askTarget({
          prompt: '选择一名目标获得其一件装备',
          among: game.filterPlayer((seat) => seat.getCards('e').some((card) => wanted.includes(card))),
          ai: (target, player) => 4 - get.attitude(player, target),
        })
      },
      ({ event, player, target }) =>
        player
          .choosePlayerCard(target, 'e', true)
          .set('$wanted', event.$wanted)
          .set('filterButton', ({ link }: Button) => _status.event.$wanted.includes(link))
          .orEnd(),
      ({ player, target, result }) => {
        const [card] = result.links
        target.$give(card, player)
        player.equip(card)
      },
    ],
  },
}

const translate = {
  junyi: '军医',
  junyi_info: '出牌阶段限一次，你可以令一名已受伤的角色回复1点体力。',
  chihou: '斥候',
  chihou_info: '出牌阶段开始时，你可以观看一名其他角色的手牌。',
  tongxinbing: '通信兵',
  tongxinbing2: '通信兵',
  tongxinbing_info:
    '出牌阶段限一次，你可以将一张手牌交给一名其他角色，然后摸一张牌；其他角色的出牌阶段限一次，其可以将一张手牌交给你，然后摸一张牌。',
  yunshubing: '运输兵',
  yunshubing_info: '出牌阶段限一次，你可以观看牌堆顶的X张牌（X为你的体力上限），获得其中至多等同于你已损失体力值的牌，其余的置入弃牌堆。',
  qixiebing: '器械兵',
  qixiebing_info: '每当你失去装备区里的牌后，你可以将其他角色的一张装备牌置入你空置的相应装备栏。',
}

export default { skill, translate }
