/** The sections of the options page, and the defaults of all options. */
import { define } from '../../base/define.ts'
import { listOptions } from '../menu/rows.ts'
import { audioOptions } from './audio.ts'
import { generalOptions } from './general.ts'
import { appearanceOptions } from './appearance.ts'
import { otherOptions } from './others.ts'
import type { SettingsOf } from './record.ts'
import { skillOptions } from './skills.ts'
import { viewOptions } from './view.ts'

lib.configMenu = {
  general: { name: '通用', config: generalOptions },
  appearence: { name: '外观', config: appearanceOptions },
  view: { name: '显示', config: viewOptions },
  audio: { name: '音效', config: audioOptions },
  skill: { name: '技能', config: skillOptions },
  others: { name: '其它', config: otherOptions },
}

/** Sets options that have no value to their defaults. */
const setMissingDefaults = (settings: Record<string, any>, options: Options = {}, getName = (key: string): string => key): void => {
  for (const [key, { init }] of listOptions(options)) if (init !== undefined) settings[getName(key)] ??= init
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
  // The connect mode also has options for the player's online name and avatar.
  const { connect_nickname, connect_avatar } = config
  Object.assign((config.mode_config.connect ??= {}), { connect_nickname, connect_avatar })
}

type Sections = typeof generalOptions & typeof appearanceOptions & typeof viewOptions & typeof audioOptions
declare global {
  interface Config extends SettingsOf<Sections> {}
}

define(lib.init, { completeMode: setModeDefaults })
declare global {
  interface Init {
    completeMode: typeof setModeDefaults
  }
}
