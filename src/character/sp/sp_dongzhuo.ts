export const sp_dongzhuo: Character = {
  entry: ['male', 'qun', 5, ['hengzheng']],
  skills: {
    hengzheng: {
      audio: 2,
      trigger: { player: 'phaseDrawBefore' },
      filter: (_event, player) => player.hp === 1 || !player.countCards('h'),
      check: (_event, player) =>
        game.countPlayer((seat) => seat !== player && seat.countCards(get.attitude(player, seat) > 0 ? 'j' : 'he') > 0) >= 2,
      content: [
        ({ player, trigger }) => {
          const others = game.filterPlayer((seat) => seat !== player).sortBySeat(player)
          trigger.cancel()
          player.line(others, 'green')
          for (const seat of others) player.gainPlayerCard(seat, 'hej', true)
        },
      ],
      ai: { threaten: (_player, target) => (target.hp === 1 ? 2.5 : 1) },
    },
  },
  texts: {
    sp_dongzhuo: 'sp董卓',
    hengzheng: '横征',
    hengzheng_info: '摸牌阶段，若你的体力值为1或你没有手牌，你可以改为获得每名其他角色区域里的一张牌。',
  },
}
