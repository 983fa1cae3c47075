/** Passes the damage on to another seat, and gives that seat the skill `$companion`. */
export const redirectDamage: Steps = [
  ({ event, player }) =>
    player.askCardTarget({
      position: lib.skill[event.name].position,
      filterCard: { suit: 'heart' },
      filter: lib.filter.notMe,
      check: (card) => 10 - get.value(card),
      ai: (target) => lib.skill.tianxiang.$getRedirectValue(target),
    }),
  ({ event, trigger, target }) => {
    trigger.player = target
    target.addSkill(lib.skill[event.name].$companion)
    trigger.refire()
  },
]

export const xiaoqiao: Character = {
  entry: ['female', 'wu', 3, ['retianxiang', 'hongyan']],
  intro:
    '庐江皖县人，乔公次女，与姐姐大乔并称“江东二乔”，皆为国色。公元199年孙策、周瑜攻取皖城，她嫁与周瑜，琴瑟相和十余年。杜牧诗云：“东风不与周郎便，铜雀春深锁二乔。”',
  skills: {
    retianxiang: {
      audio: 'tianxiang',
      trigger: { player: 'damageBefore' },
      direct: true,
      filter: ({ num }, player) => num > 0 && player.countCards('h', { suit: 'heart' }) > 0,
      content: [
        ({ player }) =>
          player.askCardTarget({
            filterCard: { suit: 'heart' },
            discard: 'later',
            filter: lib.filter.notMe,
            check: (card) => 10 - get.value(card),
            ai: (target, player) => {
              const { source } = _status.event.getTrigger()
              const attitude = get.attitude(player, target)
              const urge = player.hp === 1 ? 10 : 0
              if (!attitude) return urge + 0.1
              if (attitude < 0) return urge - attitude
              if (get.damageEffect(target, source, target) >= 0) return urge + attitude
              const lost = target.maxHp - target.hp
              if (target.hp === 1 || lost < 2) return urge - attitude
              return urge + attitude * (lost > 2 ? 1.1 : 0.9)
            },
          }),
        ({ event, player, trigger, cards: [card] }) => {
          // Discards the card if the seat dies before gaining it.
          event._oncancel = () => {
            if (get.position(card) === 's') card.discard()
          }
          player.discard(card, ui.special)
          trigger.cancel()
        },
        ({ player, target, cards: [card] }) => {
          const name = get.translation(target)
          const wish = get.attitude(player, target) * (target.hasSkillTag('maihp') ? -1 : 1)
          player.chooseControlList(
            [
              `令${name}受到伤害来源对其造成的1点伤害，然后摸X张牌（X为其已损失体力值且至多为5）`,
              `令${name}失去1点体力，然后获得${get.translation(card)}`,
            ],
            true,
          ).choice = wish > 0 ? 0 : 1
        },
        ({ player, target, trigger, cards: [card], result }) => {
          if (result.index === 0) {
            target.damage(trigger.source ?? player, 'nocard').type = 'retianxiang'
            target.addSkill('retianxiang2')
            if (get.position(card) === 's') card.discard()
          } else {
            target.loseHp().type = 'retianxiang'
            target.addSkill('retianxiang3')
            target.storage.retianxiang3 = card
          }
        },
      ],
      ai: {
        maixie_defend: true,
        effect: {
          target: (card, player, target) => {
            if (get.tag(card, 'damage') && target.countCards('he') > 1 && !player.hasSkillTag('jueqing', false, target)) return 0.7
          },
        },
      },
    },
    retianxiang2: {
      vanish: true,
      trigger: { player: 'damageAfter' },
      silent: true,
      filter: ({ type }) => type === 'retianxiang',
      content: [
        ({ player }) => {
          player.draw(Math.min(5, player.maxHp - player.hp))
          player.removeSkill('retianxiang2')
        },
      ],
    },
    /** Gives the seat the card that was set aside for it, or discards the card if the seat dies first. */
    retianxiang3: {
      vanish: true,
      temp: true,
      trigger: { player: 'loseHpAfter' },
      silent: true,
      filter: ({ type }) => type === 'retianxiang',
      content: [({ player }) => player.gain(player.storage.retianxiang3, 'gain2'), ({ player }) => player.removeSkill('retianxiang3')],
      onremove: ({ storage }) => {
        const card: Card | undefined = storage.retianxiang3
        if (card && get.position(card) === 's') card.discard()
        delete storage.retianxiang3
      },
    },
    tianxiang: {
      audio: 2,
      trigger: { player: 'damageBefore' },
      direct: true,
      filter: ({ num }, player) => num > 0 && player.countCards('h', { suit: 'heart' }) > 0,
      content: redirectDamage,
      $companion: 'tianxiang2',
      /** The AI's value of passing the damage to this seat. */
      $getRedirectValue: (target: Player): number => {
        const { player } = _status.event
        const { source, nature, num } = _status.event.getTrigger()
        const { hp, maxHp } = target
        const attitude = get.attitude(player, target)
        const urge = player.hp === 1 ? 10 : 0
        if (num > 1) return urge - (maxHp > 5 && hp > 1 ? attitude / 10 : attitude)
        if (!attitude) return urge + 0.1
        if (get.damageEffect(target, source, target, nature) >= 0) return urge + attitude
        if (hp === maxHp) return urge - attitude
        const enjoys = target.hasSkillTag('maixie')
        if (hp === 1) return maxHp > 4 || enjoys ? urge : urge - (maxHp === 4 ? attitude / 2 : attitude)
        if (hp < maxHp - 1) return urge + attitude / 2
        if (hp > 2 || enjoys) return urge + attitude / 5
        return urge + (attitude > 0 ? 0.02 : 0.05)
      },
      ai: {
        maixie_defend: true,
        effect: {
          target: (card, player, target) => {
            if (get.tag(card, 'damage') && target.countCards('h') > 1 && !player.hasSkillTag('jueqing', false, target)) return 0.7
          },
        },
        threaten: (_player, target) => (target.countCards('h') ? 1 : 2),
      },
    },
    tianxiang2: {
      vanish: true,
      trigger: { player: ['damageAfter', 'damageCancelled', 'damageZero'] },
      silent: true,
      content: [
        ({ player }) => {
          player.draw(player.maxHp - player.hp)
          player.removeSkill('tianxiang2')
          player.popup('tianxiang')
        },
      ],
    },
    hongyan: {
      mod: {
        suit: (_card, suit) => {
          if (suit === 'spade') return 'heart'
        },
      },
    },
  },
  texts: {
    xiaoqiao: '小乔',
    retianxiang: '天香',
    retianxiang_info:
      '当你受到伤害时，你可以弃置一张红桃手牌并选择一名其他角色，防止此伤害，然后选择一项：1.令其受到伤害来源对其造成的1点伤害，然后摸X张牌（X为其已损失的体力值且至多为5）；2.令其失去1点体力，然后获得你弃置的牌。',
    tianxiang: '天香',
    tianxiang_info: '当你受到伤害时，你可以弃置一张红桃手牌，将此伤害转移给一名其他角色，然后其摸X张牌（X为其已损失的体力值）。',
    hongyan: '红颜',
    hongyan_info: '锁定技，你的黑桃牌均视为红桃牌。',
  },
}
