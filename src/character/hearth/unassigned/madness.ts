/** Unused skills that control a seat or take its turn. */
export default {
  skill: {
    bianxing2: {},
    mengye_old: {
      trigger: { player: 'phaseAfter' },
      priority: -50,
      direct: true,
      /** Returns the revealed loyalist who acts for a hidden lord. */
      $findRegent: () => get.mode() === 'identity' && _status.mode === 'zhong' && (game as Game & { zhong?: Player }).zhong,
      filter: (_event, player) => !player.isTurnedOver() && !_status.noswap && player !== lib.skill.mengye_old.$findRegent(),
      content: [
        ({ player }) => {
          const regent = lib.skill.mengye_old.$findRegent()
          player.askTarget({
            skill: 'mengye',
            among: regent ? [regent] : game.filterPlayer((seat) => seat !== player && seat.identity !== 'zhu' && !get.is.jun(seat)),
            ai: (target, player) => {
              const enmity = -get.attitude(player, target)
              const surplus = target.needsToDiscard() ? 3 : target.needsToDiscard(1) ? 1 : 0
              if (enmity <= 0 || (!surplus && target.countCards('h') <= 3)) return 0
              return enmity + surplus + target.countCards('h') + get.threaten(target)
            },
          })
        },
        ({ player, target }) => {
          Object.assign(target.storage, { mengye2: player, mengye4: target.ai.shown })
          target.addSkill('mengye2')
          player.turnOver()
          game.delay()
        },
        ({ player, target }) => {
          target.storage.mengye3 = player === game.me
          if (player === game.me) game.swapPlayerAuto(target)
          else {
            target.addSkill('mad')
            target.unmarkSkill('mad')
          }
          player.out('mengye')
          target.insertPhase()
        },
      ],
      ai: { threaten: 2 },
    },
    mengye2: {
      temp: true,
      vanish: true,
      mark: 'character',
      intro: { content: '由$控制本回合行动' },
      init: (player) => {
        player.ai.modAttitudeFrom = (from, to) => (to === from ? 0 : get.attitude(from.storage.mengye2, to))
        player.ai.modAttitudeTo = (from, to, attitude) => (from === to ? attitude : 0)
      },
      onremove: (player) => {
        delete player.ai.modAttitudeFrom
        delete player.ai.modAttitudeTo
        for (const key of ['mengye2', 'mengye3', 'mengye4']) delete player.storage[key]
      },
      trigger: { player: ['phaseAfter', 'dieBegin'] },
      forced: true,
      popup: false,
      content: [
        ({ player }) => {
          const { mengye2: controller, mengye3: wasPerson, mengye4: shown } = player.storage
          controller.in('mengye')
          if (player === game.me && wasPerson) game.swapPlayerAuto(controller)
          if (typeof player.ai.shown === 'number') player.ai.shown = shown
          player.removeSkill(['mad', 'mengye2'])
        },
      ],
    },
    mengye3: {},
    gfuhun: {
      trigger: { player: 'phaseEnd' },
      direct: true,
      filter: (_event, player) => player.countCards('h') > 0 && !player.isTurnedOver(),
      content: [
        ({ player }) =>
          player.askTarget({
            filter: (_card, player, target) => target !== player && target.countCards('h') > 0,
            ai: (target, player) => -get.attitude(player, target),
          }),
        ({ player, target }) => player.chooseToCompare(target),
        ({ player, target, result }) => {
          if (!result.bool) return
          target.goMad({ player: 'phaseAfter' })
          player.turnOver(true)
        },
      ],
      ai: { expose: 0.2, threaten: 1.5 },
    },
    bingdong_old: {
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => !player.isTurnedOver(),
      filterTarget: (_card, player, target) => target !== player && !target.isTurnedOver(),
      content: [({ player }) => player.turnOver(true), ({ target }) => target.turnOver(true)],
      ai: {
        order: 1,
        expose: 0.2,
        result: { target: (player, target) => (get.attitude(player, target) < -3 && player.identity !== 'zhu' ? -1 : 0) },
      },
    },
    kuangluan_old: { group: ['kuangluan_count1', 'kuangluan_count2', 'kuangluan_use'] },
    kuangluan_count1: {
      trigger: { player: 'useCard' },
      silent: true,
      filter: ({ card }, player) => _status.currentPhase === player && get.type(card) === 'trick',
      content: [({ player: { storage } }) => void (storage.kuangluan = (storage.kuangluan ?? 0) + 1)],
    },
    kuangluan_count2: { trigger: { player: 'phaseBegin' }, silent: true, content: [({ player }) => void (player.storage.kuangluan = 0)] },
    kuangluan_use: {
      trigger: { player: 'phaseUseEnd' },
      forced: true,
      filter: (_event, player) => player.storage.kuangluan > 0,
      content: [
        ({ event, player }) => {
          event.num = player.storage.kuangluan
          event.$tricks = get.inpile('trick')
          delete player.storage.kuangluan
        },
        ({ event, player }) => {
          if (lib.skill.qianhou.$useRandomTrick(player, event.$tricks) && --event.num) event.redo()
        },
      ],
    },
    kuangluan: {
      trigger: { player: 'damageEnd' },
      forced: true,
      priority: 10,
      filter: ({ source }, player) => source !== player && source?.isIn(),
      content: [({ trigger }) => trigger.source.goMad('phaseAfter')],
      ai: { maixie_defend: true, threaten: 0.3 },
    },
    kuangluan2: {
      trigger: { player: 'phaseBegin' },
      forced: true,
      priority: 10,
      filter: (_event, player) => player.storage.kuangluan?.length >= 2,
      content: [
        ({ player }) => {
          player.recover(player.maxHp)
          player.goMad('phaseAfter')
        },
      ],
    },
    kuangluan3: {
      trigger: { player: 'phaseBegin' },
      silent: true,
      content: [
        ({ player }) => {
          player.storage.kuangluan = []
          player.unmarkSkill('kuangluan')
        },
      ],
    },
  },
  translate: {
    mengye_old: '梦魇',
    mengye_old_info: '回合结束后，你可以翻面并选择一名其他非主公角色，其进行一个由你控制的额外回合；在此期间你被移出游戏。',
    mengye2: '梦魇',
    gfuhun: '附魂',
    gfuhun_info: '结束阶段，若你的武将牌正面朝上，你可以与一名其他角色拼点；若你赢，你翻面，其进入混乱状态，直到其下个回合结束。',
    kuangluan: '狂乱',
    kuangluan_info: '锁定技，当你受到其他角色造成的伤害后，其进入混乱状态，直到当前回合结束。',
    kuangluan2: '狂乱',
    kuangluan_use: '狂乱',
  },
} satisfies Partial<CharacterPack>
