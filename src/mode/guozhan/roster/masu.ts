export const gz_masu: Character = {
  entry: ['male', 'shu', 3, ['sanyao', 'gzzhiman']],
  skills: {
    gzzhiman: {
      inherit: 'zhiman',
      content: [
        ({ player, trigger }) => {
          if (trigger.player.countGainableCards(player, 'ej')) player.gainPlayerCard(trigger.player, 'ej', true)
          trigger.cancel()
        },
        ({ player, trigger }) => {
          if (player.sameIdentityAs!(trigger.player)) trigger.player.mayChangeVice()
        },
      ],
    },
  },
  texts: {
    gz_masu: '马谡',
    gzzhiman: '制蛮',
    gzzhiman_info: '当你即将对一名角色造成伤害时，你可以防止此伤害并获得其装备区或判定区里的一张牌；若其与你势力相同，其可以变更副将。',
  },
}
