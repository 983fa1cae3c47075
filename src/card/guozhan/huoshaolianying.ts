export const huoshaolianying: CardFile = {
  kind: {
    type: 'trick',
    fullskin: true,
    enable: true,
    selectTarget: -1,
    modTarget: true,
    filterTarget: (_card, player, target) => {
      if (get.mode() === 'guozhan') {
        const next = player.getNext()
        return !!next && (target === next || target.inline!(next))
      }
      if (target === player) return false
      const others = game.filterPlayer((seat) => seat !== player)
      const getDistanceTo = (seat: Player): number => get.distance(player, seat, 'absolute')
      const [nearest] = others
        .filter((seat) => seat.isLinked())
        .sort((a, b) => getDistanceTo(a) - getDistanceTo(b) || lib.sort.position(a, b))
      if (nearest) return target === nearest
      const distance = get.distance(player, target)
      return !others.some((seat) => get.distance(player, seat) < distance)
    },
    content: [({ target }) => target.damage('fire')],
    ai: {
      basic: { order: 5, value: 6 },
      result: {
        target: (player, target) => {
          if (target.hasSkillTag('nofire') || target.hasSkillTag('nodamage')) return 0
          if (target.hasSkill('xuying') && !target.countCards('h')) return 0
          if (!target.isLinked()) return get.damageEffect(target, player, target, 'fire')
          return game.countPlayer((seat) => seat.isLinked() && Math.sign(get.damageEffect(seat, player, target, 'fire')))
        },
      },
      tag: { damage: 1, natureDamage: 1, fireDamage: 1 },
    },
  },
  texts: {
    huoshaolianying: '火烧连营',
    huoshaolianying_bg: '烧',
    huoshaolianying_info: '对离你最近的一名横置角色使用（若无横置角色则改为对距离你最近的所有角色使用），对目标造成一点火焰伤害',
    huoshaolianying_info_guozhan: '出牌阶段，对你的下家和与其处于同一队列的角色使用，每名角色受到一点火焰伤害',
  },
}
