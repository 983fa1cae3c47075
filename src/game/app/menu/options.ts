/** The menu page of settings: an entry for each section, and a row for each option. */
import { getChoiceLabel } from './choices.ts'
import { buildFilesPage } from './files.ts'
import { type Menu, type MenuPage, addEntry, hideFromHosts } from './frame.ts'
import { importMusic, importSettings } from './import.ts'
import { addFilePicker, createConfig, listOptions } from './rows.ts'
import { arrangeSkillRows, addSkillOptions } from './skills.ts'
import { getSetting } from '../storage/config.ts'

declare global {
  interface Ui {
    /** The row for importing settings. Hidden until the player presses 导入游戏设置. */
    import_data_button?: OptionRow
  }
}

type SettingsSection = keyof Lib['configMenu']
type Rows = Record<string, OptionRow>

/** Two sections of options. An option in one section may show or hide rows in the other. */
const LINKED_SECTIONS: SettingsSection[] = ['appearence', 'view']

/** Functions that add a file picker to the row of an option. */
const FILE_PICKERS: Record<string, (row: OptionRow) => void> = {
  import_data_button(row) {
    ui.import_data_button = row
    row.hide()
    // Accept all files, because older exports have no file extension.
    addFilePicker(row, '', importSettings)
  },
  import_music: (row) => addFilePicker(row, 'audio/mpeg,audio/ogg', importMusic),
}

const createStoreHandler = ({ _name: key, onsave }: OptionRecord): OptionRecord['onclick'] =>
  function (value) {
    game.saveConfig(key!, value)
    onsave?.call(this, value)
  }

export const buildOptionsPage = (page: MenuPage, { menuUpdates }: Menu): void => {
  const { config, configMenu } = lib
  const rowsOf: Partial<Record<SettingsSection, Rows>> = {}
  const refreshSection = (section: SettingsSection): void => {
    const rows = rowsOf[section]
    if (rows) (configMenu[section].config as Options).update?.(config, rows)
  }

  const createRow = (section: SettingsSection, key: string, record: OptionRecord): OptionRow => {
    const option: OptionRecord = { ...get.copy(record), _name: key }
    if (!option.type && key in config) option.init = getSetting(config, key)
    option.onclick ??= createStoreHandler(option)
    option.update = () => (LINKED_SECTIONS.includes(section) ? LINKED_SECTIONS : [section]).forEach(refreshSection)
    if (!FILE_PICKERS[key]) return createConfig(option)
    const row = Object.assign(ui.create.div('.config'), { option }) as OptionRow
    FILE_PICKERS[key](row)
    return row
  }

  const fillSection = (section: SettingsSection, pane: HTMLDivElement): void => {
    const rows: Rows = (rowsOf[section] = {})
    pane.classList.add('rows')
    for (const [key, record] of listOptions(configMenu[section].config as Options)) rows[key] = createRow(section, key, record)
    const all = Object.values(rows)
    if (section === 'skill') arrangeSkillRows(pane, all)
    pane.append(...[false, true].flatMap((last) => all.filter(({ option }) => !option.type && !!option.unfrequent === last)))
    refreshSection(section)
  }

  const addSection = (section: SettingsSection): void => {
    const { name, config: options } = configMenu[section]
    for (const [key, { init, type }] of listOptions(options as Options))
      if (!type && init !== undefined && !(key in config)) game.saveConfig(key, init)
    const entry = addEntry(page, name)
    entry.fill = () => fillSection(section, entry.link)
    // This section can export and reset the player's data.
    if (section === 'others') hideFromHosts(page, entry)
  }

  // The panel of the button ♫ also changes the volumes.
  menuUpdates.push(() => {
    for (const key of ['volumn_audio', 'volumn_background'] as const) {
      const row = rowsOf.audio?.[key]
      if (row) row.lastElementChild!.textContent = getChoiceLabel(row.option, config[key])
    }
  })
  addSkillOptions()
  const sections = Object.keys(configMenu) as SettingsSection[]
  for (const section of sections) if (section !== 'others') addSection(section)
  buildFilesPage(page)
  addSection('others')
}
