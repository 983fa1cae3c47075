import { listOptions } from '../menu/rows.ts'
import { MODE_SEPARATOR } from '../storage/config.ts'

/** Returns all options that store a value, by the name of the stored setting. Includes options of modes, play packs and extensions. */
export const listStoredOptions = (): Map<string, OptionRecord> => {
  const all = new Map<string, OptionRecord>()
  const addOptions = (options: Options = {}, prefix = '', suffix = ''): void => {
    for (const [key, option] of listOptions(options))
      if (!option.clear && !option.type && !('range' in option)) all.set(prefix + key + suffix, option)
  }
  for (const { config } of Object.values(lib.configMenu)) addOptions(config)
  for (const [pack, options] of Object.entries(lib.extensionMenu))
    addOptions(options, pack + '_', pack.startsWith('extension_') ? '' : '_playpackconfig')
  for (const [mode, { config, connect }] of Object.entries(lib.mode))
    for (const options of [config, connect]) addOptions(options, '', MODE_SEPARATOR + mode)
  return all
}
