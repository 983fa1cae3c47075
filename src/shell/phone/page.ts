/**
 * `shell.js` for phones: connects the page to the app around it. The app must
 * - show `start.html`
 * - provide `window.shellHost`, and implement the calls below
 * - restrict file access to the folders that the call `folders` returns
 * - send the events `pause`, `resume` and `backbutton`
 */
import { connectToApp, createFileAccess } from '../bridge.ts'

declare global {
  interface Window {
    shellHost?: { postMessage(text: string): void }
  }
}

const createShell = async (host: NonNullable<Window['shellHost']>): Promise<void> => {
  const call = connectToApp((text) => host.postMessage(text))
  const { external, documents } = await call('folders')
  const base: string = /android/i.test(navigator.userAgent) ? external : documents
  const files = createFileAccess(call, base)
  window.shell = {
    base,
    files,
    exit: () => void call('exit'),
    open: (address) => void call('open', [address, '_system']),
    confirm: (...question) => call('confirm', question),
    save: (name, data) => files.write(name, data).then(() => base + name),
    showStatusBar: (overPage) => void call('showStatusBar', [overPage]),
    hideStatusBar: () => void call('hideStatusBar'),
    keepAwake: (on) => void call('keepAwake', [on]),
  }
  document.dispatchEvent(new Event('shellready'))
}

const { shellHost } = window
// Keep the host of an online game from accessing a guest's files through `shellHost`.
Reflect.deleteProperty(window, 'shellHost')
if (shellHost) void createShell(shellHost)
