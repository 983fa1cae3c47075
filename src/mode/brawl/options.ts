/** Options that show or hide brawls in the launcher. */
import { define } from '../../game/base/define.ts'
import type { SettingsOf } from '../../game/app/settings/record.ts'

const createSwitch = (name: string): OptionRecord => ({ name, init: true, frequent: true })

const config = {
  duzhansanguo: createSwitch('毒战三国'),
  daozhiyueying: createSwitch('导师月英'),
  weiwoduzun: createSwitch('唯我独尊'),
  tongxingzhizheng: createSwitch('同姓之争'),
  tongqueduopao: createSwitch('铜雀夺袍'),
  tongjiangmoshi: createSwitch('同将模式'),
  scene: createSwitch('创建场景'),
} satisfies Options

define(lib.mode, { brawl: { config } })

declare global {
  interface ModeSettings extends SettingsOf<typeof config> {}
}
