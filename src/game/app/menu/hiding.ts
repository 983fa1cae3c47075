/** Options for hiding modes and packs. They take effect at the next start. */
import { showAlert } from '../../view/screen/modals.ts'
import { createConfig } from './rows.ts'

type HiddenSetting = 'hiddenModePack' | 'hiddenCharacterPack' | 'hiddenCardPack' | 'hiddenPlayPack'

const RESTORE_HINT = '隐藏的扩展包可通过选项-其它-重置隐藏内容恢复'

/** Changes whether a mode or pack will be hidden after the next start. Returns the new state. */
const toggleHidden = (setting: HiddenSetting, id: string): boolean => {
  const hides = !lib.config[setting].includes(id)
  void game.changeList(setting, id, hides)
  if (hides && !lib.config.prompt_hidepack) {
    showAlert(RESTORE_HINT)
    game.saveConfig('prompt_hidepack', true)
  }
  return hides
}

/** Returns an option that hides a mode or pack, or shows it again. */
export const createHidingOption = (what: string, setting: HiddenSetting, id: string): OptionRecord => ({
  name: `隐藏${what}`,
  clear: true,
  onclick() {
    this.firstElementChild!.textContent = toggleHidden(setting, id) ? `${what}将在重启后隐藏` : `隐藏${what}`
  },
})

export const addHidingRow = (what: string, setting: HiddenSetting, id: string, position: Element): OptionRow =>
  createConfig(createHidingOption(what, setting, id), position)
