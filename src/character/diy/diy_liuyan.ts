export const diy_liuyan: Character = {
  entry: ['male', 'shu', 3, ['juedao', 'geju']],
  filter: (mode) => mode !== 'chess' && mode !== 'tafang',
  intro:
    '字君郎，江夏竟陵人，汉室宗亲。建言改刺史为州牧，自请出镇益州，又遣张鲁据汉中、断绝栈道，从此不通朝廷，割据一方。公元194年病卒，其子刘璋继位。',
  skills: {
    juedao: {
      enable: 'phaseUse',
      filter: (_event, player) => !player.isLinked() && player.countCards('h') > 0,
      filterCard: true,
      check: (card) => 6 - get.value(card),
      content: [({ player }) => player.link(true)],
      mod: {
        globalFrom: (from, _to, distance) => (from.isLinked() ? distance + 1 : distance),
        globalTo: (_from, to, distance) => (to.isLinked() ? distance + 1 : distance),
      },
      ai: {
        link: true,
        order: 2,
        result: { player: (player) => (player.isLinked() ? 0 : 1) },
        effect: { target: (card, _player, target) => (card.name === 'tiesuo' ? [0, target.isLinked() ? -0.5 : 0.5] : undefined) },
      },
    },
    geju: {
      trigger: { player: 'phaseBegin' },
      frequent: true,
      $countDistantGroups: (player: Player): number => {
        const others = game.filterPlayer((seat) => seat !== player && seat.group !== 'unknown')
        const groups = new Set(others.map(({ group }) => group))
        for (const seat of others) if (lib.filter.targetInRange({ name: 'sha' }, seat, player)) groups.delete(seat.group)
        return groups.size
      },
      filter: (_event, player) => lib.skill.geju.$countDistantGroups(player) > 0,
      content: [({ player }) => player.draw(lib.skill.geju.$countDistantGroups(player) as number)],
    },
  },
  texts: {
    diy_liuyan: '刘焉',
    juedao: '绝道',
    juedao_info: '出牌阶段，若你未横置，你可以弃置一张手牌并横置；若你已横置，你与其他角色互相计算距离时+1。',
    geju: '割据',
    geju_info: '准备阶段，你可以摸X张牌（X为其他角色的势力中，没有任何角色的【杀】能攻击到你的势力数）。',
  },
}
