import { define } from '../../base/define.ts'
import { Archive } from './archive.ts'

const updateSourceMethods = {
  /** Returns the URL of the newest version's files. If `kind` is "nodev", returns the URL of the running version's files. */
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
