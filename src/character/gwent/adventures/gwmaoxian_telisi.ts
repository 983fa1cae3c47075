import { applyRandomEffects } from '../fates.ts'
import { createAdventure } from './adventure.ts'

export const gwmaoxian_telisi: CardFile = {
  kind: createAdventure('gw_telisi', {
    content: [
      ({ event, player }) => {
        event.$good = true
        event.$seats = [player, ...player.getFriends().randomGets(3)].sortBySeat(player)
      },
      ...applyRandomEffects,
    ],
  }),
  texts: { gwmaoxian_telisi: '特丽斯', gwmaoxian_telisi_info: '令你与至多三名随机友方角色各获得一个随机正面效果，然后结束出牌阶段' },
}
