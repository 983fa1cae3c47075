export const hs_zhanzhenggushu: Character = {
  entry: ['male', 'wei', 6, ['biri']],
  intro: '从远古活到今天的巨树。战火烧到林边时，它便扎下根来，用树冠挡住射向同伴的箭。',
  skills: {
    biri: {
      trigger: { global: 'useCard' },
      direct: true,
      priority: 15,
      filter: ({ card, player: user, targets, finished }, player) =>
        card.name === 'sha' &&
        !finished &&
        user !== player &&
        targets.length === 1 &&
        targets[0] !== player &&
        get.distance(player, targets[0]) <= 1 &&
        player.countCards('h', 'shan') > 0,
      content: [
        ({ player, trigger: { player: user, targets, card } }) =>
          player
            .askDiscard({
              target: targets,
              filterCard: { name: 'shan' },
              worth: get.effect(targets[0], card, user, player) < 0 && 9,
              prompt: `蔽日：是否弃置一张闪令${get.translation(user)}对${get.translation(targets)}的${get.translation(card)}失效？`,
            })
            .set('autodelay', true),
        ({ trigger }) => trigger.cancel(),
      ],
      ai: { expose: 0.2 },
    },
  },
  texts: {
    hs_zhanzhenggushu: '战争古树',
    biri: '蔽日',
    biri_info: '当其他角色使用【杀】指定你距离1以内的另一名角色为唯一目标时，你可以弃置一张【闪】，取消此【杀】。',
  },
}
