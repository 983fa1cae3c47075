export const re_zhangliao: Character = {
  entry: ['male', 'wei', 4, ['retuxi']],
  skills: {
    retuxi: {
      audio: 2,
      trigger: { player: 'phaseDrawBefore' },
      direct: true,
      filter: ({ num }) => num > 0,
      content: [
        ({ player, trigger }) => {
          player
            .chooseTarget(get.prompt('retuxi'), [1, trigger.num], (_card: CardLike, player: Player, target: Player) => {
              const held = target.countCards('h')
              return target !== player && held > 0 && held >= player.countCards('h')
            })
            .set('ai', (target: Player) => {
              const attitude = get.attitude(_status.event.player, target)
              return target.hasSkill('tuntian') ? attitude / 10 : 1 - attitude
            })
        },
        ({ event, player, trigger, result }) => {
          if (!result.bool) return event.finish()
          player.logSkill('retuxi', result.targets)
          player.gainMultiple(result.targets)
          trigger.num -= result.targets.length
        },
        ({ trigger }) => {
          if (trigger.num <= 0) game.delay()
        },
      ],
      ai: { threaten: 1.6, expose: 0.2 },
    },
  },
  texts: {
    re_zhangliao: '界张辽',
    retuxi: '突袭',
    retuxi_info: '摸牌阶段，你可以少摸任意张牌，然后选择等量的手牌数不小于你的其他角色，获得其各一张手牌。',
  },
}
