/** Lists of choices. They open beside the row of their option, in a layer over the window. */
import { offsetBetween } from '../../view/input/pointer.ts'

/** Distance of a list from its row, and from the edges of the window. */
const GAP_PX = 5
const MARGIN_PX = 10
const BOTTOM_MARGIN_PX = 20
/** Longer lists scroll, and are centred in the window if possible. */
const MAX_SHORT_LIST = 10
const MAX_HEIGHT_PX = 400
/** Lists of pictures are centred this far below the top of the row. */
const ROW_CENTRE_PX = 30

/** Called when the open list closes. */
let closed: (() => void) | undefined

const createLayer = (): Ui['popupContainer'] => {
  const layer: Ui['popupContainer'] = ui.create.div('.popup-container.choices-layer.hidden', ui.window)
  return layer.listen(() => {
    _status.clicked = true
    if (layer.noclose) {
      layer.noclose = false
      return
    }
    layer.hide()
    closed?.()
  })
}

/** Opens a list to the right of a node. A press on an entry or beside the list closes it. */
export const openList = (list: HTMLDivElement, beside: Element, onclose?: () => void): void => {
  const layer = (ui.popupContainer ??= createLayer())
  layer.replaceChildren(list)
  for (const entry of list.children as HTMLCollectionOf<OptionEntry>) entry.update?.()
  closed = onclose
  layer.show()

  const [window, node, box] = [ui.window, beside, list].map(get.area)
  const { offsetWidth, offsetHeight } = ui.window
  const [x, y] = offsetBetween({ clientX: window.left, clientY: window.top }, { clientX: node.right, clientY: node.top })
  const [width, height] = [box.width, box.height].map((length) => length / game.documentZoom)
  let top = y
  if (list.classList.contains('visual')) top = y - height / 2 + ROW_CENTRE_PX
  else if (list.childElementCount > MAX_SHORT_LIST) top = Math.min((offsetHeight - MAX_HEIGHT_PX) / 2, y)
  top = Math.max(MARGIN_PX, Math.min(top, offsetHeight - BOTTOM_MARGIN_PX - height))
  // Phone layouts scale lists, and with them their position.
  const scale = get.is.phoneLayout() ? 1.3 : 1
  list.css({ left: `${Math.min(x + GAP_PX, offsetWidth - MARGIN_PX - width) / scale}px`, top: `${top / scale}px` })
}

export const labelOf = ({ item }: OptionRecord, key: unknown): string => (item as Choices)[key as string] ?? ''

/** Marks the entry of the current value. */
export const markCurrent = (row: OptionRow, list: HTMLDivElement): void => {
  const current = row.lastElementChild!.innerHTML
  for (const entry of list.children as HTMLCollectionOf<OptionEntry>)
    entry.classList.toggle('active', entry.link !== undefined && labelOf(row.option, entry.link) === current)
}

const choose = (row: OptionRow, entry: OptionEntry): void => {
  const { option, lastElementChild: value } = row
  const before = value!.innerHTML
  value!.innerHTML = labelOf(option, entry.link)
  if (option.onclick?.call(row, entry.link, entry) === false) value!.innerHTML = before
  option.update?.()
}

const addTexts = (row: OptionRow, list: HTMLDivElement): void => {
  const { option } = row
  const items = option.item as Choices
  for (const key of option.order ?? Object.keys(items)) {
    const label = items[key]
    const entry = Object.assign(ui.create.div('', label, list), { link: key }) as OptionEntry
    option.textMenu?.(entry, key, label, option)
    entry.listen(() => choose(row, entry))
  }
}

const addPictures = (row: OptionRow, list: HTMLDivElement): void => {
  const { option } = row
  const items = option.item as Choices
  const bar = option.visualBar && (ui.create.div('.bar', list) as OptionBar)
  const add = (key: string, before: Node | null = bar ?? null): OptionEntry => {
    const entry = Object.assign(ui.create.div(), { link: key }) as OptionEntry
    list.insertBefore(entry, before)
    ui.create.div('.name', get.verticalStr(items[key]), entry)
    const draw = (): unknown => option.visualMenu!(entry, key, items[key], option)
    if (draw() !== false) entry.listen(() => choose(row, entry))
    entry.update = draw
    return entry
  }
  const fillBar = (): void => option.visualBar!(bar!, items, add, row)
  if (bar) {
    list.classList.add('withbar')
    bar.listen(() => {
      ui.popupContainer.noclose = true
    })
    fillBar()
  }
  for (const key of Object.keys(items)) add(key)
  if (bar) Object.assign(bar, { update: fillBar })
}

export const buildList = (row: OptionRow): HTMLDivElement => {
  const list = ui.create.div('.menu.choices')
  list.classList.toggle('visual', !!row.option.visualMenu)
  if (row.option.visualMenu) addPictures(row, list)
  else addTexts(row, list)
  return lib.setScroll(list)
}
