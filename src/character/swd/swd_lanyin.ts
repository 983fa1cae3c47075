export const swd_lanyin: Character = {
  entry: ['female', 'wei', 3, ['xingdian', 'yulin', 'luomei']],
  pairs: ['swd_zhiyin'],
  intro: '自幼陪伴暮云的少女，温婉娴静，不能言语。她的真身是应龙之女，为了守在他身边，甘愿舍去一身神力。',
  skills: {
    xingdian: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('h') > 0,
      filterCard: true,
      check: (card) => 7 - get.value(card),
      filterTarget: (_card, player, target) => target !== player && target.countCards('h') > 0,
      selectTarget: [1, 2],
      content: [({ target }) => target.chooseToDiscard(true)],
      ai: { order: 9, result: { target: (_player, target) => (target.countCards('h') === 1 ? -1.5 : -1) } },
    },
    yulin: {
      trigger: { player: 'damageBefore' },
      direct: true,
      priority: -10,
      filter: (_event, player) => player.countCards('he', { type: 'equip' }) > 0,
      content: [
        ({ player, trigger }) =>
          player.askDiscard({
            filterCard: { type: 'equip' },
            position: 'he',
            worth: player.hp === 1 || trigger.num > 1 ? 9 : player.hp === 2 ? 8 : 7,
            prompt: '是否弃置一张装备牌抵消伤害？',
          }),
        ({ trigger }) => {
          game.delay()
          trigger.cancel()
        },
      ],
    },
    luomei: {
      trigger: { player: ['useCard', 'respond'] },
      frequent: true,
      filter: ({ cards }) => cards?.length === 1 && get.suit(cards[0]) === 'club',
      content: [({ player }) => player.draw()],
    },
  },
  texts: {
    swd_lanyin: '兰茵',
    xingdian: '星点',
    xingdian_info: '出牌阶段限一次，你可以弃置一张手牌，令至多两名其他角色各弃置一张手牌。',
    yulin: '玉鳞',
    yulin_info: '每当你即将受到伤害，你可以弃置一张装备牌防止此伤害。',
    luomei: '落梅',
    luomei_info: '每当你使用或打出一张梅花牌时，你可以摸一张牌。',
  },
}
