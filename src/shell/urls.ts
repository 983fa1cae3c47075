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

const parseUrl = (address: string): URL | undefined => (URL.canParse(address) ? new URL(address) : undefined)

/** Returns whether the publisher has set this URL. The default URLs are placeholders under `.invalid`. */
export const isConfigured = (address: string): boolean => !parseUrl(address)?.hostname.endsWith('.invalid')

export const isWebPage = (address: string): boolean => /^https?:$/.test(parseUrl(address)?.protocol ?? '')

/** Returns whether a URL is safe for downloads: it uses https, or points to this machine. */
export const isSecureUrl = (address: string): boolean => {
  const { protocol, hostname } = parseUrl(address) ?? {}
  return protocol === 'https:' || (protocol === 'http:' && (hostname === 'localhost' || hostname === '127.0.0.1'))
}
