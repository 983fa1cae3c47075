export const pal_yuntianhe: Character = {
  entry: ['male', 'wu', 4, ['longxi', 'zhuyue', 'guanri']],
  intro: '在黄山青鸾峰独自长大的少年，以打猎为生，不通世故，心地澄澈。下山追寻父母的往事，得神龙之息，最终挽弓射落坠向人间的琼华。',
  skills: {
    longxi: {
      trigger: { player: ['chooseToRespondBegin', 'chooseToUseBegin'] },
      silent: true,
      priority: 101,
      filter: (_event, player) => _status.currentPhase !== player,
      content: [
        ({ player, trigger }) => {
          const fitting: Card[] = lib.skill.longxi.$listTopCards().filter((card: Card) => trigger.accepts(card))
          if (!fitting.length) return
          player.gain(fitting, 'draw')
          player.logSkill('longxi')
          game.log(player, `获得了${get.cnNumber(fitting.length)}张牌`)
        },
      ],
      hiddenCard: (player, name) =>
        _status.currentPhase !== player && lib.skill.longxi.$listTopCards().some((card: Card) => card.name === name),
      $visibleCards: 2,
      $listTopCards: () => Array.from(ui.cardPile.children).slice(0, lib.skill.longxi.$visibleCards),
      ai: { effect: { target: (card) => (get.tag(card, 'respondShan') || get.tag(card, 'respondSha') ? 0.7 : undefined) } },
    },
    zhuyue: {
      alter: true,
      locked: false,
      enable: 'phaseUse',
      usable: 1,
      init: (player) => void (player.storage.zhuyue = []),
      filter: (_event, player) => player.hasCard((card) => lib.skill.zhuyue.$isValidCost(card)),
      filterCard: (card) => lib.skill.zhuyue.$isValidCost(card),
      filterTarget: (_card, player, target) => target !== player && target.countCards('he') > 0,
      selectTarget: [1, 2],
      multitarget: true,
      multiline: true,
      check: (card) => 7 - get.value(card),
      content: [
        ({ player, targets }) => {
          for (const target of targets.sortBySeat(player)) target.randomDiscard()
          player.storage.zhuyue.addArray(targets)
        },
      ],
      $isValidCost: (card: Card) => get.type(card) !== 'basic' && (!get.is.altered('zhuyue') || get.color(card) === 'black'),
      mod: {
        targetInRange: (card, player, target) => {
          if (card.name === 'sha' && player.storage.zhuyue?.includes(target)) return true
        },
        selectTarget: (card, player, range) => {
          if (card.name === 'sha' && player.storage.zhuyue?.length) range.fill(-1)
        },
        playerEnabled: (card, { storage }, target) => {
          if (card.name === 'sha' && storage.zhuyue?.length && !storage.zhuyue.includes(target)) return false
        },
      },
      group: 'zhuyue2',
      intro: { content: 'players' },
      ai: { order: 10, threaten: 1.2, expose: 0.2, result: { target: (_player, target) => (target.countCards('he') ? -1 : -0.2) } },
    },
    zhuyue2: { trigger: { player: 'phaseUseEnd' }, silent: true, content: [({ player }) => void (player.storage.zhuyue = [])] },
    guanri: {
      unique: true,
      enable: 'phaseUse',
      line: 'fire',
      filter: (_event, player) => !player.storage.guanri && player.countCards('h', { color: 'red' }) >= 2,
      filterCard: { color: 'red' },
      selectCard: 2,
      filterTarget: (_card, player, target) => target !== player && target.hp >= player.hp,
      check: (card) => 8 - get.value(card),
      content: [
        ({ player }) => {
          player.storage.guanri = true
          player.loseHp()
        },
        ({ target }) => target.damage(2, 'fire'),
        ({ player, target }) => {
          if (target.isAlive()) target.discard(target.getDiscardableCards(player, 'e'))
        },
      ],
      ai: {
        order: 1,
        expose: 0.5,
        result: {
          target: (player, target) =>
            player.hp > 2 || (player.hp === 2 && target.hp === 2) ? get.damageEffect(target, player, target, 'fire') : 0,
        },
      },
    },
  },
  texts: {
    pal_yuntianhe: '云天河',
    longxi: '龙息',
    longxi_info: '锁定技，当你于回合外需要使用或打出牌时，你获得牌堆顶两张牌中可供使用或打出的牌。',
    zhuyue: '逐月',
    zhuyue_info:
      '出牌阶段限一次，你可以弃置一张非基本手牌，令至多两名其他角色各随机弃置一张牌；此阶段你使用的【杀】无距离限制，且须以这些角色为目标。',
    zhuyue_info_alter:
      '出牌阶段限一次，你可以弃置一张黑色的非基本手牌，令至多两名其他角色各随机弃置一张牌；此阶段你使用的【杀】无距离限制，且须以这些角色为目标。',
    guanri: '贯日',
    guanri_info:
      '限定技，出牌阶段，你可以弃置两张红色手牌并失去1点体力，对一名体力值不小于你的其他角色造成2点火焰伤害，然后其弃置装备区里的所有牌。',
  },
}
