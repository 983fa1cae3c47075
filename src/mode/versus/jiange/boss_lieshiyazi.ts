export const boss_lieshiyazi: Character = {
  entry: ['male', 'wei', 4, ['boss_jiguan', 'boss_nailuo'], ['jiangemech', 'hiddenboss', 'bossallowed'], 'wei'],
  skills: {
    boss_nailuo: {
      trigger: { player: 'phaseEnd' },
      filter: (_event, player) => game.hasPlayer((seat) => seat.isEnemyOf(player) && seat.countCards('e') > 0),
      check: (_event, player) => {
        const weights: Record<string, number> = { equip1: 1, equip2: 2, equip3: 2, equip4: 1, equip5: 1.5 }
        const equips = game.filterPlayer((seat) => seat.isEnemyOf(player)).flatMap((seat) => seat.getCards('e'))
        return player.isTurnedOver() || equips.reduce((sum, card) => sum + (weights[get.subtype(card)!] ?? 0), 0) >= 4
      },
      content: [
        ({ player }) => player.turnOver(),
        ({ player }) => {
          const targets = game.filterPlayer((seat) => seat.isEnemyOf(player) && seat.countCards('e') > 0).sortBySeat(player)
          player.line(targets, 'green')
          for (const target of targets) target.discard(target.getDiscardableCards(player, 'e'))
        },
      ],
      ai: { effect: { target: (card) => (card.name === 'guiyoujie' ? [0, 1] : undefined) } },
    },
  },
  texts: {
    boss_lieshiyazi: '裂石睚眦',
    boss_nailuo: '奈落',
    boss_nailuo_info: '结束阶段，你可以将你的武将牌翻面，令所有敌方角色弃置装备区内的所有牌',
  },
}
