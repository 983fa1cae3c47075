/** The menu page of modes: their options, and a button that starts the game or sets up an online room. */
import { type Menu, type MenuEntry, type MenuPage, getActiveEntry, addEntry, openEntry, openFirstEntry } from './frame.ts'
import { isHosting } from '../../base/hosting.ts'
import { startMode } from '../storage/reload.ts'
import { addHidingRow } from './hiding.ts'
import { completeRoomOptions, hideFixedOptions, setUpRoom } from './room.ts'
import { addFold, createConfig, listOptions } from './rows.ts'

/** Returns the modes in the player's order, followed by new ones. */
const listModes = (): string[] => [...new Set([...(lib.config.modeorder ?? []), ...Object.keys(lib.mode)])]

const createMoveButtons = (entry: MenuEntry): HTMLElement => {
  const row = ui.create.div('.config.action')
  const addMoveButton = (label: string, move: () => Element | null): void => {
    ui.create.div('.label.pointerdiv', label, row, () => {
      const neighbour = move()
      if (!neighbour) return
      const entries = Array.from(entry.parentElement!.children as HTMLCollectionOf<MenuEntry>)
      game.saveConfig(
        'modeorder',
        entries.map(({ mode }) => mode!),
      )
    })
  }
  addMoveButton('上移↑', () => {
    const { previousElementSibling: above } = entry
    above?.before(entry)
    return above
  })
  addMoveButton('下移↓', () => {
    const { nextElementSibling: below } = entry
    below?.after(entry)
    return below
  })
  return row
}

/** Makes the start button glow if the changed option needs a restart. Open rooms apply changes at once. */
const markRestart = ({ restart }: OptionRecord, button: HTMLElement): void => {
  const needsRestart = typeof restart === 'function' ? restart() : restart
  if (needsRestart && !isHosting()) button.classList.add('glow')
}

const createModeRows = (mode: string, options: Options, { connect, menuUpdates }: Menu, button: HTMLElement): OptionRow[] => {
  const settings = (lib.config.mode_config[mode] ??= {})
  const rows: Record<string, OptionRow> = {}
  const updateRows = (): void => {
    options.update?.(settings, rows)
    if (connect) hideFixedOptions(rows)
  }
  for (const [key, record] of listOptions(options)) {
    const option: OptionRecord = { ...get.copy(record), _name: key, mode }
    if (key in settings) option.init = settings[key]
    else game.saveConfig(key, option.init, mode)
    option.onclick ??= function (value) {
      game.saveConfig(key, value, mode)
      option.onsave?.call(this, value)
      markRestart(option, button)
    }
    option.update = updateRows
    rows[key] = createConfig(option)
  }
  updateRows()
  if (connect) menuUpdates.push(updateRows)
  return Object.values(rows)
}

const fillModePane = (entry: MenuEntry, menu: Menu, button: HTMLElement): void => {
  const { connect } = menu
  const { link: pane } = entry
  const mode = entry.mode!
  pane.classList.add('rows')
  const rows = createModeRows(mode, (connect ? lib.mode[mode].connect : lib.mode[mode].config) ?? {}, menu, button)
  const [shown, others] = [true, false].map((frequent) => rows.filter(({ option }) => !!option.frequent === frequent))
  pane.append(...shown)
  const rest = !lib.config.fold_mode || (connect && !others.length) ? pane : addFold('更多', pane)
  rest.append(...others)
  if (connect) return
  rest.append(createMoveButtons(entry))
  addHidingRow('此模式', 'hiddenModePack', mode, rest)
}

/** Opens the folded options when scrolling down, and closes them when scrolling up at the top. */
const foldByWheel = ({ right }: MenuPage): void => {
  right.addEventListener(
    'wheel',
    ({ deltaY }) => {
      const { classList } = right.querySelector('.more') ?? {}
      if (deltaY > 0) classList?.add('on')
      else if (right.scrollTop === 0) classList?.remove('on')
    },
    { passive: true },
  )
}

export const buildModesPage = (page: MenuPage, menu: Menu): void => {
  const { connect } = menu
  const { config } = lib
  const current = connect ? config.connect_mode : config.mode
  const button = ui.create.div('.menubutton.round.highlight', '启', page, () => {
    const mode = menu.mode!()
    if (!mode) return
    if (connect) setUpRoom(mode, menu)
    else startMode(mode)
  })
  menu.mode = () => getActiveEntry(page)?.mode
  const updateBannedMarks = (): void => {
    menu.updateActive?.()
    menu.updateActiveCard?.()
  }
  for (const mode of listModes()) {
    if (!config.all.mode.includes(mode) || (connect && !lib.mode[mode].connect)) continue
    if (connect) completeRoomOptions(mode)
    const entry = addEntry(page, lib.mode[mode].name!, mode, updateBannedMarks)
    entry.fill = () => fillModePane(entry, menu, button)
    if (mode === current) openEntry(page, entry)
  }
  openFirstEntry(page)
  if (config.fold_mode) foldByWheel(page)
  if (!connect) return
  menu.menuUpdates.push(() => {
    if (!_status.waitingForPlayer) return
    button.textContent = '设'
    for (const entry of page.left.children as HTMLCollectionOf<MenuEntry>) {
      const isRoom = entry.mode === lib.configOL.mode
      entry.classList.toggle('unselectable', !isRoom)
      if (isRoom) openEntry(page, entry)
    }
  })
}
