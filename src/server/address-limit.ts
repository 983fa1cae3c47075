/** Limits the connections of each IP address. To limit reconnects, a connection still counts for `cooldownMs` after it ends. */
export const createAddressLimit = (max: number, cooldownMs = 0) => {
  const counts = new Map<string | undefined, number>()
  const remove = (address: string | undefined): void => {
    const left = counts.get(address)! - 1
    if (left) counts.set(address, left)
    else counts.delete(address)
  }
  // Counts a new connection. Returns a function to call when the connection ends, or undefined if there are too many connections.
  return (address: string | undefined): (() => void) | undefined => {
    const count = counts.get(address) ?? 0
    if (count >= max) return undefined
    counts.set(address, count + 1)
    return () => void (cooldownMs ? setTimeout(remove, cooldownMs, address).unref() : remove(address))
  }
}
