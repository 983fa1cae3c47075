export const chess_huangzhong: Character = {
  entry: ['male', 'shu', 4, ['sanjiansheji', 'liegong']],
  skills: {
    sanjiansheji: {
      enable: 'phaseUse',
      filter: (_event, player) => player.countCards('h', 'sha') > 1 && lib.filter.filterCard({ name: 'sha' }, player),
      filterCard: { name: 'sha' },
      selectCard: 2,
      $reaches: (player: Player, target: Player): boolean =>
        get.distance(player, target, 'pure') <= 5 && lib.filter.targetEnabled({ name: 'sha' }, player, target),
      filterTarget: (_card, player, target) => lib.skill.sanjiansheji.$reaches(player, target),
      selectTarget: [1, Infinity],
      multitarget: true,
      multiline: true,
      discard: false,
      prepare: 'throw',
      check: (card) => {
        const { player } = _status.event
        const { $reaches } = lib.skill.sanjiansheji
        const goodTargetCount = game.countPlayer((unit) => $reaches(player, unit) && get.effect(unit, { name: 'sha' }, player, player) > 0)
        return goodTargetCount > 1 ? 8 - get.value(card) : 0
      },
      content: [
        ({ player, cards, targets }) =>
          player.useCard({ name: 'sha' }, cards, targets.sortBySeat(player)).set([
            ['skill', 'sanjiansheji'],
            ['animate', false],
          ]),
      ],
      ai: {
        order: () => get.order({ name: 'sha' }) + 0.1,
        result: { target: (player, target) => get.effect(target, { name: 'sha' }, player, target) },
        effect: {
          /** The AI saves its only `sha` until it has a second one for 散箭. */
          player: (card, player) => {
            if (card?.name !== 'sha' || _status.currentPhase !== player || get.itemtype(card) !== 'card') return
            if (player.countCards('h', 'sha') > 1 || player.countCards('h') > player.hp) return
            if (game.countPlayer((unit) => get.attitude(player, unit) < 0 && player.canUse('sha', unit)) > 1) return 'zeroplayertarget'
          },
        },
      },
    },
  },
  texts: {
    chess_huangzhong: '黄忠',
    sanjiansheji: '散箭',
    sanjiansheji_info: '出牌阶段，你可以将两张【杀】当一张【杀】使用，此【杀】可以指定距离5格以内的任意名角色为目标。',
  },
}
