const skill: Record<string, Skill> = {
  gongjianbing: {
    mod: {
      targetInRange: (card) => {
        if (card.name === 'sha') return true
      },
      playerEnabled: (card, player, target) => {
        if (card.name === 'sha' && get.distance(player, target) <= 1) return false
      },
    },
  },
  qiangnubing: {
    trigger: { player: 'shaBefore' },
    forced: true,
    priority: 10,
    content: [({ player }) => player.addTempSkill('unequip', ['shaAfter', 'shaCancelled', 'phaseAfter'])],
    mod: {
      attackFrom: (_from, _to, distance) => distance - 1,
      playerEnabled: (card, player, target) => {
        if (card.name === 'sha' && get.distance(player, target) > 2) return false
      },
    },
  },
  huojianbing: {
    group: ['huojianbing2', 'huojianbing3'],
    enable: 'phaseUse',
    filterCard: { name: 'sha' },
    viewAs: { name: 'sha', nature: 'fire' },
    viewAsFilter: (player) => player.countCards('h', 'sha') > 0,
    prompt: '将一张杀当火杀使用',
    check: () => 1,
    mod: {
      targetInRange: (card) => {
        if (card.name === 'sha' && card.nature === 'fire') return true
      },
    },
    ai: { result: { player: (player: Player) => (player.hp > 2 ? 0 : -10) } },
  },
  huojianbing2: {
    trigger: { player: 'shaBegin' },
    forced: true,
    filter: ({ card, directHit }) => card.nature === 'fire' && !directHit,
    content: [({ trigger }) => void (trigger.shanRequired = (trigger.shanRequired ?? 1) + 1)],
  },
  huojianbing3: {
    trigger: { player: 'shaBegin' },
    forced: true,
    filter: ({ card }) => card.nature === 'fire',
    content: [({ player }) => player.loseHp()],
  },
}

const translate = {
  gongjianbing: '弓箭兵',
  gongjianbing_info: '锁定技，你的【杀】无距离限制，但不能指定距离1以内的角色。',
  qiangnubing: '强弩兵',
  qiangnubing_info: '锁定技，你的【杀】无视防具；你的攻击范围+1；你不能对距离大于2的角色使用【杀】。',
  huojianbing: '火箭兵',
  huojianbing2: '火箭兵',
  huojianbing3: '火箭兵',
  huojianbing_info:
    '出牌阶段，你可以将一张【杀】当火【杀】使用；你的火【杀】无距离限制，需要两张【闪】才能抵消，且每指定一名目标，你失去1点体力。',
}

export default { skill, translate }
