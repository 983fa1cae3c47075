/** How large the page is drawn: as the device asks for, times what the player has chosen. */
import { zoomsAreas } from '../../base/area.ts'
import { define } from '../../base/define.ts'

declare global {
  interface Game {
    /** The zoom of the page, and the part of it that the device asks for. */
    documentZoom: number
    deviceZoom: number
  }
}

const FACTORS: Record<string, number> = { esmall: 0.8, vsmall: 0.9, small: 0.95, big: 1.05, vbig: 1.1, ebig: 1.2 }

/** The table is made for a window of these sides. In a larger one everything is larger. */
const LONG = 1280
const SHORT = 720
const SMALLEST = 0.6

/** So wide and high a window must be, upright or sideways. In a smaller one everything is smaller, as far as it can be read. */
const leastRoom = (): [width: number, height: number] => {
  const isUpright = innerHeight >= innerWidth
  if (get.is.phoneLayout()) return isUpright ? [440, 680] : [640, 390]
  return isUpright ? [560, 960] : [850, 640]
}

/** Where zoom also changes what the style sheets measure, the page is laid out as it is and drawn larger. */
const scalePage = (scale: number): void => {
  const share = `${100 / scale}%`
  Object.assign(document.body.style, { scale, transformOrigin: '0 0', width: share, height: share })
}

export const zoomPage = (): void => {
  const [width, height] = leastRoom()
  const shrunk = Math.max(SMALLEST, Math.min(1, innerWidth / width, innerHeight / height))
  const [short, long] = [innerWidth, innerHeight].sort((a, b) => a - b)
  if (!lib.device) game.deviceZoom = Math.max(shrunk, Math.min(short / SHORT, long / LONG))
  game.documentZoom = game.deviceZoom * (FACTORS[lib.config.ui_zoom] ?? 1)
  if (zoomsAreas) document.body.style.zoom = String(game.documentZoom)
  else scalePage(game.documentZoom)
}
define(game, { documentZoom: 1, deviceZoom: 1 })
