/** The rows of options: switches, lists, actions and text fields. */
import { buildChoiceList, getChoiceLabel, markCurrentChoice, openChoiceList } from './choices.ts'

/** Descriptions of options that exist in several modes. */
const SHARED_DESCRIPTIONS: Record<string, string> = {
  屏蔽弱将: '强度过低的武将（孙策除外）不会出现在选将框，也不会被AI选择',
  屏蔽强将: '强度过高的武将不会出现在选将框，也不会被AI选择',
}
const DEFAULT_NICKNAME = 'Tavrik玩家'

const addDescription = (row: OptionRow): void => {
  const { name, intro } = row.option
  lib.setIntro(row, (panel: Dialog) => {
    // The long press that opens the description must not change the option.
    if (lib.config.touchscreen) _status.dragged = true
    panel.classList.add('optionintro')
    panel.addText(SHARED_DESCRIPTIONS[name] ?? (typeof intro === 'function' ? intro() : (intro ?? '设置' + name)))
  })
}

const isDisabled = (row: OptionRow): boolean => row.classList.contains('disabled')

/** Changes a switch, or runs an action. */
export const pressSwitch = (row: OptionRow): void => {
  if (isDisabled(row)) return
  const on = row.classList.toggle('on')
  if (row.option.onclick?.call(row, on) === false) row.classList.toggle('on', !on)
  row.option.update?.()
}

const openOptionList = (row: OptionRow): void => {
  if (isDisabled(row)) return
  row.classList.add('on')
  row.list ??= buildChoiceList(row)
  markCurrentChoice(row, row.list)
  openChoiceList(row.list, row.lastElementChild!, () => row.classList.remove('on'))
}

interface OnlineField {
  /** Returns the text that is used when the player clears the field. */
  getDefault(): string
  save(text: string): void
}
/** Text fields for online games, by label, with the functions that store their text. */
const ONLINE_FIELDS: Record<string, OnlineField> = {
  联机昵称: {
    getDefault: () => DEFAULT_NICKNAME,
    save(nickname) {
      game.saveConfig('connect_nickname', nickname)
      game.saveConfig('connect_nickname', nickname, 'connect')
    },
  },
  联机大厅: { getDefault: () => lib.hallURL, save: (address) => game.saveConfig('hall_ip', address, 'connect') },
}

const addTextField = (row: OptionRow): void => {
  const { name, init, fixed, onblur } = row.option
  const onlineField = Object.hasOwn(ONLINE_FIELDS, name) ? ONLINE_FIELDS[name] : undefined
  const field = ui.create.div('.field', row)
  field.textContent = init || (onlineField?.getDefault() ?? '')
  if (!fixed) field.contentEditable = 'plaintext-only'
  field.addEventListener('keydown', (event) => {
    if (event.key !== 'Enter' || event.isComposing) return
    event.preventDefault()
    event.stopPropagation()
    field.blur()
  })
  field.addEventListener('blur', (event) => {
    if (!onlineField) return onblur?.call(field, event)
    field.textContent = field.textContent.replaceAll('\n', '') || onlineField.getDefault()
    onlineField.save(field.textContent)
  })
}

/** Returns options with their keys. Skips `update`, the function that updates their rows. */
export const listOptions = (options: Options): [key: string, option: OptionRecord][] =>
  Object.entries(options as Record<string, OptionRecord>).filter(([key]) => key !== 'update')

/** Builds the row of an option. Changes `option`, so callers must pass a copy. */
export const createConfig = (option: OptionRecord, parent?: Element): OptionRow => {
  const row = Object.assign(ui.create.div('.config', parent), { option }) as OptionRow
  const { name, item, clear, nopointer, input, init } = option
  const label = ui.create.div('.label', name, row)
  if (!clear && name !== '开启') addDescription(row)
  if (item) {
    if (typeof item === 'function') option.item = item()
    if (Array.isArray(init)) return row
    ui.create.div('.value', getChoiceLabel(option, init), row)
    row.classList.add('switcher')
    row.listen(() => openOptionList(row))
  } else if ('range' in option) return row
  else if (clear) {
    row.classList.add('action')
    label.classList.toggle('pointerdiv', !nopointer)
    row.listen(() => pressSwitch(row))
  } else if (input) addTextField(row)
  else {
    ui.create.div('.knob', row)
    row.classList.add('toggle')
    row.classList.toggle('on', !!init)
    row.listen(() => pressSwitch(row))
  }
  return row
}

/** Adds a row that opens and closes the box below it. `fill` runs when the box first opens. */
export const addFold = (label: string, position: Element, fill?: (box: HTMLDivElement) => void): HTMLDivElement => {
  const row = ui.create.div('.config.more', position, () => {
    row.classList.toggle('on')
    fill?.(box)
    fill = undefined
    box.scrollIntoView({ block: 'nearest', behavior: 'smooth' })
  })
  ui.create.div('.label', label, row)
  const box = ui.create.div('.fold', position)
  return box
}

/** Adds a file picker with a button to confirm the file. */
export const addFilePicker = (position: Element, accept: string, take: (file: File) => void): void => {
  const name = ui.create.div('.filename', '未选择文件')
  const { inputNode } = ui.create.filediv('.menubutton.choosefile', '选择文件', position, ({ name: chosen }: File) => {
    name.textContent = chosen
  })
  inputNode.accept = accept
  position.append(name)
  ui.create.node('button', '确定', position, () => {
    const file = inputNode.files?.[0]
    if (file) take(file)
  })
}
