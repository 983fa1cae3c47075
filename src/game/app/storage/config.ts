/** The settings: defaults, overridden by what the player has stored. */
import type defaults from '../../../page/config.ts'
import { define } from '../../base/define.ts'
import { type Updaters, updateEntries } from './database.ts'
import { readLocalObject, writeLocalObject } from './localstorage.ts'
import { storeTabMode } from './tab.ts'

declare global {
  /** Settings without an option in the menu. Options declare their own types. */
  interface Config extends Of<typeof defaults> {
    // Banned characters and cards of a mode or a kind of room.
    [ofMode: `${string}_banned` | `${string}_bannedcards`]: string[] | undefined
    // Settings of extensions.
    [ofExtension: `extension_${string}`]: any

    // Set at every start.
    defaultcharacters: string[]
    defaultcards: string[]
    sort_card(card: Card): any

    /** The time when the last start with extensions ended, successfully or not. */
    extensions_ran?: number

    // Hints and news that the player has already seen.
    version?: string
    check_version?: string
    new_tutorial?: boolean
    prompt_hidepack?: boolean
    prompt_hidebg?: boolean
    totouched?: boolean
    toscrolled?: boolean

    // Restored in the next game.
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

    // Online rooms and reconnects.
    last_ip?: string
    directstartmode?: string
    connect_mode?: string
    reconnect_info?: any
    reconnect_secret: string
    tmp_owner_roomId?: any
    /** The number of seats in the room that this page opens again. */
    tmp_owner_number?: number
    tmp_user_roomId?: any
    banned_info?: string
    /** When a relay first rejected a reconnect of this page. */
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

/** Access to a value in memory (`record[key]`) and in storage (`update`). */
export interface StoredValueAccess {
  record: Record<string, any>
  key: string
  /** Replaces the stored value with `updater(stored)`, then reports whether that succeeded. */
  update(updater: (stored: unknown) => unknown, done: (stored: boolean) => void): void
}

/** The stored name of a mode's setting is `<setting>_mode_config_<mode>`. */
export const MODE_SEPARATOR = '_mode_config_'

export const setOrDelete = (settings: Record<string, any>, key: string, value: unknown): void => {
  if (value == null) delete settings[key]
  else settings[key] = value
}

/** Overrides the defaults with stored settings. Arrays and objects are replaced, not merged. */
export const overlaySettings = (stored: Record<string, unknown>): void => {
  const { config } = lib
  for (const [name, value] of Object.entries(stored)) {
    const [key, mode] = name.split(MODE_SEPARATOR)
    if (!mode) Object.assign(config, { [name]: value })
    // Check only own properties, because a settings file could contain a mode called `constructor`.
    else if (Object.hasOwn(config.mode_config, mode)) config.mode_config[mode][key] = value
    else Object.assign(config.mode_config, { [mode]: { [key]: value } })
  }
}

/** Copies shared options to a mode, except those that the mode has already set. */
export const setSharedOptions = (mode: string): void => {
  const { mode_config } = lib.config
  const options = (mode_config[mode] ??= {})
  for (const [key, value] of Object.entries(mode_config.global)) options[key] ??= value
}

export const getSetting = (settings: Record<string, any>, name: string): unknown => {
  const [key, mode] = name.split(MODE_SEPARATOR)
  return mode ? settings.mode_config[mode]?.[key] : settings[name]
}

/** Stored settings that were invalid at startup. Updates ignore these values, because a result based on them would be rejected again. */
export const rejectedSettings = new Map<string, unknown>()

/** Updates stored settings and, optionally, entries of the `image` store. If one update fails, none is stored. */
export const updateSettings = (updaters: Updaters, done: (stored: boolean) => void, image?: Updaters): void => {
  if (_status.savingDisabled) return done(true)
  for (const [name, updater] of Object.entries(updaters))
    if (rejectedSettings.delete(name)) updaters = { ...updaters, [name]: () => updater(undefined) }
  if (lib.db) return updateEntries({ config: updaters, ...(image && { image }) }, done)
  const stored = readLocalObject('config')
  for (const [name, updater] of Object.entries(updaters)) setOrDelete(stored, name, updater(stored[name]))
  done(writeLocalObject('config', stored))
}

export const createSettingAccess = (key: string, local?: boolean | string | null): StoredValueAccess => {
  const mode = typeof local === 'string' ? local : lib.config.mode
  return {
    record: local ? (lib.config.mode_config[mode] ??= {}) : lib.config,
    key,
    update: (updater, done) => updateSettings({ [local ? key + MODE_SEPARATOR + mode : key]: updater }, done),
  }
}

const settingMethods = {
  /** Sets or deletes a setting. For settings of a mode, `local` is the mode's id, or true for the running mode. */
  saveConfig(key: string, value?: unknown, local?: boolean | string | null, callback?: () => void): void {
    if (_status.reloading) return
    const { record, update } = createSettingAccess(key, local)
    setOrDelete(record, key, value)
    if (key === 'mode' && !local) storeTabMode(value)
    update(
      () => value,
      (stored) => stored && callback?.(),
    )
  },
  /** Stores the value that a setting has in memory. */
  saveConfigValue(key: string): void {
    game.saveConfig(key, getSetting(lib.config, key))
  },
  /** Deletes the stored settings of a mode. Those in memory stay until the next start. */
  clearModeConfig(mode: string): void {
    if (_status.reloading || _status.savingDisabled) return
    const isOfMode = (name: string): boolean => name.endsWith(MODE_SEPARATOR + mode)
    if (lib.db)
      return game.getDB('config', null, (stored: object) => {
        for (const name of Object.keys(stored)) if (isOfMode(name)) game.deleteDB('config', name)
      })
    writeLocalObject('config', Object.fromEntries(Object.entries(readLocalObject('config')).filter(([name]) => !isOfMode(name))))
    localStorage.removeItem(lib.configprefix + mode)
  },
}
define(game, settingMethods)

declare global {
  interface Game extends Of<typeof settingMethods> {}
}
