export const swd_moye: Character = {
  entry: ['female', 'wu', 3, ['rexue', 'liuli', 'senluo']],
  intro: '山林部族的少女，与鸟兽草木为伴，行事全凭一腔热血。为了守护故乡，她走出深山，与陆承轩等人并肩作战。',
  skills: {
    rexue: {
      trigger: { global: 'phaseBegin' },
      direct: true,
      filter: (event, player) => lib.filter.targetEnabled({ name: 'sha' }, player, event.player) && player.hasSha(),
      content: [
        ({ player, trigger }) =>
          player
            .chooseToUse({ name: 'sha' }, `热血：是否对${get.translation(trigger.player)}使用一张杀`, trigger.player, -1)
            .set('logSkill', 'rexue')
            .set('oncard', (_card, user) => void user.draw()),
      ],
    },
    senluo: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.isMinHandcard() && game.hasPlayer((seat) => seat !== player && seat.countCards('h')),
      filterTarget: (_card, player, target) => target !== player && target.countCards('h') > 0,
      selectTarget: -1,
      content: [({ target }) => void (target.chooseToDiscard(2, true).delay = false), ({ target }) => target.draw()],
      ai: { order: 9, result: { target: -1 } },
    },
  },
  texts: {
    swd_moye: '莫耶',
    rexue: '热血',
    rexue_info: '其他角色的准备阶段，你可以对其使用一张无距离限制的【杀】并摸一张牌。',
    senluo: '森罗',
    senluo_info: '出牌阶段限一次，若你的手牌数为全场最少，你可以令所有有手牌的其他角色各弃置两张手牌，然后摸一张牌。',
  },
}
