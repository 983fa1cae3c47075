import { bronzeSpell } from '../tiers.ts'

export const gw_wenyi: CardFile = {
  kind: {
    ...bronzeSpell,
    selectTarget: -1,
    filterTarget: (_card, _player, target) => target.isMinHp(),
    content: [({ target }) => (target.countCards('h') ? target.randomDiscard('h') : target.loseHp())],
    ai: {
      order: 6,
      value: [6, 1],
      useful: [4, 1],
      result: { target: (player, target) => (target.countCards('h') ? -1 : get.deathToll(player, target) || -2) },
      tag: { multitarget: 1, multineg: 1 },
    },
  },
  texts: { gw_wenyi: '瘟疫', gw_wenyi_info: '令所有体力值为全场最少的角色各随机弃置一张手牌，没有手牌的改为失去1点体力。' },
}
