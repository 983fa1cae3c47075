export const guyong: Character = {
  entry: ['male', 'wu', 3, ['shenxing', 'bingyi']],
  intro:
    '字元叹，吴郡吴县人，早年师从蔡邕。为人不饮酒，寡言语，举动得当，孙权说“顾君不言，言必有中”。任东吴丞相十九年，选用文武各随其能，从不偏私。',
  skills: {
    shenxing: {
      audio: 2,
      enable: 'phaseUse',
      position: 'he',
      filterCard: true,
      selectCard: 2,
      prompt: '弃置两张牌并摸一张牌',
      check: (card) => 4 - get.useful(card),
      content: [({ player }) => player.draw()],
      ai: { order: 1, result: { player: 1 } },
    },
    bingyi: {
      audio: 2,
      trigger: { player: 'phaseDiscardEnd' },
      direct: true,
      filter: (_event, player) => new Set(player.getCards('h').map((card) => get.color(card))).size === 1,
      content: [
        ({ player }) => player.askTarget({ count: [1, player.countCards('h')] }),
        ({ player }) => player.showHandcards(get.translation(player) + '发动了【秉壹】'),
        ({ targets }) => game.asyncDraw(targets),
      ],
      ai: { expose: 0.1 },
    },
  },
  texts: {
    guyong: '顾雍',
    shenxing: '慎行',
    shenxing_info: '出牌阶段，你可以弃置两张牌，然后摸一张牌。',
    bingyi: '秉壹',
    bingyi_info: '弃牌阶段结束时，若你的手牌颜色均相同，你可以展示所有手牌，令至多X名角色各摸一张牌（X为你的手牌数）。',
  },
}
