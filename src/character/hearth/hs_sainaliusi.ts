export const hs_sainaliusi: Character = {
  entry: ['male', 'wu', 4, ['chongsheng', 'yulu']],
  intro: '半人半鹿的森林之王，第一位德鲁伊的导师。他倒下过，又随着春雨重新醒来。',
  skills: {
    yulu: {
      enable: 'phaseUse',
      usable: 1,
      filterTarget: true,
      selectTarget: [1, Infinity],
      contentBefore: [
        ({ player, targets }) => {
          game.asyncDraw(targets.slice().sortBySeat(player))
          game.delay()
        },
      ],
      content: [
        ({ target }) => {
          if (target.countCards('hej')) target.discardPlayerCard(target, 'hej', true)
        },
      ],
      ai: {
        order: 10,
        threaten: 1.2,
        result: { target: (_player, target) => (target.countCards('j') ? 2 : ([0, 0.5, 0.8][target.countCards('he')] ?? 1)) },
      },
    },
  },
  texts: {
    hs_sainaliusi: '塞纳留斯',
    yulu: '雨露',
    yulu_info: '出牌阶段限一次，你可以令任意名角色各摸一张牌，然后各弃置其区域里的一张牌。',
  },
}
