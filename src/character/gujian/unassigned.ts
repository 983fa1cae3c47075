/** Skills and names that no character of this pack uses. */
export default {
  skill: {
    qianjun: {
      trigger: { player: 'useCard' },
      direct: true,
      $findNeighbours: ({ player, targets: [target] }: GameEvent): Player[] =>
        game.filterPlayer((seat) => seat !== player && seat !== target && get.distance(target, seat) <= 1),
      filter: (event, player) =>
        event.card.name === 'sha' &&
        !event.finished &&
        event.targets.length === 1 &&
        player.countCards('he') > 0 &&
        lib.skill.qianjun.$findNeighbours(event).length > 0,
      content: [
        ({ event, player, trigger }) => {
          const seats: Player[] = (event.targets = lib.skill.qianjun.$findNeighbours(trigger))
          player.askDiscard({
            target: seats,
            position: 'he',
            worth: seats.reduce((sum, seat) => sum + get.effect(seat, { name: 'sha' }, player, player), 0) > 0 && 7,
          })
        },
        ({ trigger, targets }) => trigger.addTargets(targets),
      ],
    },
    xiuhua_old: {
      changeSeat: true,
      trigger: { player: 'shaHit' },
      filter: ({ target }, player) => target !== player.previous,
      content: [({ player, trigger }) => game.swapSeat(trigger.target, player, true, true)],
    },
    yanjia_old: {
      enable: 'chooseToUse',
      filterCard: { type: 'equip' },
      position: 'he',
      viewAs: { name: 'wuzhong' },
      viewAsFilter: (player) => player.countCards('he', { type: 'equip' }) > 0,
      prompt: '将一张装备牌当无中生有使用',
      check: (card) => {
        const seat = _status.currentPhase ?? _status.event.player
        if (seat.countCards('he', { subtype: get.subtype(card)! }) > 1) return 11 - get.equipValue(card)
        return seat.countCards('h') < seat.hp ? 6 - get.value(card) : 2 - get.equipValue(card)
      },
      ai: { order: 9, threaten: 1.1 },
    },
    jizhan: {
      changeSeat: true,
      enable: 'phaseUse',
      usable: 1,
      filter: (event, player) => lib.filter.filterCard({ name: 'sha' }, player, event),
      filterTarget: (_card, player, target) => target !== player && target !== player.next && player.canUse('sha', target, false),
      content: [
        ({ player, target }) => {
          game.swapSeat(player, target, true, true)
          player.useCard({ name: 'sha' }, target, false)
        },
      ],
      ai: { order: 4, result: { target: (player, target) => get.effect(target, { name: 'sha' }, player, target) } },
    },
    jiehuo_old: {
      unique: true,
      forbid: ['infinity'],
      intro: { content: 'limited' },
      init: (player) => void (player.storage.jiehuo = false),
      enable: 'phaseUse',
      skillAnimation: true,
      animationColor: 'fire',
      line: 'fire',
      filter: (_event, player) => !player.storage.jiehuo,
      filterTarget: (_card, player, target) => target !== player,
      selectTarget: -1,
      content: [
        ({ player, target }) => {
          if (!player.storage.jiehuo) {
            Object.assign(player.storage, { jiehuo: true, jiehuo2: player.maxHp })
            player.addSkill('jiehuo2')
          }
          target?.damage(Math.min(target.hp, player.storage.jiehuo2), 'fire')
        },
      ],
    },
    jiehuo2: { trigger: { player: 'phaseUseEnd' }, forced: true, popup: false, content: [({ player }) => player.die()] },
  },
  translate: {
    qianjun: '千军',
    qianjun_info: '当你使用【杀】指定唯一目标时，你可以弃置一张牌，令其距离1以内的其他角色也成为目标。',
    jizhan: '疾战',
    jizhan_info: '出牌阶段限一次，你可以将座位移至一名其他角色之前，视为对其使用一张不计入次数的【杀】。',
  },
} satisfies Partial<CharacterPack>
