export const swd_maixing: Character = {
  entry: ['male', 'wu', 3, ['toudan', 'shending']],
  intro: '喜欢摆弄火药的少年工匠，兜里总揣着几颗自制的炸弹。他的发明威力不小，只是常常连自己人也一并波及。',
  skills: {
    toudan: {
      enable: 'phaseUse',
      usable: 1,
      position: 'he',
      line: 'fire',
      filter: (_event, player) => player.countCards('he', { suit: 'spade' }) > 0,
      filterCard: { suit: 'spade' },
      check: (card) => 10 - get.value(card),
      filterTarget: (_card, player, target) => target !== player,
      content: [
        ({ event, player, target }) => {
          target.damage('fire')
          const near = game.filterPlayer((seat) => get.distance(target, seat) <= 1).sortBySeat(target)
          // Asks one seat after another, and stops if the owner dies.
          event.insert(
            [player, ...near].map((seat) => () => seat.chooseToDiscard('he', true)),
            { player },
          )
        },
      ],
      ai: { order: 10, threaten: 1.5, result: { target: (player, target) => get.damageEffect(target, player, target, 'fire') } },
    },
    shending: {
      inherit: 'longfan',
      filter: (_event, player) => !player.getEquip(5),
      ai: {
        order: 11,
        threaten: 1.2,
        result: { player: 1 },
        effect: {
          target: (card, player, target) => {
            if (player === target && get.subtype(card) === 'equip5' && get.equipValue(card) <= 7) return 0
          },
        },
      },
    },
  },
  texts: {
    swd_maixing: '麦星',
    toudan: '投弹',
    toudan_info:
      '出牌阶段限一次，你可以弃置一张黑桃牌，对一名其他角色造成1点火焰伤害，然后你弃置一张牌，其距离1以内的所有角色各弃置一张牌。',
    shending: '神丁',
    shending_info:
      '出牌阶段限一次，若你没有装备宝物，你可以进行判定：红桃，你回复1点体力；方片，你摸一张牌；梅花，你可以弃置一名其他角色的一张牌。',
  },
}
