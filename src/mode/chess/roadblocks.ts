/** Two cards that build and push roadblocks, and a rule that lets surrounded units free themselves. */

export const chess_shezhang: CardFile = {
  kind: {
    type: 'basic',
    fullskin: true,
    modeimage: 'chess',
    enable: true,
    filterTarget: (_card, _player, target) => target.openSides().length > 0,
    content: [
      ({ target }) => {
        const [x, y] = target.getXY()
        for (const [dx, dy] of target.openSides()) game.addTempObstacle(x + dx, y + dy, game.countPlayer())
      },
    ],
    ai: { order: 1, result: { target: (_player, target) => (target.getNeighbours().length ? 0 : -1) } },
  },
  texts: { chess_shezhang: '设置路障', chess_shezhang_info: '选择一名角色，在其四周设置临时路障，持续X回合（X为存活角色数）。' },
}

export const chess_chuzhang: CardFile = {
  kind: {
    type: 'basic',
    fullskin: true,
    modeimage: 'chess',
    enable: (_card, player) => player.obstaclesBeside().some(({ pushable }) => pushable),
    filterTarget: (_card, player, target) => target === player,
    selectTarget: -1,
    content: [
      ({ player }) => {
        const pushed = player.obstaclesBeside().filter(({ obstacle, side, pushable }) => pushable && game.moveObstacle(obstacle, ...side))
        if (pushed.length) player.draw(pushed.length)
      },
    ],
    ai: { order: 8, result: { player: 1 } },
  },
  texts: { chess_chuzhang: '清除路障', chess_chuzhang_info: '将与你相邻的路障向后推移一格，每推动一个路障你摸一张牌。' },
}

const _chess_chuzhang: Skill = {
  enable: 'phaseUse',
  usable: 1,
  direct: true,
  delay: false,
  $walls: (player: Player) => player.obstaclesBeside().filter(({ obstacle }) => !obstacle.tempObstacle),
  filter: (_event, player) => {
    const edges = [-1, 1].flatMap((way) => [player.hasCell(way, 0), player.hasCell(0, way)]).filter((inside) => !inside)
    return lib.skill._chess_chuzhang.$walls(player).length + edges.length >= 3
  },
  content: [
    ({ event, player }) => {
      const walls: { obstacle: Obstacle }[] = (event.$walls = lib.skill._chess_chuzhang.$walls(player))
      if (!walls.length) return event.finish()
      if (walls.length === 1 || !event.isMine()) return
      const prompt = ['移动一个与你相邻的路障', lib.translate._chess_chuzhang_info]
      event.$choice = game.chooseObstacle(
        walls.map(({ obstacle }) => obstacle),
        prompt,
        true,
      )
    },
    ({ event, player }) => {
      const { $choice: choice } = event
      if (choice?.result?.bool === false) return player.refundSkill('_chess_chuzhang')
      const walls: ReturnType<Player['obstaclesBeside']> = event.$walls
      const { obstacle, side, pushable } = walls.find((wall) => wall.obstacle === choice?.obstacle) ?? walls.randomGet()
      if (pushable) game.moveObstacle(obstacle, ...side)
      else game.removeObstacle(obstacle)
      player.popup('除障')
      game.delay()
    },
  ],
  ai: { order: 7.5, result: { player: 1 } },
}

export default {
  skill: { _chess_chuzhang },
  cardPack: { mode_chess: ['chess_shezhang', 'chess_chuzhang'] },
  chess_cardlist: [
    ['heart', 1, 'chess_shezhang'],
    ['diamond', 1, 'chess_shezhang'],
    ['club', 1, 'chess_chuzhang'],
    ['spade', 1, 'chess_chuzhang'],
  ],
  translate: {
    _chess_chuzhang: '除障',
    _chess_chuzhang_info:
      '出牌阶段限一次，若你周围四格中至少有三格为路障或在战场外，你可以将其中一个路障向后推移一格；若无法推移，则将其清除。',
  },
} satisfies Partial<ModeModule>
