import { silverSpell } from '../tiers.ts'

export const gw_tongdi: CardFile = {
  kind: {
    ...silverSpell,
    vanish: true,
    filterTarget: (_card, player, target) => target !== player && target.countCards('h') > 0,
    content: [
      ({ player, target }) => player.gainPlayerCard(target, 'h', 'visible', true).set('ai', ({ link }) => get.value(link)),
      ({ target }) => target.gainNew('sha'),
    ],
    ai: { order: 8, value: 9.5, useful: [5, 1], result: { target: (_player, target) => (target.getEquip(4) ? -2 : -1) } },
  },
  texts: { gw_tongdi: '通敌', gw_tongdi_info: '观看一名其他角色的手牌并获得其中一张，然后其获得一张【杀】。' },
}
