/** Runs in the desktop app's window before the page's own scripts, and creates `window.shell`. */
import { connectToApp, createFileAccess } from '../bridge.ts'
import type { Shell } from '../shell.ts'

declare const shellFolder: string
declare const shellCall: (text: string) => void

const createShell = (): Shell => {
  const call = connectToApp(shellCall)
  // Keep the host of an online game from accessing a guest's files through `shellCall`.
  Reflect.deleteProperty(window, 'shellCall')
  return {
    folder: shellFolder,
    files: createFileAccess(call),
    debug: () => void call('debug'),
    exit: () => void call('exit'),
    listen: (port, accept) =>
      new Promise((resolve, reject) => {
        const guests = new Map<number, EventTarget>()
        const onProgress = (type: string, guest: number, data: string | null): void => {
          if (type === 'listening') return resolve(data ?? undefined)
          if (type === 'open') {
            const connection = new EventTarget()
            guests.set(guest, connection)
            return accept({
              send: (text) => void call('sendGuest', [guest, text]),
              close: () => void call('closeGuest', [guest]),
              on: (kind, listener) => connection.addEventListener(kind, (event) => listener((event as MessageEvent).data)),
            })
          }
          guests.get(guest)?.dispatchEvent(new MessageEvent(type, { data }))
          if (type === 'close') guests.delete(guest)
        }
        call('listen', [port], onProgress).catch(reject)
      }),
  }
}

if (window === window.top && location.protocol === 'file:') window.shell = createShell()
