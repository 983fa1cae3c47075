/** The entry screen: a text field for an address, and buttons for the lobby, recent addresses and, in the desktop app, hosting. */

const DEFAULT_CAPTION = '输入联机地址'

let form: HTMLElement | undefined
let caption: HTMLElement | undefined
let connectTimer: ReturnType<typeof setTimeout> | undefined

const getCaption = (): HTMLElement => (caption ??= ui.create.div('.caption', DEFAULT_CAPTION))

/** Connects after a delay in milliseconds. Replaces an attempt that has not started yet. */
export const connect = (address: string, delay: number, onFailure: () => void, status = '正在连接...'): void => {
  clearTimeout(connectTimer)
  connectTimer = setTimeout(() => {
    // The player may have closed the form during the delay, for example to host a room.
    if (form && !form.isConnected) return
    getCaption().textContent = status
    game.connect(address, (success) => {
      if (success) getCaption().textContent = DEFAULT_CAPTION
      else onFailure()
    })
  }, delay)
}

const addButton = (label: string, press?: () => void): HTMLDivElement => {
  const button = ui.create.system(label, press, true)
  button.classList.add('entrance')
  return button
}

const buildRecentPanel = (open: (address: string) => void): Dialog | undefined => {
  const { recentIP } = lib.config
  if (!recentIP.length) return undefined
  const panel = ui.create.dialog('hidden')
  const list = ui.create.div('.modes', panel.content)
  for (const address of recentIP.map(get.trimip)) ui.create.div('.underlinenode', list, () => open(address)).textContent = address
  ui.create.div('.underlinenode', '清除', list, () => {
    game.saveConfig('recentIP', [])
    game.closePopped()
  })
  return panel
}

const buildForm = (): HTMLElement => {
  const node = ui.create.div('.addressform.entrance', ui.window)
  node.append(getCaption())
  const input: HTMLInputElement = ui.create.node('input', node)
  const openAddress = (address = input.value.trim()): void => {
    input.value = address
    game.saveConfig('last_ip', address)
    connect(address, 0, () => {
      getCaption().textContent = DEFAULT_CAPTION
      game.showAlert('连接失败')
    })
  }
  Object.assign(input, { value: lib.config.last_ip || lib.hallURL, spellcheck: false, ariaLabel: DEFAULT_CAPTION })
  input.onkeydown = (event) => {
    event.stopPropagation()
    if (event.key === 'Enter' && !event.isComposing) openAddress()
  }
  ui.create.div('.menubutton.large.highlight', '连接', node, () => openAddress())

  if (window.shell?.listen) addButton('启动服务器', () => ui.click.connectMenu!())
  const hall = addButton('联机大厅', () => openAddress(get.config('hall_ip', 'connect') || lib.hallURL))
  hall.id = 'hallbutton'
  hall.classList.toggle('nodisplay', get.config('hall_button', 'connect') === false)
  lib.setPopped(addButton('最近连接'), () => buildRecentPanel(openAddress), 220)
  return node
}

/** Shows the form. If the desktop app was closed while it hosted a room, opens that room again instead. */
export const showForm = (): void => {
  const { directstartmode, tmp_owner_number } = lib.config
  if (form || game.online || lib.host) return
  lib.init.onfree()
  if (directstartmode && window.shell?.listen) {
    lib.configOL.number = tmp_owner_number
    game.hostRoom(directstartmode)
  } else form = buildForm()
}
