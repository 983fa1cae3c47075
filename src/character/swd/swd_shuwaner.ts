export const swd_shuwaner: Character = {
  entry: ['female', 'shu', 3, ['sxianjing', 'huodan']],
  intro: '古灵精怪的少女，爱设陷阱捉弄人，也爱炼些火性的丹丸。她的机关藏得极巧，连同伴也时常中招。',
  skills: {
    sxianjing: {
      enable: 'phaseUse',
      lose: false,
      delay: 0.5,
      group: ['sxianjing_gain', 'sxianjing_damage'],
      init: (player) => void (player.storage.sxianjing = []),
      $findTrap: (player: Player, card: CardLike): Card | undefined =>
        player.stashed('sxianjing').find((trap) => get.suit(trap) === get.suit(card)),
      filter: (_event, player) => player.hasCard((card) => !lib.skill.sxianjing.$findTrap(player, card)),
      filterCard: (card, player) => !lib.skill.sxianjing.$findTrap(player, card),
      check: (card) => 7 - get.value(card),
      content: [
        ({ player, cards }) => {
          player.$give(1, player, false)
          player.stash('sxianjing', cards)
        },
      ],
      intro: {
        mark: (dialog, traps, player) => {
          if (!player.isUnderControl(true)) return `已有${get.cnNumber(traps.length)}张“陷阱”牌`
          dialog.addAuto(traps)
        },
        content: (traps: Card[], player: Player) =>
          player.isUnderControl(true) ? get.translation(traps) : `已有${get.cnNumber(traps.length)}张“陷阱”牌`,
      },
      subSkill: {
        gain: {
          trigger: { target: 'useCardToBegin' },
          forced: true,
          filter: ({ player: user, card }, player) =>
            user !== player && user.countCards('he') > 0 && lib.skill.sxianjing.$findTrap(player, card),
          content: [
            ({ event, player, trigger }) => {
              event.cards = [lib.skill.sxianjing.$findTrap(player, trigger.card)]
              player.showCards(event.cards, `${get.translation(player)}发动了【陷阱】`)
            },
            ({ player, trigger, cards }) => {
              player.discardStash('sxianjing', cards)
              player.randomGain(trigger.player, true)
            },
          ],
        },
        damage: {
          trigger: { player: 'damageEnd' },
          forced: true,
          filter: (_event, player) => player.stashed('sxianjing').length > 0,
          content: [({ player }) => player.gain(player.unstash('sxianjing', player.stashed('sxianjing').randomGet()), 'draw')],
        },
      },
      ai: {
        order: 1,
        result: { player: 1 },
        threaten: (_player, target) => {
          const traps = target.stashed('sxianjing').length
          return traps ? Math.sqrt(1.6 / (traps + 1)) : 1.6
        },
      },
    },
    huodan: {
      alter: true,
      enable: 'phaseUse',
      usable: 1,
      position: 'he',
      line: 'fire',
      filter: (_event, player) => player.countCards('he', { color: 'red' }) > 0,
      filterCard: { color: 'red' },
      filterTarget: true,
      selectTarget: [1, 2],
      contentBefore: [({ player }) => player.loseHp()],
      content: [
        ({ target, targets }) => {
          if (targets.length > 1) return target.damage('fire')
          target.damage(2, 'fire')
          if (get.is.altered('huodan')) target.draw()
        },
      ],
      ai: {
        order: 15,
        expose: 0.2,
        threaten: 1.5,
        result: {
          target: (player, target) => {
            if (player.hp < 2 || get.attitude(player, target) >= 0 || target.hp > player.hp) return 0
            const effect = get.damageEffect(target, player, target, 'fire')
            if (effect >= 0 || (ui.selected.targets[0]?.hp > 1 && target.hp > 1)) return 0
            return effect / (target.nodying ? 10 : Math.sqrt(Math.max(1, target.hp)))
          },
        },
      },
    },
  },
  texts: {
    swd_shuwaner: '舒莞儿',
    sxianjing: '陷阱',
    sxianjing_info:
      '出牌阶段，你可以将手牌背面朝上置于武将牌上，称为“陷阱”（每种花色限一张）。当你成为其他角色使用的牌的目标后，你移去同花色的“陷阱”并随机获得其一张牌；每当你受到伤害后，你随机收回一张“陷阱”。',
    sxianjing_bg: '阱',
    huodan: '火丹',
    huodan_info: '出牌阶段限一次，你可以弃置一张红色牌并失去1点体力，对一名角色造成2点火焰伤害，或对两名角色各造成1点火焰伤害。',
    huodan_info_alter:
      '出牌阶段限一次，你可以弃置一张红色牌并失去1点体力，对一名角色造成2点火焰伤害并令其摸一张牌，或对两名角色各造成1点火焰伤害。',
  },
}
