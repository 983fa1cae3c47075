/** Runs in the desktop's window before the page's own scripts, and gives it its shell. */
import { connect, filesOver } from '../bridge.ts'
import type { Shell } from '../shell.ts'

declare const shellFolder: string
declare const shellCall: (text: string) => void

const createShell = (): Shell => {
  const call = connect(shellCall)
  // A guest's page takes writing away from the shell: no other way to the program may be left.
  Reflect.deleteProperty(window, 'shellCall')
  return {
    folder: shellFolder,
    files: filesOver(call),
    debug: () => void call('debug'),
    exit: () => void call('exit'),
    listen: (port, accept) =>
      new Promise((resolve, reject) => {
        const guests = new Map<number, EventTarget>()
        const hear = (type: string, guest: number, data: string | null): void => {
          if (type === 'listening') return resolve(data ?? undefined)
          if (type === 'open') {
            const line = new EventTarget()
            guests.set(guest, line)
            return accept({
              send: (text) => void call('sendGuest', [guest, text]),
              close: () => void call('closeGuest', [guest]),
              on: (kind, heard) => line.addEventListener(kind, (event) => heard((event as MessageEvent).data)),
            })
          }
          guests.get(guest)?.dispatchEvent(new MessageEvent(type, { data }))
          if (type === 'close') guests.delete(guest)
        }
        call('listen', [port], hear).catch(reject)
      }),
  }
}

if (window === window.top && location.protocol === 'file:') window.shell = createShell()
