import { createNatureProtection } from '../natureproof.ts'

export const taipingyaoshu: CardFile = {
  kind: {
    type: 'equip',
    subtype: 'equip2',
    fullskin: true,
    mode: ['guozhan'],
    nomod: true,
    nopower: true,
    unique: true,
    global: ['g_taipingyaoshu', 'g_taipingyaoshu_ai'],
    skills: ['taipingyaoshu'],
    onLose: [
      ({ player }) => {
        player.loseHp()
        player.draw(2)
      },
    ],
    ai: {
      basic: { equipValue: 6 },
      equipValue: (card, player) => {
        // Losing it would cost the last hit point.
        if (player.hp <= 1 && player.getCards('e').includes(card as Card)) return 15
        if (player.hasSkill('wendao')) return 9
        return lib.card.taipingyaoshu.$hasRival(player) ? 1 : 6
      },
    },
    /** A rival is an enemy with a skill that needs 太平要术. */
    $hasRival: (player: Player): boolean => game.hasPlayer((seat) => seat.hasSkill('wendao') && get.attitude(player, seat) <= 0),
  },
  skills: {
    taipingyaoshu: createNatureProtection(),
    /** Each seat in the owner's kingdom raises the hand limits of the whole kingdom by 1. */
    g_taipingyaoshu: {
      mod: {
        maxHandcard: (player: Player, limit: number) => {
          const bearer = game.findPlayer((seat) => seat.isFriendOf(player) && seat.hasSkill('taipingyaoshu'))
          if (!bearer) return
          const soldiers = bearer.hasSkill('huangjintianbingfu') ? (bearer.storage.huangjintianbingfu?.length ?? 0) : 0
          return limit + game.countPlayer((seat) => seat.isFriendOf(bearer)) + soldiers
        },
      },
    },
    g_taipingyaoshu_ai: {
      ai: {
        effect: {
          player: (card, player) => {
            // Replacing it costs a hit point.
            if (get.subtype(card) === 'equip2' && player.getEquip('taipingyaoshu')) return 'zerotarget'
            if (card.name !== 'taipingyaoshu' || player.hasSkill('wendao')) return
            if (lib.card.taipingyaoshu.$hasRival(player)) return [0, 0, 0, 0]
          },
        },
      },
    },
  },
  texts: {
    taipingyaoshu: '太平要术',
    taipingyaoshu_info:
      '锁定技，防止你受到的所有属性伤害；全场每有一名与你势力相同的角色存活，所有此势力角色的手牌上限便+1；当你失去装备区里的【太平要术】时，你失去1点体力，然后摸两张牌',
  },
}
