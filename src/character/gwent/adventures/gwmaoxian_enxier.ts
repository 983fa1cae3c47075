import { createAdventure } from './adventure.ts'

export const gwmaoxian_enxier: CardFile = {
  kind: createAdventure('gw_enxier', {
    filterTarget: (_card, player, target) => Math.abs(target.countCards('h') - player.countCards('h')) <= 1,
    content: [
      ({ player, target }) => {
        if (target !== player) player.swapHandcards(target)
      },
    ],
    ai: {
      result: {
        target: (player, target) => {
          const more = target.countCards('h') - player.countCards('h')
          return more > 0 ? -1 : !more && player.needsToDiscard() ? -0.5 : 0
        },
      },
    },
  }),
  texts: { gwmaoxian_enxier: '恩希尔', gwmaoxian_enxier_info: '与一名手牌数和你相差不超过1的角色交换手牌，然后结束出牌阶段' },
}
