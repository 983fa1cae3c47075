/**
 * The page's side of the bridge to the app around it. The page sends calls as JSON, and the app passes its messages to
 * `window.shellMessage`. Binary data is encoded as Base64.
 */
import type { Files } from './shell.ts'

export interface Call {
  id: number
  name: string
  args: any[]
}
/** The result of a call, progress of a running call, or an event for the document. */
export type Message = { id: number; result?: unknown; error?: string } | { id: number; progress: unknown[] } | { event: string }

/** Calls a function of the app. `onProgress` can be called several times before the result arrives. */
export type CallApp = (name: string, args?: unknown[], onProgress?: (...progress: any[]) => void) => Promise<any>

declare global {
  interface Window {
    shellMessage?: (message: Message) => void
  }
}

export const connectToApp = (send: (text: string) => void): CallApp => {
  const calls = new Map<
    number,
    { resolve(result: unknown): void; reject(error: Error): void; onProgress?: (...progress: unknown[]) => void }
  >()
  // Do not start at 0, because the app may still send results for the previous page's calls.
  let lastId = Date.now() * 1000
  window.shellMessage = (message) => {
    if ('event' in message) return void document.dispatchEvent(new Event(message.event))
    const call = calls.get(message.id)
    if ('progress' in message) return call?.onProgress?.(...message.progress)
    calls.delete(message.id)
    if (message.error === undefined) call?.resolve(message.result)
    else call?.reject(new Error(message.error))
  }
  return (name, args = [], onProgress) =>
    new Promise((resolve, reject) => {
      calls.set(++lastId, { resolve, reject, onProgress })
      send(JSON.stringify({ id: lastId, name, args } satisfies Call))
    })
}

/** Number of bytes to convert at once. A function call can only have a limited number of arguments. */
const CHUNK_SIZE = 0x8000

const encodeBase64 = (bytes: Uint8Array): string => {
  let text = ''
  for (let i = 0; i < bytes.length; i += CHUNK_SIZE) text += String.fromCharCode(...bytes.subarray(i, i + CHUNK_SIZE))
  return btoa(text)
}

/** Returns file access through the bridge. `base` is the prefix of every path. */
export const createFileAccess = (call: CallApp, base = ''): Files => ({
  read: async (path) => Uint8Array.from(atob(await call('read', [base + path])), (letter) => letter.charCodeAt(0)),
  write: (path, data) => call('write', [base + path, encodeBase64(data)]),
  move: (from, to) => call('move', [base + from, base + to]),
  remove: (path) => call('remove', [base + path]),
  list: (folder) => call('list', [base + folder]),
  makeFolder: (path) => call('makeFolder', [base + path]),
  download: (address, path, onprogress) => call('download', [address, base + path], onprogress),
})
