/** Where the game looks for what is published. Nobody can own a name under ".invalid": a publisher puts real addresses here. */
export const URLS = {
  /** Holds `master/` and a folder for each version. The catalogue of extensions lies beside it, in `tavrik-extension`. */
  updates: 'https://updates.invalid/tavrik/',
  mirror: 'https://mirror.invalid/tavrik/',
  /** What a first start installs from. */
  download: 'https://download.invalid/tavrik/master/',
  home: 'https://home.invalid/',
  forum: 'https://forum.invalid/',
}

const parse = (address: string): URL | undefined => (URL.canParse(address) ? new URL(address) : undefined)

/** Whether a publisher has put in an address of their own. */
export const isPublished = (address: string): boolean => !parse(address)?.hostname.endsWith('.invalid')

export const isWebPage = (address: string): boolean => /^https?:$/.test(parse(address)?.protocol ?? '')

/** Downloads go over a secure line, or come from this machine. */
export const isSecureUrl = (address: string): boolean => {
  const { protocol, hostname } = parse(address) ?? {}
  return protocol === 'https:' || (protocol === 'http:' && (hostname === 'localhost' || hostname === '127.0.0.1'))
}
