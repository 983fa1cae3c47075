/** Identifies this player to the relay: a public key, and a secret that proves who owns it. */
import { trySetItem } from '../app/storage/localstorage.ts'
import { newSecret } from '../base/protocol.ts'

declare global {
  interface Game {
    onlineKey?: string
  }
}

const getStorageKey = (): string => lib.configprefix + 'key'

export const sendKey = (): void => {
  const [key = get.id(), secret = newSecret()] = localStorage.getItem(getStorageKey())?.match(/\S+/g) ?? []
  trySetItem(getStorageKey(), `${key} ${secret}`)
  game.onlineKey = key
  game.send('server', 'key', key, secret)
}

/** Deletes this player's key, because another player already uses it. The next page creates a new key. */
export const forgetKey = (): void => localStorage.removeItem(getStorageKey())
