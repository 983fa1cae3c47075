/** The sections of the options page. The defaults of all options are set at startup. */
import { define } from '../../base/define.ts'
import { listOptions } from '../menu/rows.ts'
import { audio } from './audio.ts'
import { general } from './general.ts'
import { appearence } from './appearance.ts'
import { others } from './others.ts'
import type { SettingsOf } from './record.ts'
import { skills } from './skills.ts'
import { view } from './view.ts'

lib.configMenu = {
  general: { name: '通用', config: general },
  appearence: { name: '外观', config: appearence },
  view: { name: '显示', config: view },
  audio: { name: '音效', config: audio },
  skill: { name: '技能', config: skills },
  others: { name: '其它', config: others },
}

/** Sets the defaults of all options without a value. */
const setMissingDefaults = (settings: Record<string, any>, options: Options = {}, nameOf = (key: string): string => key): void => {
  for (const [key, { init }] of listOptions(options)) if (init !== undefined) settings[nameOf(key)] ??= init
}

/** Sets the defaults of a mode's options, offline and online. */
export const setModeDefaults = (mode: string): void => {
  const settings = (lib.config.mode_config[mode] ??= {})
  const { config, connect } = lib.mode[mode]
  setMissingDefaults(settings, config)
  setMissingDefaults(settings, connect)
}

export const setAllDefaults = (): void => {
  const { config, configMenu, extensionMenu, mode } = lib
  for (const section of Object.values(configMenu)) setMissingDefaults(config, section.config)
  for (const [pack, options] of Object.entries(extensionMenu)) setMissingDefaults(config, options, (key) => `${pack}_${key}_playpackconfig`)
  Object.keys(mode).forEach(setModeDefaults)
  // The player's name and avatar in online rooms are also options of the connect mode.
  const { connect_nickname, connect_avatar } = config
  Object.assign((config.mode_config.connect ??= {}), { connect_nickname, connect_avatar })
}

type Sections = typeof general & typeof appearence & typeof view & typeof audio
declare global {
  interface Config extends SettingsOf<Sections> {}
}

define(lib.init, { completeMode: setModeDefaults })
declare global {
  interface Init {
    completeMode: typeof setModeDefaults
  }
}
