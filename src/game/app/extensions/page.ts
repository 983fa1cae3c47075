/** The menu page of play packs and extensions: their switches and options. Changes take effect at the next start. */
import { define } from '../../base/define.ts'
import { addMakerEntry } from '../maker/page.ts'
import { type MenuEntry, type MenuPage, addEntry, openEntry } from '../menu/frame.ts'
import { createConfig, listOptions } from '../menu/rows.ts'
import { endExtensionLoading } from '../start/safemode.ts'
import { getSetting } from '../storage/config.ts'
import { addCatalogue } from './catalogue.ts'

const EXTENSION_PREFIX = 'extension_'

const isExtension = (pack: string): boolean => pack.startsWith(EXTENSION_PREFIX)
const getSettingName = (pack: string, option: string): string => `${pack}_${option}${isExtension(pack) ? '' : '_playpackconfig'}`
const isPackEnabled = (pack: string): boolean =>
  isExtension(pack) ? !!getSetting(lib.config, getSettingName(pack, 'enable')) : lib.config.plays.includes(pack)

const setPackEnabled = (pack: string, on: boolean): void => {
  if (isExtension(pack)) {
    game.saveConfig(getSettingName(pack, 'enable'), on)
    return game.saveConfig(getSettingName(pack, 'suspended'))
  }
  void game.changeList('plays', pack, on)
}

/** Stores the defaults of an extension's options. The extension reads them at the next start, even if its menu page was never opened. */
const storeDefaults = (pack: string): void => {
  for (const [key, { init }] of listOptions(lib.extensionMenu[pack]))
    if (init !== undefined && !(getSettingName(pack, key) in lib.config)) game.saveConfig(getSettingName(pack, key), init)
}

const addPackOptions = (entry: MenuEntry, pack: string): void => {
  const { link: pane } = entry
  pane.classList.add('rows')
  for (const [key, record] of listOptions(lib.extensionMenu[pack])) {
    if (key === 'game') continue
    const _name = getSettingName(pack, key)
    const option: OptionRecord = { ...get.copy(record), _name }
    if (key === 'enable') {
      option.init = isPackEnabled(pack)
      option.onclick = (on: boolean) => {
        setPackEnabled(pack, on)
        option.onswitch?.(on)
        entry.classList.toggle('off', !on)
      }
    } else if (_name in lib.config) option.init = getSetting(lib.config, _name)
    option.onclick ??= (value) => game.saveConfig(_name, value)
    // An error in one option must not keep the player from switching the extension off.
    game.attempt(() => createConfig(option, pane), { id: key })
  }
}

/** Returns all extensions, and the play packs that are not hidden. */
const listVisiblePacks = (): string[] => {
  const { all, hiddenPlayPack } = lib.config
  return Object.keys(lib.extensionMenu).filter(
    (pack) => (!all.stockextension.includes(pack) || all.plays.includes(pack)) && !hiddenPlayPack.includes(pack),
  )
}

const extensionPageMethods = {
  extensionPage(page: MenuPage): void {
    for (const pack of listVisiblePacks()) {
      storeDefaults(pack)
      const label = isExtension(pack) ? pack.slice(EXTENSION_PREFIX.length) : get.translation(pack + '_play_config')
      const entry: MenuEntry = addEntry(page, label, pack)
      entry.classList.toggle('off', !isPackEnabled(pack))
      entry.fill = () => addPackOptions(entry, pack)
    }
    addMakerEntry(page)
    addCatalogue(page)
    ui.click.extensionTab = (name) => {
      ui.click.menuTab!('扩展')
      const entry = Array.from(page.left.children as HTMLCollectionOf<MenuEntry>).find(({ textContent }) => textContent === name)
      if (entry) openEntry(page, entry)
    }
    // In modes with `syncMenu`, the menu is built while the game is still loading.
    if (!game.syncMenu) endExtensionLoading()
  },
}
define(ui.create, extensionPageMethods)

declare global {
  interface Create extends Of<typeof extensionPageMethods> {}
  interface Click {
    /** Shows the page of an extension in the open menu. */
    extensionTab?(name: string): void
  }
}
