export const liuye: Character = {
  entry: ['male', 'wei', 3, ['polu', 'choulve']],
  skills: {
    polu: {
      trigger: { player: ['phaseBegin', 'damageEnd'] },
      forced: true,
      filter: (_event, player) => !player.getEquip('ly_piliche'),
      content: [
        ({ player, trigger }) =>
          trigger.name === 'phase' ? player.useCard(game.createCard('ly_piliche', 'diamond', 1), player) : player.draw(),
      ],
    },
    ly_piliche: {
      trigger: { source: 'damageEnd' },
      $listDefences: (seat: Player, player: Player): Card[] => seat.getDiscardableCards(player, 'e', { subtype: ['equip2', 'equip3'] }),
      filter: ({ card, player: hurt }, player) =>
        (!card || get.type(card) !== 'delay') && hurt.isIn() && lib.skill.ly_piliche.$listDefences(hurt, player).length > 0,
      check: (event, player) => get.attitude(player, event.player) < 0,
      logTarget: 'player',
      content: [({ player, trigger }) => trigger.player.discard(lib.skill.ly_piliche.$listDefences(trigger.player, player))],
    },
    choulve: {
      trigger: { player: 'phaseUseBegin' },
      direct: true,
      among: (_event, player) => game.filterPlayer((seat) => seat !== player && seat.countCards('he') > 0),
      content: [
        ({ player }) => {
          const card: VirtualCard | undefined = player.storage.choulve
          player
            .askTarget({
              prompt2: '令一名其他角色交给你一张牌' + (card ? `，若其如此做，视为你使用${get.translation(card)}` : ''),
              ai: (target, player) =>
                _status.event.$pays && get.attitude(player, target) >= 0 && get.attitude(target, player) >= 0
                  ? Math.sqrt(target.countCards('he'))
                  : 0,
            })
            .set('$pays', !card || game.hasPlayer((seat) => player.canUse(card, seat) && get.effect(seat, card, player, player) > 0))
        },
        ({ player, target }) => {
          const [name, card] = [get.translation(player), player.storage.choulve]
          target
            .chooseCard('he', `是否交给${name}一张牌？`)
            .set('prompt2', card && `若如此做，视为${name}使用${get.translation(card)}`)
            .set('$gives', get.attitude(target, player) > 1)
            .set('ai', (held) => (_status.event.$gives ? 7 - get.value(held) : 0))
            .orEnd()
        },
        ({ player, target, result }) => target.give(result.cards, player),
        ({ player }) => {
          const card: VirtualCard | undefined = player.storage.choulve
          // Each use creates a new copy, because the previous copy may be in a hand.
          if (card) player.chooseUseTarget(card.suit ? game.createCard(card.name, card.suit, card.number, card.nature) : { ...card })
        },
      ],
      group: 'choulve_damage',
      subSkill: {
        damage: {
          trigger: { player: 'damageEnd' },
          silent: true,
          filter: ({ card }) => card && lib.card[card.name]?.enable && get.type(card) !== 'delay',
          content: [
            ({ player, trigger: { card, cards } }) => {
              const { name, suit, number, nature } = card
              player.storage.choulve = cards?.length === 1 && cards[0] === card ? { name, suit, number, nature } : { name }
            },
          ],
        },
      },
    },
  },
  cards: {
    ly_piliche: {
      type: 'equip',
      subtype: 'equip1',
      fullskin: true,
      vanish: true,
      derivation: 'liuye',
      distance: { attackFrom: -8 },
      skills: ['ly_piliche'],
      destroy: 'polu',
    },
  },
  texts: {
    liuye: '刘晔',
    polu: '破橹',
    polu_info: '锁定技，若你的装备区里没有【霹雳车】：回合开始时，你使用一张【霹雳车】；当你受到伤害后，你摸一张牌。',
    choulve: '筹略',
    choulve_info:
      '出牌阶段开始时，你可以令一名其他角色选择是否交给你一张牌；若其如此做，你视为使用上一张对你造成伤害的牌（延时锦囊牌除外）。',
    ly_piliche: '霹雳车',
    ly_piliche_info: '当你不因延时锦囊牌而对一名角色造成伤害后，你可以弃置其装备区里的防具牌与+1坐骑牌。此牌离开装备区时销毁。',
  },
}
