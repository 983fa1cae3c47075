/** Player keys are public: everybody sees them in the list of matches. Owners prove their identity with a secret. */

/** Maximum number of stored player keys. The oldest are deleted first, except those in the list of matches. */
const MAX_KEYS = 10_000

export const createKeys = (isListed: (key: string) => boolean) => {
  /** The secret of each key. If it is empty, everybody can use the key, and nobody can lock out the owner by setting a secret. */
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
    /** Returns whether the secret is correct. A new key accepts any secret and stores it. */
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
