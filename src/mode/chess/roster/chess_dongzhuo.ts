export const chess_dongzhuo: Character = {
  entry: ['male', 'qun', 20, ['jiuchi', 'boss_stoneqiangzheng', 'boss_stonebaolin'], ['boss', 'chessboss']],
  skills: {
    boss_stoneqiangzheng: {
      trigger: { player: 'phaseEnd' },
      forced: true,
      unique: true,
      filter: (_event, player) => game.hasPlayer((unit) => unit !== player && unit.countCards('h')),
      content: [
        ({ player }) => {
          const others = game.filterPlayer((unit) => unit !== player)
          player.line(others, 'green')
          player.oneByOne(others, (unit) => unit.countCards('h') && player.gain(unit.getCards('h').randomGet(), unit, 'giveAuto'))
        },
      ],
    },
    boss_stonebaolin: { inherit: 'juece' },
  },
  texts: {
    chess_dongzhuo: '董卓',
    boss_stoneqiangzheng: '强征',
    boss_stoneqiangzheng_info: '锁定技，结束阶段，你随机获得每名其他角色的一张手牌。',
    boss_stonebaolin: '暴凌',
  },
}
