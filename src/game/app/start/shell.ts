/** Detects where the page runs: in a phone app, a desktop app or a plain browser. */
import type { Shell } from '../../../shell/shell.ts'
import { addScript, DESKTOP_MARKER, INSTALLED_KEY, PREFIX_KEY } from '../../../shell/start/marker.ts'
import { installFileOperations } from '../storage/files.ts'
import { trySetItem } from '../storage/localstorage.ts'
import { getLeaveWarning } from '../storage/reload.ts'

declare global {
  interface Init {
    /** Called once when the shell of a phone is ready. */
    shellReady?: () => void
  }
  interface Click {
    /** Opens or closes the options menu. Set when the menu is built. */
    configMenu?(): void
  }
  interface Ui {
    /** Shows whether the game can be updated. Set when the menu is built. */
    updateUpdate?(): void
  }
  interface Window {
    /** Saves and closes the open code editor. */
    saveTavrikInput?: () => void
  }
}

const installShell = (shell: Shell): void => {
  installFileOperations(shell)
  ui.updateUpdate?.()
}

/** Returns a prefix for stored keys, so that two installations on one computer do not share their storage. */
const createKeyPrefix = (folder: string): string => {
  const names = folder.split(/[/\\]/).filter(Boolean)
  return names.map(([first]) => (/[A-Za-z]/.test(first) ? first : '_')).join('') + '_'
}

/** Returns the prefix of the first start. The player may have moved the folder since then, and its browser profile with it. */
const getKeyPrefix = (folder: string): string => {
  const prefix = localStorage.getItem(PREFIX_KEY) ?? createKeyPrefix(folder)
  trySetItem(PREFIX_KEY, prefix)
  return prefix
}

const pauseGameAndMusic = (): void => {
  if (!_status.paused2 && !_status.event.isMine()) ui.click.pause()
  ui.backgroundMusic?.pause()
}

const handleBackButton = async (shell: Shell): Promise<void> => {
  if (ui.arena?.classList.contains('menupaused')) return (window.saveTavrikInput ?? ui.click.configMenu)?.()
  if (!lib.config.confirm_exit || !shell.confirm) return game.exit()
  const pressed = await shell.confirm('是否退出游戏？', '确认退出', ['取消', '重新开始', '退出'])
  if (pressed === 1) game.reload()
  if (pressed === 2) game.exit()
}

/** Shows or hides the phone's status bar. On iOS, it can also cover the top of the page. */
export const updateStatusBar = (): void => {
  const { show_statusbar_android, show_statusbar_ios } = lib.config
  const wanted = lib.device === 'ios' ? ['default', 'overlay'].includes(show_statusbar_ios) : show_statusbar_android
  if (wanted) window.shell?.showStatusBar?.(lib.device === 'ios' && show_statusbar_ios === 'overlay')
  else window.shell?.hideStatusBar?.()
}

const applyPhoneSettings = (): void => {
  updateStatusBar()
  if (lib.config.keep_awake) window.shell?.keepAwake?.(true)
}

const connectPhoneShell = (): void => {
  const shell = window.shell!
  if (lib.device === 'android') {
    document.addEventListener('pause', pauseGameAndMusic)
    document.addEventListener('resume', () => void ui.backgroundMusic?.play())
    document.addEventListener('backbutton', () => void handleBackButton(shell))
  }
  installShell(shell)
  if (lib.arenaReady) lib.arenaReady.push(applyPhoneSettings)
  else applyPhoneSettings()
}

/** Waits for the phone's shell, which is loaded after the page. */
const waitForPhoneShell = (): void => {
  lib.init.shellReady = connectPhoneShell
  const startShell = (): void => {
    lib.init.shellReady?.()
    delete lib.init.shellReady
  }
  document.addEventListener('shellready', startShell, { once: true })
  // The shell may be loaded already, because the start page needs it to finish an update.
  const loadShell = (): void => (window.shell ? startShell() : void addScript('shell.js').catch(console.warn))
  if (document.readyState === 'complete') loadShell()
  else window.addEventListener('load', loadShell)
}

const confirmUnload = (event: BeforeUnloadEvent): void => {
  if (_status.reloading || !(lib.config.confirm_exit || getLeaveWarning())) return
  event.preventDefault()
  // Most browsers show their own text instead.
  event.returnValue = '是否离开游戏？'
}

export const connectShell = (): void => {
  const { shell } = window
  const installed = localStorage.getItem(INSTALLED_KEY)
  const agent = navigator.userAgent.toLowerCase()
  if (installed && installed !== DESKTOP_MARKER) {
    if (agent.includes('android')) lib.device = 'android'
    else if (/iphone|ipad/.test(agent)) lib.device = 'ios'
    lib.assetURL = installed
  }
  if (lib.device) return waitForPhoneShell()
  if (shell?.folder !== undefined) {
    lib.configprefix += getKeyPrefix(shell.folder)
    lib.node = { fs: shell.files, debug: () => shell.debug?.() }
    installShell(shell)
  }
  window.addEventListener('beforeunload', confirmUnload)
}
