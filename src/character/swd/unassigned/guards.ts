/** Unused skills that prevent attacks or protect hand cards. */

const distanceWithoutEquipment: Skill = {
  mod: {
    globalFrom: (from, _to, distance) => {
      if (!from.getEquip(1)) return distance - 1
    },
    globalTo: (_from, to, distance) => {
      if (!to.getEquip(2)) return distance + 1
    },
  },
}

const skill: Record<string, Skill> = {
  pingxu: distanceWithoutEquipment,
  yunshen_old: { ...distanceWithoutEquipment },
  xiangu: { mod: { maxHandcard: (player, limit) => limit + player.maxHp - player.hp } },
  guiyin: {
    trigger: { player: 'phaseDiscardEnd' },
    frequent: true,
    filter: ({ cards }) => cards?.length > 1,
    content: [({ player }) => player.draw(2)],
  },
  hzhenwei: {
    trigger: { global: 'shaBefore' },
    direct: true,
    priority: 5,
    filter: ({ player: attacker, target, finished }, player) =>
      !finished && attacker !== player && target !== player && player.countCards('he') > 0 && get.distance(attacker, player, 'attack') <= 1,
    content: [
      ({ player, trigger: { target } }) => {
        const canBear = player.countCards('h', 'shan') || player.getEquip(2) || target.hp === 1 || player.hp > target.hp + 1
        const isNeeded = !target.countCards('h', 'shan') || target.countCards('h') < player.countCards('h')
        player.askDiscard({
          target,
          position: 'he',
          worth: get.attitude(player, target) > 2 && canBear && isNeeded && 7,
          prompt: get.prompt('hzhenwei'),
        })
      },
      ({ player, trigger }) => {
        trigger.target = player
        trigger.refire()
        player.addSkill('hzhenwei2')
        game.delay()
      },
    ],
    ai: {
      effect: {
        target: ({ name }) => {
          if (name === 'sha') return 1.3
        },
      },
    },
  },
  hzhenwei2: {
    trigger: { target: 'shaAfter' },
    forced: true,
    popup: false,
    content: [
      ({ player }) => {
        player.draw()
        player.removeSkill('hzhenwei2')
      },
    ],
  },
  xiaozhan: {
    trigger: { global: 'useCard' },
    direct: true,
    priority: 15,
    filter: ({ player: user, card, targets, finished }, player) =>
      !finished && card.name === 'sha' && user !== player && !targets.includes(player) && player.countCards('h', 'sha') > 0,
    content: [
      ({ player, trigger: { player: user, card, targets } }) => {
        const aim = targets.length ? '对' + get.translation(targets) : ''
        player.askDiscard({
          filterCard: { name: 'sha' },
          worth: targets.reduce((sum, seat) => sum + get.effect(seat, card, user, player), 0) < 0 && 9,
          prompt: `是否弃置一张杀令${get.translation(user)}${aim}的${get.translation(card)}失效？`,
        })
      },
      ({ trigger }) => trigger.cancel(),
    ],
    ai: { threaten: 1.2, expose: 0.1 },
  },
  guisi: {
    trigger: { target: 'shaBefore' },
    direct: true,
    popup: false,
    filter: ({ finished }, player) => !finished && player.countCards('h') > 0,
    content: [
      ({ player, trigger }) =>
        player
          .chooseCard(`是否交给${get.translation(trigger.player)}一张牌并取消此杀？`)
          .set('$isFriend', get.attitude(player, trigger.player) > 0)
          .set('ai', (card) => {
            const { player, $isFriend } = _status.event
            if ($isFriend) return 9 - get.value(card)
            return player.countCards('h', 'shan') ? -1 : 7 - get.value(card)
          })
          .orEnd(),
      ({ player, trigger, result }) => {
        player.logSkill('guisi')
        player.give(result.cards, trigger.player)
        trigger.cancel()
      },
    ],
  },
  duoren: {
    trigger: { target: 'shaMiss' },
    priority: 5,
    filter: (event) => event.player.getEquip(1),
    check: (event, player) => get.attitude(player, event.player) < 0,
    content: [({ player, trigger }) => trigger.player.give(trigger.player.getEquip(1)!, player)],
    ai: {
      effect: {
        target: ({ name }, player, target) => {
          if (name === 'sha' && player.getEquip(1) && target.countCards('h') > 1) return [1, 0.5, 0, -0.5]
        },
      },
    },
  },
  duijue2: {
    trigger: { global: 'dieAfter' },
    forced: true,
    popup: false,
    group: 'undist',
    mark: true,
    intro: { content: '不计入距离的计算且不能使用牌且不是牌的合法目标' },
    init: (player) => player.classList.add('transparent'),
    onremove: (player) => player.classList.remove('transparent'),
    mod: { cardEnabled: () => false, cardSavable: () => false, targetEnabled: () => false },
    content: [({ player }) => player.removeSkill('duijue2')],
  },
  tanlin_defence: {
    trigger: { player: 'damageEnd' },
    direct: true,
    filter: ({ source }, player) => source?.countCards('h') > 0 && player.countCards('h') > 0,
    content: [
      ({ player, trigger }) =>
        player.askDiscard({
          selectCard: [1, trigger.source.countCards('h')],
          check: (card) => (ui.selected.cards.length ? 4 : 8) - get.value(card),
          prompt: '弃置任意张手牌并令伤害来源弃置等量手牌',
          skill: 'tanlin',
        }),
      ({ player, trigger, result }) => {
        trigger.source.randomDiscard(result.cards.length, 'h')
        player.draw()
      },
    ],
    ai: {
      effect: {
        target: (card, player, target) => {
          if (get.tag(card, 'damage') && target.countCards('h') && target.hp > 1 && player !== target) return [1, 0.2, 0, -0.2]
        },
      },
    },
  },
  fuyan2: {
    trigger: { player: 'damageBegin' },
    forced: true,
    mark: 'card',
    intro: { content: 'card' },
    onremove: 'lose',
    filter: ({ num }) => num > 0,
    content: [
      ({ player, trigger }) => {
        trigger.num--
        player.removeSkill('fuyan2')
      },
    ],
  },
}

const translate = {
  pingxu: '冯虚',
  pingxu_info: '锁定技，若你没有装备武器，你的进攻距离+1；若你没有装备防具，你的防御距离+1。',
  xiangu: '仙骨',
  xiangu_info: '锁定技，你的手牌上限+X（X为你已损失的体力值）。',
  guiyin: '归隐',
  guiyin_info: '弃牌阶段结束时，若你于此阶段弃置了至少两张牌，你可以摸两张牌。',
  hzhenwei: '镇卫',
  hzhenwei_info: '每当其他角色成为【杀】的目标时，若你在使用者的攻击范围内，你可以弃置一张牌将此【杀】转移给你，并于结算后摸一张牌。',
  xiaozhan: '消战',
  xiaozhan_info: '每当其他角色使用【杀】时，若你不是目标，你可以弃置一张【杀】令其失效。',
  guisi: '归思',
  guisi_info: '每当你成为【杀】的目标时，你可以交给使用者一张手牌，令此【杀】对你无效。',
  duoren: '夺刃',
  duoren_info: '每当你闪避一张【杀】后，你可以获得使用者的武器。',
  fuyan2: '覆岩',
}

export default { skill, translate }
