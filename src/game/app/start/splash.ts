/** The screen where players choose a mode. */
import { setSharedOptions } from '../storage/config.ts'
import { applyModeLayout } from './layout.ts'
import { startLoadWatchdog } from './watchdog.ts'
import { createPictureUrl } from './styles.ts'

const TILE_DELAY_MS = 100

const showModePicture = (node: HTMLDivElement, mode: string): void => {
  const { splash } = lib.mode[mode] ?? {}
  if (lib.config.all.stockmode.includes(mode)) node.setBackgroundImage(`image/splash/${mode}.jpg`)
  else if (splash?.startsWith('ext:')) node.setBackgroundImage(splash.replace('ext:', 'extension/'))
  else if (splash)
    game.getDB('image', splash, (stored?: Blob | string) => {
      if (stored) node.style.backgroundImage = `url("${createPictureUrl(stored)}")`
    })
}

export const showModeChoice = (begin: () => void): void => {
  const { config } = lib
  const splash = ui.create.div('#splash', document.body)
  splash.dataset.radius_size = config.radius_size
  splash.classList.toggle('slim', config.player_border !== 'wide')
  if (config.touchscreen) lib.setScroll(splash).classList.add('touch')
  if (config.mousewheel) splash.addEventListener('wheel', ui.click.mousewheel, { passive: true })

  const chooseTile = (tile: HTMLDivElement, mode: string): void => {
    if (!window.inSplash) return
    delete window.inSplash
    startLoadWatchdog()
    tile.classList.add('clicked')
    config.mode = mode
    setSharedOptions(mode)
    game.saveConfig('mode', mode)
    applyModeLayout(mode)
    splash.delete(1000)
    tile.listenTransition(() => lib.init.js(lib.assetURL + 'mode', mode, begin), 500)
  }

  config.all.mode.forEach((mode, i) => {
    const tile = Object.assign(
      ui.create.div('.hidden', splash, () => chooseTile(tile, mode)),
      { link: mode },
    )
    ui.create.div('.splashtext', tile, get.verticalStr(get.translation(mode)))
    showModePicture(ui.create.div('.avatar', tile), mode)
    if (!config.touchscreen) {
      tile.onmousedown = () => tile.classList.add('glow')
      tile.onmouseup = tile.onmouseleave = () => tile.classList.remove('glow')
    }
    setTimeout(() => tile.show(), i * TILE_DELAY_MS)
  })
  window.inSplash = true
  clearTimeout(window.resetGameTimeout)
}
