/** The info panel of a character in a list. */
import { addBanSwitches } from './bans.ts'
import { addSkillAppendix, addFavouriteLabel, addCharacterName, addSkill, addSpace, getShortSkillName, canBeFavourite } from './lines.ts'
import { addSkins } from './skins.ts'

/** Returns whether a character's panel offers skins. */
const offersSkins = (button: Button): boolean => {
  const { show_charactercard, change_skin } = lib.config
  // Characters in the menu also have a large card with skins, unless `show_charactercard` is off.
  return button.parentElement!.matches('.menu-buttons, .items') ? !show_charactercard : !!(change_skin || lib.skin)
}

export const fillCharacterPanel = (panel: Dialog, button: Button, full: boolean): void => {
  const { link: id, _banning: banning } = button
  addCharacterName(panel, id)
  if (banning) {
    addBanSwitches(panel, button, id, 'banned', banning)
    return addSpace(panel)
  }
  for (const skill of (get.character(id, 3) ?? []) as string[]) {
    const rules = get.skillInfoTranslation(skill)
    if (!rules) continue
    addSkill(panel, getShortSkillName(skill), rules)
    addSkillAppendix(panel, skill)
  }
  if (full && canBeFavourite(id)) addFavouriteLabel(panel, id)
  if (full && offersSkins(button)) void addSkins(panel, [[id, button as unknown as HTMLDivElement]])
  addSpace(panel)
}
