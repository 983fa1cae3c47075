import { createAdventure } from './adventure.ts'

export const gwmaoxian_kuite: CardFile = {
  kind: createAdventure('gw_kuite', {
    filterTarget: (_card, player, target) => target.countCards('h') >= player.countCards('h') && player.canUse('juedou', target),
    content: [
      ({ player, target }) => void (player.useCard({ name: 'juedou' }, target).animate = false),
      ({ player, target }) => {
        if (player.isIn() && target.isIn()) player.useCard({ name: 'juedou' }, target)
      },
    ],
    ai: { result: { target: (player, target) => get.effect(target, { name: 'juedou' }, player, target) } },
  }),
  texts: { gwmaoxian_kuite: '奎特', gwmaoxian_kuite_info: '视为对一名手牌数不少于你的角色连续使用两张【决斗】，然后结束出牌阶段' },
}
