export const re_zhangliao: Character = {
  entry: ['male', 'wei', 4, ['retuxi']],
  skills: {
    retuxi: {
      audio: 2,
      trigger: { player: 'phaseDrawBefore' },
      direct: true,
      filter: ({ num }) => num > 0,
      content: [
        ({ player, trigger }) =>
          player.askTarget({
            count: [1, trigger.num],
            filter: (_card, player, target) =>
              target !== player && target.countCards('h') > 0 && target.countCards('h') >= player.countCards('h'),
            ai: (target, player) => {
              const attitude = get.attitude(player, target)
              return target.hasSkill('tuntian') ? attitude / 10 : 1 - attitude
            },
          }),
        ({ player, trigger, targets }) => {
          player.gainMultiple(targets)
          trigger.num -= targets.length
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
