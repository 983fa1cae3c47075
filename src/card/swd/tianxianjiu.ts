import { drunkSkill, wineCard } from '../wine.ts'

export const tianxianjiu: CardFile = {
  kind: {
    ...wineCard,
    type: 'basic',
    fullskin: true,
    logv: false,
    ai: {
      ...wineCard.ai,
      useful: (_card, index) => (_status.event.player.hp > 1 ? [5, 1] : [7.3, 3])[Math.min(index, 1)],
      value: (_card, player, index) => (player.hp > 1 ? [5, 1] : [7.3, 3])[Math.min(index, 1)],
      result: { target: (player, target) => lib.card.tianxianjiu.$getWineValue(player, target, (seat: Player) => !seat.getEquip(2)) },
    },
  },
  skills: {
    tianxianjiu: {
      ...drunkSkill,
      trigger: { source: 'damageEnd' },
      filter: ({ card }) => card?.name === 'sha',
      content: [
        ({ player }) => {
          player.draw(2)
          player.removeSkill('tianxianjiu')
        },
      ],
    },
  },
  texts: {
    tianxianjiu: '天仙酒',
    tianxianjiu_bg: '仙',
    tianxianjiu_info: '出牌阶段限一次，对自己使用，你使用的下一张【杀】造成伤害后，你摸两张牌；濒死时，对自己使用，回复1点体力。',
  },
}
