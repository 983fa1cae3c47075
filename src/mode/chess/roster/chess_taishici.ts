declare global {
  interface Skill {
    getTargets?(player: Player, target: Player): Player[]
  }
}

export const chess_taishici: Character = {
  entry: ['male', 'wu', 4, ['gongji', 'guanchuan', 'pojun']],
  skills: {
    guanchuan: {
      trigger: { player: 'shaBefore' },
      /** Returns the other units on the line from `player` through `target`. */
      getTargets: (player, target) => {
        const [x, y] = player.getXY()
        const [dx, dy] = [target.getXY()[0] - x, target.getXY()[1] - y]
        return game.filterPlayer((unit) => {
          const [ax, ay] = [unit.getXY()[0] - x, unit.getXY()[1] - y]
          return unit !== target && ax * dy === ay * dx && ax * dx + ay * dy > 0
        })
      },
      filter: ({ targets, target }, player) => targets.length === 1 && lib.skill.guanchuan.getTargets!(player, target).length > 0,
      check: ({ target, card }: GameEvent, player) =>
        lib.skill.guanchuan.getTargets!(player, target).reduce((sum, unit) => sum + get.effect(unit, card, player, player), 0) > 0,
      logTarget: ({ target }, player) => lib.skill.guanchuan.getTargets!(player, target),
      content: [({ player, trigger }) => trigger.getParent().targets.push(...lib.skill.guanchuan.getTargets!(player, trigger.target))],
    },
  },
  texts: {
    chess_taishici: '太史慈',
    guanchuan: '强弩',
    guanchuan_info: '当你使用【杀】指定唯一的目标后，你可以令从你指向该目标的射线上的所有其他角色也成为此【杀】的目标。',
  },
}
