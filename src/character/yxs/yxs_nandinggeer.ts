export const yxs_nandinggeer: Character = {
  entry: ['female', 'shu', 3, ['huli', 'xianqu', 'yixin']],
  intro:
    '弗洛伦斯·南丁格尔，英国护士，近代护理事业的创始人。克里米亚战争中，她率领护士赶赴战地医院，改善卫生条件，使伤兵的死亡率大为下降，因夜夜提灯巡房而被称为“提灯女士”。她的生日被定为国际护士节。',
  skills: {
    huli: {
      enable: 'phaseUse',
      filter: (_event, player) => player.hasCard({ suit: 'heart' }),
      filterCard: { suit: 'heart' },
      discard: false,
      lose: false,
      prepare: 'throw',
      filterTarget: (_card, player, target) => get.distance(player, target) <= 1 && lib.filter.cardEnabled({ name: 'tao' }, target),
      check: (card) => 8 - get.value(card),
      content: [
        ({ player, target, cards }) => {
          player.useCard({ name: 'tao' }, cards, target).animate = false
        },
      ],
      ai: { order: 9.5, threaten: 1.6, result: { target: (player, target) => get.recoverEffect(target, player, target) } },
    },
    xianqu: {
      mod: {
        targetEnabled: ({ name, number, cards }) => {
          // While its target is selected, a card used as 杀 does not have its number yet.
          const shown = number ?? (cards?.length === 1 ? cards[0].number : undefined)
          return name === 'sha' && shown && shown < 8 ? false : undefined
        },
      },
    },
    yixin: {
      unique: true,
      limited: true,
      enable: 'phaseUse',
      filter: (_event, player) => !player.storage.yixin && player.countCards('he') > 2,
      filterCard: true,
      selectCard: 2,
      position: 'he',
      filterTarget: (_card, _player, target) => target.isDamaged(),
      check: (card) => 7 - get.value(card),
      content: [
        ({ player, target }) => {
          const healed = Math.min(4, target.maxHp - target.hp)
          player.awakenSkill('yixin')
          target.recover(healed)
          if (healed < 4) target.draw(4 - healed)
        },
      ],
      ai: {
        order: 9.6,
        result: { target: (player, target) => (target.hp === 1 && target.maxHp >= 3 ? get.recoverEffect(target, player, target) : 0) },
      },
    },
  },
  texts: {
    yxs_nandinggeer: '南丁格尔',
    huli: '护理',
    huli_info: '出牌阶段，你可以将一张红桃手牌当【桃】对距离1以内的一名已受伤的角色使用。',
    xianqu: '先驱',
    xianqu_info: '锁定技，你不能成为点数小于8的【杀】的目标。',
    yixin: '医心',
    yixin_info: '限定技，出牌阶段，若你的牌多于两张，你可以弃置两张牌，令一名角色回复X点体力并摸4-X张牌（X为其已损失的体力值，至多为4）。',
  },
}
