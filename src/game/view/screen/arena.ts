/** Builds the static parts of the table screen, once per page load. Seats and cards are added later. */
import { define } from '../../base/define.ts'
import { showTableLog } from '../log/lines.ts'
import { getVolume } from '../sound/volume.ts'
import { applyAppearance } from './appearance.ts'
import { showConfirm } from './modals.ts'
import { buildClock, buildCounters } from './clocks.ts'
import { buildRoundButton } from './round.ts'
import { buildTimer } from './timer.ts'
import { keepPanelsInside } from './popped.ts'
import { zoomPage } from './zoom.ts'

declare global {
  interface Ui {
    backgroundMusic: HTMLAudioElement
    style: Record<string, HTMLStyleElement>
  }
  interface Game {
    checkForUpdate?(forcecheck?: boolean | null, dev?: boolean): Promise<void>
    /** Downloads missing pictures and fonts. */
    checkForAssetUpdate?(): Promise<void>
  }
  interface Status {
    /** True while the guide for new players is open, or a function to run when it closes. */
    new_tutorial?: boolean | (() => void)
  }
  interface Click {
    /** Opens a page of the options menu. */
    menuTab?(tab: string): void
  }
}

const buildWindow = (): void => {
  ui.window = ui.create.div('#window.hidden', document.body)
  ui.create.div('#statusbg', document.body)
  if (get.replaying()) setTimeout(() => ui.window.show(), 1000)
  else ui.window.show()
  ui.window.listen(ui.click.window)
  lib.setPressure(ui.window, ui.click.pressurepause)
  ui.system = ui.create.div('#system', ui.window)
  ui.arena = Object.assign(ui.create.div('#arena.nome', ui.window), {
    setNumber: (count: number) => {
      ui.arena.dataset.number = String(count)
    },
  })
}

/** Builds the panel that a dedicated host shows instead of a table. */
const buildServerPanel = (): void => {
  ui.window.classList.add('server')
  const panel = ui.create.div('.serverinfo', ui.window)
  ui.create.div(panel, '', '服务器正在运行')
  const table = ui.create.table(2, 2, panel)
  const fillRow = (row: number, label: string, id: string, value: string): void => {
    table.get(row, 0)!.textContent = label
    Object.assign(table.get(row, 1)!, { id, textContent: value })
  }
  fillRow(0, '房间人数：', 'server_count', '0')
  fillRow(1, '房间状态：', 'server_status', '空闲')
  ui.create.div('.menubutton.large', panel, '关闭服务器', async () => {
    if (_status.gameStarted && !(await showConfirm('关闭服务器当前进行的游戏将终止且不可恢复，是否确定关闭？'))) return
    localStorage.removeItem(lib.configprefix + 'asserver')
    game.reload()
  })
}

const createMusicPlayer = (): void => {
  ui.backgroundMusic = document.createElement('audio')
  Object.assign(ui.backgroundMusic, { volume: getVolume('volumn_background'), autoplay: true, onended: game.playBackgroundMusic })
  game.playBackgroundMusic()
  ui.window.appendChild(ui.backgroundMusic)
}

const buildGameInfo = (): void => {
  ui.gameinfo = ui.create.div('#time', ui.window)
  ui.arenalog = ui.create.div('#arenalog', ui.arena)
  showTableLog()
  ui.historybar = ui.create.div('#historybar.shadowed', ui.window)
  ui.sidebar = lib.setScroll(ui.create.div('#sidebar'))
  ui.sidebar3 = lib.setScroll(ui.create.div('#sidebar3'))
}

/** Creates the table and the card piles. The piles are never attached to the document. */
const buildTable = (): void => {
  ui.canvas = ui.create.node('canvas#canvas', ui.arena)
  ui.ctx = ui.canvas.getContext('2d')!
  ui.control = ui.create.div('#control', ui.arena)
  ui.cardPile = ui.create.div('#cardPile')
  ui.discardPile = ui.create.div('#discardPile')
  ui.special = ui.create.div('#special')
  ui.dialogs = []
  ui.controls = []
  ui.style = {}
}

/** Builds the options menu after loading, because it is slow to build. */
const buildMenu = (): void => {
  const buildNow = (): void => {
    ui.create.menu()
    ui.config2.show()
    for (const button of [ui.roundmenu, ui.auto]) button.classList.remove('transparent2')
  }
  if (game.syncMenu || !lib.onfree) return buildNow()
  for (const button of [ui.roundmenu, ui.auto]) button.classList.add('transparent2')
  lib.onfree.push(buildNow)
}

/** Starts a test run: the AI plays as fast as possible, with the log open. */
const beginTestRun = (): void => {
  ui.window.classList.add('testing')
  Object.assign(lib.config, { game_speed: 'vfast', low_performance: true, animation: false })
  _status.auto = true
  ui.auto.classList.add('glow')
  setTimeout(() => {
    const layer = ui.create.pause()!.animate('start')
    layer.append(ui.sidebar)
    layer.firstChild.textContent = '正在测试'
    layer.removeEventListener('click', ui.click.resume)
  }, 500)
}

const createMethods = {
  arena(): void {
    buildWindow()
    if (window.isTavrikServer) buildServerPanel()
    applyAppearance()
    createMusicPlayer()
    buildGameInfo()
    buildRoundButton()
    buildCounters()
    buildTable()
    zoomPage()
    // Keep the round button inside the window when a phone is rotated, because it may be the only way to open the menu.
    lib.onresize.push(zoomPage, () => ui.click.checkroundtranslate(), keepPanelsInside)
    ui.system1 = ui.create.div('#system1', ui.system)
    ui.system2 = ui.create.div('#system2', ui.system)
    ui.create.systemButtons()
    buildClock()
    buildTimer()
    ui.create.shortcut()
    buildMenu()
    Object.assign(lib.status, { date: Date.now(), dateDelayed: 0, dateDelaying: undefined })
    for (let ready; (ready = lib.arenaReady?.shift());) game.attempt(ready)
    delete lib.arenaReady
    const changeSkins = Number.parseInt(lib.config.change_skin_auto)
    if (changeSkins) _status.skintimeout = setTimeout(() => ui.click.autoskin(), changeSkins)
    if (lib.config.auto_check_update) setTimeout(() => void game.checkForUpdate?.(false), 3000)
    if (get.replaying()) setTimeout(() => lib.init.onfree(), 0)
    if (lib.config.test_game) beginTestRun()
  },
}
define(ui.create, createMethods)
define(game, {
  /** Shows a background picture behind the whole page. */
  createBackground(source: string, blur?: boolean): HTMLDivElement {
    document.querySelector('.background.upper')?.remove()
    const background = ui.create.div('.background.blurbg', document.body, {
      backgroundImage: `url("${source}")`,
      backgroundSize: 'cover',
    })
    if (blur) background.classList.add('paused')
    return background
  },
})

declare global {
  interface Create extends Of<typeof createMethods> {}
  interface Game {
    createBackground(source: string, blur?: boolean): HTMLDivElement
  }
}
