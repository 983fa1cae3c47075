/** The message handlers of a page. Other files add theirs here. */
import { type MessageHandlers, getOwn, parseMessage } from '../base/protocol.ts'

declare global {
  interface Lib {
    message: typeof message
  }
}

export const message = {
  /** Handlers of messages from a guest to its host. */
  server: {} as MessageHandlers<Connection>,
  /** Handlers of messages from the host to a guest. */
  client: {} as MessageHandlers,
  /** Handlers of messages from the relay. Their arguments are plain JSON, which may come from anybody in the lobby. */
  relay: {} as MessageHandlers,
}
lib.message = message

/** Runs the handler of a message. Invalid and unknown messages are logged and ignored. */
export const dispatchMessage = (text: string, find: (name: unknown, args: unknown[]) => (() => void) | undefined): void => {
  let handler: (() => void) | undefined
  try {
    const [name, ...args] = parseMessage(text)
    handler = find(name, args)
    if (!handler) throw new Error('Unknown message')
  } catch (error) {
    console.log(error)
    console.log('invalid message: ' + text)
    return
  }
  handler()
}

/** Returns a function that calls the message's handler, or undefined if the table has none. */
export const bindHandler = <Sender>(
  table: MessageHandlers<Sender>,
  name: unknown,
  args: () => unknown[],
  sender?: Sender,
): (() => void) | undefined => getOwn(table, name)?.bind(sender as Sender, ...args())
