/** The tables of what a page can be told, and the way from a frame to its handler. Other files fill the tables. */
import { type Handlers, getOwn, parseMessage } from '../base/protocol.ts'

declare global {
  interface Lib {
    message: typeof message
  }
}

export const message = {
  /** From a guest to its host. */
  server: {} as Handlers<Connection>,
  /** From the host to a guest. */
  client: {} as Handlers,
  /** From the relay. Everybody in the lobby has a say in these, so they are plain JSON and never decoded. */
  relay: {} as Handlers,
}
lib.message = message

/** Runs a frame. One that is none, or that nobody is found for, is dropped. */
export const dispatch = (text: string, find: (name: unknown, args: unknown[]) => (() => void) | undefined): void => {
  let run: (() => void) | undefined
  try {
    const [name, ...args] = parseMessage(text)
    run = find(name, args)
    if (!run) throw new Error('No such message here')
  } catch (error) {
    console.log(error)
    console.log('invalid message: ' + text)
    return
  }
  run()
}

/** The call that a frame asks for, where this table knows its name. */
export const callOf = <Sender>(table: Handlers<Sender>, name: unknown, args: () => unknown[], sender?: Sender): (() => void) | undefined =>
  getOwn(table, name)?.bind(sender as Sender, ...args())
