/**
 * Limits the connections of each IP address. The returned function counts a new connection. It returns undefined if there are too many, and
 * otherwise a function to call when the connection ends. To limit reconnects, ended connections still count during the cooldown.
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
