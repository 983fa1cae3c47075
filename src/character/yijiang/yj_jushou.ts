export const yj_jushou: Character = {
  entry: ['male', 'qun', 3, ['jianying', 'shibei']],
  skills: {
    jianying: {
      audio: 2,
      trigger: { player: 'useCard' },
      frequent: true,
      filter: ({ cards }, player) => {
        const last: Card | null = player.storage.jianying
        if (cards.length !== 1 || _status.currentPhase !== player || !last) return false
        return get.suit(last) === get.suit(cards[0]) || get.number(last) === get.number(cards[0])
      },
      content: [({ player }) => player.draw()],
      group: ['jianying2', 'jianying3'],
    },
    jianying2: { trigger: { player: 'phaseAfter' }, silent: true, content: [({ player }) => void (player.storage.jianying = null)] },
    jianying3: {
      trigger: { player: 'useCard' },
      priority: -1,
      silent: true,
      filter: ({ cards }, player) => cards.length === 1 && _status.currentPhase === player,
      content: [({ player, trigger }) => void (player.storage.jianying = trigger.cards[0])],
    },
    shibei: {
      audio: 2,
      trigger: { player: 'damageEnd' },
      forced: true,
      content: [({ player }) => (player.hasSkill('shibei_damaged') ? player.loseHp() : player.recover())],
      group: 'shibei_mark',
      subSkill: {
        mark: { trigger: { player: 'damageAfter' }, silent: true, content: [({ player }) => player.addTempSkill('shibei_damaged')] },
        damaged: {},
      },
      /** Returns how many damage cards the player can use on the target. One is not enough: the first damage in a turn heals the target. */
      $countDamageCards: (player: Player, target: Player) => {
        lib.skill.shibei.$counting = true
        const canHurt = (card: Card): unknown =>
          get.tag(card, 'damage') && player.canUse(card, target) && get.effect(target, card, player, player) > 0
        const cards = player.getCards('h').filter(canHurt)
        lib.skill.shibei.$counting = false
        const tricks = cards.filter(({ name }) => name !== 'sha').length
        return tricks + Number(cards.length > tricks) + Number(player.hasSkillTag('damage'))
      },
      ai: {
        maixie_defend: true,
        threaten: 0.9,
        effect: {
          target: (card, player, target) => {
            if (!get.tag(card, 'damage') || lib.skill.shibei.$counting || target.hujia || player.hasSkillTag('jueqing', false, target))
              return
            if (_status.event.getParent('useCard', true) || _status.event.getParent('_wuxie', true)) return
            if (target.hasSkill('shibei_damaged')) return [1, -2]
            const attitude = get.attitude(player, target)
            if (attitude > 0 && target.hp > 1) return 0
            if (
              attitude >= 0 ||
              player.hasSkillTag('damageBonus') ||
              card.name === 'sha' ||
              lib.skill.shibei.$countDamageCards(player, target) >= 2
            )
              return
            const hasOtherEnemy = game.hasPlayer((seat) => seat !== target && get.attitude(player, seat) < 0)
            if (hasOtherEnemy || !player.needsToDiscard()) return 0
          },
        },
      },
    },
  },
  texts: {
    yj_jushou: '沮授',
    jianying: '渐营',
    jianying_info: '当你于回合内使用一张牌时，若此牌与你本回合使用的上一张牌花色或点数相同，你可以摸一张牌。',
    shibei: '矢北',
    shibei_info: '锁定技，当你受到伤害后，若这是你本回合第一次受到伤害，你回复1点体力；否则你失去1点体力。',
  },
}
