/** Unused skills that increase damage or react to it. */
const skill: Record<string, Skill> = {
  huajin: {
    enable: 'phaseUse',
    usable: 1,
    position: 'he',
    filterCard: true,
    check: (card) => 5 - get.value(card),
    content: [({ player }) => player.addSkill('huajin2')],
    ai: {
      order: 10,
      result: {
        player: (player) => {
          if (player.countCards('h', 'juedou')) return 1
          return Number(
            player.countCards('h', 'sha') > 0 &&
              game.hasPlayer((seat) => player.canUse('sha', seat) && get.effect(seat, { name: 'sha' }, player, player) > 0),
          )
        },
      },
    },
  },
  huajin2: { trigger: { source: 'damageBegin' }, forced: true, group: 'huajin3', content: [({ trigger }) => void trigger.num++] },
  huajin3: { trigger: { player: 'phaseBegin' }, forced: true, popup: false, content: [({ player }) => player.removeSkill('huajin2')] },
  jufu: {
    trigger: { source: 'damageBegin' },
    forced: true,
    filter: ({ card }, player) => card?.name === 'sha' && player.getEquip(1),
    content: [({ trigger }) => void trigger.num++],
  },
  liexin: {
    trigger: { source: 'damageBegin' },
    direct: true,
    filter: (_event, player) => player.countCards('he') > 0,
    content: [
      ({ player, trigger }) =>
        player.askDiscard({ position: 'he', worth: get.attitude(player, trigger.player) < 0 && 7, prompt: '是否弃置一张牌使伤害+1？' }),
      ({ trigger }) => void trigger.num++,
    ],
    ai: { threaten: 1.8 },
  },
  luomu: {
    trigger: { source: 'damageEnd' },
    forced: true,
    filter: ({ player: hurt, _notrigger }) => !_notrigger.includes(hurt) && hurt.countCards('hej') > 0,
    content: [({ trigger }) => trigger.player.randomDiscard('hej')],
  },
  moyu: {
    trigger: { source: 'dieAfter' },
    frequent: true,
    filter: (_event, player) => player.isDamaged(),
    content: [({ player }) => player.recover(player.maxHp - player.hp)],
  },
  shejie: {
    trigger: { player: 'damageEnd' },
    priority: 9,
    filter: ({ source }) => source,
    check: ({ source }, player) => get.attitude(player, source) < 0,
    content: [({ trigger }) => trigger.source.addSkill('shejie2')],
    ai: { threaten: 0.4 },
  },
  shejie2: {
    inherit: 'nocards',
    trigger: { player: 'phaseBegin' },
    forced: true,
    unique: true,
    priority: 10,
    content: [({ player }) => player.removeSkill('shejie2')],
  },
  pingshen: {
    trigger: { source: 'damageBegin' },
    silent: true,
    unique: true,
    content: [
      ({ player, trigger }) => {
        trigger.player.addSkill('pingshen2')
        trigger.player.storage.pingshen = player
      },
    ],
  },
  pingshen2: {
    enable: 'phaseUse',
    unique: true,
    limited: true,
    skillAnimation: false,
    position: 'he',
    filterCard: true,
    check: (card) => 8 - get.value(card),
    filter: (_event, { storage }) => !storage.pingshen2 && storage.pingshen?.isAlive(),
    filterTarget: (_card, player, target) => target === player.storage.pingshen,
    selectTarget: -1,
    content: [
      ({ player, target }) => {
        player.storage.pingshen2 = true
        player.unmarkSkill('pingshen2')
        target?.give(target.getCards('h'), player)
        player.turnOver()
        player.addSkill('pingshen3')
      },
    ],
    ai: {
      order: 10,
      result: {
        player: (player) => {
          const god: Player = player.storage.pingshen
          if (player.isTurnedOver()) return 10
          return Number(get.attitude(player, god) < 0 && god.countCards('h') > god.hp)
        },
      },
      effect: {
        target: ({ name }, _player, target) => {
          if (name === 'guiyoujie' && !target.storage.pingshen2) return [0, 1]
        },
      },
    },
  },
  pingshen3: {
    trigger: { player: 'phaseUseEnd' },
    forced: true,
    popup: false,
    content: [
      ({ event, player }) => {
        const god: Player = player.storage.pingshen
        player.removeSkill('pingshen3')
        if (god.isDead() || god.hp < 1) return event.finish()
        player.chooseCard('he', god.hp, true, `交给${get.translation(god)}${get.cnNumber(god.hp)}张牌`).orEnd()
      },
      ({ player, result }) => player.give(result.cards, player.storage.pingshen),
    ],
  },
  linyun3: {
    trigger: { source: 'damageAfter' },
    forced: true,
    popup: false,
    filter: (event, player) => event.getParent().skill === 'linyun' && !player.hasSkill('linyun4'),
    content: [
      ({ player }) => {
        player.draw()
        player.addTempSkill('linyun4', 'shaAfter')
      },
    ],
  },
  linyun4: {},
  xuehuang_old: {
    enable: 'phaseUse',
    usable: 1,
    line: 'fire',
    filter: (_event, player) => player.countCards('h', { color: 'red' }) > 0,
    filterCard: { color: 'red' },
    check: (card) => 6 - get.value(card),
    filterTarget: (_card, player, target) => get.distance(player, target) <= 1,
    selectTarget: -1,
    content: [({ target }) => target.damage('fire')],
    ai: {
      order: 1,
      result: {
        target: (player, target) => {
          const effect = get.damageEffect(target, player, target, 'fire')
          return target === player && player.hp <= 1 && effect < 0 ? 10 * effect : effect
        },
      },
    },
  },
}

const translate = {
  huajin: '化金',
  huajin_info: '出牌阶段限一次，你可以弃置一张牌，令你造成的伤害+1，直到你的下回合开始。',
  huajin2: '化金',
  jufu: '巨斧',
  jufu_info: '锁定技，若你装备着武器，你的【杀】造成的伤害+1。',
  liexin: '裂心',
  liexin_info: '每当你即将造成伤害，你可以弃置一张牌令此伤害+1。',
  luomu: '落木',
  luomu_info: '锁定技，每当你造成伤害后，受伤角色随机弃置其区域里的一张牌。',
  shejie: '设界',
  shejie_info: '每当你受到伤害后，你可以令来源不能使用或打出牌，直到其下回合开始。',
  shejie2: '设界',
  shejie2_info: '你不能使用或打出牌，直到你的下回合开始。',
  pingshen: '凭神',
  pingshen_info:
    '锁定技，受到过你的伤害的角色可以于其出牌阶段弃置一张牌，获得你的所有手牌并翻面（每局限一次）；该阶段结束时，其交给你X张牌（X为你的体力值）。',
  pingshen2: '凭神',
}

export default { skill, translate }
