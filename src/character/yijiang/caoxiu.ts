export const caoxiu: Character = {
  entry: ['male', 'wei', 4, ['qianju', 'qingxi']],
  intro:
    '字文烈，曹操的族子。少年时辗转千里投奔曹操，被称为“吾家千里驹”。汉中之战识破张飞的疑兵，大破吴兰；后镇守扬州，因轻信周鲂诈降而败于石亭，发背疽而死。',
  skills: {
    qianju: { mod: { globalFrom: (from, _to, distance) => distance - (from.maxHp - from.hp) } },
    qingxi: {
      trigger: { source: 'damageBegin' },
      logTarget: 'player',
      filter: ({ card }, player) => card?.name === 'sha' && player.getEquip(1),
      check: ({ player: hurt }, player) => get.attitude(player, hurt) < 0,
      content: [
        ({ event, player, trigger: { player: hurt } }) => {
          const range = 1 - (get.info(player.getEquip(1)!).distance?.attackFrom ?? 0)
          event._result = { bool: false } as Result
          if (hurt.countCards('h') < range) return
          hurt
            .chooseToDiscard(range, `弃置${get.cnNumber(range)}张手牌，或令杀的伤害+1`)
            .set('num', range)
            .set('ai', (card) => {
              const { player, num } = _status.event
              if (player.hp === 1) return (get.type(card) === 'basic' ? 8 : 10) - get.value(card)
              return num > 2 ? 0 : 8 - get.value(card)
            })
        },
        ({ player, trigger, result }) => {
          if (result.bool) player.discard(player.getEquip(1))
          else trigger.num++
        },
      ],
    },
    taoxi: {
      audio: 2,
      trigger: { player: 'useCardToBegin' },
      logTarget: 'target',
      filter: ({ target, targets }, player) =>
        _status.currentPhase === player &&
        targets.length === 1 &&
        target !== player &&
        target.countCards('h') > 0 &&
        !player.hasSkill('taoxi4'),
      check: ({ target }, player) => get.attitude(player, target) < 0,
      intro: { content: 'card' },
      /** Returns the card revealed by 讨袭, if its holder still has it. */
      $getRevealedCard: ({ storage: { taoxi: card, taoxi2: holder } }: Player) =>
        card && holder.getCards('hej').includes(card) ? card : undefined,
      $clearRevealedCard: (player: Player) => {
        delete player.storage.taoxi
        delete player.storage.taoxi2
        player.unmarkSkill('taoxi')
      },
      content: [
        ({ player, trigger: { target } }) => {
          const card = target.getCards('h').randomGet()
          player.showCards(card)
          player.storage.taoxi = card
          player.storage.taoxi2 = target
          player.markSkill('taoxi', true)
          player.addTempSkill('taoxi4')
        },
      ],
      group: ['taoxi2', 'taoxi3'],
    },
    taoxi2: {
      audio: false,
      enable: 'phaseUse',
      multitarget: true,
      multiline: true,
      complexTarget: true,
      prompt: (_event, player) => `使用${get.translation(player.storage.taoxi)}`,
      filter: (event, player) => {
        const card: Card | undefined = lib.skill.taoxi.$getRevealedCard(player)
        return card && lib.filter.filterCard(card, player, event) && (get.info(card).notarget || player.hasUseTarget(card))
      },
      filterTarget: (_card, player, target) => player.canUse(player.storage.taoxi, target),
      selectTarget: () => {
        const { player } = _status.event
        const { notarget, selectTarget = 1 } = get.info(player.storage.taoxi as Card)
        if (notarget) return -1
        return typeof selectTarget === 'function' ? selectTarget(player.storage.taoxi, player) : selectTarget
      },
      content: [
        ({ player, targets }) => {
          const { taoxi: card, taoxi2: holder } = player.storage
          lib.skill.taoxi.$clearRevealedCard(player)
          // Puts the card in the discard pile first, so that it is not lost if the user dies.
          holder.lose(card)
          player.$throw(card)
          player.useCard(card as Card, targets).animate = false
        },
      ],
      ai: { order: 8, result: { player: 1, target: (player, target) => get.effect(target, player.storage.taoxi, player, target) } },
    },
    taoxi3: {
      trigger: { player: 'phaseEnd' },
      silent: true,
      filter: (_event, player) => player.storage.taoxi,
      content: [
        ({ player }) => {
          if (lib.skill.taoxi.$getRevealedCard(player)) player.loseHp()
          lib.skill.taoxi.$clearRevealedCard(player)
        },
      ],
    },
    taoxi4: {},
  },
  texts: {
    caoxiu: '曹休',
    qianju: '千驹',
    qianju_info: '锁定技，你计算与其他角色的距离-X（X为你已损失的体力值）。',
    qingxi: '倾袭',
    qingxi_info:
      '当你使用【杀】造成伤害时，若你装备了武器，你可以令受伤的角色选择一项：弃置X张手牌，然后你弃置此武器（X为此武器的攻击范围）；或令此伤害+1。',
    taoxi: '讨袭',
    taoxi_info:
      '你的回合内限一次，当你使用牌指定一名其他角色为唯一目标后，你可以随机展示其一张手牌，本回合出牌阶段你可以使用此牌；结束阶段，若其仍持有此牌，你失去1点体力。',
    taoxi2: '讨袭',
    taoxi3: '讨袭',
  },
}
