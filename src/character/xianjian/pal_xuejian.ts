export const pal_xuejian: Character = {
  entry: ['female', 'shu', 3, ['xshuangren', 'shenmu', 'duci']],
  intro: '唐家堡的大小姐，性子泼辣，嘴硬心软。真身是神树的果实，家中生变后与景天一同闯荡江湖，在寻访身世的路上渐生情愫。',
  skills: {
    xshuangren: {
      trigger: { player: 'loseEnd' },
      filter: (event, player) => player.equiping && lib.skill.xshuangren.$findReplacedWeapon(event),
      content: [
        ({ player, trigger }) => {
          const weapon: Card = lib.skill.xshuangren.$findReplacedWeapon(trigger)
          player.discardStash('xshuangren2')
          player.$gain2(weapon)
          player.stash('xshuangren2', weapon)
          player.addAdditionalSkill('xshuangren', lib.card[weapon.name].skills ?? [])
        },
      ],
      $findReplacedWeapon: ({ cards }: GameEvent) =>
        get.spent(cards).find((card) => card.original === 'e' && get.subtype(card) === 'equip1'),
      onremove: (player) => player.discardStash('xshuangren2'),
      group: 'xshuangren2',
      ai: { effect: { target: (card) => (get.subtype(card) === 'equip1' ? [1, 3] : undefined) } },
    },
    /** Holds the replaced weapon, whose skills the owner keeps. */
    xshuangren2: { mark: 'card', intro: { name: '双刃', content: 'cards' } },
    shenmu: {
      trigger: { global: 'dying' },
      priority: 6,
      logTarget: 'player',
      filter: (event, player) => event.player.hp <= 0 && player.hasCard({ color: 'red' }),
      check: (event, player) => {
        const red = player.getCards('h', { color: 'red' })
        return get.attitude(player, event.player) > 0 && !red.some((card) => card.name === 'tao' || (red.length > 2 && get.value(card) > 7))
      },
      content: [
        ({ player }) => player.showHandcards(),
        ({ player, trigger }) => {
          const red = player.getCards('h', { color: 'red' })
          player.discard(red)
          trigger.player.recover()
          trigger.player.draw(red.length)
        },
      ],
      ai: { threaten: 1.6, expose: 0.2 },
    },
    duci: {
      trigger: { player: 'loseEnd' },
      direct: true,
      among: (_event, player) => game.filterPlayer((seat) => seat !== player && get.distance(player, seat) <= 1),
      filter: ({ cards }) => cards.some(({ original }) => original === 'e'),
      content: [
        ({ player }) =>
          player.askTarget({
            ai: (target, player) => get.damageEffect(target, player, player),
          }),
        ({ target }) => target.damage(),
      ],
      ai: {
        expose: 0.2,
        threaten: 1.5,
        effect: {
          target: (card, player) => {
            if (get.type(card) !== 'equip') return
            if (game.hasPlayer((seat) => seat !== player && get.distance(player, seat) <= 1 && get.damageEffect(seat, player, player) > 0))
              return [1, 3]
          },
        },
      },
    },
  },
  texts: {
    pal_xuejian: '雪见',
    xshuangren: '双刃',
    xshuangren_info: '当你的武器被替换时，你可以将其置于武将牌上（弃掉之前的一张），你拥有此武器的技能，但不获得其攻击范围。',
    shenmu: '神木',
    shenmu_info: '当一名角色进入濒死状态时，你可以展示手牌并弃置其中所有的红色牌（至少一张），令其回复1点体力并摸等量的牌。',
    duci: '毒刺',
    duci_info: '当你失去装备区里的牌后，你可以对距离1以内的一名其他角色造成1点伤害。',
  },
}
