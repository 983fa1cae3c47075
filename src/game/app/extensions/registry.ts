/**
 * Changes all settings and database entries of an extension in one transaction. The next start finds either the complete old state or
 * the complete new one.
 */
import { isValidForOption } from '../settings/validate.ts'
import { setOrDelete, getSetting, updateSettings } from '../storage/config.ts'
import type { Updaters } from '../storage/database.ts'
import { isSuspended, isSwitchedOff, getExtensionSettings } from './settings.ts'
import { LOOP_CACHE_KEY } from './loops.ts'
import { MAIN_SCRIPT, getDatabaseKey, type PendingStep } from './pending.ts'

interface ExtensionEntry {
  isInstalled: boolean
  options?: Record<string, unknown>
  /** The keys of settings that stay unchanged. All other settings of the extension are deleted. */
  kept?: string[]
  info: Config['extensionInfo'][string]
  /** The contents of the extension's files in the database, by name. */
  stored?: Record<string, string>
}

const toUpdaters = (values: [key: string, value: unknown][]): Updaters =>
  Object.fromEntries(values.map(([key, value]) => [key, () => value]))

/** Replaces the settings and database entries of an extension. Returns whether the change was stored. */
const replaceExtensionEntry = (
  name: string,
  { isInstalled, options = {}, kept = [], info, stored = {} }: ExtensionEntry,
): Promise<boolean> => {
  const { image: files = [] } = lib.config.extensionInfo[name] ?? {}
  const getSettingName = (key: string): string => `extension_${name}_${key}`
  const settings: Updaters = {
    ...toUpdaters(
      Object.keys(getExtensionSettings(name))
        .filter((key) => !kept.includes(key))
        .map((key) => [getSettingName(key), undefined]),
    ),
    ...toUpdaters(Object.entries(options).map(([key, value]) => [getSettingName(key), value])),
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

/** Settings that the game itself stores for an installed version. */
const VERSION_SETTINGS = ['enable', 'suspended', 'version']

/** The options of extensions that were installed or updated since the start. The menu still shows the older ones. */
const latestOptions = new Map<string, Record<string, any>>()

/** Returns the settings that an update keeps: the options that the player has changed, and what the extension has saved. */
const listKeptSettings = (name: string, config: Record<string, any>): string[] => {
  const oldOptions = latestOptions.get(name) ?? lib.extensionMenu['extension_' + name] ?? {}
  const isKept = ([key, value]: [string, unknown]): boolean =>
    !VERSION_SETTINGS.includes(key) &&
    value !== oldOptions[key]?.init &&
    (config[key]?.init === undefined || isValidForOption(value, config[key]))
  return Object.entries(getExtensionSettings(name))
    .filter(isKept)
    .map(([key]) => key)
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
  const kept = listKeptSettings(name, config)
  const defaults = Object.entries(config).flatMap(([key, option]) =>
    option?.init === undefined || kept.includes(key) ? [] : [[key, option.init]],
  )
  const isRegistered = await replaceExtensionEntry(name, {
    isInstalled: true,
    options: { enable: !isSwitchedOff(name) || isSuspended(name), ...Object.fromEntries(defaults) },
    kept,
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
