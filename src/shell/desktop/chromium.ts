/** Chromium as a child of this program, driven through a pipe: no port is opened. */
import { spawn } from 'node:child_process'
import { EventEmitter } from 'node:events'
import type { Readable, Writable } from 'node:stream'

/** Emits the events of the browser's debugging protocol by their names, and `exit` when the browser is gone. */
export class Chromium extends EventEmitter {
  readonly #input: Writable
  readonly #calls = new Map<number, { resolve(result: unknown): void; reject(error: Error): void }>()
  #last = 0

  constructor(switches: string[]) {
    super()
    // Chromium refuses to run for an administrator with its sandbox.
    const unguarded = process.getuid?.() === 0 ? ['--no-sandbox', '--test-type'] : []
    const child = spawn(
      process.env.CHROMIUM ?? 'chromium',
      ['--remote-debugging-pipe', '--no-first-run', '--no-default-browser-check', ...unguarded, ...switches],
      { stdio: ['ignore', 'ignore', 'ignore', 'pipe', 'pipe'] },
    )
    child.on('error', (error) => this.emit('exit', error)).on('exit', () => this.emit('exit'))
    this.#input = (child.stdio[3] as Writable).on('error', () => {})
    let begun = ''
    const output = (child.stdio[4] as Readable).setEncoding('utf8').on('error', () => {})
    output.on('data', (piece: string) => {
      const messages = piece.split('\0')
      messages[0] = begun + messages[0]
      begun = messages.pop()!
      for (const message of messages) this.#take(message)
    })
  }
  send(method: string, params: object = {}, sessionId?: string): Promise<any> {
    return new Promise((resolve, reject) => {
      this.#calls.set(++this.#last, { resolve, reject })
      this.#input.write(JSON.stringify({ id: this.#last, method, params, sessionId }) + '\0')
    })
  }
  #take(message: string): void {
    const { id, method, params, result, error } = JSON.parse(message)
    if (method) return void this.emit(method, params)
    const call = this.#calls.get(id)
    this.#calls.delete(id)
    if (error) call?.reject(new Error(error.message))
    else call?.resolve(result)
  }
}
