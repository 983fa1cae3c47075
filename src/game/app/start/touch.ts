/** Fingers or a mouse: what a first start finds out about the device, and who hears the window's own events. */
import { blockMisclicks } from '../../view/input/misclicks.ts'

const TOUCH_QUESTION = '是否切换到触屏模式？（触屏模式可提高触屏设备的响应速度，但无法使用鼠标）'

/** On a lower screen the seats have room in the layout for phones only. */
const LOW = 600

const save = (settings: Record<string, unknown>): void => {
  for (const [key, value] of Object.entries(settings)) game.saveConfig(key, value)
}

const adaptToPhone = (isTablet: boolean): void => {
  save({ low_performance: true, confirm_exit: true, touchscreen: true, fold_mode: false })
  if (!isTablet) save({ phonelayout: true })
  else if (lib.device === 'ios') save({ show_statusbar_ios: 'overlay' })
}

export const adaptToInput = (): void => {
  const { config } = lib
  const agent = navigator.userAgent.toLowerCase()
  if (!('ontouchstart' in document)) {
    if (config.touchscreen) save({ touchscreen: false })
  } else if (!config.totouched) {
    save({ totouched: true })
    if (lib.device) adaptToPhone(agent.includes('ipad'))
    else if (confirm(TOUCH_QUESTION)) {
      save({ touchscreen: true })
      if (/iphone|android/.test(agent) || Math.min(window.screen.width, window.screen.height) < LOW) save({ phonelayout: true })
      game.reload()
    }
  }
  if (!config.toscrolled && agent.includes('macintosh')) save({ toscrolled: true, mousewheel: false })
}

/** The table's handlers are looked up when they are needed: a mode may replace them. */
export const listenToWindow = (): void => {
  const hear = (type: string, ...handlers: string[]): void => {
    for (const name of handlers) document.addEventListener(type, (event) => (ui.click as any)[name]?.(event), { passive: type === 'wheel' })
  }
  blockMisclicks()
  if (lib.config.touchscreen) {
    hear('touchstart', 'touchconfirm', 'windowtouchstart')
    hear('touchend', 'windowtouchend')
    hear('touchcancel', 'windowtouchcancel')
    hear('touchmove', 'windowtouchmove')
  } else {
    hear('wheel', 'windowmousewheel')
    hear('mousemove', 'windowmousemove')
    hear('mousedown', 'windowmousedown')
    hear('mouseup', 'windowmouseup')
    hear('contextmenu', 'right')
  }
}
