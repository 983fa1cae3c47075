/** Registers extensions: their pages in the menu, and their code if they are switched on. */
import { define } from '../../base/define.ts'
import { confirmOnSecondClick, showAlert } from '../../view/screen/modals.ts'
import { type MenuEntry, openFirstEntry, type MenuPage } from '../menu/frame.ts'
import { readMainScript } from '../maker/stored.ts'
import { readStoredExtension } from './archive.ts'
import { getExtensionSettings, isSuspended } from './settings.ts'

declare global {
  /** The object that the main script of an extension registers. */
  interface ExtensionModule {
    name: string
    /** Runs when the extension is loaded. The packs are not loaded yet. */
    precontent?(config: Record<string, any>): void
    /** Runs when the packs are merged, before the table exists. Not called in online games. */
    content?: LoadedExtension[1]
    config?: Record<string, any>
    help?: Record<string, string>
    package?: ExtensionPackage
    /** Names of the picture and sound files for the extension's characters, cards and skills. */
    files?: { character?: string[]; card?: string[]; skill?: string[] }
    editable?: boolean
    onremove?(): void
  }
  interface Status {
    /** True while an extension is examined before its installation. Its main script runs, but must not change anything. */
    importingExtension?: boolean
  }
  interface Game {
    importedPack?: ExtensionModule
    /** Opens the extension maker. Set when the menu is built. */
    editExtension?(name?: string): void
  }
}

/** Removes the menu entry whose page contains this row, and opens the first entry. */
const removeMenuEntry = (row: Element): void => {
  const page = row.closest<MenuPage>('.page')!
  const entries = Array.from(page.left.children as HTMLCollectionOf<MenuEntry>)
  entries.find(({ link }) => link.contains(row))!.remove()
  openFirstEntry(page)
}

/** Reads the package of an extension that did not run at this start. */
const readPackage = async (name: string): Promise<void> => {
  const script = await readMainScript(name)
  if (script) game.attempt(() => completeExtensionPackage(readStoredExtension(name, script)), { extension: name })
}

const createEditRow = (name: string) => {
  // Players can edit a suspended extension without a restart, because the game may not start with it.
  const wasSuspended = isSuspended(name)
  return {
    name: '编辑此扩展',
    clear: true,
    async onclick() {
      if (wasSuspended) await readPackage(name)
      if (game.editExtension && (lib.extensionPack[name] || name in registeredPacks)) game.editExtension(name)
      else showAlert('无法编辑未启用的扩展，请启用此扩展并重启后重试')
    },
  }
}

const createDeleteRow = ({ name, onremove }: ExtensionModule) => {
  const removeExtension = confirmOnSecondClick((label) => {
    removeMenuEntry(label)
    game.removeExtension(name)
    onremove?.()
  }, '确认删除')
  return {
    name: '删除此扩展',
    clear: true,
    onclick(this: OptionRow) {
      removeExtension.call(this.firstElementChild ?? this)
    },
  }
}

const createOptionsPage = (extension: ExtensionModule): Record<string, any> => {
  const { name, config, package: { author, intro } = {}, editable } = extension
  return {
    enable: { name: '开启', init: true },
    ...(author && { author: { name: '作者：' + author, clear: true, nopointer: true } }),
    ...(intro && { intro: { name: intro, clear: true, nopointer: true } }),
    ...Object.fromEntries(Object.entries(config ?? {}).filter(([key, option]) => key === 'update' || get.is.object(option))),
    ...(editable !== false && lib.config.show_extensionmaker && { edit: createEditRow(name) }),
    delete: createDeleteRow(extension),
  }
}

/** The packages that the extension maker opens. They are copies, because running extensions may change the originals. */
export const registeredPacks: Record<string, ExtensionPackage> = {}

/** Adds an extension's files and code to its package. */
export const completeExtensionPackage = ({
  name,
  package: pack = {},
  files = {},
  content,
  precontent,
  help,
  config,
}: ExtensionModule): ExtensionPackage => {
  for (const kind of ['character', 'card', 'skill'] as const) files[kind] ??= []
  Object.assign(pack, { files, code: { content, precontent, help, config } })
  registeredPacks[name] = get.copy(pack)
  return pack
}

const startExtension = (extension: ExtensionModule): void => {
  const { name, precontent, content } = extension
  const settings = getExtensionSettings(name)
  const pack = (lib.extensionPack[name] = completeExtensionPackage(extension))
  const misplacedKinds = ['character', 'card', 'skill'].filter((kind) => kind in extension)
  if (misplacedKinds.length) game.reportError(`${misplacedKinds.join('、')}应写在package里面，未加入`, { extension: name })
  if (precontent) lib.init.runAsExtension(name, () => game.attempt(() => precontent(settings)))
  lib.extensions!.push([name, content, settings, !!_status.evaluatingExtension, pack])
}

const extensionLoadingMethods = {
  loadExtension(definition: ExtensionModule | ((...shared: Shared) => ExtensionModule)): void {
    const extension = typeof definition === 'function' ? definition(lib, game, ui, get, ai, _status) : definition
    if (_status.importingExtension) {
      game.importedPack = extension
      return
    }
    const { name, help } = extension
    lib.extensionMenu['extension_' + name] = createOptionsPage(extension)
    if (get.is.object(help)) Object.assign(lib.help, help)
    else if (typeof help === 'string') lib.help[name] = help
    if (!lib.config[`extension_${name}_enable`]) return
    // Recreate the functions only if they lack the shared objects, because this loses the line numbers of errors.
    game.attempt(() => startExtension(extension === definition && !_status.evaluatingExtension ? lib.init.eval(extension) : extension), {
      extension: name,
    })
  },
}
define(game, extensionLoadingMethods)

declare global {
  interface Game extends Of<typeof extensionLoadingMethods> {}
}
