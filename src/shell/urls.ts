/** The URLs of the publisher. Replace these placeholders before you publish the game. */
export const URLS = {
  /** The folder with all versions of the game. The same server has the catalogue of extensions, in the folder `tavrik-extension`. */
  updates: 'https://updates.invalid/tavrik/',
  mirror: 'https://mirror.invalid/tavrik/',
  /** Where the app downloads the game when it starts for the first time. */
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
