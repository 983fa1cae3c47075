export const hs_kaituozhe: Character = {
  entry: ['female', 'wu', 3, ['tansuo', 'yinzong']],
  skills: {
    tansuo: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('he') > 0,
      position: 'he',
      filterCard: true,
      check: (card) => 8 - get.value(card),
      /** Returns the cards that 探索 can find: those that skills of this pack create. */
      $listFindableCards: () =>
        (lib.cardPack.mode_derivation ?? []).filter((name) => {
          const { gainnable, derivation } = lib.card[name]
          return gainnable !== false && lib.characterPack.hearth?.[derivation as string]
        }),
      content: [
        ({ player }) => {
          const finds = lib.skill.tansuo.$listFindableCards()
          if (finds.length) player.gainNew(finds.randomGet(), 'draw')
          else player.draw()
        },
      ],
      ai: { order: 8, result: { player: 1 }, threaten: 1.6 },
    },
    yinzong: {
      trigger: { player: 'loseEnd' },
      forced: true,
      filter: ({ cards }) => cards.some(({ original }) => original === 'e'),
      content: [({ player }) => player.addTempSkill('qianxing', { player: 'phaseBegin' })],
    },
  },
  texts: {
    hs_kaituozhe: '开拓者',
    tansuo: '探索',
    tansuo_info: '出牌阶段限一次，你可以弃置一张牌，获得一张本武将包的随机衍生牌。',
    yinzong: '影踪',
    yinzong_info: '锁定技，当你失去装备区里的牌后，你获得潜行，直到你的下个回合开始。',
  },
}
