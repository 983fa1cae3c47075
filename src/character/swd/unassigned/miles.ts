/** 麦尔斯, who turns into a demon when he is dying. */

/** Tells the AI that damage helps a healthy seat, because the skills below need lost hit points. */
const likesDamage: SkillEffect = (card, player, target) => {
  if (get.tag(card, 'damage') && target.isHealthy()) return [0, 1]
  if (get.healsInVain(card, player, target)) return [0, 0]
}
/** The owner selects up to one card per lost hit point, and one target per card. */
const strike: Skill = {
  enable: 'phaseUse',
  usable: 1,
  complexSelect: true,
  selectCard: () => {
    const { maxHp, hp } = _status.event.player
    return [1, Math.min(game.players.length - 1, maxHp - hp)]
  },
  selectTarget: () => ui.selected.cards.length,
}
const strikeAi: SkillAi = {
  order: 9,
  maixie: true,
  effect: { target: likesDamage },
  threaten: (_player, { hp }) => (hp === 1 ? 2 : hp === 2 ? 1.5 : 0.5),
}

const skill: Record<string, Skill> = {
  mohua2: {
    trigger: { player: 'dying' },
    forced: true,
    unique: true,
    priority: 10,
    /** Transforms 麦尔斯. Also runs in replays. */
    video: (player) => {
      lib.character.swd_satan = ['', 'qun', 4, ['moyan', 'miedao', 'jifeng', 'swd_xiuluo'], ['temp']]
      player.node[player.name2 === 'swd_miles' ? 'avatar2' : 'avatar'].setBackground('swd_satan', 'character')
      for (const field of ['name', 'name1', 'name2'] as const) if (player[field] === 'swd_miles') player[field] = 'swd_satan'
    },
    content: [
      ({ player }) => {
        player.removeSkill(['miles_xueyi', 'aojian', 'mohua2'])
        lib.skill.mohua2.video!(player, undefined)
        game.addVideo('skill', player, 'mohua2')
        player.addSkill(lib.character.swd_satan[3])
      },
      ({ player }) => player.recover(2),
      ({ player }) => player.draw(2),
    ],
  },
  aojian: {
    ...strike,
    filter: (_event, player) => player.isDamaged(),
    filterCard: true,
    check: (card) => (ui.selected.cards.length ? 5 : 8) - get.value(card),
    filterTarget: (_card, player, target) => target !== player && get.distance(player, target, 'attack') <= 1,
    content: [({ target }) => target.damage()],
    ai: { ...strikeAi, result: { target: (player, target) => get.damageEffect(target, player, target) } },
  },
  moyan: {
    ...strike,
    line: 'fire',
    filter: (_event, player) => player.isDamaged() && player.countCards('h', { color: 'red' }) > 0,
    filterCard: { color: 'red' },
    check: (card) => (ui.selected.cards.length ? 6 : 8) - get.value(card),
    filterTarget: (_card, player, target) => target !== player,
    content: [({ target }) => target.damage('fire')],
    ai: { ...strikeAi, result: { target: (player, target) => get.damageEffect(target, player, target, 'fire') } },
  },
  miles_xueyi: {
    trigger: { player: 'damageBefore' },
    forced: true,
    priority: 10,
    content: [
      ({ player, trigger }) => {
        trigger.cancel()
        player.loseHp()
      },
    ],
  },
  swdxueyi: {
    trigger: { player: 'phaseDrawBegin' },
    frequent: true,
    content: [({ player, trigger }) => void (trigger.num += player.maxHp - player.hp)],
    ai: { effect: { target: likesDamage } },
  },
  miedao: { group: ['miedao1', 'miedao2'], ai: { threaten: 1.4 } },
  miedao1: {
    trigger: { player: 'phaseDrawBegin' },
    forced: true,
    filter: (_event, player) => player.isDamaged(),
    content: [({ player, trigger }) => void (trigger.num += player.maxHp - player.hp)],
  },
  miedao2: {
    trigger: { player: 'phaseDiscardBegin' },
    forced: true,
    filter: (_event, player) => player.isDamaged(),
    content: [({ player }) => player.chooseToDiscard('he', player.maxHp - player.hp, true)],
  },
  jifeng: {
    trigger: { player: 'useCardToBefore' },
    forced: true,
    popup: false,
    priority: 6,
    $ownRange: (card: CardLike): number[] =>
      card.name === 'sha' || get.type(card) === 'trick' ? get.select(get.info(card).selectTarget) : [],
    filter: ({ card, targets }) => targets?.length > 1 && String(lib.skill.jifeng.$ownRange(card)) === '1,1',
    content: [
      ({ trigger }) => {
        const { length } = trigger.targets
        if (Math.random() <= (1.3 + length / 5) / length) return
        trigger.target.popup('失误')
        trigger.cancel()
      },
    ],
    mod: {
      selectTarget: (card, _player, range) => {
        if (range[0] === 1 && range[1] === 1 && lib.skill.jifeng.$ownRange(card).includes(1)) range[1] = Infinity
      },
    },
  },
  milesxiehun: {
    trigger: { player: 'phaseEnd' },
    forced: true,
    content: [
      ({ player }) => {
        for (const seat of game.filterPlayer((each) => each !== player).randomGets(Math.max(1, player.maxHp - player.hp)))
          seat.randomDiscard()
      },
    ],
  },
  liaochen: {
    trigger: { player: 'phaseEnd' },
    forced: true,
    content: [
      () => {
        for (const seat of game.filterPlayer((each) => each.countCards('he'))) seat.chooseToDiscard('he', true)
      },
    ],
  },
  yinmo: {},
}

const translate = {
  mohua2: '魔化',
  mohua2_info: '锁定技，当你进入濒死状态时，你化身为撒旦：失去傲剑、血裔和此技能，获得血焰、灭道和魔影，然后回复2点体力并摸两张牌。',
  aojian: '傲剑',
  aojian_info: '出牌阶段限一次，你可以弃置至多X张手牌（X为你已损失的体力值），对攻击范围内等量的其他角色各造成1点伤害。',
  moyan: '血焰',
  moyan_info: '出牌阶段限一次，你可以弃置至多X张红色手牌（X为你已损失的体力值），对等量的其他角色各造成1点火焰伤害。',
  miles_xueyi: '血裔',
  miles_xueyi_info: '锁定技，每当你即将受到伤害，防止之，改为失去1点体力。',
  swdxueyi: '血裔',
  swdxueyi_info: '摸牌阶段，你可以多摸X张牌（X为你已损失的体力值）。',
  miedao: '灭道',
  miedao_info: '锁定技，摸牌阶段你多摸X张牌，弃牌阶段开始时你弃置X张牌（X为你已损失的体力值）。',
  miedao1: '灭道',
  miedao2: '灭道',
  jifeng: '魔影',
  jifeng_info: '锁定技，你的【杀】和单目标的普通锦囊牌可以指定任意个目标，但目标越多，越容易失误。',
  milesxiehun: '邪魂',
  milesxiehun_info: '锁定技，结束阶段，随机X名其他角色各随机弃置一张牌（X为你已损失的体力值且至少为1）。',
  liaochen: '撩尘',
  liaochen_info: '锁定技，结束阶段，所有角色各弃置一张牌。',
  yinmo: '引魔',
  yinmo_info: '魔气的引子，本身没有效果。',
}

export default { skill, translate }
