/** Player keys are public: everybody sees them in the list of matches. A secret sent along with a key proves who owns it. */

/** Maximum number of stored player keys. Above it, the oldest keys are forgotten, except those of players in a match. */
const MAX_KEYS = 10_000

export const createKeys = (isListed: (key: string) => boolean) => {
  /** Secrets by key. The secret is empty if the key has joined a match without one, so that nobody can claim the key later. */
  const secrets = new Map<string, string>()

  const storeSecret = (key: string, secret: string): void => {
    secrets.delete(key)
    secrets.set(key, secret)
    for (const [old, kept] of secrets) {
      if (secrets.size <= MAX_KEYS) return
      secrets.delete(old)
      if (isListed(old)) secrets.set(old, kept)
    }
  }

  return {
    /** Stores the first secret of a key. Returns false if the key has another secret. */
    claim(key: string, given = ''): boolean {
      const secret = secrets.get(key) ?? given
      if (secret && secret !== given) return false
      if (secret) storeSecret(key, secret)
      return true
    },
    /** Called when a key appears in the list of matches. */
    addListed(key: string): void {
      if (!secrets.has(key)) storeSecret(key, '')
    },
  }
}
