export const pal_longyou: Character = {
  entry: ['male', 'wei', 4, ['yuexing', 'minsha']],
  skills: {
    yuexing: {
      enable: 'phaseUse',
      usable: 1,
      filterTarget: (_card, player, target) => target !== player,
      content: [
        ({ player, target }) => {
          player.storage.yuexing2 = target
          target.storage.yuexing2 = player
          for (const seat of [player, target]) seat.addTempSkill('yuexing2')
        },
      ],
      ai: {
        order: () => (_status.event.player.hasSkill('minsha') ? 6.5 : 2),
        result: {
          target: (player, target) => {
            const strikes = player.hasSkill('minsha') && player.countCards('he') >= 3 && target.hp > 1
            if (!strikes || get.damageEffect(target, player, player, 'thunder') <= 0) return -_status.event.getRand()
            const [here, there] = [player, target].map((centre) => lib.skill.minsha.$countHostileNeighbours(centre, player, target))
            return Math.min(0, 2 * (here - there))
          },
        },
      },
    },
    yuexing2: {
      mod: {
        globalFrom: (from, to, distance) => {
          const partner = from.storage.yuexing2
          if (partner?.isIn()) return distance - get.distance(from, to, 'pure') + get.distance(partner, to, 'pure')
        },
      },
      onremove: true,
      mark: 'character',
      intro: { content: '到其他角色的距离基数与$交换' },
    },
    minsha: {
      enable: 'phaseUse',
      usable: 1,
      line: 'thunder',
      filterCard: true,
      selectCard: 2,
      position: 'he',
      filter: (_event, player) => player.countCards('he') >= 2,
      filterTarget: (_card, player, target) => target !== player && target.hp > 1,
      check: (card) => 8 - get.value(card),
      content: [
        ({ target }) => target.damage('thunder'),
        ({ event, player, target }) => {
          event.$near = game
            .filterPlayer((seat) => seat !== player && seat !== target && get.distance(target, seat) <= 1)
            .sortBySeat(target)
        },
        ({ event }) => {
          event.$near.shift()?.randomDiscard()
          if (event.$near.length) event.redo()
        },
      ],
      /** Counts the enemies within distance 1 of `centre`, minus the friends there. Ignores the player and the target. */
      $countHostileNeighbours: (centre: Player, player: Player, target: Player) =>
        game.countPlayer(
          (seat) => seat !== player && seat !== target && get.distance(centre, seat) <= 1 && -Math.sign(get.attitude(player, seat)),
        ),
      ai: {
        order: 6,
        result: {
          player: (player, target) => {
            if (get.damageEffect(target, player, player, 'thunder') <= 0) return 0
            if (target === player.storage.yuexing2) return 10
            return (
              1 +
              lib.skill.minsha.$countHostileNeighbours(target, player, target) +
              (target.hp < player.hp ? 0.5 : 0) +
              (player.needsToDiscard() ? 0.1 : 0)
            )
          },
        },
      },
    },
  },
  texts: {
    pal_longyou: '龙幽',
    yuexing: '越行',
    yuexing_info: '出牌阶段限一次，你可以选择一名其他角色，本回合你与其计算到其他角色的距离时，视为互换了座位。',
    yuexing2: '越行',
    minsha: '冥煞',
    minsha_info:
      '出牌阶段限一次，你可以弃置两张牌，对一名体力值大于1的其他角色造成1点雷电伤害，然后其距离1以内的其他角色（你除外）各随机弃置一张牌。',
  },
}
