export const zhuhuan: Character = {
  entry: ['male', 'wu', 4, ['fenli', 'pingkou']],
  intro:
    '字休穆，吴郡吴县人。曾平定丹阳、鄱阳的山贼；镇守濡须时以五千人偃旗息鼓，诱敌来攻，大破曹仁数万之众。性情高傲，却轻财重义，深得士卒爱戴。',
  skills: {
    fenli: {
      group: ['fenli_draw', 'fenli_use', 'fenli_discard'],
      /** Returns whether 平寇 can kill an enemy if the player skips a phase. False if a phase was already skipped. */
      $canKillEnemy: (player: Player) =>
        !player.storage.pingkou &&
        game.hasPlayer((seat) => seat.hp === 1 && get.attitude(player, seat) < 0 && get.damageEffect(seat, player, player) > 0),
      subSkill: {
        draw: {
          trigger: { player: 'phaseDrawBefore' },
          prompt: '是否发动【奋励】跳过摸牌阶段？',
          filter: (_event, player) => player.isMaxHandcard(),
          check: (_event, player) => lib.skill.fenli.$canKillEnemy(player),
          content: [({ trigger }) => trigger.cancel()],
        },
        use: {
          trigger: { player: 'phaseUseBefore' },
          prompt: '是否发动【奋励】跳过出牌阶段？',
          filter: (_event, player) => player.isMaxHp(),
          check: (_event, player) =>
            !player.needsToDiscard() || (player.countCards('e') > 0 && player.isMaxEquip()) || lib.skill.fenli.$canKillEnemy(player),
          content: [({ trigger }) => trigger.cancel()],
        },
        discard: {
          trigger: { player: 'phaseDiscardBefore' },
          prompt: '是否发动【奋励】跳过弃牌阶段？',
          filter: (_event, player) => player.countCards('e') > 0 && player.isMaxEquip(),
          content: [({ trigger }) => trigger.cancel()],
        },
      },
      ai: { combo: 'pingkou' },
    },
    pingkou: {
      trigger: { player: 'phaseEnd' },
      direct: true,
      filter: (_event, player) => player.storage.pingkou > 0,
      content: [
        ({ player }) =>
          player.askTarget({
            filter: lib.filter.notMe,
            count: [1, player.storage.pingkou],
            ai: (target, player) => get.damageEffect(target, player, player),
          }),
        ({ player, targets }) => {
          for (const target of targets.sortBySeat(player)) target.damage()
        },
      ],
      group: ['pingkou_init', 'pingkou_count'],
      subSkill: {
        init: { trigger: { player: 'phaseBegin' }, silent: true, content: [({ player }) => void (player.storage.pingkou = 0)] },
        count: {
          trigger: {
            player: ['phaseJudge', 'phaseDraw', 'phaseUse', 'phaseDiscard'].flatMap((phase) => [phase + 'Cancelled', phase + 'Skipped']),
          },
          silent: true,
          content: [({ player: { storage } }) => void (storage.pingkou = (storage.pingkou ?? 0) + 1)],
        },
      },
      ai: { combo: 'fenli', effect: { target: ({ name }) => (name === 'lebu' || name === 'bingliang' ? 0.5 : undefined) } },
    },
    youdi: {
      audio: true,
      trigger: { player: 'phaseEnd' },
      direct: true,
      filter: (_event, player) => player.countCards('he') > 0,
      content: [
        ({ player }) =>
          player.askTarget({
            filter: lib.filter.notMe,
            ai: (target, player) =>
              player.countCards('h', 'sha') <= player.countCards('h') / 3 && target.countCards('he') ? -get.attitude(player, target) : 0,
          }),
        ({ player, target }) => {
          game.delay()
          target.discardPlayerCard(player, 'he', true).orEnd()
        },
        ({ player, target, result }) => {
          if (result.cards[0].name !== 'sha') player.gainPlayerCard(target, 'he', true)
        },
      ],
      ai: { expose: 0.2, threaten: 1.4 },
    },
  },
  texts: {
    zhuhuan: '朱桓',
    fenli: '奋励',
    fenli_info:
      '若你的手牌数为全场最多，你可以跳过摸牌阶段；若你的体力值为全场最多，你可以跳过出牌阶段；若你的装备区里有牌且数量为全场最多，你可以跳过弃牌阶段。',
    pingkou: '平寇',
    pingkou_info: '结束阶段，你可以对至多X名其他角色各造成1点伤害（X为你本回合跳过的阶段数）。',
    youdi: '诱敌',
    youdi_info: '结束阶段，你可以令一名其他角色弃置你的一张牌；若此牌不为【杀】，你获得其一张牌。',
  },
}
