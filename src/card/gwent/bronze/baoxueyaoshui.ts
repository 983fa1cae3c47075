import { bronzeSpell } from '../tiers.ts'

export const gw_baoxueyaoshui: CardFile = {
  kind: {
    ...bronzeSpell,
    filterTarget: true,
    content: [
      ({ target }) => {
        if (target.countCards('h')) target.chooseToDiscard(2, true).delay = false
        target.draw()
      },
    ],
    ai: {
      order: 8,
      value: 6,
      useful: [3, 1],
      result: { target: (_player, target) => (target.hasSkillTag('noh') ? 0.1 : ([0.5, 0, -1.5][target.countCards('h')] ?? -1)) },
      tag: { loseCard: 1, discard: 1 },
    },
  },
  texts: { gw_baoxueyaoshui: '暴雪药水', gw_baoxueyaoshui_info: '令一名角色弃置两张手牌，然后摸一张牌。' },
}
