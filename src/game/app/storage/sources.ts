/** Where updates come from, and archives. */
import { define } from '../../base/define.ts'
import { Archive } from './archive.ts'

const queries = {
  /** The update source's folder of the newest files, or with "nodev" that of this version. */
  url(kind?: string): string {
    const source = lib.config.updateURL || lib.updateURL
    return `${source}${source.endsWith('/') ? '' : '/'}${kind === 'nodev' ? `v${lib.version}` : 'master'}/`
  },
  /** Hands over a new empty archive. */
  zip(callback: (archive: Archive) => void): void {
    callback(new Archive())
  },
}
define(get, queries)

declare global {
  interface Get extends Of<typeof queries> {}
  interface Lib {
    version: string
  }
}
