/** Skills and names that no character of this pack uses. */
export default {
  skill: {
    duwen2: {
      trigger: { source: 'damageEnd' },
      forced: true,
      filter: (event, player) => event.card?.name === 'sha' && event.notLink() && player.hp === event.player.hp,
      content: [({ player }) => player.draw(2)],
    },
    juji_old: {
      trigger: { player: 'shaBegin' },
      forced: true,
      group: 'juji2',
      filter: ({ target }, player) => get.distance(target, player, 'attack') > 1,
      content: [({ trigger }) => void (trigger.directHit = true)],
    },
    juji2_old: {
      enable: 'phaseUse',
      usable: 1,
      filterTarget: (_card, player, target) => target !== player,
      content: [
        ({ player, target }) => {
          target.addTempSkill('juji3', { player: 'phaseEnd' })
          ;(target.storage.juji3 ??= []).add(player)
        },
      ],
      mod: {
        targetInRange: (_card, player, target) => (target.hasSkill('juji3') && target.storage.juji3?.includes(player) ? true : undefined),
      },
    },
    juji3_old: {
      mark: true,
      intro: { nocount: true, content: (_value: unknown, player: Player) => `对${get.translation(player.storage.juji3)}使用卡牌无视距离` },
      mod: { targetInRange: (_card, player, target) => (player.storage.juji3?.includes(target) ? true : undefined) },
    },
    zhuagou: {
      changeSeat: true,
      enable: 'phaseUse',
      usable: 1,
      filterCard: true,
      filterTarget: (_card, player, target) => target !== player && target !== player.next,
      check: (card) => 4 - get.value(card),
      content: [({ player, target }) => game.swapSeat(player, target, true, true)],
      ai: {
        order: 5,
        result: {
          player: (player, target) =>
            Number(
              (target === player.previous && get.attitude(player, target) > 0) ||
                (target === player.next.next && get.attitude(player, player.next) < 0),
            ),
        },
      },
    },
    bingqiang_old: {
      trigger: { global: 'phaseBegin' },
      direct: true,
      filter: (_event, player) => player.countCards('he') > 0,
      content: [
        ({ player, trigger: { player: seat } }) => {
          const isKeen = get.attitude(player, seat) > 0 ? seat.hp === 1 : Math.random() < 0.5
          player
            .askDiscard({
              target: seat,
              position: 'he',
              selectCard: [1, Math.max(1, player.countCards('h'))],
              check: (card) => (ui.selected.cards.length ? 0 : _status.event.$most - get.value(card)),
              skill: 'bingqiang',
            })
            .set('$most', isKeen ? 6 : Math.random() < 0.3 ? 4 : -Infinity)
        },
        ({ event, player, trigger, result }) => {
          event.num = result.cards.length
          const options = ['防御距离+', '防御距离-', '进攻距离+', '进攻距离-'].map((text) => text + event.num)
          const [likely, otherwise] = get.attitude(player, trigger.player) > 0 ? [0, 2] : [3, 1]
          player.chooseControlList('冰墙', options, true).choice = Math.random() < 0.7 ? likely : otherwise
        },
        ({ num, result, trigger: { player: seat } }) => {
          const wall = `bingqiang${result.index + 2}`
          seat.storage[wall] = num
          seat.addTempSkill(wall, { player: 'phaseBegin' })
        },
      ],
      ai: { expose: 0.1 },
    },
    bingqiang3: {
      mark: true,
      intro: { content: '防御距离-#' },
      mod: { globalTo: (_from, to, distance) => distance - (to.storage.bingqiang3 ?? 0) },
    },
    bingqiang4: {
      mark: true,
      intro: { content: '进攻距离+#' },
      mod: { globalFrom: (from, _to, distance) => distance - (from.storage.bingqiang4 ?? 0) },
    },
    shuangqiang: {
      trigger: { source: 'damageBegin' },
      logTarget: 'player',
      filter: ({ num, player: victim }) => num > 0 && !victim.isTurnedOver(),
      check: ({ player: victim }, player) => get.attitude(player, victim) > 0 === (victim.hp === 1),
      content: [
        ({ trigger }) => {
          trigger.num--
          trigger.player.draw()
          trigger.player.turnOver()
        },
      ],
    },
    mujing_old: {
      trigger: { player: 'useCardToBegin' },
      direct: true,
      filter: ({ target }, player) =>
        target && target !== player && target.countCards('he') > 0 && get.distance(target, player, 'attack') > 1,
      content: [
        ({ player, trigger }) => player.discardPlayerCard(trigger.target, 'he', get.prompt('mujing')).set('logSkill', 'mujing').orEnd(),
        ({ player, trigger }) => {
          if (player.countCards('h') <= trigger.target.countCards('h')) player.draw()
        },
      ],
    },
    feiren3: {
      trigger: { player: 'useCardAfter' },
      filter: (event, player) =>
        event.card.name === 'sha' &&
        get.suit(event.card) === 'spade' &&
        event.getParent().name !== 'feiren3' &&
        event.targets.every((seat) => seat.isIn() && player.canUse('sha', seat, false, false)),
      content: [
        ({ player, trigger: { card, targets } }) =>
          player.useCard(game.createCard('sha', 'spade', card.number, card.nature), targets.slice()),
      ],
      ai: { threaten: 1.3 },
    },
    luan2_old: {
      mark: true,
      intro: { content: (_value: unknown, { storage }: Player) => lib.skill.xie.$describeOrb('失去', storage.luan2, storage.luan) },
      onremove: ['luan', 'luan2'],
      group: ['luan3', 'luan4'],
      trigger: { global: 'phaseEnd' },
      forced: true,
      filter: (event, player) => lib.skill.xie.$isDue(player.storage.luan, event.player === player),
      content: [
        ({ player }) => {
          if (player.storage.luan === 'now') player.storage.luan = game.phaseNumber
          player.loseHp()
        },
      ],
    },
    luan3_old: {
      trigger: { global: 'phaseBegin' },
      silent: true,
      content: [
        ({ player }) => {
          player.storage.luan2_markcount = lib.skill.xie.$countTurnsLeft(player.storage.luan)
          player.updateMarks()
        },
      ],
    },
    shanxian2: {
      trigger: { player: ['gainBegin', 'loseBegin'] },
      silent: true,
      content: [({ player }) => player.removeSkill('shanxian2')],
    },
  },
  translate: {
    duwen2: '毒吻',
    zhuagou: '抓钩',
    zhuagou_info: '出牌阶段限一次，你可以弃置一张手牌，将你的座位移到一名其他角色之前。',
    bingqiang3: '冰墙',
    bingqiang3_bg: '墙',
    bingqiang4: '冰墙',
    bingqiang4_bg: '墙',
    shuangqiang: '霜枪',
    shuangqiang_info: '当你对武将牌正面朝上的角色造成伤害时，你可以令伤害-1，然后其摸一张牌并翻面。',
    mujing_old_info: '当你对攻击范围内不含你的其他角色使用牌时，你可以弃置其一张牌，然后若你的手牌不多于其，你摸一张牌。',
    luan_old_info: '出牌阶段，你可以弃置一张黑桃手牌，令一名其他角色于其下个结束阶段及此后每隔六回合失去1点体力，直到你死亡。',
  },
} satisfies Partial<CharacterPack>
