/** Options for how many common cards are added to the pile if many packs are enabled. */
import { define } from '../../game/base/define.ts'
import { playPack, type SettingsOfPack } from '../../game/app/settings/playpacks.ts'
import { INTRO } from './topup.ts'

const SHARES = { 1: '补充全部', 0.5: '补充一半', 0: '不补充' }

const share = (name: string, init: string): OptionRecord & { item: Choices } => ({ name, init, item: SHARES, order: ['1', '0.5', '0'] })

const options = {
  sha: share('杀', '1'),
  huosha: share('火杀', '1'),
  leisha: share('雷杀', '1'),
  shan: share('闪', '1'),
  tao: share('桃', '0'),
  jiu: share('酒', '0'),
  wuxie: share('无懈可击', '0.5'),
  nanman: share('南蛮入侵', '0'),
  wanjian: share('万箭齐发', '0'),
  guohe: share('过河拆桥', '0'),
  shunshou: share('顺手牵羊', '0'),
  tiesuo: share('铁索连环', '0'),
} satisfies Options

define(lib.extensionMenu, { cardpile: playPack('cardpile', INTRO, options) })
declare global {
  interface Config extends SettingsOfPack<'cardpile', typeof options> {}
}
