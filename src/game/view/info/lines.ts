/** Parts of info panels: lines of text, skills and switches. */

export const addRules = (panel: Dialog, text: string): void => {
  const line = panel.add(`<div class="text inline">${text}</div>`)
  // Align long texts to the left. Skills have their own alignment.
  if (!text.startsWith('<div class="skill">')) panel._place_text = line
}

/** Returns the short name of a skill, as it is shown in panels. */
export const getShortSkillName = (skill: string): string =>
  lib.skill[skill]?.nobracket ? get.translation(skill) : `【${get.translation(skill, 'skill')}】`

/** Adds a skill's label with its rules next to it. */
export const addSkill = (panel: Dialog, label: string, rules: string, className = ''): HTMLDivElement => {
  const line = ui.create.div('.caption.skillline', panel.content)
  if (className) line.classList.add(...className.split(' '))
  ui.create.div('.skill', label, line)
  return ui.create.div('.rules', rules, line)
}

/** Adds the additional text of a skill, if it has one. */
export const addSkillAppendix = (panel: Dialog, skill: string): void => {
  const text = lib.translate[skill + '_append']
  if (text) panel._place_text = panel.add(`<div class="text">${text}</div>`)
}

/** Adds a character's name, group and title. */
export const addCharacterName = (panel: Dialog, id: string): void => {
  const group = get.character(id, 1)
  panel.add(get.translation(id) + (group ? `&nbsp;&nbsp;${get.translation(group)}` : ''))
  const title = lib.characterTitle[id]
  if (title) panel.addText(get.colorspan(title))
}

export const addSpace = (panel: Dialog): void => void panel.add(ui.create.div('.placeholder.slim'))

/** Returns whether a character can be a favourite. Characters that exist only in the current mode cannot. */
export const canBeFavourite = (id: string): boolean =>
  !!lib.config.show_favourite && !!lib.character[id] && !lib.characterPack['mode_' + get.mode()]?.[id]

/** Adds the label 添加收藏, or 移除收藏 if the character is already a favourite. */
export const addFavouriteLabel = (panel: Dialog, id: string): void => {
  const label = lib.config.favouriteCharacter.includes(id) ? '移除收藏' : '添加收藏'
  const line = ui.create.div('.caption', panel.content)
  Object.assign(ui.create.div('.text.center.linked', label, line), { link: id }).listen(ui.click.favouriteCharacter)
}

/** Adds a switch. `press` receives the new state. */
export const addSwitch = (page: Element, label: string, on: boolean, press: (on: boolean) => void): { isOn(): boolean; flip(): void } => {
  const row = ui.create.div('.config.toggle', page)
  const isOn = (): boolean => row.classList.contains('on')
  const toggleSwitch = (): void => press(row.classList.toggle('on'))
  ui.create.div('.label', label, row)
  ui.create.div('.knob', row)
  row.classList.toggle('on', on)
  row.listen(toggleSwitch)
  return { isOn, flip: toggleSwitch }
}
