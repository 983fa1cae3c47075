/** Changing the layout while the table is on screen, and the background that the next start paints before it knows the settings. */
import { define } from '../../base/define.ts'
import { layoutFor } from '../../engine/queries/layouts.ts'
import { showChains } from '../../view/screen/appearance.ts'
import { trySetItem } from '../storage/localstorage.ts'

const FADE = 500
const SETTLE = 100

/** A style sheet's folder and name. */
export type Sheet = [folder: string, file: string]

/** The old layout is the base of all others: it has no sheet of its own. */
export const layoutSheet = (layout: string): Sheet | undefined => (layout === 'default' ? undefined : [`layout/${layout}`, 'layout'])

export const phoneSheet = (): Sheet | undefined => (get.is.phoneLayout() ? ['layout/default', 'phone'] : undefined)

/** Puts another style sheet in the place of the one that a part of the page has. */
export const link = (name: string, sheet?: Sheet): void => {
  if (sheet) ui.css[name].setAttribute('href', `${lib.assetURL}${sheet.join('/')}.css`)
  else ui.css[name].removeAttribute('href')
}

/** Matches the layout to the mode that the player has chosen. */
export const matchLayout = (mode: string): void => {
  const layout = layoutFor(mode)
  if (layout === game.layout) return
  game.layout = layout
  link('layout', layoutSheet(layout))
  link('phone', phoneSheet())
}

const layAnew = (): void => {
  const { layout } = game
  link('layout', layoutSheet(layout))
  link('phone', phoneSheet())
  if (get.is.singleHandcard()) for (const { node } of [...game.players, ...game.dead]) node.handcards1.append(...node.handcards2.childNodes)
  showChains()
  setTimeout(() => {
    ui.arena.show()
    if (game.me) game.me.update()
    setTimeout(ui.updatex, 500)
    setTimeout(ui.updatec, 1000)
  }, SETTLE)
}

let modeLinks: HTMLLinkElement[] = []

const layouts = {
  /** Links the running mode's style sheets after all others, in place of those of the mode before. */
  modeSheets(names: string[]): void {
    for (const node of modeLinks) node.remove()
    modeLinks = names.map((name) => lib.init.css(lib.assetURL + 'layout/mode', name, () => ui.arena && ui.updatex()))
  },
  /** Switches the table to another layout, and stores the choice unless told otherwise. */
  layout(layout: string, nosave?: boolean): void {
    if (!nosave) game.saveConfig('layout', layout)
    game.layout = layout
    ui.arena.hide()
    setTimeout(layAnew, FADE)
  },
  /** Notes which background the next start paints at once; one of several when it is to be a random one. */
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
define(lib.init, layouts)

declare global {
  interface Init extends Of<typeof layouts> {}
}
