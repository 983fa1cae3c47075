export const dinglanyemingzhu: CardFile = {
  kind: {
    type: 'equip',
    subtype: 'equip5',
    fullskin: true,
    mode: ['guozhan'],
    nomod: true,
    nopower: true,
    unique: true,
    global: 'g_dinglanyemingzhu_ai',
    skills: ['dinglanyemingzhu_skill'],
    ai: {
      basic: { equipValue: 6.5 },
      equipValue: (_card, player) => {
        if (player.hasSkill('jubao')) return 8
        if (player.hasSkill('gzzhiheng')) return 6
        return lib.card.dinglanyemingzhu.$hasRival(player) ? 0 : 7
      },
    },
    /** A rival is an enemy with a skill that needs 定澜夜明珠. */
    $hasRival: (player: Player): boolean => game.hasPlayer((seat) => seat.hasSkill('jubao') && get.attitude(player, seat) <= 0),
  },
  skills: {
    dinglanyemingzhu_skill: {
      inherit: 'gzzhiheng',
      filter: (_event, player) => !player.hasSkill('gzzhiheng'),
      selectCard: () => [1, _status.event.player.maxHp],
      prompt: '出牌阶段限一次，你可以弃置至多X张牌（X为你的体力上限），然后摸等量的牌',
    },
    g_dinglanyemingzhu_ai: {
      ai: {
        effect: {
          player: (card, player) => {
            if (card.name !== 'dinglanyemingzhu' || player.hasSkill('jubao')) return
            if (lib.card.dinglanyemingzhu.$hasRival(player)) return [0, 0, 0, 0]
          },
        },
      },
    },
  },
  texts: {
    dinglanyemingzhu: '定澜夜明珠',
    dinglanyemingzhu_bg: '珠',
    dinglanyemingzhu_info: '锁定技，你视为拥有技能“制衡”，若你已经有“制衡”，则改为取消弃置牌数的限制。',
    dinglanyemingzhu_skill: '制衡',
    dinglanyemingzhu_skill_info: '出牌阶段限一次，你可以弃置至多X张牌（X为你的体力上限），然后摸等量的牌',
  },
}
