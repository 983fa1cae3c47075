export const boss_shuishengonggong: Character = {
  entry: ['male', 'shen', 5, ['boss_shenyi', 'boss_juehong', 'boss_xuanlin3'], ['wei', 'hiddenboss', 'bossallowed']],
  skills: {
    boss_juehong: {
      trigger: { player: 'phaseBegin' },
      forced: true,
      logTarget: (_event, player) => player.getEnemies(),
      content: [
        ({ player }) => {
          for (const seat of get.players(player).filter((other) => other.isEnemyOf(player)))
            if (seat.countDiscardableCards(player, 'e')) seat.discard(seat.getDiscardableCards(player, 'e'))
            else if (seat.countCards('h')) player.discardPlayerCard(seat, 'h', true)
        },
      ],
    },
  },
  texts: {
    boss_shuishengonggong: '水神共工',
    boss_juehong: '决洪',
    boss_juehong_info: '锁定技，回合开始时，敌方角色各弃置其装备区里的所有牌；没有装备的，改为由你弃置其一张手牌。',
  },
}
