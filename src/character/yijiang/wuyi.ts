export const wuyi: Character = {
  entry: ['male', 'shu', 4, ['benxi']],
  intro:
    '字子远，陈留人，随刘焉入蜀，后归刘备，其妹即穆皇后。随诸葛亮北伐，与魏延深入羌中，在阳溪大破郭淮。诸葛亮死后督守汉中，官至车骑将军。',
  skills: {
    benxi: {
      $reachesAll: (player: Player) => !game.hasPlayer((seat) => get.distance(player, seat) > 1),
      mod: {
        globalFrom: (from, _to, distance) => (_status.currentPhase === from ? distance - from.countUsed() : undefined),
        selectTarget: (card, player, range) => {
          if (_status.currentPhase === player && card.name === 'sha' && range[1] !== -1 && lib.skill.benxi.$reachesAll(player)) range[1]++
        },
      },
      ai: { unequip: true, skillTagFilter: (player) => lib.skill.benxi.$reachesAll(player) },
    },
  },
  texts: {
    wuyi: '吴懿',
    benxi: '奔袭',
    benxi_info:
      '锁定技，你的回合内，你每使用一张牌，你计算与其他角色的距离便-1。若你与所有其他角色的距离均为1，你无视其防具，且于回合内使用【杀】可以多指定一个目标。',
  },
}
