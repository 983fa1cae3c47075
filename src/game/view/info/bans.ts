/** Switches in info panels: in which modes a character or card may appear, and whether the AI may choose the character. */
import { addSwitch } from './lines.ts'

type BanNode = Button & { updateBanned?(): void }

const MODES_WITHOUT_BANS = ['connect', 'brawl']

const listBanModes = (online: boolean): string[] => {
  const { modeorder = [], all } = lib.config
  const ordered = new Set<string>([...modeorder, ...Object.keys(lib.mode)])
  return [...ordered].filter((mode) => all.mode.includes(mode) && (online ? lib.mode[mode]?.connect : !MODES_WITHOUT_BANS.includes(mode)))
}

type BanList = 'banned' | 'bannedcards'

/** Stores or removes a ban. In the current mode, the change applies immediately. */
export const storeBan = (mode: string, kind: BanList, id: string, banned: boolean): void => {
  void game.changeList(`${mode}_${kind}`, id, banned)
  if (mode === lib.config.mode && !_status.connectMode) lib.config[kind] = lib.config[`${mode}_${kind}`]!
}

export const addBanSwitches = (panel: Dialog, node: BanNode, id: string, kind: BanList, where: 'online' | 'offline'): void => {
  const online = where === 'online'
  // A press on a switch must not close the panel.
  panel.contentContainer.listen((press: Event) => {
    ui.click.touchpop()
    press.stopPropagation()
  })
  const page = ui.create.div('.menu-buttons.configpopped', panel.content)
  const switches = listBanModes(online).map((mode) => {
    const modeKey = online ? 'connect_' + mode : mode
    return addSwitch(page, `${get.translation(mode)}模式`, !lib.config[`${modeKey}_${kind}`]?.includes(id), (on) => {
      storeBan(modeKey, kind, id, !on)
      node.updateBanned?.()
      updateLabel()
    })
  })
  if (!online && kind === 'banned')
    addSwitch(page, 'AI可选', !lib.config.forbidai_user?.includes(id), (on) => void game.changeList('forbidai_user', id, !on))
  const all = ui.create.div('.menubutton.large', ui.create.div('.caption', panel.content))
  const updateLabel = (): void => {
    all.textContent = switches.some(({ isOn }) => isOn()) ? '全部禁用' : '全部启用'
  }
  updateLabel()
  all.listen(() => {
    const bans = all.textContent === '全部禁用'
    for (const { isOn, flip } of switches) if (isOn() === bans) flip()
  })
}
