/** The page and all scripts are there: the page is fitted to the device, the mode begins, and loading ends. */
import { define } from '../../base/define.ts'
import { zoomPage } from '../../view/screen/zoom.ts'
import { readSavedData } from '../storage/saved.ts'
import { useSharedPacks } from './packs.ts'
import { markExtensionsRunning } from './watchdog.ts'
import { chooseMode } from './splash.ts'
import { showBackground } from '../settings/background.ts'
import { showStyles } from '../settings/styles.ts'

declare global {
  interface Lib {
    /** The page runs in a browser component that brings its own zoom. */
    crosswalk?: boolean
  }
  interface Game {
    /** The zoom that a small screen gives to the whole viewport. */
    metaZoom?: number
  }
  interface Ui {
    background: HTMLDivElement
  }
}

/** Pages narrower than this are shrunk. */
const NARROW = 900
const DRAG = 10

const fitPhone = (): void => {
  const width = document.documentElement.offsetWidth
  const zoom = Math.round(width / 96) / 10
  if (lib.device === 'android' && window.devicePixelRatio > 1 && width < NARROW && !lib.crosswalk) game.deviceZoom = zoom
  if (lib.device !== 'ios' || width >= NARROW) return
  game.metaZoom = zoom
  document
    .querySelector('meta[name=viewport]')
    ?.setAttribute(
      'content',
      `user-scalable=no, initial-scale=${zoom}, maximum-scale=${zoom}, minimum-scale=${zoom}, width=device-width, height=device-height`,
    )
  const band = Math.round(20 / zoom)
  lib.init.sheet(`.statusbar #window { height: calc(100% - ${band}px); top: ${band}px }`, `.statusbar #statusbg { height: ${band}px }`)
}

/** A finger that moves does not press. */
const watchDrags = (): void => {
  let start = [0, 0]
  const place = ({ touches: [{ clientX, clientY }] }: TouchEvent): number[] => [clientX / game.documentZoom, clientY / game.documentZoom]
  document.body.addEventListener('touchstart', (event) => {
    start = place(event)
    _status.dragged = false
  })
  document.body.addEventListener('touchmove', (event) => {
    if (place(event).some((value, i) => Math.abs(value - start[i]) > DRAG)) _status.dragged = true
  })
}

const begin = async (): Promise<void> => {
  if (lib.config.mode === 'connect') await useSharedPacks()
  readSavedData(lib.init.proceed2)
}

/** Files whose download was cut off. */
const removeBrokenFiles = (): void => {
  const { brokenFile } = lib.config
  if (!game.removeFile || !brokenFile.length) return
  for (const file of brokenFile) game.removeFile(file, () => void game.changeList('brokenFile', file, false))
}

/** One after another, so that the game stays responsive. */
const runWaiting = ([next, ...rest]: (() => void)[], delay = 500): void => {
  if (next)
    setTimeout(() => {
      game.attempt(next)
      runWaiting(rest, 100)
    }, delay)
}

const stages = {
  onload(): void {
    lib.crosswalk = navigator.userAgent.toLowerCase().includes('crosswalk') || undefined
    fitPhone()
    zoomPage()
    showBackground()
    document.documentElement.style.background = ''
    document.body.onresize = ui.updatex
    if (lib.config.touchscreen) watchDrags()
    showStyles()
    lib.init.cssstyles()
    if (lib.imported.mode?.[lib.config.mode]) void begin()
    else chooseMode(begin)
    localStorage.removeItem(lib.configprefix + 'directstart')
    delete (lib.init as Partial<Init>).init
  },
  /** The game's first screen stands. */
  onfree(): void {
    const { onfree: waiting } = lib
    if (!waiting) return
    clearTimeout(window.resetGameTimeout)
    delete window.resetGameTimeout
    markExtensionsRunning(false)
    if (!game.syncMenu) {
      delete window.resetExtension
      localStorage.removeItem(lib.configprefix + 'disable_extension')
    }
    removeBrokenFiles()
    delete lib.onfree
    runWaiting(waiting)
  },
}
define(lib.init, stages)

declare global {
  interface Init extends Of<typeof stages> {}
}
