export const hs_zhihuanhua: Character = {
  entry: ['female', 'wei', 3, ['huanjue']],
  skills: {
    huanjue: {
      trigger: { global: 'useCard' },
      usable: 1,
      autodelay: true,
      /** Returns the cards that can replace the used card. */
      $listReplacements: ({ player, targets }: GameEvent) =>
        get.inpile((name) => !lib.card[name].multitarget && lib.filter.targetEnabled2({ name }, player, targets[0])),
      filter: (event, player) => {
        const { player: user, targets, finished } = event
        return (
          !finished &&
          targets.length === 1 &&
          targets[0] !== user &&
          (user === player || targets[0] === player) &&
          lib.skill.huanjue.$listReplacements(event).length > 0
        )
      },
      prompt2: ({ player: user, targets: [target], card }, player) => {
        const [who, whom] = [user, target].map((seat) => (seat === player ? '你' : get.translation(seat)))
        return `从三张随机牌中选择一张代替${who}对${whom}使用的${get.translation(card)}`
      },
      check: (event, player) =>
        get.effect(event.targets[0], event.card, event.player, player) <= 0 ||
        (get.value(event.card, event.player, 'raw') < 5 && event.getRand() < 0.5),
      content: [
        ({ player, trigger }) => {
          const replacements: string[] = lib.skill.huanjue.$listReplacements(trigger)
          const spells = replacements.filter((name) => get.type(name) !== 'equip')
          const offered = [replacements.randomRemove(), ...spells.randomGets(2)]
          offered.push(...replacements.filter((name) => !spells.includes(name)).randomGets(3 - offered.length))
          const rows = offered.map((name) => [get.suit(trigger.card) ?? '', get.number(trigger.card) ?? '', name])
          player.chooseButton(['幻觉', [rows, 'vcard']], true).set('ai', ({ link }) => {
            const { player: user, targets } = _status.event.getTrigger()
            return get.effect(targets[0], { name: link[2] }, user, _status.event.player)
          })
        },
        ({ player, trigger, result }) => {
          const [[suit, number, name]] = result.links
          const card = game.createCard(name, lib.suit.includes(suit) ? suit : undefined, number || undefined)
          game.log(player, '将', trigger.card, '变为', card)
          Object.assign(trigger, { card, cards: [card] })
          card.discard()
          player.$throw(card)
          player.line(trigger.player === player ? trigger.targets[0] : trigger.player, 'green')
          game.delayx(0.5)
          trigger.insertAfter([({ player }) => player.draw()], { player: trigger.player })
          trigger.refire()
        },
      ],
      ai: { expose: 0.2, threaten: (_player, target) => (target.storage.counttrigger?.huanjue ? 1.8 : 0.6) },
    },
  },
  texts: {
    hs_zhihuanhua: '致幻花',
    huanjue: '幻觉',
    huanjue_info:
      '每回合限一次，当你使用牌指定其他角色为唯一目标，或成为其他角色使用牌的唯一目标时，你可以从三张随机牌中选择一张代替此牌；结算后，使用者摸一张牌。',
  },
}
