import { createAdventure } from './adventure.ts'

export const gwmaoxian_aisinie: CardFile = {
  kind: createAdventure('gw_aisinie', {
    content: [
      ({ player }) => {
        player.recover()
        player.chooseNewCard(get.typeCard('spell_silver'), { prompt: '获得一张银卡法术', forced: true, ai: () => 1, arrival: 'gain2' })
      },
    ],
  }),
  texts: { gwmaoxian_aisinie: '埃丝涅', gwmaoxian_aisinie_info: '回复1点体力，并获得任意一张银卡法术，然后结束出牌阶段' },
}
