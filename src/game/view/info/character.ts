/** The info panel of a character in a list. */
import { addBans } from './bans.ts'
import { addAppendix, addFavourite, addName, addSkill, addSpace, labelOf, mayBeFavourite } from './lines.ts'
import { addSkins } from './skins.ts'

/** In the menu, skins are offered on the large character card instead, if it is enabled. */
const offersSkins = (button: Button): boolean => {
  const { show_charactercard, change_skin } = lib.config
  return button.parentElement!.matches('.menu-buttons, .items') ? !show_charactercard : !!(change_skin || lib.skin)
}

export const fillCharacter = (panel: Dialog, button: Button, full: boolean): void => {
  const { link: id, _banning: banning } = button
  addName(panel, id)
  if (banning) {
    addBans(panel, button, id, 'banned', banning)
    return addSpace(panel)
  }
  for (const skill of (get.character(id, 3) ?? []) as string[]) {
    const rules = get.skillInfoTranslation(skill)
    if (!rules) continue
    addSkill(panel, labelOf(skill), rules)
    addAppendix(panel, skill)
  }
  if (full && mayBeFavourite(id)) addFavourite(panel, id)
  if (full && offersSkins(button)) void addSkins(panel, [[id, button as unknown as HTMLDivElement]])
  addSpace(panel)
}
