/** The entry screen: a line for an address, and buttons for the lobby, for recent addresses and for hosting on a desktop. */

const ASKING = '输入联机地址'

let form: HTMLElement | undefined
let caption: HTMLElement | undefined
/** The next try of a page that comes back. */
let retry: ReturnType<typeof setTimeout> | undefined

const captionNode = (): HTMLElement => (caption ??= ui.create.div('.caption', ASKING))

/** Connects after so many milliseconds, in the place of a try that is still to come. */
export const connect = (address: string, delay: number, failed: () => void, doing = '正在连接...'): void => {
  clearTimeout(retry)
  retry = setTimeout(() => {
    // The page may be hosting by now.
    if (form && !form.isConnected) return
    captionNode().textContent = doing
    game.connect(address, (success) => {
      if (success) captionNode().textContent = ASKING
      else failed()
    })
  }, delay)
}

const addButton = (label: string, press?: () => void): HTMLDivElement => {
  const button = ui.create.system(label, press, true)
  button.classList.add('entrance')
  return button
}

const listRecent = (open: (address: string) => void): Dialog | undefined => {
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
  node.append(captionNode())
  const line: HTMLInputElement = ui.create.node('input', node)
  const open = (address = line.value.trim()): void => {
    line.value = address
    game.saveConfig('last_ip', address)
    connect(address, 0, () => {
      captionNode().textContent = ASKING
      game.showAlert('连接失败')
    })
  }
  Object.assign(line, { value: lib.config.last_ip || lib.hallURL, spellcheck: false, ariaLabel: ASKING })
  line.onkeydown = (event) => {
    event.stopPropagation()
    if (event.key === 'Enter' && !event.isComposing) open()
  }
  ui.create.div('.menubutton.large.highlight', '连接', node, () => open())

  if (window.shell?.listen) addButton('启动服务器', () => ui.click.connectMenu!())
  const hall = addButton('联机大厅', () => open(get.config('hall_ip', 'connect') || lib.hallURL))
  hall.id = 'hallbutton'
  hall.classList.toggle('nodisplay', get.config('hall_button', 'connect') === false)
  lib.setPopped(addButton('最近连接'), () => listRecent(open), 220)
  return node
}

/** A desktop that was hosting when it closed does so again. */
export const showForm = (): void => {
  const { directstartmode } = lib.config
  if (form || game.online || lib.host) return
  lib.init.onfree()
  if (directstartmode && window.shell?.listen) game.hostRoom(directstartmode)
  else form = buildForm()
}
