/**
 * Limits the simultaneous connections of each IP address. Call the returned function for each new connection. If there are too many, it
 * returns undefined. Otherwise it returns a function to call when the connection has ended. An ended connection still counts until the
 * cooldown is over, which limits reconnects.
 */
export const createAddressLimit = (max: number, cooldownMs = 0) => {
  const counts = new Map<string | undefined, number>()
  const remove = (address: string | undefined): void => {
    const left = counts.get(address)! - 1
    if (left) counts.set(address, left)
    else counts.delete(address)
  }
  return (address: string | undefined): (() => void) | undefined => {
    const count = counts.get(address) ?? 0
    if (count >= max) return undefined
    counts.set(address, count + 1)
    return () => void (cooldownMs ? setTimeout(remove, cooldownMs, address).unref() : remove(address))
  }
}
