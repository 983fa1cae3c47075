/** Skills that no built-in boss has. Extensions can use them. */
export default {
  skill: {
    boss_konghun: {
      group: 'boss_konghun2',
      trigger: { player: 'phaseEnd' },
      direct: true,
      filter: () => game.players.length >= 3,
      content: [
        ({ player }) => player.askTarget({ filter: lib.filter.notMe, ai: (target, player) => -get.attitude(player, target) }),
        ({ target }) => target.goMad(),
      ],
    },
    boss_konghun2: {
      trigger: { player: 'phaseBegin' },
      silent: true,
      content: [
        () => {
          for (const seat of [...game.players, ...game.dead]) if (seat.isMad()) seat.unMad()
        },
      ],
    },
    jizhen: {
      trigger: { player: 'phaseEnd' },
      direct: true,
      among: (_event, player) => game.filterPlayer((seat) => seat !== player && seat.isDamaged()),
      content: [({ player }) => player.askTarget({ count: [1, 2] }), ({ targets }) => game.asyncDraw(targets)],
    },
    fengqi2: { mod: { wuxieRespondable: () => false } },
    huanhua2: { trigger: { player: 'phaseDrawBefore' }, silent: true, content: [({ trigger }) => trigger.cancel()] },
  },
  translate: {
    boss_konghun: '控心',
    boss_konghun_info: '结束阶段，你可以令一名其他角色进入混乱状态，直到你的下个回合开始。',
    jizhen: '激阵',
    jizhen_info: '结束阶段，你可以令至多两名已受伤的其他角色各摸一张牌。',
  },
} satisfies Partial<ModeModule>
