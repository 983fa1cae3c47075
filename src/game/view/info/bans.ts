/** In which modes a character or a card may appear, and whether the computer may choose the character. */
import { addSwitch } from './lines.ts'

type BanNode = Button & { updateBanned?(): void }

const NEVER_BANNED = ['connect', 'brawl']

const modesOf = (online: boolean): string[] => {
  const { modeorder = [], all } = lib.config
  const ordered = new Set<string>([...modeorder, ...Object.keys(lib.mode)])
  return [...ordered].filter((mode) => all.mode.includes(mode) && (online ? lib.mode[mode]?.connect : !NEVER_BANNED.includes(mode)))
}

/** Puts an id into a stored list, or takes it out. */
const store = (setting: string, id: string, listed: boolean): void => {
  const ids: string[] = (lib.config[setting] ??= [])
  if (listed) ids.add(id)
  else ids.remove(id)
  game.saveConfig(setting, ids)
}

export const addBans = (panel: Dialog, node: BanNode, id: string, kind: 'banned' | 'bannedcards', where: 'online' | 'offline'): void => {
  const online = where === 'online'
  // The panel stays open for the next press.
  panel.contentContainer.listen((press: Event) => {
    ui.click.touchpop()
    press.stopPropagation()
  })
  const page = ui.create.div('.menu-buttons.configpopped', panel.content)
  const switches = modesOf(online).map((mode) => {
    const setting = `${online ? 'connect_' : ''}${mode}_${kind}`
    return addSwitch(page, `${get.translation(mode)}模式`, !lib.config[setting]?.includes(id), (on) => {
      store(setting, id, !on)
      node.updateBanned?.()
      label()
    })
  })
  if (!online && kind === 'banned')
    addSwitch(page, 'AI可选', !lib.config.forbidai_user?.includes(id), (on) => store('forbidai_user', id, !on))
  const all = ui.create.div('.menubutton.large', ui.create.div('.caption', panel.content))
  const label = (): void => {
    all.textContent = switches.some(({ isOn }) => isOn()) ? '全部禁用' : '全部启用'
  }
  label()
  all.listen(() => {
    const bans = all.textContent === '全部禁用'
    for (const { isOn, flip } of switches) if (isOn() === bans) flip()
  })
}
