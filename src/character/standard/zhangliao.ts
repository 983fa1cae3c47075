export const zhangliao: Character = {
  entry: ['male', 'wei', 4, ['tuxi']],
  pairs: ['zangba'],
  intro:
    '字文远，雁门马邑人，先后跟随丁原、董卓、吕布，后归曹操。白狼山阵斩乌桓单于蹋顿；合肥之战率八百勇士冲入孙权十万大军，直抵主将旗下，威震江东，列“五子良将”之首。',
  skills: {
    tuxi: {
      audio: 2,
      trigger: { player: 'phaseDrawBefore' },
      direct: true,
      content: [
        ({ player }) =>
          player.askTarget({
            count: [1, 2],
            filter: (_card, player, target) => target !== player && target.countCards('h') > 0,
            ai: (target, player) => {
              const isGoodVictim = (seat: Player): boolean => seat !== player && seat.countCards('h') > 0 && get.attitude(player, seat) <= 0
              if (game.countPlayer(isGoodVictim) < 2) return 0
              const attitude = get.attitude(player, target)
              return target.hasSkill('tuntian') ? attitude / 10 : 1 - attitude
            },
          }),
        ({ player, trigger, targets }) => {
          player.gainMultiple(targets)
          trigger.cancel()
        },
        () => game.delay(),
      ],
      ai: { threaten: 2, expose: 0.3 },
    },
  },
  texts: {
    zhangliao: '张辽',
    tuxi: '突袭',
    tuxi_info: '摸牌阶段，你可以改为获得一至两名其他角色的各一张手牌。',
  },
}
