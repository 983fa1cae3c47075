/** The URLs of published files. Nobody can own a domain under ".invalid": publishers replace these with their own. */
export const URLS = {
  /** Contains `master/` and a folder for each version. The catalogue of extensions is next to it, in `tavrik-extension`. */
  updates: 'https://updates.invalid/tavrik/',
  mirror: 'https://mirror.invalid/tavrik/',
  /** The source of the first installation. */
  download: 'https://download.invalid/tavrik/master/',
  home: 'https://home.invalid/',
  forum: 'https://forum.invalid/',
}

const parse = (address: string): URL | undefined => (URL.canParse(address) ? new URL(address) : undefined)

/** Returns whether a publisher has replaced the URL. */
export const isPublished = (address: string): boolean => !parse(address)?.hostname.endsWith('.invalid')

export const isWebPage = (address: string): boolean => /^https?:$/.test(parse(address)?.protocol ?? '')

/** Downloads need https, except from this machine. */
export const isSecureUrl = (address: string): boolean => {
  const { protocol, hostname } = parse(address) ?? {}
  return protocol === 'https:' || (protocol === 'http:' && (hostname === 'localhost' || hostname === '127.0.0.1'))
}
