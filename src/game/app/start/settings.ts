/** Startup, second part: applies the player's settings, runs extensions, and loads style sheets and packs. */
import { getLayoutName } from '../../engine/queries/layouts.ts'
import { extensionScriptPath } from '../../base/functions.ts'
import { evaluateCode, describeError } from '../extensions/evaluate.ts'
import { cacheLoopPositions } from '../extensions/loops.ts'
import { isSuspended, isSwitchedOff } from '../extensions/settings.ts'
import { readStoredCode, finishAllPending } from '../extensions/pending.ts'
import { setAllDefaults } from '../settings/catalogue.ts'
import { listStoredOptions } from '../settings/stored.ts'
import { getValidSettings } from '../settings/validate.ts'
import { getStyleSheet } from '../settings/styles.ts'
import { setSharedOptions, overlaySettings, rejectedSettings } from '../storage/config.ts'
import { readTabMode, storeTabMode } from '../storage/tab.ts'
import { getLayoutSheet, getPhoneSheet, type StyleSheetPath } from './layout.ts'
import { readPackList } from './packages.ts'
import { loadScript, loadPacks } from './packs.ts'
import { watchExtensionLoading, shouldSkipExtensions, suspendExtensions } from './safemode.ts'
import { adaptToInput, listenToWindow } from './touch.ts'

declare global {
  interface Window {
    tavrik_skin_list?: Record<string, number>
    tavrik_asset_list?: string[]
  }
  interface Lib {
    /** The number of skins of each character. Only loaded with the `debug` setting. */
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

/** Runs extensions whose code is stored in the browser. Returns the play packs and extensions that have to be loaded as scripts. */
const runStoredExtensions = async (): Promise<string[]> => {
  const isSafeMode = shouldSkipExtensions()
  if (isSafeMode) suspendExtensions()
  const { plays, all } = lib.config
  const extensions = lib.config.extensions.filter((name) => !isSuspended(name))
  // Suspended extensions keep their menu pages, where players can switch them on or delete them.
  for (const name of lib.config.extensions) if (isSuspended(name)) game.import('extension', { name })
  const [codes] = await Promise.all([
    Promise.all(extensions.map(readStoredCode)),
    extensions.length && loadScript('game', 'parser').then(cacheLoopPositions),
  ])
  if (extensions.length) {
    window.resetExtension = suspendExtensions
    watchExtensionLoading()
  }
  const scripts = isSafeMode ? [] : plays.filter((pack) => all.plays.includes(pack))
  for (const [i, name] of extensions.entries()) {
    const code = codes[i]
    if (code === null) {
      scripts.push(name)
      continue
    }
    _status.evaluatingExtension = true
    try {
      evaluateCode(code, extensionScriptPath(name))
    } catch (error) {
      const { line, text } = describeError(error, code)
      if (!isSwitchedOff(name)) game.reportError(text, { extension: name, line })
    } finally {
      delete _status.evaluatingExtension
    }
  }
  return scripts
}

const chooseLayout = (stored: unknown): void => {
  if (stored === 'phone') {
    game.saveConfig('layout', 'mobile')
    game.saveConfig('phonelayout', true)
  }
  game.layout = getLayoutName(lib.config.mode)
}

/** Picks the background if it is random. The loading page may have picked it already. */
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

/** Loads the style sheets that the settings select. Default styles need none: they are part of the layout. */
const loadStyleSheets = (): Promise<unknown> => {
  const { theme } = lib.config
  const sheets: Record<string, StyleSheetPath | undefined> = {
    layout: getLayoutSheet(game.layout),
    phone: getPhoneSheet(),
    theme: [`theme/${theme}`, 'style'],
    card_style: getStyleSheet('card_style'),
    cardback_style: getStyleSheet('cardback_style'),
    hp_style: getStyleSheet('hp_style'),
  }
  const loadStyleSheet = ([name, sheet]: [string, StyleSheetPath | undefined]): Promise<void> | void => {
    if (!sheet) return void (ui.css[name] = lib.init.css())
    const [folder, file] = sheet
    return new Promise((resolve) => (ui.css[name] = lib.init.css(lib.assetURL + folder, file, resolve)))
  }
  return Promise.all(Object.entries(sheets).map(loadStyleSheet))
}

export const startWithSettings = async (stored: Record<string, any>): Promise<void> => {
  const { config } = lib
  config.defaultcharacters = config.characters.slice()
  config.defaultcards = config.cards.slice()
  // First apply the settings that are not options, because the pack list depends on them.
  const valid = getValidSettings(stored)
  const options = listStoredOptions()
  const nonOptions = Object.fromEntries(Object.entries(valid).filter(([name]) => !options.has(name)))
  overlaySettings(nonOptions)
  Object.assign(lib.translate, valid.translate)
  readPackList(window.tavrik_package!)
  delete window.tavrik_package
  // The pack list has added choices to the options, so now their values can be validated.
  const optionValues = Object.fromEntries(Object.entries(getValidSettings(stored)).filter(([name]) => options.has(name)))
  overlaySettings(optionValues)
  for (const [name, value] of Object.entries(stored))
    if (!Object.hasOwn(options.has(name) ? optionValues : nonOptions, name)) rejectedSettings.set(name, value)
  const next = localStorage.getItem(lib.configprefix + 'directstart')
  config.mode = next && config.all.mode.includes(next) ? next : (readTabMode() ?? config.mode)
  if (config.debug) loadAssetList()
  if (window.isTavrikServer) config.mode = 'connect'
  storeTabMode(config.mode)
  setAllDefaults()
  setSharedOptions(config.mode)
  adaptToInput()
  window.game = game
  await finishAllPending()
  const scripts = await runStoredExtensions()
  chooseLayout(stored.layout)
  chooseBackground()
  config.duration = 500
  listenToWindow()
  await loadStyleSheets()
  await loadPacks(scripts)
}
