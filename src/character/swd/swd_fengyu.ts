export const swd_fengyu: Character = {
  entry: ['male', 'shu', 4, ['fzhenwei', 'shangxi']],
  pairs: ['swd_ziqiao'],
  intro: '隐瞒身份游历四方的贵公子，文武兼备，谈笑间自有威仪。他与子巧形影不离，对朋友肝胆相照。',
  skills: {
    fzhenwei: {
      trigger: { global: 'respondEnd' },
      direct: true,
      among: (event) => game.filterPlayer((seat) => seat !== event.player),
      filter: (event, player) => _status.currentPhase === player && event.player !== player && get.spent(event.cards).length > 0,
      content: [
        ({ player }) =>
          player
            .askTarget({
              ai: (target, player) => {
                const attitude = get.attitude(player, target)
                return attitude > 3 ? 100 - target.countCards('h') : attitude
              },
            })
            .set('autodelay', 0.5),
        ({ trigger, target }) => target.gain(get.spent(trigger.cards), 'gain2'),
      ],
      ai: { expose: 0.1, threaten: 1.6 },
    },
    shangxi: {
      trigger: { player: 'phaseUseBegin' },
      direct: true,
      filter: (_event, player) => player.countCards('he') > 0,
      content: [
        ({ player }) =>
          player.askCardTarget({
            position: 'he',
            among: game.filterPlayer((seat) => seat !== player && seat.hp >= player.hp && get.distance(player, seat, 'attack') <= 1),
            check: (card) => 9 - get.value(card),
            ai: (target, player) => get.damageEffect(target, player, player),
          }),
        ({ target }) => target.damage('nocard'),
      ],
      ai: { expose: 0.3 },
    },
  },
  texts: {
    swd_fengyu: '凤煜',
    fzhenwei: '镇威',
    fzhenwei_info: '你的回合内，每当其他角色打出牌后，你可以令除其以外的一名角色获得此牌。',
    shangxi: '伤袭',
    shangxi_info: '出牌阶段开始时，你可以弃置一张牌，对攻击范围内一名体力值不小于你的其他角色造成1点伤害。',
  },
}
