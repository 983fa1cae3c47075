export const hs_jaina: Character = {
  entry: ['female', 'wei', 3, ['huopu', 'aoshu', 'bingjia']],
  intro: '航海世家的女儿，当世最有天赋的法师之一。她曾为和平奔走半生，直到自己的城市化为废墟。',
  pairs: ['hs_antonidas'],
  skills: {
    aoshu: {
      enable: 'phaseUse',
      usable: 1,
      position: 'he',
      filterCard: { suit: 'spade' },
      viewAs: { name: 'wuzhong' },
      viewAsFilter: (player) => player.countCards('he', { suit: 'spade' }) > 0,
      prompt: '将一张黑桃牌当作无中生有使用',
      check: (card) => 7 - get.value(card),
      ai: { order: 9, threaten: 1.4 },
    },
    bingjia: {
      enable: 'phaseUse',
      filter: (_event, player) => !player.hasSkill('bingjia2') && player.countCards('h') > 0,
      filterCard: true,
      discard: false,
      lose: false,
      check: (card) => 6 - get.value(card),
      prepare: (_cards, player) => player.$give(1, player, false),
      content: [
        ({ player, cards }) => {
          player.addSkill('bingjia2')
          player.stash('bingjia2', cards)
        },
      ],
      ai: { order: 1, result: { player: 1 } },
    },
    bingjia2: {
      trigger: { target: 'useCardToBegin' },
      forced: true,
      intro: {
        nocount: true,
        content: (cards: Card[], player: Player) => (player.isUnderControl(true) ? get.translation(cards) : '已发动冰甲'),
        mark: (dialog, cards, player) => (player.isUnderControl(true) ? void dialog.addSmall(cards) : '已发动冰甲'),
      },
      filter: (event, player) =>
        event.player !== player && player.stashed('bingjia2').some((card) => get.suit(card) === get.suit(event.card)),
      content: [
        ({ player }) => player.showCards(player.stashed('bingjia2'), get.translation(player) + '发动了【冰甲】'),
        ({ player }) => {
          player.removeSkill('bingjia2')
          player.changeHujia()
          player.addTempSkill('mianyi')
        },
      ],
    },
  },
  texts: {
    hs_jaina: '吉安娜',
    aoshu: '奥术',
    aoshu_info: '出牌阶段限一次，你可以将一张黑桃牌当【无中生有】使用。',
    bingjia: '冰甲',
    bingjia_info:
      '出牌阶段，若你没有“冰甲”，你可以将一张手牌扣置于武将牌上。当其他角色使用的同花色的牌对你生效前，你展示并移去此牌，获得1点护甲，且本回合防止你受到的所有伤害。',
    bingjia2: '冰甲',
  },
}
