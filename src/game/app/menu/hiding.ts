/** Hides modes and packs from the next start on. */
import { showAlert } from '../../view/screen/modals.ts'
import { createConfig } from './rows.ts'

type Setting = 'hiddenModePack' | 'hiddenCharacterPack' | 'hiddenCardPack' | 'hiddenPlayPack'

const HINT = '隐藏的扩展包可通过选项-其它-重置隐藏内容恢复'

/** Hides something or shows it again. Returns whether it is hidden now. */
const switchHidden = (setting: Setting, id: string): boolean => {
  const hides = !lib.config[setting].includes(id)
  void game.changeList(setting, id, hides)
  if (hides && !lib.config.prompt_hidepack) {
    showAlert(HINT)
    game.saveConfig('prompt_hidepack', true)
  }
  return hides
}

/** An action that hides something, or shows it again. */
export const hidingOption = (what: string, setting: Setting, id: string): OptionRecord => ({
  name: `隐藏${what}`,
  clear: true,
  onclick() {
    this.firstElementChild!.textContent = switchHidden(setting, id) ? `${what}将在重启后隐藏` : `隐藏${what}`
  },
})

export const addHidingRow = (what: string, setting: Setting, id: string, position: Element): OptionRow =>
  createConfig(hidingOption(what, setting, id), position)
