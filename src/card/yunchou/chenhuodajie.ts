export const chenhuodajie: CardFile = {
  kind: {
    type: 'trick',
    fullskin: true,
    filterTarget: true,
    global: 'g_chenhuodajie',
    content: [
      ({ player, target }) => {
        if (target.countCards('he')) player.gainPlayerCard('he', target, true)
      },
    ],
    ai: {
      basic: { order: 1, useful: 6, value: 6 },
      result: { target: -1 },
      tag: { loseCard: 1 },
    },
  },
  skills: {
    g_chenhuodajie: {
      trigger: { global: 'damageEnd' },
      direct: true,
      filter: ({ player: hurt, _notrigger }, player) =>
        hurt !== player &&
        player.hasCard('chenhuodajie') &&
        hurt.countCards('he') > 0 &&
        !_notrigger.includes(hurt) &&
        lib.filter.targetEnabled({ name: 'chenhuodajie' }, player, hurt),
      content: [
        ({ player, trigger }) => {
          const question = get.prompt('chenhuodajie', trigger.player).replace('发动', '使用')
          const isUsable = (card: CardLike, player: Player): boolean =>
            card.name === 'chenhuodajie' && lib.filter.cardEnabled(card, player, 'forceEnable')
          player.chooseToUse(question, isUsable, trigger.player, -1)
        },
      ],
    },
  },
  texts: {
    chenhuodajie: '趁火打劫',
    chenhuodajie_info: '任意一名其他角色受到伤害时对其使用，获得其一张牌',
  },
}
