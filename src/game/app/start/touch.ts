/** Touch and mouse input: detects the device at the first start, and listens to the events of the window. */
import { blockMisclicks } from '../../view/input/misclicks.ts'

const TOUCH_QUESTION = '是否切换到触屏模式？（触屏模式可提高触屏设备的响应速度，但无法使用鼠标）'

/** On smaller screens, only the phone layout has enough room for the seats. */
const MIN_SCREEN_SIZE_PX = 600

const saveSettings = (settings: Record<string, unknown>): void => {
  for (const [key, value] of Object.entries(settings)) game.saveConfig(key, value)
}

const adaptToPhone = (isTablet: boolean): void => {
  saveSettings({ low_performance: true, confirm_exit: true, touchscreen: true, fold_mode: false })
  if (!isTablet) saveSettings({ phonelayout: true })
  else if (lib.device === 'ios') saveSettings({ show_statusbar_ios: 'overlay' })
}

export const adaptToInput = (): void => {
  const { config } = lib
  const agent = navigator.userAgent.toLowerCase()
  if (!('ontouchstart' in document)) {
    if (config.touchscreen) saveSettings({ touchscreen: false })
  } else if (!config.totouched) {
    saveSettings({ totouched: true })
    if (lib.device) adaptToPhone(agent.includes('ipad'))
    else if (confirm(TOUCH_QUESTION)) {
      saveSettings({ touchscreen: true })
      if (/iphone|android/.test(agent) || Math.min(window.screen.width, window.screen.height) < MIN_SCREEN_SIZE_PX)
        saveSettings({ phonelayout: true })
      game.reload()
    }
  }
  if (!config.toscrolled && agent.includes('macintosh')) saveSettings({ toscrolled: true, mousewheel: false })
}

/** Listens to the events of the window. The handlers are looked up at every event, because a mode may replace them. */
export const listenToWindow = (): void => {
  const addListeners = (type: string, ...handlers: string[]): void => {
    for (const name of handlers) document.addEventListener(type, (event) => (ui.click as any)[name]?.(event), { passive: type === 'wheel' })
  }
  blockMisclicks()
  if (lib.config.touchscreen) {
    addListeners('touchstart', 'touchconfirm', 'windowtouchstart')
    addListeners('touchend', 'windowtouchend')
    addListeners('touchcancel', 'windowtouchcancel')
    addListeners('touchmove', 'windowtouchmove')
  } else {
    addListeners('wheel', 'windowmousewheel')
    addListeners('mousemove', 'windowmousemove')
    addListeners('mousedown', 'windowmousedown')
    addListeners('mouseup', 'windowmouseup')
    addListeners('contextmenu', 'right')
  }
}
