export const wuliu: CardFile = {
  kind: {
    type: 'equip',
    subtype: 'equip1',
    fullskin: true,
    mode: ['guozhan'],
    distance: { attackFrom: -1 },
    global: 'g_wuliu_skill',
    skills: ['wuliu_skill'],
    ai: {
      basic: { equipValue: 3 },
      equipValue: (_card, { identity }) => (lib.group.includes(identity) ? 2 + get.population(identity) / 2 : 2.5),
    },
  },
  skills: {
    wuliu_skill: {},
    g_wuliu_skill: {
      mod: {
        attackFrom: (from: Player, _to: Player, distance: number) => {
          const { identity } = from
          if (!lib.group.includes(identity)) return
          return distance - game.countPlayer((seat) => seat !== from && seat.identity === identity && seat.hasSkill('wuliu_skill'))
        },
      },
    },
  },
  texts: {
    wuliu: '吴六剑',
    wuliu_info: '其他与装备者势力相同的角色攻击范围+1',
    wuliu_skill: '吴六剑',
  },
}
