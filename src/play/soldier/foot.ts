/** Foot soldiers and sailors. */
const skill: Record<string, Skill> = {
  qingbubing: {
    trigger: { player: 'phaseEnd' },
    forced: true,
    filter: (_phase, player) => player.hp < player.maxHp,
    content: [({ player }) => player.recover()],
  },
  zhongbubing: {
    group: 'zhongbubing2',
    trigger: { target: 'shaBefore' },
    forced: true,
    filter: ({ card }, player) => get.color(card) === 'black' && !player.getEquip('equip2'),
    content: [({ trigger }) => trigger.cancel()],
    mod: { globalTo: (_from, _to, distance) => distance + 1 },
    ai: {
      effect: {
        target: (card, _player, target) => {
          if (card.name === 'sha' && get.color(card) === 'black' && !target.getEquip('equip2')) return 'zerotarget'
        },
      },
    },
  },
  zhongbubing2: { inherit: 'qingbubing' },
  changqiangbing: {
    mod: {
      selectTarget: (card, _player, range) => {
        if (card.name === 'sha' && range[1] !== -1) range[1] = Infinity
      },
      playerEnabled: (card, player, target) => {
        const isFar = (seat: Player): boolean => get.distance(player, seat) > 2
        if (card.name === 'sha' && isFar(target) && ui.selected.targets.some((chosen) => chosen !== target && isFar(chosen))) return false
      },
    },
    ai: { complexTarget: true },
  },
  yuandunbing: {
    mod: {
      targetEnabled: (card) => {
        if (card.name === 'sha' && card.number && card.number < 8) return false
      },
    },
  },
  daojianbing: {
    trigger: { player: 'shaBegin' },
    forced: true,
    filter: ({ card }) => (card.number ?? 0) > 8,
    content: [({ trigger }) => void (trigger.directHit = true)],
  },
  fubing: {
    group: 'fubing2',
    trigger: { player: 'shaBegin' },
    priority: 5,
    logTarget: 'target',
    filter: ({ target }, player) => target.countDiscardableCards(player, 'e', { subtype: 'equip2' }) > 0,
    check: ({ target }, player) => get.attitude(player, target) <= 0,
    content: [
      ({ player, trigger: { target } }) => {
        target.discard(target.getDiscardableCards(player, 'e', { subtype: 'equip2' }))
        player.addTempSkill('unequip', ['shaAfter', 'shaCancelled', 'phaseAfter'])
      },
    ],
  },
  fubing2: {
    trigger: { source: 'damageBegin' },
    forced: true,
    filter: (damage) => damage.card?.name === 'sha' && damage.notLink() && !damage.player.getEquip('equip2'),
    content: [({ trigger }) => void trigger.num++],
  },
  shuijun: {
    group: 'shuijun2',
    trigger: { player: 'damageBefore' },
    forced: true,
    filter: ({ nature }) => !nature,
    content: [({ trigger }) => trigger.cancel()],
    ai: {
      effect: {
        target: (card) => {
          if (get.tag(card, 'damage') && !get.tag(card, 'natureDamage')) return 0
        },
      },
    },
  },
  shuijun2: {
    trigger: { player: 'damageBegin' },
    forced: true,
    filter: ({ nature }) => nature,
    content: [({ trigger }) => void trigger.num++],
    ai: {
      effect: {
        target: (card, _player, _target, current) => {
          if (current < 0 && (get.tag(card, 'fireDamage') || get.tag(card, 'thunderDamage'))) return 2
        },
      },
    },
  },
}

const translate = {
  qingbubing: '轻步兵',
  qingbubing_info: '锁定技，回合结束时，你回复1点体力。',
  zhongbubing: '重步兵',
  zhongbubing2: '重步兵',
  zhongbubing_info: '锁定技，回合结束时，你回复1点体力；若你没有防具，黑色的【杀】对你无效；其他角色与你的距离+1。',
  changqiangbing: '长枪兵',
  changqiangbing_info: '你的【杀】可以指定任意名目标，其中与你距离大于2的至多一名。',
  yuandunbing: '圆盾兵',
  yuandunbing_info: '锁定技，你不能成为点数小于8的【杀】的目标。',
  daojianbing: '刀剑兵',
  daojianbing_info: '锁定技，你使用的点数大于8的【杀】不能被闪避。',
  fubing: '斧兵',
  fubing2: '斧兵',
  fubing_info: '当你的【杀】指定有防具的目标后，你可以令其弃置防具，且此【杀】无视防具；你的【杀】对没有防具的角色造成的伤害+1。',
  shuijun: '水军',
  shuijun2: '水军',
  shuijun_info: '锁定技，防止你受到的无属性伤害；你受到的属性伤害+1。',
}

export default { skill, translate }
