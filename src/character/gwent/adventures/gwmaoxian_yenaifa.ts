import { applyRandomEffects } from '../fates.ts'
import { createAdventure } from './adventure.ts'

export const gwmaoxian_yenaifa: CardFile = {
  kind: createAdventure('gw_yenaifa', {
    content: [({ event, player }) => void (event.$seats = player.pickEnemies(3, { line: false })), ...applyRandomEffects],
  }),
  texts: { gwmaoxian_yenaifa: '叶奈法', gwmaoxian_yenaifa_info: '令至多三名随机敌人各获得一个随机负面效果，然后结束出牌阶段' },
}
