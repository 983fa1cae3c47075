/** Unused skills that use other cards as attacks. */

const pairOfSuit: Skill = {
  enable: 'phaseUse',
  usable: 1,
  selectCard: 2,
  complexCard: true,
  filter: (_event, player) => player.countCards('h') > 0,
  filterTarget: (_card, player, target) => target !== player,
  filterCard: (card, player) => {
    const [first] = ui.selected.cards
    return first ? get.suit(card) === get.suit(first) : player.countCards('h', { suit: get.suit(card) }) > 1
  },
}
const useAsCard: Skill = { enable: ['chooseToUse', 'chooseToRespond'], position: 'he', check: (card) => 6 - get.value(card) }

const skill: Record<string, Skill> = {
  chuanyue: {
    enable: 'phaseUse',
    usable: 1,
    filter: (_event, player) => player.countCards('h') > 0,
    filterCard: true,
    selectCard: 2,
    lose: false,
    prepare: 'throw',
    check: (card) => 7 - Math.min(get.value(card), get.useful(card)),
    filterTarget: (_card, player, target) => lib.filter.targetEnabled({ name: 'juedou' }, player, target),
    content: [({ player, target, cards }) => void (player.useCard({ name: 'juedou' }, cards, target).animate = false)],
    ai: { order: 8, result: { target: (player, target) => get.effect(target, { name: 'juedou' }, player, target) } },
  },
  oldliaoyuan: {
    ...pairOfSuit,
    prompt: '弃置两张相同花色的手牌，选择一名角色弃置其一张牌，并视为对其使用一张火杀',
    check: (card) => 6 - get.useful(card),
    content: [
      ({ player, target }) => {
        if (target.countCards('he')) player.discardPlayerCard(target, 'he')
      },
      ({ player, target }) => void (player.useCard({ name: 'sha', nature: 'fire' }, target, false, 'oldliaoyuan').animate = false),
    ],
    ai: {
      order: 3,
      expose: 0.2,
      result: { target: (player, target) => get.effect(target, { name: 'sha', nature: 'fire' }, player, target) - 1 },
    },
  },
  oldliaoyuan2: {
    ...pairOfSuit,
    lose: false,
    delay: false,
    check: (card) => 7 - get.value(card),
    content: [
      ({ player, target, cards }) => {
        for (const card of cards) player.useCard({ name: 'sha' }, [card], target, false, 'liaoyuan')
      },
    ],
    ai: { order: 6, expose: 0.2, result: { target: (player, target) => 2 * get.effect(target, { name: 'sha' }, player, target) } },
  },
  ningjian: {
    group: ['ningjian1', 'ningjian2'],
    ai: {
      respondSha: true,
      respondShan: true,
      effect: {
        target: (card, _player, target) => {
          if ((get.tag(card, 'respondShan') || get.tag(card, 'respondSha')) && target.countCards('he')) return 0.6
        },
      },
    },
  },
  ningjian1: { ...useAsCard, filterCard: { color: 'black' }, viewAs: { name: 'sha' }, prompt: '将一张黑色牌当杀打出' },
  ningjian2: { ...useAsCard, filterCard: { color: 'red' }, viewAs: { name: 'shan' }, prompt: '将一张红色牌当闪打出' },
  poxiao: {
    enable: 'chooseToUse',
    position: 'he',
    filterCard: { type: 'equip' },
    viewAs: { name: 'sha' },
    viewAsFilter: (player) => player.countCards('he', { type: 'equip' }) > 0,
    check: (card) => (get.subtype(card) === 'equip1' ? 10 - get.value(card) : 7 - get.equipValue(card)),
    mod: {
      attackFrom: (from, _to, distance) => {
        if (!from.getEquip(1)) return distance - 1
      },
      selectTarget: ({ name }, player, range) => {
        if (name === 'sha' && range[1] !== -1 && !player.getEquip(1)) range[1]++
      },
    },
    ai: {
      order: () => get.order({ name: 'sha' }) + 0.1,
      effect: {
        target: (card, player) => {
          if (get.subtype(card) === 'equip1' && game.countPlayer((seat) => get.attitude(player, seat) < 0) > 1) return 'zeroplayertarget'
        },
      },
    },
  },
  bofeng: {
    trigger: { player: 'shaBegin' },
    check: ({ target }, player) => get.attitude(player, target) < 0,
    mod: {
      targetInRange: ({ name }, player, target) => {
        if (name === 'sha' && player.hp >= target.hp) return true
      },
    },
    content: [
      ({ trigger }) => trigger.target.chooseToRespond({ name: 'shan' }),
      ({ player, trigger, result }) => {
        if (result.bool) return
        trigger.dropReactions()
        trigger.directHit = true
        player.addTempSkill('bofeng2', 'shaEnd')
      },
    ],
    ai: { threaten: 1.3 },
  },
  bofeng2: {
    trigger: { source: 'damageBegin' },
    forced: true,
    popup: false,
    filter: (event) => event.card?.name === 'sha' && event.notLink(),
    content: [({ trigger }) => void trigger.num++],
  },
  chuanyang: {
    trigger: { player: 'shaBegin' },
    filter: ({ target }, player) => get.distance(target, player, 'attack') > 1,
    check: ({ target }, player) => get.attitude(player, target) < 0,
    content: [({ trigger }) => void (trigger.directHit = true)],
  },
  lianji2: { group: ['lianji3', 'lianji4'], onremove: ['lianji', 'lianji2'] },
  lianji3: { trigger: { player: 'shaHit' }, forced: true, popup: false, content: [({ player }) => void (player.storage.lianji2 = true)] },
  lianji4: {
    trigger: { player: 'shaAfter' },
    forced: true,
    popup: false,
    content: [
      ({ player }) => {
        if (!player.storage.lianji2) player.damage('thunder', player.storage.lianji ?? player)
        player.removeSkill('lianji2')
      },
    ],
  },
  ljifeng_old: {
    trigger: { player: 'phaseUseBefore' },
    direct: true,
    filter: (_event, player) => player.countCards('h') > 0,
    content: [
      ({ player }) =>
        player.askCardTarget({
          skill: 'ljifeng',
          count: [1, 2],
          among: game.filterPlayer((seat) => player.canUse('sha', seat, false)),
          check: (card) => {
            const { player } = _status.event
            return player.countCards('h') <= player.hp + (player.hp > 2 ? 2 : 1) ? 8 - get.value(card) : 0
          },
          ai: (target, player) => get.effect(target, { name: 'sha' }, player, player),
        }),
      ({ player, trigger, targets }) => {
        player.useCard({ name: 'sha' }, targets).animate = false
        trigger.cancel()
      },
    ],
  },
}

const translate = {
  chuanyue: '穿月',
  chuanyue_info: '出牌阶段限一次，你可以将两张手牌当【决斗】使用。',
  ningjian: '凝剑',
  ningjian_info: '你可以将一张黑色牌当【杀】、一张红色牌当【闪】使用或打出。',
  ningjian1: '凝剑',
  ningjian2: '凝剑',
  poxiao: '破霄',
  poxiao_info: '你可以将一张装备牌当【杀】使用；若你没有装备武器，你的攻击范围+1，且【杀】可以额外指定一个目标。',
  bofeng: '搏风',
  bofeng_info:
    '你对体力值不大于你的角色使用【杀】无距离限制；每当你使用【杀】指定目标后，你可以令其额外打出一张【闪】，否则此【杀】不可闪避且伤害+1。',
  chuanyang: '穿杨',
  chuanyang_info: '每当你使用【杀】指定目标后，若你不在其攻击范围内，你可以令此【杀】不可闪避。',
}

export default { skill, translate }
