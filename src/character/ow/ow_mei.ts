export const ow_mei: Character = {
  entry: ['female', 'wei', 3, ['bingqiang', 'jidong', 'baoxue']],
  intro:
    '研究气候的科学家，被暴风雪困在极地考察站，在冷冻舱里一睡多年。醒来后她带着同伴留下的数据独自走出冰原，用自己发明的制冷装置，守护这个值得守护的世界。',
  skills: {
    bingqiang: {
      enable: 'phaseUse',
      position: 'he',
      selectCard: [1, Infinity],
      complexCard: true,
      filterCard: (card) => ui.selected.cards.every((other) => get.color(other) === get.color(card)),
      $hasRoom: (seat: Player): boolean =>
        [seat, seat.next, seat.previous].every((each) => !each?.hasSkill('bingqiang2') && !each?.hasSkill('bingqiang5')),
      $findNeighbours: (seat: Player): Player[] => game.filterPlayer((other) => other !== seat && get.distance(seat, other, 'pure') === 1),
      /** Returns the sum of the player's attitudes to this seat and its neighbours. */
      $sumAttitudes: (player: Player, seat: Player): number =>
        [seat, ...lib.skill.bingqiang.$findNeighbours(seat)].reduce((sum, each) => sum + get.attitude(player, each), 0),
      filterTarget: (_card, _player, target) => lib.skill.bingqiang.$hasRoom(target),
      changeTarget: (_player, targets) => void targets.addArray(lib.skill.bingqiang.$findNeighbours(targets[0])),
      check: (card) => {
        if (ui.selected.cards.length) return 0
        const { $hasRoom, $sumAttitudes } = lib.skill.bingqiang
        const values = game.filterPlayer($hasRoom).map((seat) => $sumAttitudes(_status.event.player, seat))
        const balance = Math.max(0, ...values) + Math.min(0, ...values)
        return !balance || get.color(card) === (balance > 0 ? 'red' : 'black') ? 5 - get.value(card) : 0
      },
      content: [
        ({ player, target, cards }) => {
          const wall = get.color(cards[0]) === 'red' ? 'bingqiang2' : 'bingqiang5'
          target.storage[wall] = cards.length
          target.syncStorage(wall)
          target.addSkill(wall)
          ;(player.storage.bingqiang ??= []).add(target)
          player.addSkill('bingqiang_remove')
        },
      ],
      subSkill: {
        // A skill of its own, because the owner can lose 冰墙 before the walls disappear.
        remove: {
          temp: true,
          trigger: { player: ['phaseBegin', 'dieBegin'] },
          silent: true,
          content: [
            ({ player }) => {
              for (const seat of player.storage.bingqiang.splice(0)) seat.removeSkill(['bingqiang2', 'bingqiang5'])
              player.removeSkill('bingqiang_remove')
            },
          ],
        },
      },
      ai: {
        order: 11,
        result: {
          player: (player, target) => {
            const [card] = ui.selected.cards
            return card ? lib.skill.bingqiang.$sumAttitudes(player, target) * (get.color(card) === 'red' ? 1 : -1) : 0
          },
        },
      },
    },
    bingqiang2: {
      mark: true,
      intro: { content: '防御距离+#' },
      mod: { globalTo: (_from, to, distance) => distance + (to.storage.bingqiang2 ?? 0) },
    },
    bingqiang5: {
      mark: true,
      intro: { content: '进攻距离-#' },
      mod: { globalFrom: (from, _to, distance) => distance + (from.storage.bingqiang5 ?? 0) },
    },
    jidong: {
      alter: true,
      trigger: { global: 'phaseEnd' },
      filter: (_event, player) => player.hp === 1 && !player.isTurnedOver(),
      content: [
        ({ player }) => {
          player.turnOver()
          player.recover(2)
        },
        ({ player }) => {
          if (!get.is.altered('jidong') && player.isTurnedOver()) player.addTempSkill('jidong2', { player: 'turnOverAfter' })
        },
      ],
      ai: { threaten: (_player, target) => (target.hp === 1 ? 2 : 1) },
    },
    jidong2: {
      trigger: { player: 'damageBefore' },
      silent: true,
      content: [({ trigger }) => trigger.cancel()],
      mod: { targetEnabled: (_card, player, target) => (player === target ? undefined : false) },
      ai: { nofire: true, nothunder: true, nodamage: true, effect: { target: (card) => (get.tag(card, 'damage') ? [0, 0] : undefined) } },
    },
    baoxue: {
      unique: true,
      alter: true,
      limited: true,
      animationColor: 'water',
      line: 'thunder',
      delay: false,
      enable: 'phaseUse',
      filter: (_event, player) => !player.storage.baoxue && player.countCards('he', { color: 'black' }) > 0,
      filterTarget: (_card, player, target) => target !== player,
      selectTarget: () => [1, _status.event.player.countCards('he', { color: 'black' })],
      contentBefore: [
        ({ player }) => {
          game.delayx()
          player.awakenSkill('baoxue')
          player.showHandcards()
          player.discard(player.getCards('he', { color: 'black' }))
        },
      ],
      content: [
        ({ target }) => {
          if (!get.is.altered('baoxue')) target.randomDiscard()
        },
        ({ target }) => target.turnOver(true),
      ],
      contentAfter: [
        ({ player }) => {
          if (get.is.altered('baoxue')) player.turnOver(true)
        },
      ],
      ai: {
        order: (_skill, player) => {
          const blackCount = player.countCards('he', { color: 'black' })
          const enemyCount = game.countPlayer((seat) => get.attitude(player, seat) < 0)
          return blackCount === 1 && enemyCount > 1 ? 0 : blackCount > enemyCount ? 1 : 11
        },
        result: { target: (player, target) => (target.hasSkillTag('noturn') || player.hasUnknown() ? 0 : -1) },
      },
    },
  },
  texts: {
    ow_mei: '小美',
    bingqiang: '冰墙',
    bingqiang_info:
      '出牌阶段，你可以弃置X张颜色相同的牌，在一名角色及其相邻角色处筑起冰墙（不能与已有的冰墙重叠），直到你的下回合开始：红色，他们的防御距离+X；黑色，他们的进攻距离-X。',
    bingqiang2: '冰墙',
    bingqiang2_bg: '墙',
    bingqiang5: '冰墙',
    bingqiang5_bg: '障',
    jidong: '急冻',
    jidong_info:
      '一名角色的结束阶段，若你的体力值为1且武将牌正面朝上，你可以翻面并回复2点体力；翻回之前，防止你受到的伤害，且你不能成为其他角色的牌的目标。',
    jidong_info_alter: '一名角色的结束阶段，若你的体力值为1且武将牌正面朝上，你可以翻面并回复2点体力。',
    baoxue: '暴雪',
    baoxue_info: '限定技，出牌阶段，你可以展示手牌并弃置所有黑色牌，令至多等量的其他角色各随机弃置一张牌并翻至背面。',
    baoxue_info_alter: '限定技，出牌阶段，你可以展示手牌并弃置所有黑色牌，令至多等量的其他角色翻至背面，然后你也翻至背面。',
  },
}
