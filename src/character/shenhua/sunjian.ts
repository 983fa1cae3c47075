export const sunjian: Character = {
  entry: ['male', 'wu', 4, ['yinghun']],
  intro:
    '字文台，吴郡富春人，孙策、孙权之父。十七岁只身退海盗，讨董卓时所向披靡，斩华雄，率先入洛阳修复汉室陵墓，号“江东猛虎”。公元191年攻打刘表，追击黄祖时中伏身亡。',
  skills: {
    yinghun: {
      audio: 2,
      audioname: ['sunce'],
      trigger: { player: 'phaseBegin' },
      direct: true,
      filter: (_event, player) => player.isDamaged(),
      content: [
        ({ player }) =>
          player.askTarget({
            filter: lib.filter.notMe,
            ai: (target, player) => {
              const single = player.maxHp - player.hp === 1
              const attitude = get.attitude(player, target)
              if (single && !target.countCards('he')) return 0
              return attitude > 0 ? 10 + attitude : single ? -1 : 1
            },
          }),
        ({ event, player, target }) => {
          const counts = !lib.skill[event.name].$woundsOnly && player.countCards('e') >= player.hp
          const num = (event.num = counts ? player.maxHp : player.maxHp - player.hp)
          if (num === 1) return
          const words = get.cnNumber(num, true)
          player.chooseControl([`摸${words}弃一`, `摸一弃${words}`], get.attitude(player, target) > 0 ? 0 : 1)
        },
        ({ target, num, result }) => {
          const gives = num > 1 && result.index === 0
          target.draw(gives ? num : 1)
          target.chooseToDiscard(gives ? 1 : num, true, 'he')
        },
      ],
      ai: {
        maixie: true,
        threaten: (_player, target) => {
          if (target.hp === 1 || (target.hasSkill('yinghun') && target.countCards('e') >= target.hp)) return 2
          return target.hp === 2 && target.isDamaged() ? 1.5 : 0.5
        },
        effect: {
          target: (card, player, target) => {
            if (target.maxHp <= 3) return
            if (get.tag(card, 'damage') && target.isHealthy() && target.hasFriend()) return [0, 1]
            if (get.healsInVain(card, player, target)) return [0, 0]
          },
        },
      },
    },
    gzyinghun: { inherit: 'yinghun', $woundsOnly: true },
  },
  texts: {
    sunjian: '孙坚',
    yinghun: '英魂',
    yinghun_info:
      '准备阶段，若你已受伤，你可以选择一名其他角色并选择一项：1.令其摸X张牌，然后弃置一张牌；2.令其摸一张牌，然后弃置X张牌（X为你已损失的体力值；若你装备区里的牌数不小于你的体力值，X改为你的体力上限）。',
    gzyinghun: '英魂',
    gzyinghun_info:
      '准备阶段，若你已受伤，你可以选择一名其他角色并选择一项：1.令其摸X张牌，然后弃置一张牌；2.令其摸一张牌，然后弃置X张牌（X为你已损失的体力值）。',
  },
}
