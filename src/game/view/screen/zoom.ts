/** The page zoom: the zoom that suits the device, times the player's setting. */
import { rectanglesIncludeZoom } from '../../base/area.ts'
import { define } from '../../base/define.ts'

declare global {
  interface Game {
    /** The page zoom. */
    documentZoom: number
    /** The page zoom without the player's setting. */
    deviceZoom: number
  }
}

const ZOOM_FACTORS: Record<string, number> = { esmall: 0.8, vsmall: 0.9, small: 0.95, big: 1.05, vbig: 1.1, ebig: 1.2 }

/** The table is designed for a window with these sides. A larger window enlarges everything. */
const LONG_SIDE_PX = 1280
const SHORT_SIDE_PX = 720
const MIN_ZOOM = 0.6

/** Returns the smallest window that shows everything at full size. A smaller window shrinks everything, down to MIN_ZOOM. */
const getSmallestWindow = (): [width: number, height: number] => {
  const isUpright = innerHeight >= innerWidth
  if (get.is.phoneLayout()) return isUpright ? [440, 680] : [640, 390]
  return isUpright ? [560, 960] : [850, 640]
}

/** In WebKit, CSS `zoom` also changes what scripts measure, so the page is scaled by a transform instead. */
const scalePage = (scale: number): void => {
  const share = `${100 / scale}%`
  Object.assign(document.body.style, { scale, transformOrigin: '0 0', width: share, height: share })
}

export const zoomPage = (): void => {
  const [width, height] = getSmallestWindow()
  const shrunk = Math.max(MIN_ZOOM, Math.min(1, innerWidth / width, innerHeight / height))
  const [short, long] = [innerWidth, innerHeight].sort((a, b) => a - b)
  if (!lib.device) game.deviceZoom = Math.max(shrunk, Math.min(short / SHORT_SIDE_PX, long / LONG_SIDE_PX))
  game.documentZoom = game.deviceZoom * (ZOOM_FACTORS[lib.config.ui_zoom] ?? 1)
  if (rectanglesIncludeZoom) document.body.style.zoom = String(game.documentZoom)
  else scalePage(game.documentZoom)
}
define(game, { documentZoom: 1, deviceZoom: 1 })
