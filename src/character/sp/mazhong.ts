export const mazhong: Character = {
  entry: ['male', 'shu', 4, ['fuman']],
  intro: '字德信，巴西阆中人。刘备见后叹道：“虽亡黄权，复得狐笃。”后任庲降都督，镇抚南中多年，恩威并立；死后当地百姓为他立庙祭祀。',
  skills: {
    fuman: {
      enable: 'phaseUse',
      filter: (_event, player) => player.countCards('h', 'sha') > 0,
      filterCard: { name: 'sha' },
      filterTarget: (_card, player, target) => target !== player && !target.hasSkill('fuman2'),
      discard: false,
      prepare: 'give',
      check: (card) => 6 - get.value(card),
      content: [
        ({ player, target, cards }) => {
          target.gain(cards, player)
          target.storage.fuman2 = player
          target.storage.fuman3 = cards[0]
          target.addTempSkill('fuman2', { player: 'phaseAfter' })
        },
      ],
      ai: { order: 2, result: { target: (_player, target) => (target.hasSha() ? 1 : 1.2) } },
    },
    fuman2: {
      mark: true,
      intro: { content: '下个回合结束之前使用“抚蛮”牌时，令$摸一张牌' },
      onremove: ['fuman2', 'fuman3'],
      trigger: { player: 'useCard' },
      forced: true,
      popup: false,
      autodelay: true,
      filter: ({ card }, { storage }) => card === storage.fuman3 && storage.fuman2.isIn(),
      content: [
        ({ player }) => {
          const giver: Player = player.storage.fuman2
          player.line(giver, 'green')
          giver.logSkill('fuman')
          giver.draw()
        },
      ],
      // The AI first uses the attack that a friend gave it, so that the friend draws a card.
      ai: {
        effect: {
          player: (card, player) => {
            const { fuman2: giver, fuman3: gift } = player.storage
            if (
              card.name === 'sha' &&
              card !== gift &&
              player.getCards('h').includes(gift) &&
              giver.isIn() &&
              get.attitude(player, giver) > 0
            )
              return [0, 0, 0, 0]
          },
        },
      },
    },
  },
  texts: {
    mazhong: '马忠',
    fuman: '抚蛮',
    fuman_info: '出牌阶段，你可以将一张【杀】交给一名没有“抚蛮”标记的其他角色；直到其下个回合结束，当其使用此牌时，你摸一张牌。',
    fuman2: '抚蛮',
  },
}
