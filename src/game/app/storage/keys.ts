/** Records in key-value storage: small, read at once, and there when no database is. */

/** What cannot be read stays under a key of its own before an empty record takes its place. */
export const readKey = (key: string): Record<string, any> => {
  const name = lib.configprefix + key
  const text = localStorage.getItem(name)
  try {
    const record: unknown = JSON.parse(text ?? '')
    if (get.is.object(record)) return record
  } catch {}
  if (text) localStorage.setItem(name + '_backup', text)
  localStorage.setItem(name, '{}')
  return {}
}

export const writeKey = (key: string, record: object): void => localStorage.setItem(lib.configprefix + key, JSON.stringify(record))
