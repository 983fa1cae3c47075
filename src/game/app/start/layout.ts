/** Changes the layout while the table is shown, and stores the background for the loading page. */
import { define } from '../../base/define.ts'
import { getLayoutName } from '../../engine/queries/layouts.ts'
import { updateChains } from '../../view/screen/appearance.ts'
import { trySetItem } from '../storage/localstorage.ts'

const TABLE_FADE_MS = 500
const SHOW_TABLE_DELAY_MS = 100

export type StyleSheetPath = [folder: string, file: string]

/** Returns the style sheet of a layout. The default layout needs none: it is always loaded, and the others build on it. */
export const getLayoutSheet = (layout: string): StyleSheetPath | undefined =>
  layout === 'default' ? undefined : [`layout/${layout}`, 'layout']

export const getPhoneSheet = (): StyleSheetPath | undefined => (get.is.phoneLayout() ? ['layout/default', 'phone'] : undefined)

/** Replaces or removes one of the style sheets in `ui.css`. */
export const setStyleSheet = (name: string, sheet?: StyleSheetPath): void => {
  if (sheet) ui.css[name].setAttribute('href', `${lib.assetURL}${sheet.join('/')}.css`)
  else ui.css[name].removeAttribute('href')
}

export const applyModeLayout = (mode: string): void => {
  const layout = getLayoutName(mode)
  if (layout === game.layout) return
  game.layout = layout
  setStyleSheet('layout', getLayoutSheet(layout))
  setStyleSheet('phone', getPhoneSheet())
}

const applyLayout = (): void => {
  const { layout } = game
  setStyleSheet('layout', getLayoutSheet(layout))
  setStyleSheet('phone', getPhoneSheet())
  if (get.is.singleHandcard()) for (const { node } of [...game.players, ...game.dead]) node.handcards1.append(...node.handcards2.childNodes)
  updateChains()
  setTimeout(() => {
    ui.arena.show()
    if (game.me) game.me.update()
    setTimeout(ui.updatex, 500)
    setTimeout(ui.updatec, 1000)
  }, SHOW_TABLE_DELAY_MS)
}

let modeLinks: HTMLLinkElement[] = []

const layoutMethods = {
  /** Loads the style sheets of the running mode after all others, and removes those of the previous mode. */
  modeSheets(names: string[]): void {
    for (const node of modeLinks) node.remove()
    modeLinks = names.map((name) => lib.init.css(lib.assetURL + 'layout/mode', name, () => ui.arena && ui.updatex()))
  },
  /** Switches the table to another layout, and stores the choice unless `nosave` is set. */
  layout(layout: string, nosave?: boolean): void {
    if (!nosave) game.saveConfig('layout', layout)
    game.layout = layout
    ui.arena.hide()
    setTimeout(applyLayout, TABLE_FADE_MS)
  },
  /** Stores the background for the loading page. If the background is random, stores all candidates. */
  background(): void {
    const { image_background: current, image_background_random, theme } = lib.config
    const key = lib.configprefix + 'background'
    const all = Object.keys(lib.configMenu.appearence.config.image_background?.item ?? {})
    if (image_background_random) trySetItem(key, JSON.stringify(all.filter((id) => id !== 'default' && id !== current)))
    else if (current && current !== 'default' && !current.startsWith('custom_')) trySetItem(key, current)
    else if (current === 'default' && theme === 'simple') trySetItem(key, 'ol_bg')
    else localStorage.removeItem(key)
  },
}
define(lib.init, layoutMethods)

declare global {
  interface Init extends Of<typeof layoutMethods> {}
}
