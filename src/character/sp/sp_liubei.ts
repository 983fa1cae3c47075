export const sp_liubei: Character = {
  entry: ['male', 'shu', 4, ['zhaolie', 'shichou']],
  skills: {
    zhaolie: {
      trigger: { player: 'phaseDrawBegin' },
      direct: true,
      among: (_event, player) => game.filterPlayer((seat) => seat !== player && get.distance(player, seat, 'attack') <= 1),
      filter: ({ finished }) => !finished,
      content: [
        ({ player }) =>
          player.askTarget({
            ai: (target, player) => (get.attitude(player, target) > 0 ? 0 : get.damageEffect(target, player, player)),
          }),
        ({ player, target, trigger }) => {
          trigger.num--
          player.storage.zhaolie = target
          player.addTempSkill('zhaolie2', ['phaseDrawAfter', 'phaseDrawCancelled'])
        },
      ],
    },
    zhaolie2: {
      trigger: { player: 'phaseDrawEnd' },
      forced: true,
      popup: false,
      onremove: ['zhaolie'],
      filter: (_event, player) => player.storage.zhaolie?.isIn(),
      content: [
        ({ event, player }) => {
          const cards = (event.cards = get.topCards(3))
          event.target = player.storage.zhaolie
          event._oncancel = () => cards.filter((card) => !card.parentNode).forEach((card) => card.discard())
          player.showCards(cards)
        },
        ({ event, player, target, cards }) => {
          const kept = (event.cards = cards.filter((card) => get.type(card) === 'basic' && card.name !== 'tao'))
          const num = (event.num = cards.filter((card) => get.type(card) !== 'basic').length)
          for (const card of cards) if (!kept.includes(card)) card.discard()
          if (num)
            target
              .chooseToDiscard(
                'he',
                num,
                `弃置${get.cnNumber(num)}张牌并令${get.translation(player)}拿牌，或受到${get.cnNumber(num)}点伤害并拿牌`,
              )
              .set('$most', [target.hp > 1 ? -Infinity : 7, 8, 10][num - 1])
              .set('ai', (card) => _status.event.$most - get.value(card))
          else if (kept.length)
            target
              .chooseTarget(
                `选择一个目标获得${get.translation(kept)}`,
                true,
                (_card, player, seat) => seat === player || seat === _status.event.source,
              )
              .set('source', player)
              .set('ai', (seat) => get.attitude(_status.event.player, seat))
          else event.finish()
        },
        ({ event, player, target, num, result }) => {
          if (!num) event.target = result.targets[0]
          else if (result.bool) event.target = player
          else target.damage(num, player)
        },
        ({ event, target, cards }) => {
          if (cards.length && target.isIn()) target.gain(cards, 'gain2')
          else event._oncancel!()
        },
      ],
    },
    shichou: {
      unique: true,
      zhuSkill: true,
      skillAnimation: true,
      enable: 'phaseUse',
      intro: { content: 'limited' },
      init: (player) => {
        if (!player.hasZhuSkill('shichou')) return
        player.storage.shichou = false
        player.markSkill('shichou')
      },
      filter: (_event, player) => player.hasZhuSkill('shichou') && !player.storage.shichou && player.countCards('he') >= 2,
      position: 'he',
      filterCard: true,
      selectCard: 2,
      discard: false,
      lose: false,
      prepare: 'give',
      filterTarget: (_card, player, target) => target !== player && target.group === 'shu',
      check: (card) => 7 - get.value(card),
      content: [
        ({ player, target, cards }) => {
          player.storage.shichou = true
          player.awakenSkill('shichou')
          target.gain(cards, player)
          player.storage.shichou_target = target
          player.addSkill('shichou2')
          target.markSkillCharacter('shichou', player, '誓仇', `代替${get.translation(player)}承受伤害直到首次进入濒死状态`)
        },
      ],
      ai: {
        order: 7,
        result: {
          player: (player, target) => {
            if (player.hasUnknown()) return 0
            const attitude = get.attitude(player, target)
            if (attitude <= 0) return (10 - attitude) / (target.hp === 1 ? 2 : 1)
            return target.hp === 1 ? 0 : (10 - attitude) / 4
          },
        },
      },
    },
    shichou2: {
      temp: true,
      trigger: { player: 'damageBefore' },
      forced: true,
      popup: false,
      group: 'shichou3',
      // Each seat passes the damage on only once. Otherwise two seats that have chosen each other would loop forever.
      filter: (event, player) => player.storage.shichou_target?.isIn() && !event.$passedBy?.includes(player),
      content: [
        ({ player, trigger }) => {
          const sworn: Player = player.storage.shichou_target
          trigger.$passedBy = [...(trigger.$passedBy ?? []), player]
          trigger.player = sworn
          sworn.addSkill('shichou4')
          player.logSkill('shichou2', sworn)
          game.delay(0.5)
          trigger.refire()
        },
      ],
      onremove: ({ storage }) => {
        storage.shichou_target?.unmarkSkill('shichou')
        delete storage.shichou_target
      },
      ai: {
        effect: {
          target: (card, player, target) => {
            const sworn = target.storage.shichou_target
            if (!sworn || !get.tag(card, 'damage')) return
            if (player.hasSkillTag('jueqing', false, target)) return [1, -2]
            if (get.attitude(player, target) > 0) return [0, 0]
            // Prevents an endless loop between two seats that have chosen each other.
            const effect = sworn.hasSkill('shichou2') ? 0 : get.damageEffect(sworn, player, target)
            return [0, effect > 0 ? 1 : effect < 0 ? -2 : 0]
          },
        },
      },
    },
    shichou3: {
      trigger: { global: ['dying', 'dieBegin'] },
      priority: 10,
      silent: true,
      filter: (event, player) => event.player === player.storage.shichou_target,
      content: [({ player }) => player.removeSkill('shichou2')],
    },
    shichou4: {
      vanish: true,
      trigger: { player: ['damageAfter', 'damageCancelled', 'damageZero'] },
      silent: true,
      filter: (event) => !!event.$passedBy,
      content: [
        ({ event, player, trigger }) => {
          if (event.triggername === 'damageAfter' && trigger.num > 0) player.draw(trigger.num)
          player.removeSkill('shichou4')
        },
      ],
    },
  },
  texts: {
    sp_liubei: 'sp刘备',
    zhaolie: '昭烈',
    zhaolie_info:
      '摸牌阶段，你可以少摸一张牌并选择攻击范围内的一名其他角色，然后亮出牌堆顶的三张牌，将其中的非基本牌和【桃】置入弃牌堆。该角色选择一项：1.弃置X张牌，令你获得其余的牌；2.受到你造成的X点伤害，获得其余的牌（X为其中非基本牌的数量）。',
    shichou: '誓仇',
    shichou_info:
      '主公技，限定技，出牌阶段，你可以交给一名其他蜀势力角色两张牌。此后每当你受到伤害时，改为由其承受，然后其摸与伤害值等量的牌，直到其首次进入濒死状态。',
    shichou2: '誓仇',
  },
}
