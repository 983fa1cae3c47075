/** Lists of choices. They open beside the row of their option, in a layer over the window. */
import { offsetBetween } from '../../view/input/pointer.ts'

const GAP_TO_ROW_PX = 5
const WINDOW_MARGIN_PX = 10
const WINDOW_BOTTOM_MARGIN_PX = 20
/** Lists with more choices are moved up to the middle of the window. */
const MAX_CHOICES_BESIDE_ROW = 10
const MAX_LIST_HEIGHT_PX = 400
/** Distance from the top of an option's row to the centre of its list of pictures. */
const PICTURE_LIST_CENTRE_PX = 30

/** Called when the open list of choices closes. */
let onListClose: (() => void) | undefined

const createLayer = (): Ui['popupContainer'] => {
  const layer: Ui['popupContainer'] = ui.create.div('.popup-container.choices-layer.hidden', ui.window)
  return layer.listen(() => {
    _status.clicked = true
    if (layer.noclose) {
      layer.noclose = false
      return
    }
    layer.hide()
    onListClose?.()
  })
}

/** Opens a list to the right of a node. A press on an entry or beside the list closes it. */
export const openChoiceList = (list: HTMLDivElement, beside: Element, onclose?: () => void): void => {
  const layer = (ui.popupContainer ??= createLayer())
  layer.replaceChildren(list)
  for (const entry of list.children as HTMLCollectionOf<OptionEntry>) entry.update?.()
  onListClose = onclose
  layer.show()

  const [window, node, box] = [ui.window, beside, list].map(get.area)
  const { offsetWidth, offsetHeight } = ui.window
  const [x, y] = offsetBetween({ clientX: window.left, clientY: window.top }, { clientX: node.right, clientY: node.top })
  const [width, height] = [box.width, box.height].map((length) => length / game.documentZoom)
  let top = y
  if (list.classList.contains('visual')) top = y - height / 2 + PICTURE_LIST_CENTRE_PX
  else if (list.childElementCount > MAX_CHOICES_BESIDE_ROW) top = Math.min((offsetHeight - MAX_LIST_HEIGHT_PX) / 2, y)
  top = Math.max(WINDOW_MARGIN_PX, Math.min(top, offsetHeight - WINDOW_BOTTOM_MARGIN_PX - height))
  // Phone layouts scale lists of choices, including their position.
  const scale = get.is.phoneLayout() ? 1.3 : 1
  list.css({ left: `${Math.min(x + GAP_TO_ROW_PX, offsetWidth - WINDOW_MARGIN_PX - width) / scale}px`, top: `${top / scale}px` })
}

export const getChoiceLabel = ({ item }: OptionRecord, key: unknown): string => (item as Choices)[key as string] ?? ''

/** Marks the current value of an option in its list of choices. */
export const markCurrentChoice = (row: OptionRow, list: HTMLDivElement): void => {
  const current = row.lastElementChild!.innerHTML
  for (const entry of list.children as HTMLCollectionOf<OptionEntry>)
    entry.classList.toggle('active', entry.link !== undefined && getChoiceLabel(row.option, entry.link) === current)
}

const chooseEntry = (row: OptionRow, entry: OptionEntry): void => {
  const { option, lastElementChild: value } = row
  const before = value!.innerHTML
  value!.innerHTML = getChoiceLabel(option, entry.link)
  if (option.onclick?.call(row, entry.link, entry) === false) value!.innerHTML = before
  option.update?.()
}

const addTextEntries = (row: OptionRow, list: HTMLDivElement): void => {
  const { option } = row
  const items = option.item as Choices
  for (const key of option.order ?? Object.keys(items)) {
    const label = items[key]
    const entry = Object.assign(ui.create.div('', label, list), { link: key }) as OptionEntry
    option.textMenu?.(entry, key, label, option)
    entry.listen(() => chooseEntry(row, entry))
  }
}

const addPictureEntries = (row: OptionRow, list: HTMLDivElement): void => {
  const { option } = row
  const items = option.item as Choices
  const bar = option.visualBar && (ui.create.div('.bar', list) as OptionBar)
  const addPictureEntry = (key: string, before: Node | null = bar ?? null): OptionEntry => {
    const entry = Object.assign(ui.create.div(), { link: key }) as OptionEntry
    list.insertBefore(entry, before)
    ui.create.div('.name', get.verticalStr(items[key]), entry)
    const drawEntry = (): unknown => option.visualMenu!(entry, key, items[key], option)
    if (drawEntry() !== false) entry.listen(() => chooseEntry(row, entry))
    entry.update = drawEntry
    return entry
  }
  const updateBar = (): void => option.visualBar!(bar!, items, addPictureEntry, row)
  if (bar) {
    list.classList.add('withbar')
    bar.listen(() => {
      ui.popupContainer.noclose = true
    })
    updateBar()
  }
  for (const key of Object.keys(items)) addPictureEntry(key)
  if (bar) Object.assign(bar, { update: updateBar })
}

export const buildChoiceList = (row: OptionRow): HTMLDivElement => {
  const list = ui.create.div('.menu.choices')
  list.classList.toggle('visual', !!row.option.visualMenu)
  if (row.option.visualMenu) addPictureEntries(row, list)
  else addTextEntries(row, list)
  return lib.setScroll(list)
}
