/** The system buttons along the top, and the layer of a pause. */
import { define } from '../../base/define.ts'
import { bindPressed } from './controls.ts'

declare global {
  interface Ui {
    replay: HTMLDivElement
    config2: HTMLDivElement
    pause: HTMLDivElement
    cardPileButton: HTMLDivElement
    /** While it glows the person is not asked for nullifications. */
    wuxie: HTMLDivElement
    auto: HTMLDivElement
    volumn: HTMLDivElement
    playerids?: HTMLDivElement
    /** Lies over the hand while the computer plays the seat. */
    autonode: HTMLDivElement
  }
  interface Game {
    /** Shows every role, where the mode has roles. */
    showIdentity?(started?: boolean): void
    /** The options menu is built with the table, not at the end of loading. */
    syncMenu?: boolean
  }
  interface Lib {
    /** System buttons that the mode never shows. */
    forcehide?: ('replay' | 'auto' | 'pause' | 'wuxie' | 'cardPileButton')[]
  }
}

const FRESH = 500

/** The buttons that the player may do without, by the options that show them. */
const OPTIONAL = {
  replay: 'show_replay',
  pause: 'show_pause',
  wuxie: 'show_wuxie',
  auto: 'show_auto',
  volumn: 'show_volumn',
  playerids: 'show_playerids',
  cardPileButton: 'show_cardpile',
} as const

export const showSystemButtons = (): void => {
  for (const name of Object.keys(OPTIONAL) as (keyof typeof OPTIONAL)[])
    if (ui[name]) ui[name].style.display = lib.config[OPTIONAL[name]] ? '' : 'none'
  // There is a pile once the game has begun.
  if (!_status.gameStarted) ui.cardPileButton.style.display = 'none'
  if (!game.showIdentity && ui.playerids) ui.playerids.style.display = 'none'
}

/** A press on a button that has nothing but a panel leaves open what the mouse has opened. */
export const keepPanel = (): void => {
  if (!lib.config.touchscreen) _status.clicked = _status.tempunpop = true
}

const create = {
  /** A system button, in the right group when `right` is set. */
  system(label: string, press?: ((this: any, event: any) => unknown) | null, right?: boolean): HTMLDivElement {
    const button = ui.create.div(right ? ui.system2 : ui.system1)
    button.innerHTML = label
    button.listen(press ?? keepPanel)
    bindPressed(button, 'pressdown')
    return button
  },
  /** All of them, as the options and the mode ask for them. */
  systemButtons(): void {
    const { config } = lib
    const { system } = ui.create
    const online = config.mode === 'connect'
    ui.replay = system('重来', () => game.reload(), true)
    ui.replay.id = 'restartbutton'
    ui.config2 = system('选项', ui.click.config)
    if (!game.syncMenu) ui.config2.hide()
    ui.pause = system(_status.connectMode ? '记录' : '暂停', ui.click.pause)
    ui.pause.id = 'pausebutton'
    if (!_status.video) ui.pause.hide()
    ui.cardPileButton = system('牌堆', null, true)
    ui.wuxie = system('不询问无懈', ui.click.wuxie, true)
    ui.auto = system('托管', ui.click.auto)
    ui.auto.id = 'autobutton'
    if (online) for (const button of [ui.pause, ui.auto]) button.hide()
    ui.autonode = ui.create.div('#autonode', ui.arena, '托管中...', ui.click.auto)
    ui.volumn = system('♫')
    if (!_status.connectMode)
      ui.playerids = system(
        '显示身份',
        () => {
          game.showIdentity!()
          _status.identityShown = true
        },
        true,
      )
    showSystemButtons()
    for (const name of lib.forcehide ?? []) ui[name].classList.add('forcehide')
    lib.setPopped(ui.cardPileButton, ui.click.cardPileButton, 220)
    lib.setPopped(ui.volumn, ui.click.volumn, 200)
    if (config.touchscreen) return
    lib.setPopped(ui.config2, ui.click.pauseconfig, 170)
    lib.setPopped(ui.pause, ui.click.pausehistory, 220, 400, false, true)
  },
  /** The layer over a paused table. None within half a second of the one before. */
  pause(): HTMLDivElement | undefined {
    if (_status.pausing) return undefined
    ui.click.shortcut(false)
    const layer = ui.create.div('.pausedbg', ui.window)
    ui.create.div(layer, '', _status.connectMode ? '' : '已暂停')
    _status.pausing = true
    setTimeout(() => {
      _status.pausing = false
    }, FRESH)
    if (lib.config.touchscreen) setTimeout(() => layer.addEventListener('touchend', ui.click.resume), FRESH)
    else for (const press of ['click', 'contextmenu']) layer.addEventListener(press, ui.click.resume)
    return layer
  },
}
define(ui.create, create)

declare global {
  interface Create extends Of<typeof create> {}
}

define(ui, { showSystemButtons })
declare global {
  interface Ui {
    showSystemButtons: typeof showSystemButtons
  }
}
