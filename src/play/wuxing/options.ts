/** How many cards belong to one of the five elements. */
import { define } from '../../game/base/define.ts'
import { playPack } from '../../game/app/settings/playpacks.ts'

const SHARES = { 0.1: '10%', 0.2: '20%', 0.3: '30%', 0.5: '50%' }

define(lib.extensionMenu, {
  wuxing: playPack('wuxing', '每名角色和部分卡牌在游戏开始时随机获得一个属性', {
    num: { name: '带属性卡牌', init: '0.3', item: SHARES },
  }),
})
