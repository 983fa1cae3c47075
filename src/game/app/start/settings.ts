/** With the player's settings known: what is listed, how the page looks, and which extensions take part. */
import { evaluate } from '../extensions/evaluate.ts'
import { completeSettings } from '../settings/catalogue.ts'
import { styleSheet } from '../settings/styles.ts'
import { completeOptions, overlaySettings } from '../storage/config.ts'
import { layoutSheet, phoneSheet, type Sheet } from './layout.ts'
import { listPacks } from './packages.ts'
import { loadPacks, tellLeftOut } from './packs.ts'
import { adaptToInput, listenToWindow } from './touch.ts'

declare global {
  interface Window {
    tavrik_skin_list?: Record<string, number>
    tavrik_asset_list?: string[]
  }
  interface Lib {
    /** Characters with pictures to choose from, and how many: known to developers only. */
    skin?: Record<string, number>
  }
}

const loadAssetList = (): void => {
  lib.init.js(lib.assetURL + 'game', 'asset', () => {
    lib.skin = window.tavrik_skin_list
    delete window.tavrik_skin_list
    delete window.tavrik_asset_list
  })
}

const switchExtensionsOff = (): void => {
  for (const name of lib.config.extensions) game.saveConfig(`extension_${name}_enable`, false)
  localStorage.setItem(lib.configprefix + 'disable_extension', 'true')
}

/** Runs the extensions whose code is stored here, and names the play packs and extensions that have scripts. */
const runStoredExtensions = (): string[] => {
  const { extensions, plays, all } = lib.config
  if (localStorage.getItem(lib.configprefix + 'disable_extension') !== null) {
    // Their pages stay, so that they can be switched off or deleted.
    for (const name of extensions) game.import('extension', { name })
    return []
  }
  if (extensions.length) window.resetExtension = switchExtensionsOff
  const scripts = plays.filter((pack) => all.plays.includes(pack))
  for (const name of extensions) {
    const code = localStorage.getItem(`${lib.configprefix}extension_${name}`)
    if (code === null) {
      scripts.push(name)
      continue
    }
    _status.evaluatingExtension = true
    try {
      evaluate(code)
    } catch (error) {
      console.error(error)
      tellLeftOut(name)
    } finally {
      delete _status.evaluatingExtension
    }
  }
  return scripts
}

const chooseLayout = (): void => {
  const { config } = lib
  if (config.layout === 'phone') {
    game.saveConfig('layout', 'mobile')
    game.saveConfig('phonelayout', true)
  }
  game.layout = lib.layoutfixed.includes(config.mode) ? 'mobile' : config.layout
}

/** A random background stays the one that the loading page has shown. */
const chooseBackground = (): void => {
  const { image_background: current, image_background_random } = lib.config
  if (image_background_random) {
    const others = Object.keys(lib.configMenu.appearence.config.image_background?.item ?? {}).filter(
      (id) => id !== 'default' && id !== current,
    )
    game.saveConfig('image_background', _status.htmlbg ?? others.randomGet() ?? current)
  }
  lib.init.background()
  delete _status.htmlbg
}

/** The style sheets that the settings name. The default styles are those of the layout. */
const loadSheets = (): Promise<unknown> => {
  const { theme } = lib.config
  const sheets: Record<string, Sheet | undefined> = {
    layout: layoutSheet(game.layout),
    phone: phoneSheet(),
    theme: [`theme/${theme}`, 'style'],
    card_style: styleSheet('card_style'),
    cardback_style: styleSheet('cardback_style'),
    hp_style: styleSheet('hp_style'),
  }
  const load = ([name, sheet]: [string, Sheet | undefined]): Promise<void> | void => {
    if (!sheet) return void (ui.css[name] = lib.init.css())
    const [folder, file] = sheet
    return new Promise((resolve) => (ui.css[name] = lib.init.css(lib.assetURL + folder, file, resolve)))
  }
  return Promise.all(Object.entries(sheets).map(load))
}

export const beginWithSettings = async (stored: Record<string, any>): Promise<void> => {
  const { config } = lib
  config.defaultcharacters = config.characters.slice()
  config.defaultcards = config.cards.slice()
  overlaySettings(stored)
  Object.assign(lib.translate, stored.translate)
  if (config.debug) loadAssetList()
  if (window.isTavrikServer) config.mode = 'connect'
  listPacks(window.tavrik_package!)
  delete window.tavrik_package
  completeSettings()
  completeOptions(config.mode)
  adaptToInput()
  window.game = game
  const scripts = runStoredExtensions()
  chooseLayout()
  chooseBackground()
  config.duration = 500
  listenToWindow()
  await loadSheets()
  await loadPacks(scripts)
}
