export const xunyu: Character = {
  entry: ['male', 'wei', 3, ['quhu', 'jieming']],
  pairs: ['xunyou'],
  intro:
    '字文若，颍川颍阴人，弃袁绍而投曹操，曹操喜道：“吾之子房也。”献策奉迎天子，坐镇后方，举荐郭嘉、荀攸、钟繇等众多贤才，人称“王佐之才”。因反对曹操称魏公而忧愤离世。',
  skills: {
    quhu: {
      audio: 2,
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('h') > 0 && game.hasPlayer((seat) => seat.hp > player.hp && seat.countCards('h') > 0),
      filterTarget: (_card, player, target) => target.hp > player.hp && target.countCards('h') > 0,
      /** Returns whether a seat that lost the comparison can damage this target. */
      $isInAttackRange: (seat: Player, target: Player): boolean => target !== seat && get.distance(seat, target, 'attack') <= 1,
      content: [
        ({ player, target }) => player.chooseToCompare(target),
        ({ event, player, target, result }) => {
          if (!result.bool) {
            player.damage(target)
            return event.finish()
          }
          if (!game.hasPlayer((seat) => lib.skill.quhu.$isInAttackRange(target, seat))) return event.finish()
          player
            .chooseTarget(true, (_card: unknown, _player: Player, seat: Player) =>
              lib.skill.quhu.$isInAttackRange(_status.event.source, seat),
            )
            .set('prompt2', `${get.translation(target)}对其造成1点伤害`)
            .set('source', target)
            .set('ai', (seat: Player) => get.damageEffect(seat, _status.event.source, _status.event.player))
        },
        ({ target, result }) => {
          const [victim] = result.targets
          target.line(victim, 'green')
          victim.damage(target)
        },
      ],
      ai: {
        order: 0.5,
        expose: 0.2,
        result: {
          target: (player, target) => {
            const attitude = get.attitude(player, target)
            const single = target.countCards('h') === 1
            const isGoodVictim = (seat: Player): boolean =>
              seat !== player && lib.skill.quhu.$isInAttackRange(target, seat) && get.damageEffect(seat, target, player) > 0
            if ((attitude > 0 && single) || !game.hasPlayer(isGoodVictim)) return 0
            return attitude > 0 ? attitude / 2 : attitude - (single ? 5 : 0)
          },
          player: (player, target) => {
            if (target.hasSkillTag('jueqing', false, target)) return -10
            const highest = Math.max(1, ...player.getCards('h').map(get.number))
            if (highest <= 11 && player.hp < 2) return -20
            // Estimates how many cards 节命 would draw, for its owner or a friend.
            const friends = game.filterPlayer((seat) => get.attitude(player, seat) > 2)
            const drawn = Math.max(
              player.maxHp - player.countCards('h'),
              ...friends.map((seat) => Math.min(5, seat.hp) - seat.countCards('h')),
            )
            if (drawn === 0) return highest === 13 ? 0 : -20
            if (drawn === 1) return highest >= 12 ? 0 : -15
            return drawn === 2 ? 0 : drawn === 3 ? 1 : drawn
          },
        },
      },
    },
    jieming: {
      audio: 2,
      trigger: { player: 'damageEnd' },
      direct: true,
      /** The number of cards missing in the hand of this seat. */
      $countMissingCards: (seat: Player): number => Math.min(5, seat.maxHp) - seat.countCards('h'),
      content: [
        ({ player, trigger }) =>
          player
            .chooseTarget(
              get.prompt('jieming'),
              [1, trigger.num],
              (_card: unknown, _player: Player, target: Player) => lib.skill.jieming.$countMissingCards(target) > 0,
            )
            .set('ai', (target: Player) => {
              const attitude = get.attitude(_status.event.player, target)
              return attitude > 2 ? lib.skill.jieming.$countMissingCards(target) : attitude / 3
            }),
        ({ player, result }) => {
          if (!result.bool) return
          player.logSkill('jieming', result.targets)
          for (const target of result.targets) target.draw(lib.skill.jieming.$countMissingCards(target))
        },
      ],
      ai: {
        maixie: true,
        maixie_hp: true,
        effect: {
          target: (card, player, target) => {
            if (target.hp <= 1) return
            if ((card.name === 'tao' || card.name === 'caoyao') && target.countCards('h') <= target.hp) return [0, 0]
            if (!get.tag(card, 'damage')) return
            if (player.hasSkillTag('jueqing', false, target)) return [1, -2]
            const friends = game.filterPlayer((seat) => get.attitude(target, seat) > 0)
            const missing = Math.max(0, ...friends.map((seat) => Math.min(5, seat.hp) - seat.countCards('h')))
            return [2, 1.5, [1, 2]][missing] ?? [0, missing]
          },
        },
      },
    },
  },
  texts: {
    xunyu: '荀彧',
    quhu: '驱虎',
    quhu_info:
      '出牌阶段限一次，你可以与一名体力值大于你的角色拼点：若你赢，其对其攻击范围内由你选择的一名角色造成1点伤害；若你没赢，其对你造成1点伤害。',
    jieming: '节命',
    jieming_info: '当你受到伤害后，你可以令至多X名角色各将手牌摸至Y张（X为伤害值，Y为其体力上限且至多为5）。',
  },
}
