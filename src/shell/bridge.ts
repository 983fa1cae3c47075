/**
 * The page's end of the line to the program around it. The page sends calls as JSON texts; the program hands its messages to
 * `window.shellMessage`. Bytes travel as Base64.
 */
import type { Files } from './shell.ts'

export interface Call {
  id: number
  name: string
  args: any[]
}
/** The end of a call, news of one that goes on, or an event for the document. */
export type Message = { id: number; result?: unknown; error?: string } | { id: number; news: unknown[] } | { event: string }

/** `hear` gets the news of the call. */
export type Caller = (name: string, args?: unknown[], hear?: (...news: any[]) => void) => Promise<any>

declare global {
  interface Window {
    shellMessage?: (message: Message) => void
  }
}

export const connect = (send: (text: string) => void): Caller => {
  const calls = new Map<number, { resolve(result: unknown): void; reject(error: Error): void; hear?: (...news: unknown[]) => void }>()
  // An answer to the page before this one finds no call.
  let last = Date.now() * 1000
  window.shellMessage = (message) => {
    if ('event' in message) return void document.dispatchEvent(new Event(message.event))
    const call = calls.get(message.id)
    if ('news' in message) return call?.hear?.(...message.news)
    calls.delete(message.id)
    if (message.error === undefined) call?.resolve(message.result)
    else call?.reject(new Error(message.error))
  }
  return (name, args = [], hear) =>
    new Promise((resolve, reject) => {
      calls.set(++last, { resolve, reject, hear })
      send(JSON.stringify({ id: last, name, args } satisfies Call))
    })
}

/** So many bytes fit among a call's arguments. */
const PIECE = 0x8000

const toBase64 = (bytes: Uint8Array): string => {
  let text = ''
  for (let i = 0; i < bytes.length; i += PIECE) text += String.fromCharCode(...bytes.subarray(i, i + PIECE))
  return btoa(text)
}

/** `base` stands before every path. */
export const filesOver = (call: Caller, base = ''): Files => ({
  read: async (path) => Uint8Array.from(atob(await call('read', [base + path])), (letter) => letter.charCodeAt(0)),
  write: (path, data) => call('write', [base + path, toBase64(data)]),
  move: (from, to) => call('move', [base + from, base + to]),
  remove: (path) => call('remove', [base + path]),
  list: (folder) => call('list', [base + folder]),
  makeFolder: (path) => call('makeFolder', [base + path]),
  download: (address, path, onprogress) => call('download', [address, base + path], onprogress),
})
