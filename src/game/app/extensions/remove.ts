/** Taking an extension away, with all that it has stored. */
import { define } from '../../base/define.ts'
import { isFolderName, settingsOf } from './settings.ts'

/** Forgets what an extension has stored, but for its own files. */
export const forgetExtension = (name: string): void => {
  for (const option of Object.keys(settingsOf(name))) game.saveExtensionConfig(name, option)
  const { image = [], mode = [] } = lib.config.extensionInfo[name] ?? {}
  for (const file of image) game.deleteDB('image', `extension-${name}:${file}`)
  for (const id of mode) game.clearModeConfig(id)
  delete lib.config.extensionInfo[name]
  game.saveConfigValue('extensionInfo')
}

const removal = {
  removeExtension(extname: string, keepfile?: boolean): void {
    forgetExtension(extname)
    localStorage.removeItem(`${lib.configprefix}extension_${extname}`)
    game.deleteDB('data', 'extension_' + extname)
    lib.config.extensions.remove(extname)
    game.saveConfigValue('extensions')
    // What is gone already needs no removal.
    if (!keepfile && isFolderName(extname)) window.shell?.files.remove('extension/' + extname).catch(() => {})
  },
}
define(game, removal)

type Removal = typeof removal
declare global {
  interface Game extends Removal {}
}
