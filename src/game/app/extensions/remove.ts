/** Taking an extension away, with all that it has stored. */
import { define } from '../../base/define.ts'
import { strike } from './entry.ts'
import { inTurn, settle } from './settle.ts'

const removal = {
  /** With `keepfile` its folder stays. */
  removeExtension(extname: string, keepfile?: boolean): void {
    if (_status.reloading || _status.unsaved) return
    const remove = async (): Promise<void> => {
      if (await strike(extname, keepfile ? 'codegone' : 'gone')) await inTurn(() => settle(extname))
    }
    void remove().catch(console.error)
  },
}
define(game, removal)

declare global {
  interface Game extends Of<typeof removal> {}
}
