export const pal_xingxuan: Character = {
  entry: ['male', 'wei', 3, ['feizhua', 'leiyu', 'lingxue']],
  intro: '里蜀山的妖界少主，南宫煌的兄长，魂魄寄居在一具中毒的躯体之中。外表冷峻，却做得一手好菜，为了亲人甘愿独自承担一切。',
  skills: {
    feizhua: {
      trigger: { player: 'useCard' },
      filter: (event) =>
        event.card.name === 'sha' && !event.finished && event.targets.length === 1 && lib.skill.feizhua.$findNeighbours(event).length > 0,
      logTarget: (event) => lib.skill.feizhua.$findNeighbours(event),
      check: (event, player) =>
        lib.skill.feizhua
          .$findNeighbours(event)
          .reduce((sum: number, seat: Player) => sum + get.effect(seat, { name: 'sha' }, player, player), 0) > 0,
      content: [({ trigger }) => trigger.addTargets(lib.skill.feizhua.$findNeighbours(trigger))],
      $findNeighbours: ({ player, targets: [target] }: GameEvent) =>
        game.filterPlayer((seat) => seat !== player && get.distance(target, seat, 'pure') === 1 && player.canUse('sha', seat, false)),
    },
    leiyu: {
      trigger: { player: 'phaseEnd' },
      direct: true,
      filter: (_event, player) =>
        lib.card.jingleishan && player.hasCard({ color: 'black' }) && player.storage.leiyu?.some((seat: Player) => seat.isAlive()),
      content: [
        ({ event, player }) => {
          const aimed: Player[] = player.storage.leiyu
          const targets = (event.targets = aimed.filter((seat) => seat.isAlive()).sortBySeat(player))
          const effects = targets
            .filter((seat) => seat.isIn())
            .map((seat) => get.effect(seat, { name: 'jingleishan', nature: 'thunder' }, player, player))
          const willing =
            effects.reduce((sum, effect) => sum + effect, 0) > 0 && effects.reduce((sum, effect) => sum + Math.sign(effect), 0) >= 2
          player.askDiscard({ target: targets, filterCard: { color: 'black' }, worth: willing && 7 })
        },
        ({ player, targets }) => {
          player.useCard({ name: 'jingleishan', nature: 'thunder' }, targets).animate = false
        },
      ],
      group: ['leiyu2', 'leiyu4'],
      ai: { threaten: 1.3 },
    },
    leiyu2: { trigger: { player: 'phaseUseBegin' }, silent: true, content: [({ player }) => void (player.storage.leiyu = [])] },
    leiyu4: {
      trigger: { player: 'useCardToBegin' },
      silent: true,
      filter: ({ target }, player) => _status.currentPhase === player && player.storage.leiyu && target && target !== player,
      content: [({ player, trigger }) => player.storage.leiyu.add(trigger.target)],
    },
    lingxue: { trigger: { player: 'recoverEnd' }, forced: true, content: [({ player }) => player.changeHujia()] },
  },
  texts: {
    pal_xingxuan: '星璇',
    feizhua: '飞爪',
    feizhua_info: '当你使用【杀】仅指定一名目标时，你可以令与其相邻的其他角色也成为目标。',
    leiyu: '雷狱',
    leiyu_info: '结束阶段，你可以弃置一张黑色手牌，视为对本回合成为过你的牌的目标的其他角色使用一张【惊雷闪】。',
    lingxue: '灵血',
    lingxue_info: '锁定技，当你回复体力后，你获得1点护甲。',
  },
}
