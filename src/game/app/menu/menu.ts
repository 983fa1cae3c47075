/** The main menu, which is built when loading ends, and the menu that sets up online rooms. */
import { define } from '../../base/define.ts'
import { showToast } from '../start/toast.ts'
import { buildCardsPage } from './cards.ts'
import { buildCharactersPage } from './characters.ts'
import { type Menu, type MenuPage, createMenuFrame } from './frame.ts'
import { buildOptionsPage } from './options.ts'
import { buildOthersPage } from './others.ts'
import { buildModesPage } from './start.ts'

type BuildPage = (page: MenuPage, menu: Menu) => void

const MAIN_MENU_PAGES: Record<string, BuildPage> = {
  开始: buildModesPage,
  选项: buildOptionsPage,
  武将: buildCharactersPage,
  卡牌: buildCardsPage,
  扩展: (page) => ui.create.extensionPage(page),
  其它: buildOthersPage,
}
const ROOM_MENU_PAGES: Record<string, BuildPage> = { 模式: buildModesPage, 武将: buildCharactersPage, 卡牌: buildCardsPage }

/** If the menu cannot be built, the player can reset the game after this time. */
const RESET_DELAY_MS = 1000

const isMenuOpen = (container?: HTMLElement): boolean => !!container && !container.classList.contains('hidden')

/** Changes the look of the table while a menu is open. */
const markMenuOpen = (connect: boolean, open: boolean): void => {
  if (connect) return void ui.window.classList.toggle('shortcutpaused', open)
  for (const node of [ui.arena, ui.historybar]) node.classList.toggle('menupaused', open)
  ui.window.classList.toggle('touchinfohidden', open)
  ui.config2.classList.toggle('pressdown2', open)
}

/** The packs and bans of an open room cannot change, so only its options are available. */
const disablePackTabs = (container: Element): void => {
  for (const tab of container.querySelectorAll('.tabs > :not(:first-child, .underline)'))
    tab.classList.toggle('disabled', !!_status.waitingForPlayer)
}

const buildMenu = (connect: boolean): void => {
  const container = ui.create.div('.menu-container.hidden', ui.window)
  const menu: Menu = {
    connect,
    menuUpdates: [],
    close() {
      container.hide()
      markMenuOpen(connect, false)
      if (connect) return
      game.resume2()
      game.onresume2?.()
    },
  }
  /** Closes the menu without entering a room. */
  const closeWithoutRoom = (): void => {
    if (connect) delete _status.enteringroom
    menu.close()
  }
  const toggleMenu = (): void => {
    if (!connect) ui.click.shortcut(false)
    if (isMenuOpen(container)) return closeWithoutRoom()
    markMenuOpen(connect, true)
    container.show()
    for (const update of menu.menuUpdates) update()
    if (_status.joinState === 'seated' && !connect) showToast('联机时更改的设置只保留到离开房间')
  }
  container.listen(({ target }) => {
    _status.clicked = true
    if (target === container) closeWithoutRoom()
  })
  if (connect) {
    ui.connectMenuContainer = container
    ui.click.connectMenu = toggleMenu
  } else {
    ui.menuContainer = container
    ui.click.configMenu = toggleMenu
  }
  const builders = connect ? ROOM_MENU_PAGES : MAIN_MENU_PAGES
  const pages = createMenuFrame(Object.keys(builders), container)
  if (connect) {
    const openTab = ui.click.menuTab!
    menu.menuUpdates.push(() => {
      disablePackTabs(container)
      // A guest may have left the menu on another page before becoming the owner of the room.
      if (_status.waitingForPlayer) openTab('模式')
    })
  }
  // Build the other pages even if one fails: players need them to switch off a broken extension.
  for (const [tab, fill] of Object.entries(builders)) game.attempt(() => fill(pages[tab], menu))
}

const createMenuMethods = {
  /** Builds the main menu, or with `connect` the menu of online rooms. */
  menu(connect = false): void {
    if (connect || game.syncMenu) return buildMenu(connect)
    const watchdog = setTimeout(lib.init.reset, RESET_DELAY_MS)
    buildMenu(false)
    clearTimeout(watchdog)
  },
}

const closeMenuMethods = {
  closeMenu(): void {
    if (isMenuOpen(ui.menuContainer)) ui.click.configMenu!()
  },
  closeConnectMenu(): void {
    if (isMenuOpen(ui.connectMenuContainer)) ui.click.connectMenu!()
  },
}
define(ui.create, createMenuMethods)
define(game, closeMenuMethods)

declare global {
  interface Create extends Of<typeof createMenuMethods> {}
  interface Game extends Of<typeof closeMenuMethods> {
    /** Called when the main menu closes. Defined by modes. */
    onresume2?(): void
  }
  interface Ui {
    connectMenuContainer?: HTMLDivElement
  }
}
