/**
 * `shell.js` of a phone: the shell over an app's own services. The app shows `start.html`, gives the page `shellHost`, answers
 * the calls below, keeps file access within the folder that it names, and sends the events `pause`, `resume` and `backbutton`.
 */
import { connect, filesOver } from '../bridge.ts'

declare global {
  interface Window {
    shellHost?: { postMessage(text: string): void }
  }
}

const begin = async (host: NonNullable<Window['shellHost']>): Promise<void> => {
  const call = connect((text) => host.postMessage(text))
  const { external, documents } = await call('folders')
  const base: string = /android/i.test(navigator.userAgent) ? external : documents
  const files = filesOver(call, base)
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
// A guest's page takes the files away from the shell: no other way to the app may be left.
Reflect.deleteProperty(window, 'shellHost')
if (shellHost) void begin(shellHost)
