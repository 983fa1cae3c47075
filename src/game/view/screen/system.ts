/** The system buttons at the top, and the pause layer. */
import { define } from '../../base/define.ts'
import { markWhilePressed } from './controls.ts'

declare global {
  interface Ui {
    replay: HTMLDivElement
    config2: HTMLDivElement
    pause: HTMLDivElement
    cardPileButton: HTMLDivElement
    /** The button that declines nullification. While it glows, the local player is not asked to nullify cards. */
    wuxie: HTMLDivElement
    auto: HTMLDivElement
    volumn: HTMLDivElement
    playerids?: HTMLDivElement
    /** Covers the hand during auto-play. */
    autonode: HTMLDivElement
  }
  interface Game {
    /** Shows every role. Defined only by modes that have roles. */
    showIdentity?(started?: boolean): void
    /** Builds the options menu immediately, instead of after loading. */
    syncMenu?: boolean
  }
  interface Lib {
    /** System buttons that the mode never shows. */
    forcehide?: ('replay' | 'auto' | 'pause' | 'wuxie' | 'cardPileButton')[]
  }
}

const PAUSE_COOLDOWN_MS = 500

/** The system buttons that players can hide, and the option that hides each button. */
const BUTTON_OPTIONS = {
  replay: 'show_replay',
  pause: 'show_pause',
  wuxie: 'show_wuxie',
  auto: 'show_auto',
  volumn: 'show_volumn',
  playerids: 'show_playerids',
  cardPileButton: 'show_cardpile',
} as const

export const showSystemButtons = (): void => {
  for (const name of Object.keys(BUTTON_OPTIONS) as (keyof typeof BUTTON_OPTIONS)[])
    if (ui[name]) ui[name].style.display = lib.config[BUTTON_OPTIONS[name]] ? '' : 'none'
  // Hide the button for the card pile, because there is no pile before the game starts.
  if (!_status.gameStarted) ui.cardPileButton.style.display = 'none'
  if (!game.showIdentity && ui.playerids) ui.playerids.style.display = 'none'
}

/** Keeps a panel open when its button is pressed, because hovering has already opened it. */
export const keepPanelOpen = (press?: PointerEvent): void => {
  if (lib.config.touchscreen) return
  _status.clicked = _status.tempunpop = true
  // The mouse is elsewhere when a finger presses the button, so the panel would close at once.
  if (press?.pointerType === 'touch') ui.currentpopped?._uiintro?.classList.add('noleave')
}

const createMethods = {
  /** Creates a system button. With `right`, the button is on the right side of the window. */
  system(label: string, press?: ((this: any, event: any) => unknown) | null, right?: boolean): HTMLDivElement {
    const button = ui.create.div(right ? ui.system2 : ui.system1)
    button.innerHTML = label
    button.listen(press ?? keepPanelOpen)
    markWhilePressed(button, 'pressdown')
    return button
  },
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
  /** Creates the pause layer. Returns undefined if the last one was created less than half a second ago. */
  pause(): HTMLDivElement | undefined {
    if (_status.pausing) return undefined
    ui.click.shortcut(false)
    const layer = ui.create.div('.pausedbg', ui.window)
    ui.create.div(layer, '', _status.connectMode ? '' : '已暂停')
    _status.pausing = true
    setTimeout(() => {
      _status.pausing = false
    }, PAUSE_COOLDOWN_MS)
    if (lib.config.touchscreen) setTimeout(() => layer.addEventListener('touchend', ui.click.resume), PAUSE_COOLDOWN_MS)
    else for (const press of ['click', 'contextmenu']) layer.addEventListener(press, ui.click.resume)
    return layer
  },
}
define(ui.create, createMethods)

declare global {
  interface Create extends Of<typeof createMethods> {}
}

define(ui, { showSystemButtons })
declare global {
  interface Ui {
    showSystemButtons: typeof showSystemButtons
  }
}
