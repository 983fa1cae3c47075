/** The settings: the defaults of a first start, overlaid by what the player has stored. */
import type defaults from '../../../page/config.ts'
import { define } from '../../base/define.ts'
import { type Updaters, updateEntries } from './database.ts'
import { readLocal, writeLocal } from './localstorage.ts'

declare global {
  /** Here stands what has no option. An option's own record says what it holds. */
  interface Config extends Of<typeof defaults> {
    // Bans of a mode, or of a kind of room.
    [ofMode: `${string}_banned` | `${string}_bannedcards`]: string[] | undefined
    // Extensions name theirs themselves.
    [ofExtension: `extension_${string}`]: any

    // Made at every start.
    defaultcharacters: string[]
    defaultcards: string[]
    sort_card(card: Card): any

    /** When the last start began whose extensions have ended, or about which the player was asked. */
    extensions_ran?: number

    // What the page has seen, and not to be told twice.
    version?: string
    check_version?: string
    new_tutorial?: boolean
    prompt_hidepack?: boolean
    prompt_hidebg?: boolean
    totouched?: boolean
    toscrolled?: boolean

    // Where a person left things.
    continue_name?: string[]
    [lineUp: `continue_name_${string}`]: any
    modeorder?: string[]
    dialog_transform?: [number, number]
    roundmenu_transform?: [number, number]
    background_music_src?: string

    // Updates.
    updateURL?: string
    asset_version?: string
    asset_toggle_off?: boolean
    asset_full: boolean
    asset_audio: boolean
    asset_skin: boolean

    // Online rooms: where this page was, and how it comes back.
    last_ip?: string
    directstartmode?: string
    connect_mode?: string
    reconnect_info?: any
    reconnect_secret: string
    tmp_owner_roomId?: any
    tmp_user_roomId?: any
    banned_info?: string
    /** When a relay first refused this page on its way back. */
    refused_at?: number
    [ofServer: `pagecfg${string}`]: any

    // For developers.
    debug?: boolean
    test_game?: true | 'single'
    developer_folder?: string
    autostyle?: boolean
    reverse_sort?: boolean
  }
  interface Lib {
    config: Config
    /** The settings of the online room. */
    configOL: Record<string, any>
  }
}

/** Where a value lies: in a record of the page, and in storage. */
export interface StoredValue {
  record: Record<string, any>
  key: string
  /** Replaces what is stored by what `make` makes of it, and says whether that was done. */
  update(make: (stored: unknown) => unknown, done: (stored: boolean) => void): void
}

/** Stands between the name of a mode's setting and the mode, where settings are stored side by side. */
export const OF_MODE = '_mode_config_'

/** Sets a value in memory. Without one the setting is gone. */
export const assign = (settings: Record<string, any>, key: string, value: unknown): void => {
  if (value == null) delete settings[key]
  else settings[key] = value
}

/** Lays what the player has stored over the defaults. Lists and records are replaced whole. */
export const overlaySettings = (stored: Record<string, unknown>): void => {
  const { config } = lib
  for (const [name, value] of Object.entries(stored)) {
    const [key, mode] = name.split(OF_MODE)
    if (!mode) Object.assign(config, { [name]: value })
    // Names from a file must not reach what all records share.
    else if (Object.hasOwn(config.mode_config, mode)) config.mode_config[mode][key] = value
    else Object.assign(config.mode_config, { [mode]: { [key]: value } })
  }
}

/** Gives a mode the options that all modes share, where it has none of its own. */
export const completeOptions = (mode: string): void => {
  const { mode_config } = lib.config
  const options = (mode_config[mode] ??= {})
  for (const [key, value] of Object.entries(mode_config.global)) options[key] ??= value
}

/** The value of a setting by the name under which it is stored. */
export const settingOf = (settings: Record<string, any>, name: string): unknown => {
  const [key, mode] = name.split(OF_MODE)
  return mode ? settings.mode_config[mode]?.[key] : settings[name]
}

/** Stored values that did not fit at the start. A change begins afresh: built on such a value, it would be passed over again. */
export const rejectedSettings = new Map<string, unknown>()

/** Replaces stored settings by what their functions make of them, and pictures that belong to these: all or none. */
export const updateSettings = (makers: Updaters, done: (stored: boolean) => void, image?: Updaters): void => {
  if (_status.savingDisabled) return done(true)
  for (const [name, make] of Object.entries(makers))
    if (rejectedSettings.delete(name)) makers = { ...makers, [name]: () => make(undefined) }
  if (lib.db) return updateEntries({ config: makers, ...(image && { image }) }, done)
  const stored = readLocal('config')
  for (const [name, make] of Object.entries(makers)) assign(stored, name, make(stored[name]))
  done(writeLocal('config', stored))
}

export const storedSetting = (key: string, local?: boolean | string | null): StoredValue => {
  const mode = typeof local === 'string' ? local : lib.config.mode
  return {
    record: local ? (lib.config.mode_config[mode] ??= {}) : lib.config,
    key,
    update: (make, done) => updateSettings({ [local ? key + OF_MODE + mode : key]: make }, done),
  }
}

const settings = {
  /** Sets a setting, or with `local` one of a mode (true for the running one). Without a value it is deleted. */
  saveConfig(key: string, value?: unknown, local?: boolean | string | null, callback?: () => void): void {
    if (_status.reloading) return
    const { record, update } = storedSetting(key, local)
    assign(record, key, value)
    update(
      () => value,
      (stored) => stored && callback?.(),
    )
  },
  /** Stores a setting as it is in memory. */
  saveConfigValue(key: string): void {
    game.saveConfig(key, settingOf(lib.config, key))
  },
  /** Forgets the stored settings of a mode. What is in memory stays until the next start. */
  clearModeConfig(mode: string): void {
    if (_status.reloading || _status.savingDisabled) return
    const isOfMode = (name: string): boolean => name.endsWith(OF_MODE + mode)
    if (lib.db)
      return game.getDB('config', null, (stored: object) => {
        for (const name of Object.keys(stored)) if (isOfMode(name)) game.deleteDB('config', name)
      })
    writeLocal('config', Object.fromEntries(Object.entries(readLocal('config')).filter(([name]) => !isOfMode(name))))
    localStorage.removeItem(lib.configprefix + mode)
  },
}
define(game, settings)

declare global {
  interface Game extends Of<typeof settings> {}
}
