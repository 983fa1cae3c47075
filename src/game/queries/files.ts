/** Where updates come from, and the archive library. */
import { define } from '../define.ts'

const queries = {
  /** The update source's folder of the newest files, or with "nodev" that of this version. */
  url(kind?: string): string {
    const source = lib.config.updateURL || lib.updateURL
    return `${source}${source.endsWith('/') ? '' : '/'}${kind === 'nodev' ? `v${lib.version}` : 'master'}/`
  },
  /** Hands over a new empty archive. The library is loaded when it is first needed. */
  zip(callback: (archive: any) => void): void {
    if (window.JSZip) callback(new window.JSZip())
    else lib.init.js(lib.assetURL + 'game', 'jszip', () => callback(new window.JSZip!()))
  },
}
define(get, queries)

type Queries = typeof queries
declare global {
  interface Get extends Queries {}
  interface Window { JSZip?: new () => any }
  interface Lib { version: string }
}
