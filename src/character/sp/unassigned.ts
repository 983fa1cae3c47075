/** Skills and names that no character of this pack uses. */
export default {
  skill: {
    qingyi: { group: ['qingyi1', 'qingyi2'] },
    qingyi1: {
      audio: true,
      trigger: { player: 'phaseBegin' },
      direct: true,
      content: [
        ({ player }) =>
          player.askUse(
            { name: 'sha' },
            { ai: (target, player) => (player.countCards('h') > 2 ? get.effect(target, { name: 'sha' }, player, player) : 0) },
          ),
        ({ player }) => {
          player.skip('phaseJudge')
          player.skip('phaseDraw')
        },
      ],
    },
    qingyi2: {
      audio: true,
      trigger: { player: 'phaseUseBefore' },
      direct: true,
      filter: (_event, player) => player.countCards('he', { type: 'equip' }) > 0,
      content: [
        ({ player }) =>
          player.askCardTarget({
            filterCard: { type: 'equip' },
            position: 'he',
            among: game.filterPlayer((seat) => player.canUse('sha', seat, false)),
            check: (card) => (_status.event.player.countCards('h') > _status.event.player.hp ? 0 : 6 - get.value(card)),
            ai: (target, player) => get.effect(target, { name: 'sha' }, player, player),
          }),
        ({ player, target, trigger }) => {
          player.useCard({ name: 'sha' }, target)
          trigger.cancel()
        },
      ],
    },
    taichen: {
      enable: 'phaseUse',
      usable: 1,
      filterTarget: (_card, player, target) => player.canUse('sha', target),
      content: [({ player }) => player.loseHp(), ({ player, target }) => player.useCard({ name: 'sha' }, target, false)],
      ai: {
        order: 1,
        result: {
          target: (player, target) =>
            player.hp > Math.max(2, target.hp) && target.countCards('he') < 4 ? get.effect(target, { name: 'sha' }, player, target) : 0,
        },
      },
    },
    spmengjin: {
      trigger: { player: 'shaBegin' },
      direct: true,
      filter: ({ target }) => target.countCards('he') > 0,
      content: [
        ({ player, trigger: { target } }) =>
          player.discardPlayerCard(target, get.prompt('spmengjin', target)).set('logSkill', ['spmengjin', target]),
      ],
      ai: { expose: 0.2 },
    },
    fenxun_old: {
      audio: 2,
      trigger: { player: 'shaBefore' },
      direct: true,
      filter: ({ targets, finished }) => !finished && targets.length === 1,
      content: [
        ({ player, trigger }) =>
          player
            .askCardTarget({
              skill: 'fenxun',
              prompt2: '弃置一张牌，为此杀增加一个目标',
              position: 'he',
              among: trigger.otherTargets(),
              check: (card) => 6 - get.value(card),
              ai: (target, player) => get.effect(target, _status.event.$card, player, player),
            })
            .set('$card', trigger.card),
        ({ trigger, targets }) => trigger.addTargets(targets),
      ],
    },
    kuiwei: {
      audio: 2,
      trigger: { player: 'phaseEnd' },
      $countWeapons: (): number => game.countPlayer((seat) => !!seat.getEquip(1)),
      check: (_event, player) => player.isTurnedOver() || lib.skill.kuiwei.$countWeapons() > 1,
      content: [
        ({ player }) => player.turnOver(),
        ({ player }) => {
          player.draw(2 + lib.skill.kuiwei.$countWeapons())
          player.addSkill('kuiwei2')
        },
      ],
      ai: { effect: { target: (card) => (card.name === 'guiyoujie' ? [0, 2] : undefined) } },
    },
    kuiwei2: {
      audio: false,
      trigger: { player: 'phaseDrawBegin' },
      forced: true,
      content: [
        ({ player }) => {
          const armed = lib.skill.kuiwei.$countWeapons()
          if (armed && player.countCards('he')) player.chooseToDiscard(armed, 'he', true)
          player.removeSkill('kuiwei2')
        },
      ],
    },
    yanzheng: {
      audio: 2,
      enable: 'chooseToUse',
      filterCard: true,
      position: 'e',
      viewAs: { name: 'wuxie' },
      viewAsFilter: (player) => player.hp < player.countCards('h') && player.countCards('e') > 0,
      prompt: '将一张装备区内的牌当无懈可击使用',
      check: (card) => 8 - get.equipValue(card),
    },
    // The older 血祭, which no character has.
    xueji_old: {
      audio: 2,
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.isDamaged() && player.countCards('he', { color: 'red' }) > 0,
      filterCard: { color: 'red' },
      position: 'he',
      filterTarget: (_card, player, target) => target !== player && get.distance(player, target, 'attack') <= 1,
      selectTarget: () => [1, _status.event.player.maxHp - _status.event.player.hp],
      check: (card) => 8 - get.useful(card),
      content: [({ target }) => target.damage(), ({ target }) => target.draw()],
      ai: {
        order: 7,
        maixie: true,
        result: { target: (player, target) => get.damageEffect(target, player) },
        threaten: (_player, target) => (target.hp === 1 ? 2 : target.hp === 2 ? 1.5 : 0.5),
        effect: {
          target: (card, player, target) => {
            if (get.tag(card, 'damage') && target.isHealthy() && target.hasFriend()) return [0, 1]
            if (get.healsInVain(card, player, target)) return [0, 0]
          },
        },
      },
    },
  },
  translate: {
    qingyi: '轻逸',
    qingyi_info:
      '你可以跳过判定阶段和摸牌阶段，视为使用一张无距离限制的【杀】；你可以跳过出牌阶段并弃置一张装备牌，视为使用一张无距离限制的【杀】。',
    qingyi1: '轻逸',
    qingyi2: '轻逸',
    taichen: '抬榇',
    taichen_info: '出牌阶段限一次，你可以失去1点体力，视为对攻击范围内的一名角色使用一张不计入次数的【杀】。',
    spmengjin: '猛进',
    spmengjin_info: '当你使用【杀】指定一名角色为目标后，你可以弃置其一张牌。',
    kuiwei: '溃围',
    kuiwei_info: '结束阶段，你可以翻面并摸2+X张牌；若如此做，你的下个摸牌阶段开始时，你弃置X张牌（X为当时场上武器牌的数量）。',
    kuiwei2: '溃围',
    yanzheng: '严整',
    yanzheng_info: '若你的手牌数大于体力值，你可以将装备区里的一张牌当【无懈可击】使用。',
  },
} satisfies Partial<CharacterPack>
