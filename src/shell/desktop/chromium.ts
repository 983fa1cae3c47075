/** Runs Chromium as a child process, controlled through a pipe. This opens no port. */
import { spawn } from 'node:child_process'
import { EventEmitter } from 'node:events'
import type { Readable, Writable } from 'node:stream'

/** Emits the events of the DevTools protocol by name, and `exit` when the browser has closed. */
export class Chromium extends EventEmitter {
  readonly #input: Writable
  readonly #calls = new Map<number, { resolve(result: unknown): void; reject(error: Error): void }>()
  #lastId = 0

  constructor(switches: string[]) {
    super()
    // As root, Chromium only runs without its sandbox.
    const rootSwitches = process.getuid?.() === 0 ? ['--no-sandbox', '--test-type'] : []
    const child = spawn(
      process.env.CHROMIUM ?? 'chromium',
      ['--remote-debugging-pipe', '--no-first-run', '--no-default-browser-check', ...rootSwitches, ...switches],
      { stdio: ['ignore', 'ignore', 'ignore', 'pipe', 'pipe'] },
    )
    child.on('error', (error) => this.emit('exit', error)).on('exit', () => this.emit('exit'))
    this.#input = (child.stdio[3] as Writable).on('error', () => {})
    let incomplete = ''
    const output = (child.stdio[4] as Readable).setEncoding('utf8').on('error', () => {})
    output.on('data', (chunk: string) => {
      const messages = chunk.split('\0')
      messages[0] = incomplete + messages[0]
      incomplete = messages.pop()!
      for (const message of messages) this.#receive(message)
    })
  }
  send(method: string, params: object = {}, sessionId?: string): Promise<any> {
    return new Promise((resolve, reject) => {
      this.#calls.set(++this.#lastId, { resolve, reject })
      this.#input.write(JSON.stringify({ id: this.#lastId, method, params, sessionId }) + '\0')
    })
  }
  #receive(message: string): void {
    const { id, method, params, result, error } = JSON.parse(message)
    if (method) return void this.emit(method, params)
    const call = this.#calls.get(id)
    this.#calls.delete(id)
    if (error) call?.reject(new Error(error.message))
    else call?.resolve(result)
  }
}
