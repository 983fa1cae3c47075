/** Returns the URL of the update source, and creates archives. */
import { define } from '../../base/define.ts'
import { Archive } from './archive.ts'

const updateSourceMethods = {
  /** Returns the URL of the newest files at the update source, or with "nodev" of this version's files. */
  url(kind?: string): string {
    const source = lib.config.updateURL || lib.updateURL
    return `${source}${source.endsWith('/') ? '' : '/'}${kind === 'nodev' ? `v${lib.version}` : 'master'}/`
  },
  /** Passes a new, empty archive to the callback. */
  zip(callback: (archive: Archive) => void): void {
    callback(new Archive())
  },
}
define(get, updateSourceMethods)

declare global {
  interface Get extends Of<typeof updateSourceMethods> {}
  interface Lib {
    version: string
  }
}
