/** Deletes an extension and everything that it has stored. */
import { define } from '../../base/define.ts'
import { unregisterExtension } from './registry.ts'
import { queueChange, finishPending } from './pending.ts'

const removalMethods = {
  /** With `keepfile`, the folder of the extension is kept. */
  removeExtension(extname: string, keepfile?: boolean): void {
    if (_status.reloading || _status.savingDisabled) return
    const removeStoredExtension = async (): Promise<void> => {
      if (await unregisterExtension(extname, keepfile ? 'codegone' : 'gone')) await queueChange(() => finishPending(extname))
    }
    void removeStoredExtension().catch(console.error)
  },
}
define(game, removalMethods)

declare global {
  interface Game extends Of<typeof removalMethods> {}
}
