export const hs_trueheart: Character = {
  entry: ['female', 'qun', 3, ['qianghuax']],
  intro: '银色比武场的裁决者。经她指点过的战士，连最平常的一招也会脱胎换骨。',
  skills: {
    qianghuax: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('he') > 0,
      position: 'he',
      selectCard: [1, Infinity],
      complexCard: true,
      check: (card) => 8 - get.value(card),
      filterCard: (card) => ui.selected.cards.every((other) => get.type(other, 'trick') !== get.type(card, 'trick')),
      content: [
        ({ player, cards }) => {
          const replacements = cards.map((card) => {
            const worth = get.value(card, player)
            const sameType = game.findCards((name) => name !== card.name && get.type(name, 'trick') === get.type(card, 'trick'))
            const betterNames = sameType.filter((name) => get.value({ name }, player) > worth)
            return game.createCard(
              betterNames.randomGet() ?? sameType.filter((name) => get.value({ name }, player) === worth).randomGet() ?? card.name,
            )
          })
          player.gain(replacements, 'draw2', 'log')
        },
      ],
      ai: { order: 8, result: { player: 1 } },
    },
  },
  texts: {
    hs_trueheart: '图哈特',
    qianghuax: '强化',
    qianghuax_info: '出牌阶段限一次，你可以弃置任意张类别各不相同的牌，每弃置一张，便获得一张类别相同且价值更高的随机牌。',
  },
}
