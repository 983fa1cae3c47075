/** Taking an extension away, with all that it has stored. */
import { define } from '../../base/define.ts'
import { isFolderName, settingsOf } from './settings.ts'

/** Forgets the pictures of an extension and the settings of its modes. */
export const forgetBelongings = (name: string, { image = [], mode = [] }: Config['extensionInfo'][string] = {}): void => {
  for (const file of image) game.deleteDB('image', `extension-${name}:${file}`)
  for (const id of mode) game.clearModeConfig(id)
}

const removal = {
  removeExtension(extname: string, keepfile?: boolean): void {
    for (const option of Object.keys(settingsOf(extname))) game.saveExtensionConfig(extname, option)
    forgetBelongings(extname, lib.config.extensionInfo[extname])
    void game.changeConfig<Config['extensionInfo']>('extensionInfo', {}, (info) => void delete info[extname])
    localStorage.removeItem(`${lib.configprefix}extension_${extname}`)
    game.deleteDB('data', 'extension_' + extname)
    void game.changeList('extensions', extname, false)
    // What is gone already needs no removal.
    if (!keepfile && isFolderName(extname)) window.shell?.files.remove('extension/' + extname).catch(() => {})
  },
}
define(game, removal)

type Removal = typeof removal
declare global {
  interface Game extends Removal {}
}
