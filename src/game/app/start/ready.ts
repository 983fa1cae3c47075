/** Startup, last part: all scripts are loaded. Fits the page to the device, and starts the mode. */
import { define } from '../../base/define.ts'
import { zoomPage } from '../../view/screen/zoom.ts'
import { readSavedData } from '../storage/saved.ts'
import { loadSharedPacks } from './packs.ts'
import { endExtensionLoading } from './safemode.ts'
import { showModeChoice } from './splash.ts'
import { showBackground } from '../settings/background.ts'
import { showButtonHeights } from '../settings/buttons.ts'
import { showStyles } from '../settings/styles.ts'

declare global {
  interface Lib {
    /** True if the page runs in a web view with its own zoom. */
    crosswalk?: boolean
  }
  interface Game {
    /** The zoom of the whole viewport on a small screen. */
    metaZoom?: number
  }
  interface Ui {
    background: HTMLDivElement
  }
}

/** Minimum width of the page. Narrower screens are zoomed out. */
const MIN_PAGE_WIDTH_PX = 900
const DRAG_THRESHOLD_PX = 10

const zoomPhonePage = (): void => {
  const width = document.documentElement.offsetWidth
  const zoom = Math.round(width / 96) / 10
  if (lib.device === 'android' && window.devicePixelRatio > 1 && width < MIN_PAGE_WIDTH_PX && !lib.crosswalk) game.deviceZoom = zoom
  if (lib.device !== 'ios' || width >= MIN_PAGE_WIDTH_PX) return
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

/** Detects dragging, which does not count as a press. */
const watchDrags = (): void => {
  let start = [0, 0]
  const getTouchPosition = ({ touches: [{ clientX, clientY }] }: TouchEvent): number[] => [
    clientX / game.documentZoom,
    clientY / game.documentZoom,
  ]
  document.body.addEventListener('touchstart', (event) => {
    start = getTouchPosition(event)
    _status.dragged = false
  })
  document.body.addEventListener('touchmove', (event) => {
    if (getTouchPosition(event).some((value, i) => Math.abs(value - start[i]) > DRAG_THRESHOLD_PX)) _status.dragged = true
  })
}

const startChosenMode = async (): Promise<void> => {
  if (lib.config.mode === 'connect') await loadSharedPacks()
  readSavedData(lib.init.proceed2)
}

/** Deletes the incomplete files of interrupted downloads. */
const removeBrokenFiles = (): void => {
  const { brokenFile } = lib.config
  if (!game.removeFile || !brokenFile.length) return
  for (const file of brokenFile) game.removeFile(file, () => void game.changeList('brokenFile', file, false))
}

/** Runs the functions one by one, with pauses that keep the page responsive. */
const runOneByOne = ([next, ...rest]: (() => void)[], delay = 500): void => {
  if (next)
    setTimeout(() => {
      game.attempt(next)
      runOneByOne(rest, 100)
    }, delay)
}

const startStages = {
  onload(): void {
    lib.crosswalk = navigator.userAgent.toLowerCase().includes('crosswalk') || undefined
    zoomPhonePage()
    zoomPage()
    showBackground()
    document.documentElement.style.background = ''
    document.body.onresize = ui.updatex
    if (lib.config.touchscreen) watchDrags()
    showStyles()
    showButtonHeights()
    lib.init.cssstyles()
    if (lib.imported.mode?.[lib.config.mode]) void startChosenMode()
    else showModeChoice(startChosenMode)
    localStorage.removeItem(lib.configprefix + 'directstart')
    delete (lib.init as Partial<Init>).init
  },
  /** Called when the first screen of the game is ready. */
  onfree(): void {
    const { onfree: waiting } = lib
    if (!waiting) return
    clearTimeout(window.resetGameTimeout)
    delete window.resetGameTimeout
    // Without `syncMenu`, the menu is not ready yet. Its page of extensions calls `endExtensionLoading` later.
    if (game.syncMenu) endExtensionLoading()
    removeBrokenFiles()
    delete lib.onfree
    runOneByOne(waiting)
  },
}
define(lib.init, startStages)

declare global {
  interface Init extends Of<typeof startStages> {}
}
