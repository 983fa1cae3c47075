export const minguangkai: CardFile = {
  kind: {
    type: 'equip',
    subtype: 'equip2',
    fullskin: true,
    mode: ['guozhan'],
    cardimage: 'suolianjia',
    skills: ['minguangkai_cancel', 'minguangkai_link'],
    ai: { basic: { equipValue: 6 } },
  },
  skills: {
    minguangkai_cancel: {
      trigger: { target: 'useCardToBefore' },
      forced: true,
      priority: 15,
      filter: ({ card }) => lib.skill.minguangkai_cancel.$isFireCard(card),
      content: [({ trigger }) => trigger.cancel()],
      $isFireCard: ({ name, nature }: CardLike): boolean =>
        name === 'huoshaolianying' || name === 'huogong' || (name === 'sha' && nature === 'fire'),
      ai: {
        effect: {
          target: (card) => {
            if (lib.skill.minguangkai_cancel.$isFireCard(card)) return 'zeroplayertarget'
          },
        },
      },
    },
    minguangkai_link: {
      trigger: { player: 'linkBefore' },
      forced: true,
      priority: 20,
      filter: (_event, player) => player.isMinor!() && !player.isLinked(),
      content: [({ trigger }) => trigger.cancel()],
      ai: {
        effect: {
          target: (card, _player, target) => {
            if (['tiesuo', 'lulitongxin'].includes(card.name) && target.isMinor!()) return 'zeroplayertarget'
          },
        },
      },
    },
  },
  texts: {
    minguangkai: '明光铠',
    minguangkai_info: '锁定技，当你成为【火烧连营】、【火攻】或火【杀】的目标时，取消之；若你是小势力角色，你不会被横置。',
    minguangkai_cancel: '明光铠',
    minguangkai_link: '明光铠',
  },
}
