export const boss_shuishenxuanming: Character = {
  entry: ['female', 'shen', 5, ['boss_shenyi', 'boss_zirun', 'boss_xuanlin3'], ['wei', 'hiddenboss', 'bossallowed']],
  skills: {
    boss_zirun: {
      trigger: { player: 'phaseBegin' },
      forced: true,
      logTarget: (_event, player) => get.players(player),
      content: [({ player }) => game.asyncDraw(get.players(player), (seat) => (seat.countCards('e') ? 2 : 1))],
    },
  },
  texts: {
    boss_shuishenxuanming: '水神玄冥',
    boss_zirun: '滋润',
    boss_zirun_info: '锁定技，回合开始时，所有角色各摸一张牌，装备区里有牌的角色多摸一张。',
  },
}
