/** Unused skills that affect all seats or turn seats over. */
const skill: Record<string, Skill> = {
  fengmo: {
    enable: 'phaseUse',
    usable: 1,
    filter: () => game.hasPlayer((seat) => seat.getEquip(1)),
    filterTarget: (_card, player, target) => target !== player && !target.isTurnedOver(),
    content: [
      ({ event, player }) => {
        event.$armed = game.filterPlayer((seat) => seat.getEquip(1)).sortBySeat(player)
        event.num = event.$armed.length
      },
      ({ event }) => {
        const seat: Player | undefined = event.$armed.shift()
        if (!seat) return
        if (seat.getEquip(1)) seat.discard(seat.getEquip(1)!)
        event.redo()
      },
      ({ target, num }) => {
        target.draw(num)
        target.turnOver()
      },
    ],
    ai: {
      order: 10,
      expose: 0.1,
      result: {
        target: (_player, target) => {
          if (target.hasSkillTag('noturn')) return 0
          const gain = game.countPlayer((seat) => !!seat.getEquip(1)) - 3
          return target.hp === 1 && gain < 0 ? gain / 1.5 : gain
        },
      },
    },
  },
  miejing: {
    enable: 'phaseUse',
    limited: true,
    skillAnimation: false,
    line: 'thunder',
    delay: false,
    filter: (_event, player) => !player.storage.miejing,
    filterTarget: (_card, player, target) => target !== player,
    selectTarget: -1,
    contentBefore: [
      () => game.delayx(),
      ({ player }) => {
        const black = player.getCards('hej', { color: 'black' }).randomSort()
        if (black.length) player.discard(black)
        player.storage.miejing = true
        player.unmarkSkill('miejing')
      },
    ],
    content: [({ target }) => target?.damage('thunder')],
  },
  jingjie: {
    enable: 'phaseUse',
    limited: true,
    skillAnimation: false,
    filter: (_event, player) => !player.storage.jingjie,
    content: [
      ({ player }) => {
        player.storage.jingjie = true
        player.unmarkSkill('jingjie')
        for (const seat of game.filterPlayer((each) => each.countCards('hej'))) seat.discard(seat.getCards('hej')).quiet()
      },
      () => {
        for (const seat of game.filterPlayer()) {
          seat.directgain(get.topCards(2))
          seat.$draw(2)
        }
      },
    ],
    ai: {
      order: 1,
      threaten: 1.3,
      result: {
        player: (player) =>
          game.countPlayer((seat) => Math.sign(get.attitude(player, seat)) * (2 - seat.countCards('he'))) -
          (player.hp === 1 ? 1 : game.players.length / 2),
      },
    },
  },
  taixu: {
    enable: 'phaseUse',
    filter: (_event, player) => !player.storage.taixu && player.countCards('hej') > 0,
    filterTarget: (_card, player, target) => target !== player && target.hp > 1,
    content: [
      ({ player, target }) => {
        player.discard(player.getCards('hej'))
        player.storage.taixu = true
        target.damage(player.maxHp - player.hp)
      },
    ],
    ai: {
      order: 1,
      result: { target: (player) => (player.maxHp - player.hp < 2 ? 0 : -2), player: (player) => -0.5 * player.countCards('he') },
    },
  },
  bingfeng: {
    enable: 'phaseUse',
    unique: true,
    limited: true,
    skillAnimation: 'epic',
    animationColor: 'water',
    filter: (_event, player) => !player.storage.bingfeng,
    filterTarget: (_card, player, target) => target !== player && !target.isTurnedOver(),
    selectTarget: [1, 3],
    multitarget: true,
    multiline: true,
    content: [
      ({ player }) => {
        player.awakenSkill('bingfeng')
        player.removeSkill('xuanzhou')
        player.loseMaxHp()
        player.storage.bingfeng = true
        player.turnOver()
        player.addSkill('bingfeng2')
      },
      ({ targets }) => {
        for (const seat of targets) {
          seat.turnOver(true)
          seat.addSkill('bingfeng2')
        }
      },
    ],
    ai: {
      order: 1,
      result: {
        target: (player, target) => {
          if (target.hasSkillTag('noturn') || player.hasUnknown() || game.phaseNumber < game.players.length * (player.isHealthy() ? 2 : 1))
            return 0
          const { identity } = player
          if (get.mode() === 'guozhan') return identity !== 'unknown' && get.population(identity) >= 3 ? -1 : 0
          if (get.mode() !== 'identity') return -1
          const rebels = get.population('fan')
          if (identity === 'fan') return get.population('zhong') < 2 ? 0 : -1
          if (identity === 'nei' || (identity === 'zhu' && get.situation!() >= 0)) return 0
          return rebels < 3 ? 0 : -1
        },
      },
    },
  },
  bingfeng2: {
    inherit: 'nocards',
    trigger: { player: 'turnOverAfter' },
    forced: true,
    filter: (_event, player) => !player.isTurnedOver(),
    content: [({ player }) => player.removeSkill('bingfeng2')],
  },
  benlei: {
    enable: 'phaseUse',
    position: 'he',
    filterCard: true,
    selectCard: 3,
    viewAs: { name: 'jingleishan', nature: 'thunder' },
    viewAsFilter: (player) => player.countCards('he') > 2,
    prompt: '将三张牌当作惊雷闪使用',
    check: (card) => 4 - get.value(card),
    group: 'benlei2',
    ai: { order: 10 },
  },
  benlei2: {
    trigger: { source: 'damageAfter' },
    forced: true,
    filter: ({ nature }, player) => nature === 'thunder' && player.isDamaged(),
    content: [({ player }) => player.recover()],
  },
  kongmo: {
    trigger: { player: 'useCardAfter' },
    forced: true,
    filter: (event, player) => {
      const { card, targets, addedTargets = [] } = event
      if (event.getParent().name === 'kongmo' || !targets.length || !['basic', 'trick'].includes(get.type(card)!)) return false
      return (
        [...targets, ...addedTargets].every((seat) => seat.isAlive()) &&
        targets.every((seat) => player.canUse(card.name, seat, false, false))
      )
    },
    content: [
      ({ player, trigger: { card, targets, addedTargets = [] } }) =>
        player.useCard(game.createCard(card.name, card.suit, card.number), [...targets, ...addedTargets]),
    ],
    ai: { threaten: 2 },
  },
  huajing: {
    trigger: { source: 'damageEnd' },
    frequent: true,
    filter: ({ card }) => card && get.type(card, 'trick') === 'trick',
    content: [
      ({ player }) => {
        player.recover()
        player.draw()
      },
    ],
  },
  pozhou2_old: {
    trigger: { global: 'phaseBegin' },
    priority: -5,
    logTarget: 'player',
    filter: (event, player) => event.player !== player && player.storage.pozhou > 0,
    prompt: (event, player) => `是否弃置一枚破咒标记令${get.translation(event.player)}的非锁定技失效？（剩余${player.storage.pozhou}枚）`,
    check: (event, player) => !event.player.isMin() && get.attitude(player, event.player) < -3,
    content: [
      ({ player, trigger }) => {
        player.changeMarks('pozhou', -1)
        trigger.player.addTempSkill('fengyin', { player: 'phaseBegin' })
      },
    ],
  },
}

const translate = {
  fengmo: '封魔',
  fengmo_info: '出牌阶段限一次，你可以弃置场上所有的武器牌，令一名正面朝上的其他角色摸等量的牌并翻面。',
  miejing: '灭境',
  miejing_info: '限定技，出牌阶段，你可以弃置你区域里的所有黑色牌，对所有其他角色各造成1点雷电伤害。',
  jingjie: '幻镜',
  jingjie_info: '限定技，出牌阶段，你可以令所有角色弃置其区域里的所有牌，然后各获得牌堆顶的两张牌。',
  taixu: '太虚',
  taixu_info: '限定技，出牌阶段，你可以弃置你区域里的所有牌，对一名体力值大于1的其他角色造成X点伤害（X为你已损失的体力值）。',
  bingfeng: '冰封',
  bingfeng_info:
    '限定技，出牌阶段，你可以失去技能玄咒和1点体力上限，与至多三名正面朝上的其他角色一同翻面；翻回正面之前，你们不能使用或打出牌。',
  bingfeng2: '冰封',
  bingfeng2_info: '你不能使用或打出牌，直到你的武将牌翻回正面。',
  benlei: '奔雷',
  benlei_info: '出牌阶段，你可以将三张牌当【惊雷闪】使用；每当你造成雷电伤害后，你回复1点体力。',
  benlei2: '奔雷',
  kongmo: '恐魔',
  kongmo_info: '锁定技，你使用的基本牌或普通锦囊牌结算后，若目标仍然合法，你对相同的目标再使用一次。',
  huajing: '化精',
  huajing_info: '每当你使用锦囊牌造成伤害后，你可以回复1点体力并摸一张牌。',
}

export default { skill, translate }
