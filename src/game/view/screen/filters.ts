/** The filter bar of a picker: initials, lists, groups and packs. On phones most of them open in a panel of their own. */

/** The id of a character, or a card without a suit as in a pile. */
export type Entry = string | [suit: string, type: string, name: string]

export interface PickerOptions {
  cards?: boolean
  /** No list is chosen at first. */
  expandall?: boolean
  heightset?: boolean
  precharacter?: boolean
  /** All characters are of this pack. */
  pack?: string
  caption?: string
  excluded?(entry: string): boolean
  noclick?: boolean
  /** Sorts the cards into sections; `list` is offered in the filter bar. A caption may carry a "_link:". */
  seperate?(entries: Entry[]): Record<string, any>
}

type Choice = HTMLDivElement & { link: string }
/** What a control chooses. Each kind has one choice at most. */
type Kind = keyof typeof FIELDS

const FIELDS = {
  initial: ['currentcapt', 'currentcaptnode'],
  list: ['currentcapt2', 'currentcaptnode2'],
  group: ['currentgroup', 'currentgroupnode'],
} as const
/** Stands for initials that are no letters. */
export const OTHER = '自定义'
const PACKS = '武将包'
const RECENT = '最近'

const isChosen = ({ classList }: Element): boolean => classList.contains('thundertext')

/** Chooses what a control stands for, or no longer. */
export const toggle = (picker: Picker, kind: Kind, control: Choice): void => {
  const [value, node] = FIELDS[kind]
  const chosen = picker[node] !== control
  picker[node]?.classList.remove('thundertext')
  control.classList.toggle('thundertext', chosen)
  picker[node] = chosen ? control : undefined
  picker[value] = chosen ? control.link : undefined
}

/** Hides what does not pass; a control outside the bar leaves the lists out. */
export const show = (picker: Picker, asksLists = true): void => {
  const { currentcapt, currentcapt2, currentgroup } = picker
  let none = true
  for (const button of picker.buttons) {
    const { link, capt, group } = button
    const passes =
      (!currentcapt || picker.getCurrentCapt(link, capt) === capt) &&
      (!asksLists || !currentcapt2 || picker.getCurrentCapt(link, capt, true) === capt) &&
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

/** On phones: large buttons over the whole window, each for a control of the bar. */
const openLarge = (rows: Choice[][], press: (control: Choice) => void): void => {
  const panel = lib.setScroll(ui.create.div('.popup-container.filter-character.modenopause', ui.window))
  const close = (): void => {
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
        close()
        press(control)
      })
      button.classList.toggle('active', isChosen(control))
    }
  }
  panel.listen(close)
  _status.filterCharacter = true
  ui.window.classList.add('shortcutpaused')
  panel.classList.add('shown')
}

const initialsOf = (picker: Picker, cards?: boolean): string[] =>
  [...new Set(picker.buttons.map(({ capt }) => capt))].sort().filter((capt) => cards || capt !== OTHER)

const groups = (picker: Picker): string[] => {
  const hasGods = picker.buttons.some(({ group }) => group === 'shen')
  return ['wei', 'shu', 'wu', 'qun', ...(hasGods ? ['shen'] : [])]
}

/** The enabled packs as they are listed, then those of modes and extensions. */
const packs = (): string[] => {
  const { all, characters } = lib.config
  const others = Object.keys(lib.characterPack).filter((pack) => !all.characters.includes(pack))
  return all.characters.filter((pack) => characters.includes(pack)).concat(others)
}

export const addFilters = (picker: Picker, bar: HTMLDivElement, { cards, expandall, pack }: PickerOptions): void => {
  let recentWasLeft = false

  /** The list of recent characters, which is chosen at first, gives way to the first choice beside it. */
  const leaveRecent = (control: Choice): void => {
    const { currentcaptnode2: chosen } = picker
    if (recentWasLeft || picker.currentcapt2 !== RECENT || chosen === control) return
    recentWasLeft = true
    toggle(picker, 'list', chosen as Choice)
  }
  const press = (kind: Kind, control: Choice): void => {
    leaveRecent(control)
    toggle(picker, kind, control)
    show(picker)
    showPack(kind)
    explain()
  }
  const add = (kind: Kind, row: Element, link: string, text: string): Choice => {
    const control = ui.create.div('.filter', row, () => {
      if (!_status.dragged) press(kind, control)
    }) as Choice
    control.textContent = text
    control.link = link
    return control
  }
  const addRow = (): HTMLDivElement => ui.create.div('.filterrow', bar)

  const initialRow = addRow()
  const initials = initialsOf(picker, cards).map((capt) => add('initial', initialRow, capt, ` ${capt.toUpperCase()} `))
  const middle = addRow()
  const packRow = addRow()
  const packButton = ui.create.div('.filter.packs') as Choice
  const usesPanel = !cards && get.is.phoneLayout() && lib.config.filternode_button !== false
  const title = pack ? get.translation(pack + '_character_config') : usesPanel ? '筛选' : PACKS
  const entries: Choice[] = []

  const showPack = (kind?: Kind): void => {
    if (kind === 'list') packRow.classList.add('nodisplay')
    const chosen = entries.find(isChosen)
    packButton.textContent = (!usesPanel && chosen?.textContent) || title
    packButton.classList.toggle('thundertext', !!chosen || (usesPanel && initials.some(isChosen)))
  }

  /** Says why nothing shows, and how to find something. */
  const hint = ui.create.div('.hint')
  const explain = (): void => {
    if (cards) return void (hint.textContent = '没有符合条件的卡牌：点其它字母或分类来查找，再点一次取消')
    const { currentcapt, currentgroup, currentcaptnode2: list } = picker
    const ways = usesPanel ? '点势力或筛选来查找' : '点字母、势力或武将包来查找'
    const isEmptyList = list && !currentcapt && !currentgroup
    hint.textContent = isEmptyList ? `“${list.textContent}”里还没有武将：${ways}` : `没有符合条件的武将：${ways}，再点一次取消`
  }

  if (cards) for (const name of Object.keys(picker.seperatelist ?? {})) add('list', middle, name, name)
  else {
    const lists = Object.keys(lib.characterDialogGroup).map((name) => add('list', middle, name, name))
    ui.create.div('.spacer', middle)
    for (const group of groups(picker)) add('group', middle, group, get.translation(group))
    if (!pack) {
      ui.create.div('.spacer', middle)
      for (const id of packs()) entries.push(add('list', packRow, id, get.translation(id + '_character_config')))
    }
    middle.append(packButton)
    packButton.classList.toggle('nodisplay', !!pack)
    packButton.listen(() => {
      if (_status.dragged) return
      if (usesPanel) openLarge([initials, entries], (control) => press(initials.includes(control) ? 'initial' : 'list', control))
      else packRow.classList.toggle('nodisplay')
    })
    initialRow.classList.toggle('nodisplay', usesPanel)
    const { character_dialog_tool: opening = RECENT } = lib.config
    const first = lists.find(({ link }) => link === opening)
    if (first && !expandall) {
      toggle(picker, 'list', first)
      // Before the first game nobody stands in it.
      if (!picker.buttons.some(({ link, capt }) => picker.getCurrentCapt(link, capt, true) === capt)) toggle(picker, 'list', first)
    }
  }
  packRow.classList.add('nodisplay')
  bar.append(hint)
  showPack()
  show(picker)
  explain()
}
