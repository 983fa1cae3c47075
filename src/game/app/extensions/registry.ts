/**
 * Changes all settings and database entries of an extension in one transaction. The next start finds either the complete old state or
 * the complete new one.
 */
import { isValidForOption } from '../settings/validate.ts'
import { setOrDelete, getSetting, updateSettings } from '../storage/config.ts'
import type { Updaters } from '../storage/database.ts'
import { isSuspended, isSwitchedOff, getExtensionSettings, VERSION_SETTINGS } from './settings.ts'
import { LOOP_CACHE_KEY } from './loops.ts'
import { MAIN_SCRIPT, getDatabaseKey, type PendingStep } from './pending.ts'

interface ExtensionEntry {
  isInstalled: boolean
  /** Changes of the extension's settings. All other settings of the extension are deleted. */
  options?: Updaters
  info: Config['extensionInfo'][string]
  /** The contents of the extension's files in the database, by name. */
  stored?: Record<string, string>
}

const toUpdaters = (values: [key: string, value: unknown][]): Updaters =>
  Object.fromEntries(values.map(([key, value]) => [key, () => value]))

/** Replaces the settings and database entries of an extension. Returns whether the change was stored. */
const replaceExtensionEntry = (name: string, { isInstalled, options = {}, info, stored = {} }: ExtensionEntry): Promise<boolean> => {
  const { image: files = [] } = lib.config.extensionInfo[name] ?? {}
  const getSettingName = (key: string): string => `extension_${name}_${key}`
  const settings: Updaters = {
    ...toUpdaters(Object.keys(getExtensionSettings(name)).map((key) => [getSettingName(key), undefined])),
    ...Object.fromEntries(Object.entries(options).map(([key, updater]) => [getSettingName(key), updater])),
    extensions(names: unknown) {
      const others = Array.isArray(names) ? names : []
      return isInstalled ? [...new Set([...others, name])] : others.filter((other) => other !== name)
    },
    extensionInfo({ [name]: _old, ...others } = {}) {
      return Object.keys(info).length ? { ...others, [name]: info } : others
    },
  }
  const pictures = {
    ...toUpdaters([LOOP_CACHE_KEY, ...[MAIN_SCRIPT, ...files].map((file) => getDatabaseKey(name, file))].map((key) => [key, undefined])),
    ...toUpdaters(Object.entries(stored).map(([file, data]) => [getDatabaseKey(name, file), data])),
  }
  return new Promise((resolve) => {
    const finishChange = (changed: boolean): void => {
      if (changed) for (const [key, updater] of Object.entries(settings)) setOrDelete(lib.config, key, updater(getSetting(lib.config, key)))
      resolve(changed)
    }
    updateSettings(settings, finishChange, pictures)
  })
}

/** The options of extensions that were installed or updated since the start. The menu still shows the older ones. */
const latestOptions = new Map<string, Record<string, any>>()

/**
 * Returns updaters for an extension's settings. They keep the options that the player has changed, and what the extension has saved. All
 * other options get their defaults. So do all options of a suspended extension, because one of them may have caused the problem.
 */
const createUpdaters = (name: string, config: Record<string, any>): Updaters => {
  const settings = getExtensionSettings(name)
  const oldOptions = latestOptions.get(name) ?? lib.extensionMenu['extension_' + name] ?? {}
  const resetsOptions = isSuspended(name)
  const canKeep = (option: OptionRecord | undefined, value: unknown): boolean =>
    option?.init === undefined || (!resetsOptions && isValidForOption(value, option))
  const isKept = (key: string, value: unknown): boolean => value != null && value !== oldOptions[key]?.init && canKeep(config[key], value)
  const keys = Object.keys({ ...settings, ...config }).filter((key) => !VERSION_SETTINGS.includes(key))
  return Object.fromEntries(keys.map((key) => [key, (value = settings[key]) => (isKept(key, value) ? value : config[key]?.init)]))
}

/**
 * Adds or updates an extension. New options get their defaults. The extension runs from the next start on, unless the player had switched
 * it off. A suspended extension runs again, because the new version may be repaired.
 */
export const registerExtension = async (
  { name, config = {} }: ExtensionModule,
  stored: Record<string, string>,
  unsettled?: PendingStep,
): Promise<boolean> => {
  const files = Object.keys(stored).filter((file) => file !== MAIN_SCRIPT)
  const { mode } = lib.config.extensionInfo[name] ?? {}
  const isEnabled = !isSwitchedOff(name) || game.getExtensionConfig(name, 'suspended') === true
  const isRegistered = await replaceExtensionEntry(name, {
    isInstalled: true,
    options: { ...createUpdaters(name, config), enable: () => isEnabled },
    info: { ...(mode && { mode }), ...(files.length && { image: files }), ...(unsettled && { unsettled }) },
    stored,
  })
  if (isRegistered) latestOptions.set(name, config)
  return isRegistered
}

export const unregisterExtension = (name: string, unsettled: PendingStep): Promise<boolean> => {
  const { mode } = lib.config.extensionInfo[name] ?? {}
  return replaceExtensionEntry(name, { isInstalled: false, info: { ...(mode && { mode }), unsettled } })
}
