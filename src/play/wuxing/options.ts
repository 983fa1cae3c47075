/** The option for how many cards have an element. */
import { define } from '../../game/base/define.ts'
import { createPlayPackOptions, type SettingsOfPack } from '../../game/app/settings/playpacks.ts'

const SHARE_LABELS = { 0.1: '10%', 0.2: '20%', 0.3: '30%', 0.5: '50%' }

const options = { num: { name: '带属性卡牌', init: '0.3', item: SHARE_LABELS } } satisfies Options

define(lib.extensionMenu, {
  wuxing: createPlayPackOptions('wuxing', '每名角色和部分卡牌在游戏开始时随机获得一个属性', options),
})
declare global {
  interface Config extends SettingsOfPack<'wuxing', typeof options> {}
}
