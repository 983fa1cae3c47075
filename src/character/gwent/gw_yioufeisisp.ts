import { useCardsOnEachOther } from './exchange.ts'

export const gw_yioufeisisp: Character = {
  entry: ['male', 'wu', 3, ['gwminxiang']],
  skills: {
    gwminxiang: {
      enable: 'phaseUse',
      usable: 1,
      delay: 0,
      selectTarget: 2,
      multitarget: true,
      multiline: true,
      complexSelect: true,
      targetprompt: ['先出牌', '后出牌'],
      $findTargets: ({ name }: CardLike, player: Player): Player[] => {
        const { type, multitarget } = lib.card[name]
        if (multitarget || (type !== 'basic' && type !== 'trick')) return []
        return game.filterPlayer((seat) => seat !== player && lib.filter.targetEnabled3({ name }, player, seat))
      },
      filter: (_event, player) => player.hasCard((card) => lib.skill.gwminxiang.$findTargets(card, player).length > 1, 'h'),
      filterCard: (card, player) => lib.skill.gwminxiang.$findTargets(card, player).length > 1,
      filterTarget: (_card, player, target) =>
        ui.selected.cards.some((card) => lib.skill.gwminxiang.$findTargets(card, player).includes(target)),
      check: (card) =>
        ['shunshou', 'huogong', 'shandianjian', 'jiu', 'tianxianjiu'].includes(card.name)
          ? 0
          : get.value(card) + (get.tag(card, 'damage') ? 2 : 0),
      content: [
        ({ event, player, cards }) => {
          event.$name = cards[0].name
          player.draw()
        },
        ...useCardsOnEachOther,
      ],
      ai: {
        order: 8,
        expose: 0.4,
        threaten: 1.6,
        result: {
          target: (_player, target) => {
            const [card] = ui.selected.cards
            return card ? get.effect(target, { name: card.name }, target, target) : 0
          },
        },
      },
    },
  },
  texts: {
    gw_yioufeisisp: '伊欧菲斯',
    gwminxiang: '冥想',
    gwminxiang_info: '出牌阶段限一次，你可以弃置一张基本牌或普通锦囊牌并摸一张牌，令两名其他角色先后视为对对方使用一张同名的牌。',
  },
}
