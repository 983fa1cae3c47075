export const jg_zhanghe: Character = {
  entry: ['male', 'wei', 4, ['huodi', 'jueji']],
  skills: {
    huodi: {
      trigger: { player: 'phaseEnd' },
      direct: true,
      among: (_event, player) => game.filterPlayer((seat) => seat !== player && seat.countCards('he')),
      group: 'huodi2',
      filter: (_event, player) => !player.hasSkill('huodi3'),
      content: [
        ({ player }) =>
          player.askTarget({
            ai: (target, player) => -get.attitude(player, target),
          }),
        ({ player, target }) => player.discardPlayerCard(target, 'he', true),
      ],
      ai: { expose: 0.2, threaten: 1.2 },
    },
    huodi2: {
      trigger: { player: 'useCard' },
      silent: true,
      filter: ({ targets }, player) => _status.currentPhase === player && (targets.length > 1 || targets[0] !== player),
      content: [({ player }) => player.addTempSkill('huodi3')],
    },
    huodi3: {},
    jueji: {
      trigger: { global: 'phaseDrawBegin' },
      direct: true,
      filter: ({ player: drawer, num, finished }, player) =>
        !finished && drawer !== player && num > 0 && drawer.isDamaged() && player.countCards('he') > 0,
      content: [
        ({ player, trigger: { player: drawer } }) =>
          player.askDiscard({
            target: drawer,
            position: 'he',
            worth: get.attitude(player, drawer) < 0 && 6,
            prompt: `是否弃置一张牌令${get.translation(drawer)}的摸牌数-1？`,
          }),
        ({ trigger }) => void trigger.num--,
      ],
      ai: { expose: 0.2, threaten: 1.8 },
    },
  },
  texts: {
    jg_zhanghe: '巧魁儁乂',
    huodi: '惑敌',
    huodi_info: '结束阶段，若你本回合未使用过牌，或使用的牌都只以你为目标，你可以弃置一名其他角色的一张牌。',
    jueji: '绝汲',
    jueji_info: '已受伤的其他角色的摸牌阶段开始时，你可以弃置一张牌，令其少摸一张牌。',
  },
}
