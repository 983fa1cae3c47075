/** The skins of a character. They are numbered from 1; 0 is the default picture. */
import { mayExist } from '../../base/assets.ts'

/** Returns the folder of a character's skins. Removes the prefix that ids have in the `guozhan` mode. */
const getSkinFolder = (id: string): string => id.replace(/^gz_/, '')

const getSkinPath = (id: string, number: number): string => `image/skin/${getSkinFolder(id)}/${number}.jpg`

export const hasSkin = (id: string, number = 1): Promise<boolean> =>
  new Promise((resolve) => {
    if (!mayExist(getSkinPath(id, number))) return resolve(false)
    const picture = new Image()
    picture.onload = () => resolve(true)
    picture.onerror = () => resolve(false)
    picture.src = lib.assetURL + getSkinPath(id, number)
  })

/** Returns the number of a character's skins. If skins are switched off, takes the number from the asset list. */
export const countSkins = async (id: string): Promise<number> => {
  if (!lib.config.change_skin) return lib.skin?.[getSkinFolder(id)] ?? 0
  let count = 0
  while (await hasSkin(id, count + 1)) count++
  return count
}

export const storeSkin = (id: string, number = 0): void =>
  void game.changeConfig<Config['skin']>('skin', {}, (skins) => {
    if (number) skins[getSkinFolder(id)] = number
    else delete skins[getSkinFolder(id)]
  })

const showSkin = (node: HTMLDivElement, id: string, number: number): void => {
  if (number) node.setBackgroundImage(getSkinPath(id, number))
  else node.setBackground(id, 'character', 'noskin')
}

/** Fills a row with skins. Pressing a skin selects it and shows it on `portraits`. */
export const fillSkins = (row: HTMLDivElement, id: string, count: number, portraits: HTMLDivElement[]): void => {
  for (let number = 0; number <= count; number++) {
    const chooseSkin = (): void => {
      storeSkin(id, number)
      for (const portrait of portraits) showSkin(portrait, id, number)
    }
    showSkin(ui.create.div('.button.character', row, chooseSkin), id, number)
  }
}

const WINDOW_MARGIN_PX = 10

/** Keeps a panel inside the window after it has grown. */
const keepInsideWindow = (panel: Dialog): void => {
  if (!panel.isConnected) return
  const lowest = ui.window.offsetHeight - WINDOW_MARGIN_PX - panel.offsetHeight
  panel.style.top = `${Math.max(WINDOW_MARGIN_PX, Math.min(panel.offsetTop, lowest))}px`
}

/** Adds the skins of these characters to a panel. Each character comes with the node that shows its portrait. */
export const addSkins = async (panel: Dialog, characters: [id: string, portrait: HTMLDivElement][]): Promise<void> => {
  const place = ui.create.div(panel.content)
  for (const [id, portrait] of characters) {
    const count = await countSkins(id)
    if (!count) continue
    if (!place.firstChild) ui.create.caption('<div class="text center">更改皮肤</div>', place)
    fillSkins(lib.setMousewheel(ui.create.div('.buttons.smallzoom.scrollbuttons', place)), id, count, [portrait])
    keepInsideWindow(panel)
  }
}
