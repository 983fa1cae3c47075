/** The filter bar of a picker: initials, lists, groups and packs. On phones most filters are in a separate panel. */

/** A character id, or a card with an empty suit. */
export type PickerEntry = string | [suit: string, type: string, name: string]

export interface PickerOptions {
  cards?: boolean
  /** The picker opens without a selected list, so it shows all characters. */
  expandall?: boolean
  heightset?: boolean
  precharacter?: boolean
  /** The picker offers only characters of this pack. */
  pack?: string
  caption?: string
  excluded?(entry: string): boolean
  /** The buttons have no information panels. */
  noclick?: boolean
  /**
   * Returns the cards of each section, by caption. A caption can end with "_link:" and a value for the caption node's `link`.
   * The key `list` is not a section: it holds the lists of the filter bar.
   */
  seperate?(entries: PickerEntry[]): Record<string, any>
}

type FilterControl = HTMLDivElement & { link: string }
/** The kinds of filters. At most one control of each kind is selected. */
type FilterKind = keyof typeof FILTER_FIELDS

/** The picker stores the selected value and control of each filter in these fields. */
const FILTER_FIELDS = {
  initial: ['currentcapt', 'currentcaptnode'],
  list: ['currentcapt2', 'currentcaptnode2'],
  group: ['currentgroup', 'currentgroupnode'],
} as const
/** The label of the filter for ids that do not begin with a letter. */
export const OTHER_INITIALS = '自定义'
const PACKS_LABEL = '武将包'
const RECENT_LABEL = '最近'

const isFilterSelected = ({ classList }: Element): boolean => classList.contains('thundertext')

/** Selects or deselects a filter control. */
export const toggleFilter = (picker: Picker, kind: FilterKind, control: FilterControl): void => {
  const [value, node] = FILTER_FIELDS[kind]
  const chosen = picker[node] !== control
  picker[node]?.classList.remove('thundertext')
  control.classList.toggle('thundertext', chosen)
  picker[node] = chosen ? control : undefined
  picker[value] = chosen ? control.link : undefined
}

/** Hides the buttons that do not match the filters. Without `usesLists`, the list filter is ignored. */
export const applyFilters = (picker: Picker, usesLists = true): void => {
  const { currentcapt, currentcapt2, currentgroup } = picker
  let none = true
  for (const button of picker.buttons) {
    const { link, capt, group } = button
    const passes =
      (!currentcapt || picker.getCurrentCapt(link, capt) === capt) &&
      (!usesLists || !currentcapt2 || picker.getCurrentCapt(link, capt, true) === capt) &&
      (!currentgroup || group === currentgroup)
    if (passes) (button as unknown as Placeholder).activate?.()
    button.classList.toggle('nodisplay', !passes)
    none &&= !passes
  }
  for (const caption of picker.seperate ?? []) {
    const block = caption.nextElementSibling!
    const empty = !block.querySelector('.button:not(.nodisplay)')
    for (const node of [caption, block]) node.classList.toggle('nodisplay', empty)
  }
  picker.classList.toggle('nothing', none)
}

/** Shows the filter controls as large buttons over the whole window, for phones. */
const openFilterPanel = (rows: FilterControl[][], press: (control: FilterControl) => void): void => {
  const panel = lib.setScroll(ui.create.div('.popup-container.filter-character.modenopause', ui.window))
  const closeFilterPanel = (): void => {
    if (!_status.filterCharacter) return
    _status.clicked = true
    delete _status.filterCharacter
    ui.window.classList.remove('shortcutpaused')
    panel.classList.remove('shown')
    panel.delete()
  }
  for (const row of rows) {
    const block = ui.create.div(panel)
    for (const control of row) {
      const button = ui.create.div('.menubutton.large.capt', control.textContent!, block, () => {
        closeFilterPanel()
        press(control)
      })
      button.classList.toggle('active', isFilterSelected(control))
    }
  }
  panel.listen(closeFilterPanel)
  _status.filterCharacter = true
  ui.window.classList.add('shortcutpaused')
  panel.classList.add('shown')
}

const listInitials = (picker: Picker, cards?: boolean): string[] =>
  [...new Set(picker.buttons.map(({ capt }) => capt))].sort().filter((capt) => cards || capt !== OTHER_INITIALS)

const listGroups = (picker: Picker): string[] => {
  const hasGods = picker.buttons.some(({ group }) => group === 'shen')
  return ['wei', 'shu', 'wu', 'qun', ...(hasGods ? ['shen'] : [])]
}

/** Returns the enabled packs in their order, followed by the packs of modes and extensions. Hidden packs have no characters to choose. */
const listPacks = (): string[] => {
  const { character, characterPack, config } = lib
  const { all, characters } = config
  const hasCharacters = (pack: string): boolean => Object.keys(characterPack[pack]).some((id) => id in character)
  const others = Object.keys(characterPack).filter((pack) => !all.characters.includes(pack) && hasCharacters(pack))
  return all.characters.filter((pack) => characters.includes(pack)).concat(others)
}

export const addFilters = (picker: Picker, bar: HTMLDivElement, { cards, expandall, pack }: PickerOptions): void => {
  let recentWasDeselected = false

  /** Deselects the list of recent characters when the player presses another filter for the first time. */
  const deselectRecent = (control: FilterControl): void => {
    const { currentcaptnode2: chosen } = picker
    if (recentWasDeselected || picker.currentcapt2 !== RECENT_LABEL || chosen === control) return
    recentWasDeselected = true
    toggleFilter(picker, 'list', chosen as FilterControl)
  }
  const pressFilter = (kind: FilterKind, control: FilterControl): void => {
    deselectRecent(control)
    toggleFilter(picker, kind, control)
    applyFilters(picker)
    updatePackFilter(kind)
    updateHint()
  }
  const addFilter = (kind: FilterKind, row: Element, link: string, text: string): FilterControl => {
    const control = ui.create.div('.filter', row, () => {
      if (!_status.dragged) pressFilter(kind, control)
    }) as FilterControl
    control.textContent = text
    control.link = link
    return control
  }
  const addFilterRow = (): HTMLDivElement => ui.create.div('.filterrow', bar)

  const initialRow = addFilterRow()
  const initials = listInitials(picker, cards).map((capt) => addFilter('initial', initialRow, capt, ` ${capt.toUpperCase()} `))
  const middleRow = addFilterRow()
  const packRow = addFilterRow()
  const packButton = ui.create.div('.filter.packs') as FilterControl
  const usesPanel = !cards && get.is.phoneLayout() && lib.config.filternode_button !== false
  const title = pack ? get.translation(pack + '_character_config') : usesPanel ? '筛选' : PACKS_LABEL
  const packControls: FilterControl[] = []

  const updatePackFilter = (kind?: FilterKind): void => {
    if (kind === 'list') packRow.classList.add('nodisplay')
    const chosen = packControls.find(isFilterSelected)
    packButton.textContent = (!usesPanel && chosen?.textContent) || title
    packButton.classList.toggle('thundertext', !!chosen || (usesPanel && initials.some(isFilterSelected)))
  }

  const hint = ui.create.div('.hint')
  const updateHint = (): void => {
    if (cards) return void (hint.textContent = '没有符合条件的卡牌：点其它字母或分类来查找，再点一次取消')
    const { currentcapt, currentgroup, currentcaptnode2: list } = picker
    const ways = usesPanel ? '点势力或筛选来查找' : '点字母、势力或武将包来查找'
    const isEmptyList = list && !currentcapt && !currentgroup
    hint.textContent = isEmptyList ? `“${list.textContent}”里还没有武将：${ways}` : `没有符合条件的武将：${ways}，再点一次取消`
  }

  if (cards) for (const name of Object.keys(picker.seperatelist ?? {})) addFilter('list', middleRow, name, name)
  else {
    const lists = Object.keys(lib.characterDialogGroup).map((name) => addFilter('list', middleRow, name, name))
    ui.create.div('.spacer', middleRow)
    for (const group of listGroups(picker)) addFilter('group', middleRow, group, get.translation(group))
    if (!pack) {
      ui.create.div('.spacer', middleRow)
      for (const id of listPacks()) packControls.push(addFilter('list', packRow, id, get.translation(id + '_character_config')))
    }
    middleRow.append(packButton)
    packButton.classList.toggle('nodisplay', !!pack)
    packButton.listen(() => {
      if (_status.dragged) return
      if (usesPanel)
        openFilterPanel([initials, packControls], (control) => pressFilter(initials.includes(control) ? 'initial' : 'list', control))
      else packRow.classList.toggle('nodisplay')
    })
    initialRow.classList.toggle('nodisplay', usesPanel)
    const { character_dialog_tool: openingName = RECENT_LABEL } = lib.config
    const openingList = lists.find(({ link }) => link === openingName)
    if (openingList && !expandall) {
      toggleFilter(picker, 'list', openingList)
      // Deselect the list if it is empty, like the list of recent characters before the first game.
      if (!picker.buttons.some(({ link, capt }) => picker.getCurrentCapt(link, capt, true) === capt))
        toggleFilter(picker, 'list', openingList)
    }
  }
  packRow.classList.add('nodisplay')
  bar.append(hint)
  updatePackFilter()
  applyFilters(picker)
  updateHint()
}
