export const gw_luoqi: Character = {
  entry: ['male', 'wei', 4, ['gwzhanjiang']],
  intro: '泰莫利亚蓝衣铁卫的指挥官，出身寒微，为了祖国什么脏活都肯干。',
  skills: {
    gwzhanjiang: {
      trigger: { global: 'phaseBegin' },
      direct: true,
      filter: ({ player: seat }, player) =>
        seat !== player && seat.isIn() && !player.hasSkill('gwzhanjiang2') && player.countCards('he') > 0,
      content: [
        ({ player, trigger: { player: prey } }) => {
          const pays =
            get.effect(prey, { name: 'sha' }, player, player) > 0 &&
            Math.abs(get.attitude(player, prey)) > 1 &&
            game.hasPlayer((seat) => get.attitude(seat, player) > 0 && seat.hasSha())
          player.askDiscard({ target: prey, position: 'he', worth: pays && 7 })
        },
        ({ event, player, trigger: { player: prey } }) => {
          player.addTempSkill('gwzhanjiang2', { player: 'phaseBegin' })
          event.$waiting = game.filterPlayer((seat) => seat !== prey).sortBySeat(prey)
          event.num = 0
        },
        ({ event, trigger: { player: prey } }) => {
          const seat: Player | undefined = event.$waiting.shift()
          if (!seat || !prey.isIn()) return event.finish()
          if (!seat.isIn() || !seat.hasSha()) return event.redo()
          seat
            .chooseToUse(`是否对${get.translation(prey)}使用一张杀？`, { name: 'sha' }, prey, -1)
            .set('oncard', (_card: CardLike, user: Player) => void user.draw())
        },
        ({ event, result }) => {
          if (result.bool) event.num++
          if (event.num < 2) event.goto(2)
        },
      ],
      ai: { expose: 0.2, threaten: 1.4 },
    },
    gwzhanjiang2: {},
  },
  texts: {
    gw_luoqi: '罗契',
    gwzhanjiang: '斩将',
    gwzhanjiang_info:
      '其他角色的准备阶段，你可以弃置一张牌，令其余角色依次可以对其使用一张【杀】并摸一张牌，直到有两名角色如此做。你的下回合开始前不能再次发动。',
  },
}
