export const gw_qigaiwang: Character = {
  entry: ['male', 'qun', 4, ['julian']],
  skills: {
    julian: {
      trigger: { player: 'phaseUseBegin' },
      frequent: true,
      filter: (_event, player) => !player.isMaxHandcard(),
      content: [({ player }) => player.draw(Math.max(...game.filterPlayer().map((seat) => seat.countCards('h'))) - player.countCards('h'))],
    },
  },
  texts: { gw_qigaiwang: '乞丐王', julian: '巨敛', julian_info: '出牌阶段开始时，你可以将手牌摸至与全场手牌最多的角色相同。' },
}
