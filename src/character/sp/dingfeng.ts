export const dingfeng: Character = {
  entry: ['male', 'wu', 4, ['fenxun', 'duanbing']],
  pairs: ['xusheng'],
  intro:
    '字承渊，庐江安丰人。少以骁勇为小将，常能斩将夺旗。东兴之战天寒大雪，他率三千人解甲持短兵突袭，大破魏军；后助孙休诛孙綝，官至右大司马。',
  skills: {
    fenxun: {
      enable: 'phaseUse',
      usable: 1,
      position: 'he',
      filterCard: true,
      filterTarget: (_card, player, target) => target !== player,
      check: (card) => (card.name === 'sha' && _status.event.player.countCards('h', 'sha') <= 1 ? 0 : 6 - get.value(card)),
      content: [
        ({ player, target }) => {
          player.storage.fenxun2 = target
          player.addTempSkill('fenxun2')
        },
      ],
      ai: {
        order: 4,
        result: {
          player: (player, target) => {
            if (get.distance(player, target) <= 1) return 0
            if (player.getCards('h', 'shunshou').some((card) => player.canUse(card, target, false))) return 1
            const isGoodTarget = (seat: Player, inRange: boolean): boolean =>
              player.canUse('sha', seat, inRange) && get.effect(seat, { name: 'sha' }, player, player) > 0
            if (!player.hasSha() || !isGoodTarget(target, false)) return 0
            const others = game.filterPlayer((seat) => seat !== target && isGoodTarget(seat, true))
            const nearCount = others.filter((seat) => get.distance(player, seat) <= 1).length
            return Number(nearCount ? nearCount === 1 : others.length > 0)
          },
        },
      },
    },
    fenxun2: {
      mark: 'character',
      intro: { content: '到$的距离视为1' },
      onremove: true,
      mod: { globalFrom: (from, to) => (to === from.storage.fenxun2 ? -Infinity : undefined) },
    },
    duanbing: {
      trigger: { player: 'useCard' },
      direct: true,
      $findAdjacentTargets: (player: Player, targets: Player[]): Player[] =>
        game.filterPlayer((seat) => !targets.includes(seat) && get.distance(player, seat) <= 1 && player.canUse('sha', seat)),
      filter: ({ card, targets, finished }, player) =>
        card.name === 'sha' && !finished && lib.skill.duanbing.$findAdjacentTargets(player, targets).length > 0,
      content: [
        ({ player, trigger }) =>
          player.askTarget({
            among: lib.skill.duanbing.$findAdjacentTargets(player, trigger.targets),
            ai: (target, player) => get.effect(target, { name: 'sha' }, player, player),
          }),
        ({ event, trigger, target }) => {
          trigger.addTargets(target)
          if (!event.isMine() && !_status.connectMode) game.delayx()
        },
      ],
      ai: {
        effect: {
          player: (card, player, target) => {
            if (card.name !== 'sha' || !target) return
            // Evaluates `shacopy` instead of `sha`, to prevent endless recursion.
            const isGoodTarget = (seat: Player): boolean => get.effect(seat, { name: 'shacopy', nature: card.nature }, player, player) > 0
            if (isGoodTarget(target) && lib.skill.duanbing.$findAdjacentTargets(player, [target]).some(isGoodTarget)) return [1, 1]
          },
        },
      },
    },
  },
  texts: {
    dingfeng: '丁奉',
    fenxun: '奋迅',
    fenxun_info: '出牌阶段限一次，你可以弃置一张牌并选择一名其他角色，本回合你计算与其的距离视为1。',
    fenxun2: '奋迅',
    duanbing: '短兵',
    duanbing_info: '你使用【杀】时，可以额外指定一名距离为1的角色为目标。',
  },
}
