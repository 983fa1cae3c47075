/** Options for how many common cards are added to the pile if many packs are enabled. */
import { define } from '../../game/base/define.ts'
import { createPlayPackOptions, type SettingsOfPack } from '../../game/app/settings/playpacks.ts'
import { HELP_TEXT } from './topup.ts'

const SHARE_LABELS = { 1: '补充全部', 0.5: '补充一半', 0: '不补充' }

const createShareOption = (name: string, init: string): OptionRecord & { item: Choices } => ({
  name,
  init,
  item: SHARE_LABELS,
  order: ['1', '0.5', '0'],
})

const options = {
  sha: createShareOption('杀', '1'),
  huosha: createShareOption('火杀', '1'),
  leisha: createShareOption('雷杀', '1'),
  shan: createShareOption('闪', '1'),
  tao: createShareOption('桃', '0'),
  jiu: createShareOption('酒', '0'),
  wuxie: createShareOption('无懈可击', '0.5'),
  nanman: createShareOption('南蛮入侵', '0'),
  wanjian: createShareOption('万箭齐发', '0'),
  guohe: createShareOption('过河拆桥', '0'),
  shunshou: createShareOption('顺手牵羊', '0'),
  tiesuo: createShareOption('铁索连环', '0'),
} satisfies Options

define(lib.extensionMenu, { cardpile: createPlayPackOptions('cardpile', HELP_TEXT, options) })
declare global {
  interface Config extends SettingsOfPack<'cardpile', typeof options> {}
}
