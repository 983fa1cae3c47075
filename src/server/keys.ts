/** Lasting keys name people, and everybody reads them in the lists of matches. A secret that came with a key keeps it from others. */

/** Those of people who are in no match are forgotten, the oldest first. */
const MAX = 10_000

export const createKeys = (isListed: (key: string) => boolean) => {
  /** An empty one stands with a key that was listed before it had any: whoever gives one now need not be its owner. */
  const secrets = new Map<string, string>()

  const remember = (key: string, secret: string): void => {
    secrets.delete(key)
    secrets.set(key, secret)
    for (const [old, kept] of secrets) {
      if (secrets.size <= MAX) return
      secrets.delete(old)
      if (isListed(old)) secrets.set(old, kept)
    }
  }

  return {
    /** Whether a page that gives this secret, or none, may go by the key. */
    accepts(key: string, given = ''): boolean {
      const secret = secrets.get(key) ?? given
      if (secret && secret !== given) return false
      if (secret) remember(key, secret)
      return true
    },
    list(key: string): void {
      if (!secrets.has(key)) remember(key, '')
    },
  }
}
