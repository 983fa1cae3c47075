/** The packs on the menu pages of characters and cards. Players can switch off packs, and ban single characters or cards. */
import { type Menu, type MenuEntry, type MenuPage, getActiveEntry, addEntry } from './frame.ts'
import { addHidingRow } from './hiding.ts'
import { createConfig } from './rows.ts'

type PackType = 'character' | 'card'

interface PackEntry extends MenuEntry {
  /** The row for switching the pack on and off. */
  enable?: OptionRow
}
export type BanButton = Button & { updateBanned?(): void }

export interface PackList {
  /** Adds a pack. `fill` builds its pane, and may return a function that adds rows at the end. */
  add(pack: string, fill: (pane: HTMLDivElement) => (() => void) | void, label?: string): MenuEntry
  /** Marks a button while its character or card is banned in the selected mode. */
  markIfBanned(button: BanButton, id: string): void
  /** Shows the panel for banning a character or card. */
  openBanPanel(button: BanButton, press: Event): void
  /** Updates which characters or cards are marked as banned. */
  refresh(): void
  /** Adds buttons that switch on all packs, or the default ones. */
  addPresets(): void
}

const PACK_TYPES = { character: ['武将包', 'hiddenCharacterPack', '_banned'], card: ['卡牌包', 'hiddenCardPack', '_bannedcards'] } as const

/** Whether players can switch off a pack. The packs of modes are always on. */
const canSwitchOff = (pack: string): boolean => !pack.startsWith('mode_')

export const createPackList = (page: MenuPage, menu: Menu, type: PackType): PackList => {
  const { config } = lib
  const { connect } = menu
  const [what, hidden, bans] = PACK_TYPES[type]
  const plural = `${type}s` as const
  /** The usual setting lists the packs that are on. The setting for online rooms lists the packs that are off. */
  const setting = connect ? (`connect_${plural}` as const) : plural
  const isPackOn = (pack: string): boolean => config[setting].includes(pack) !== connect

  const updatePackSwitches = (): void => {
    for (const entry of page.left.children as HTMLCollectionOf<PackEntry>) {
      if (!entry.mode || !canSwitchOff(entry.mode)) continue
      entry.classList.toggle('off', !isPackOn(entry.mode))
      entry.enable?.classList.toggle('on', isPackOn(entry.mode))
    }
  }
  const switchPack = (pack: string, on: boolean): void => {
    void game.changeList(setting, pack, on !== connect)
    updatePackSwitches()
  }
  const refreshBannedMarks = (): void => {
    for (const button of getActiveEntry(page)?.link.children ?? []) (button as unknown as BanButton).updateBanned?.()
  }
  const getBannedIds = (): string[] => config[`${connect ? `connect_${menu.mode!()}` : get.mode()}${bans}`] ?? []

  return {
    refresh: refreshBannedMarks,
    add(pack, fill, label = get.translation(`${pack}_${type}_config`)) {
      const entry: PackEntry = addEntry(page, label, pack, refreshBannedMarks)
      const pane = entry.link
      pane.classList.add('items')
      entry.classList.toggle('off', canSwitchOff(pack) && !isPackOn(pack))
      entry.fill = () => {
        if (canSwitchOff(pack))
          entry.enable = createConfig({ name: '开启', init: isPackOn(pack), onclick: (on: boolean) => switchPack(pack, on) }, pane)
        const addLast = fill(pane)
        if (canSwitchOff(pack) && !connect) addHidingRow(what, hidden, pack, pane)
        addLast?.()
      }
      return entry
    },
    markIfBanned(button, id) {
      button.updateBanned = () => button.classList.toggle('banned', getBannedIds().includes(id))
      button.updateBanned()
    },
    openBanPanel(button, press) {
      ui.click.touchpop()
      button._banning = connect ? 'online' : 'offline'
      if (type === 'character' && !connect && config.show_charactercard) ui.click.charactercard(button.link, button as never)
      else ui.click.intro.call(button, press)
      delete button._banning
      _status.tempunpop = true
    },
    addPresets() {
      const addPresetButton = (label: string, packs: () => string[]): void => {
        ui.create.div('.preset.pointerdiv', label, page.left, () => {
          game.saveConfig(plural, packs().slice())
          updatePackSwitches()
        })
      }
      addPresetButton('全部开启', () => config.all[plural])
      addPresetButton('恢复默认', () => config[`default${plural}`])
    },
  }
}
