/** The brawls that the launcher lists. */
import { define } from '../../game/base/define.ts'
import type { SettingsOf } from '../../game/app/settings/record.ts'

const listed = (name: string): OptionRecord => ({ name, init: true, frequent: true })

const config = {
  duzhansanguo: listed('毒战三国'),
  daozhiyueying: listed('导师月英'),
  weiwoduzun: listed('唯我独尊'),
  tongxingzhizheng: listed('同姓之争'),
  tongqueduopao: listed('铜雀夺袍'),
  tongjiangmoshi: listed('同将模式'),
  scene: listed('创建场景'),
} satisfies Options

define(lib.mode, { brawl: { config } })

declare global {
  interface ModeSettings extends SettingsOf<typeof config> {}
}
