/** What information panels are made of: lines of text, skills, and rows that a press changes. */

/** Puts a rules text into a panel. A long one begins at the left, a short one stands in the middle. */
export const addRules = (panel: Dialog, text: string): void => {
  const line = panel.add(`<div class="text inline">${text}</div>`)
  // Skills have their names in front of them.
  if (!text.startsWith('<div class="skill">')) panel._place_text = line
}

/** The short name of a skill, as panels write it. */
export const labelOf = (skill: string): string =>
  lib.skill[skill]?.nobracket ? get.translation(skill) : `【${get.translation(skill, 'skill')}】`

/** A skill's label with its rules beside it. */
export const addSkill = (panel: Dialog, label: string, rules: string, className = ''): HTMLDivElement => {
  const line = ui.create.div('.caption.skillline', panel.content)
  if (className) line.classList.add(...className.split(' '))
  ui.create.div('.skill', label, line)
  return ui.create.div('.rules', rules, line)
}

/** What is told about a skill beyond its rules. */
export const addAppendix = (panel: Dialog, skill: string): void => {
  const text = lib.translate[skill + '_append']
  if (text) panel._place_text = panel.add(`<div class="text">${text}</div>`)
}

/** The name of a character with its group, and its title. */
export const addName = (panel: Dialog, id: string): void => {
  const group = get.character(id, 1)
  panel.add(get.translation(id) + (group ? `&nbsp;&nbsp;${get.translation(group)}` : ''))
  const title = lib.characterTitle[id]
  if (title) panel.addText(get.colorspan(title))
}

export const addSpace = (panel: Dialog): void => void panel.add(ui.create.div('.placeholder.slim'))

/** Whether this character may be a favourite: not those that only a mode brings. */
export const mayBeFavourite = (id: string): boolean =>
  !!lib.config.show_favourite && !!lib.character[id] && !lib.characterPack['mode_' + get.mode()]?.[id]

/** The words that make a character a favourite, or no longer one. */
export const addFavourite = (panel: Dialog, id: string): void => {
  const label = lib.config.favouriteCharacter.includes(id) ? '移除收藏' : '添加收藏'
  const line = ui.create.div('.caption', panel.content)
  Object.assign(ui.create.div('.text.center.linked', label, line), { link: id }).listen(ui.click.favouriteCharacter)
}

/** A row with a knob; `press` hears whether it is on now. */
export const addSwitch = (page: Element, label: string, on: boolean, press: (on: boolean) => void): { isOn(): boolean; flip(): void } => {
  const row = ui.create.div('.config.toggle', page)
  const isOn = (): boolean => row.classList.contains('on')
  const flip = (): void => press(row.classList.toggle('on'))
  ui.create.div('.label', label, row)
  ui.create.div('.knob', row)
  row.classList.toggle('on', on)
  row.listen(flip)
  return { isOn, flip }
}
