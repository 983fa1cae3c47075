/** The menu page of play packs and extensions: their switches and options. Changes take effect at the next start. */
import { define } from '../../base/define.ts'
import { addMaker } from '../maker/page.ts'
import { type Entry, type Page, addEntry, openEntry } from '../menu/frame.ts'
import { createConfig, entriesOf } from '../menu/rows.ts'
import { endLoading } from '../start/safemode.ts'
import { settingOf } from '../storage/config.ts'
import { addCatalogue } from './catalogue.ts'

const EXTENSION = 'extension_'

const isExtension = (pack: string): boolean => pack.startsWith(EXTENSION)
const storedAs = (pack: string, option: string): string => `${pack}_${option}${isExtension(pack) ? '' : '_playpackconfig'}`
const isOn = (pack: string): boolean =>
  isExtension(pack) ? !!settingOf(lib.config, storedAs(pack, 'enable')) : lib.config.plays.includes(pack)

const switchPack = (pack: string, on: boolean): void => {
  if (isExtension(pack)) {
    game.saveConfig(storedAs(pack, 'enable'), on)
    return game.saveConfig(storedAs(pack, 'suspended'))
  }
  void game.changeList('plays', pack, on)
}

/** Stores the defaults of an extension's options, even if its pane is never opened. The extension reads them at the next start. */
const storeDefaults = (pack: string): void => {
  for (const [key, { init }] of entriesOf(lib.extensionMenu[pack]))
    if (init !== undefined && !(storedAs(pack, key) in lib.config)) game.saveConfig(storedAs(pack, key), init)
}

const fillPane = (entry: Entry, pack: string): void => {
  const { link: pane } = entry
  pane.classList.add('rows')
  for (const [key, record] of entriesOf(lib.extensionMenu[pack])) {
    if (key === 'game') continue
    const _name = storedAs(pack, key)
    const option: OptionRecord = { ...get.copy(record), _name }
    if (key === 'enable') {
      option.init = isOn(pack)
      option.onclick = (on: boolean) => {
        switchPack(pack, on)
        option.onswitch?.(on)
        entry.classList.toggle('off', !on)
      }
    } else if (_name in lib.config) option.init = settingOf(lib.config, _name)
    option.onclick ??= (value) => game.saveConfig(_name, value)
    // An option that fails must not keep the player from switching the extension off.
    game.attempt(() => createConfig(option, pane), { id: key })
  }
}

/** Play packs that are available and not hidden, and all extensions, including those that are switched off. */
const listedPacks = (): string[] => {
  const { all, hiddenPlayPack } = lib.config
  return Object.keys(lib.extensionMenu).filter(
    (pack) => (!all.stockextension.includes(pack) || all.plays.includes(pack)) && !hiddenPlayPack.includes(pack),
  )
}

const create = {
  extensionPage(page: Page): void {
    for (const pack of listedPacks()) {
      storeDefaults(pack)
      const label = isExtension(pack) ? pack.slice(EXTENSION.length) : get.translation(pack + '_play_config')
      const entry: Entry = addEntry(page, label, pack)
      entry.classList.toggle('off', !isOn(pack))
      entry.fill = () => fillPane(entry, pack)
    }
    addMaker(page)
    addCatalogue(page)
    ui.click.extensionTab = (name) => {
      ui.click.menuTab!('扩展')
      const entry = Array.from(page.left.children as HTMLCollectionOf<Entry>).find(({ textContent }) => textContent === name)
      if (entry) openEntry(page, entry)
    }
    // In modes with `syncMenu`, the game is still loading.
    if (!game.syncMenu) endLoading()
  },
}
define(ui.create, create)

declare global {
  interface Create extends Of<typeof create> {}
  interface Click {
    /** Shows the page of an extension in the open menu. */
    extensionTab?(name: string): void
  }
}
