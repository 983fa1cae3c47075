/** Who this player is to the relay, for good: a key that everybody may read there, and a secret that keeps it from them. */
import { trySetItem } from '../app/storage/localstorage.ts'
import { newSecret } from '../base/protocol.ts'

declare global {
  interface Game {
    onlineKey?: string
  }
}

const nameOfKey = (): string => lib.configprefix + 'key'

export const sendKey = (): void => {
  const [key = get.id(), secret = newSecret()] = localStorage.getItem(nameOfKey())?.match(/\S+/g) ?? []
  trySetItem(nameOfKey(), `${key} ${secret}`)
  game.onlineKey = key
  game.send('server', 'key', key, secret)
}

/** Somebody else was first with it: the next page makes a new one. */
export const forgetKey = (): void => localStorage.removeItem(nameOfKey())
