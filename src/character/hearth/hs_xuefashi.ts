export const hs_xuefashi: Character = {
  entry: ['male', 'wei', 2, ['liehun', 'xjumo']],
  intro: '以鲜血施法的亡灵法师。他的躯壳一碰就碎，裂开的灵魂却装得下双倍的咒语。',
  skills: {
    liehun: {
      trigger: { player: 'phaseEnd' },
      forced: true,
      /** With more hand cards, the skill does nothing. Without this limit, a seat that skips its discard phases soon holds thousands of cards. */
      $maxHand: 20,
      $canSplit: (card: Card) => get.type(card) !== 'basic' && !lib.card[card.name].unique,
      filter: (_event, player) => player.countCards('h') <= lib.skill.liehun.$maxHand && player.hasCard(lib.skill.liehun.$canSplit),
      content: [
        ({ player }) =>
          player.gainNew(
            player.getCards('h', lib.skill.liehun.$canSplit).map(({ name, suit, number }) => ({ name, suit, number })),
            'draw',
          ),
      ],
      ai: { threaten: 1.5 },
    },
    xjumo: { mod: { maxHandcard: (player, limit) => limit + (player.isDamaged() ? 5 : 3) } },
  },
  texts: {
    hs_xuefashi: '血法师',
    liehun: '裂魂',
    liehun_info: '锁定技，结束阶段，若你的手牌不多于二十张，你获得其中每张非基本牌的复制。',
    xjumo: '聚魔',
    xjumo_info: '锁定技，你的手牌上限+3；若你已受伤，改为+5。',
  },
}
