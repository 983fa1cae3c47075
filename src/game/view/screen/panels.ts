/** The panels under the system buttons: modes, card piles, volume and the online room. */
import { define } from '../../base/define.ts'
import { MAX_VOLUME, setVolume, type Volume } from '../sound/volume.ts'
import { countDrawPile } from './clocks.ts'
import { keepPanelOpen } from './system.ts'

declare global {
  interface Game {
    /** Adds the settings of the online room to its panel, one per line. */
    getRoomInfo?(panel: Dialog): void
  }
  interface Ui {
    roomInfo?: HTMLDivElement
  }
}

type VolumeDot = HTMLDivElement & { link: number }

/** Creates a panel that stays open when it is pressed. */
export const createPersistentPanel = (): Dialog => {
  const panel = ui.create.dialog('hidden')
  panel.listen(() => {
    _status.clicked = _status.tempunpop = true
  })
  return panel
}

const showVolumeLevel = (row: Element, level: number): void => {
  for (const dot of row.children as HTMLCollectionOf<VolumeDot>) dot.textContent = dot.link <= level ? '●' : '○'
}

const addVolume = (panel: Dialog, caption: string, option: Volume): void => {
  panel.add(caption)
  const row = ui.create.div('.volume', panel.content)
  for (let link = 1; link <= MAX_VOLUME; link++) Object.assign(ui.create.div(row, ui.click[option]), { link })
  showVolumeLevel(row, lib.config[option])
}

/** Sets the volume to the pressed dot. Pressing the first dot a second time mutes the sound. */
const setVolumeByDot = (dot: VolumeDot, option: Volume): void => {
  if (_status.dragged) return
  const level = dot.link === 1 && lib.config[option] === 1 ? 0 : dot.link
  setVolume(option, level)
  showVolumeLevel(dot.parentElement!, level)
}

const clickHandlers = {
  pauseconfig(): Dialog | undefined {
    const { auto_popped_config, modeorder, all, mode } = lib.config
    if (!auto_popped_config || get.is.phoneLayout()) return undefined
    const panel = createPersistentPanel()
    const list = ui.create.div('.modes', panel.content)
    for (const id of (modeorder ?? all.mode) as string[]) {
      if (!all.mode.includes(id)) continue
      const entry = ui.create.div('.underlinenode', get.translation(id), list, () => game.startMode(id))
      entry.classList.toggle('on', id === (_status.sourcemode ?? mode))
    }
    return panel
  },
  cardPileButton(): Dialog {
    const panel = createPersistentPanel()
    panel.add(`剩余 ${countDrawPile()}`)
    if (_status.connectMode) return panel
    panel.addText(`轮数 ${game.roundNumber}${'&nbsp;'.repeat(4)}洗牌 ${game.shuffleNumber}`)
    panel.addText('弃牌堆')
    const discarded = Array.from(ui.discardPile.children as unknown as Iterable<Card>).reverse()
    if (discarded.length) panel.addSmall(discarded)
    else panel.addText('无')
    return panel
  },
  volumn(): Dialog {
    const panel = createPersistentPanel()
    addVolume(panel, '背景音乐', 'volumn_background')
    addVolume(panel, '游戏音效', 'volumn_audio')
    return panel
  },
  volumn_background(this: VolumeDot): void {
    setVolumeByDot(this, 'volumn_background')
  },
  volumn_audio(this: VolumeDot): void {
    setVolumeByDot(this, 'volumn_audio')
  },
}

const createMethods = {
  /** Creates the button that shows the settings of an online room. The room's owner can press the button to change the settings. */
  roomInfo(): void {
    const openRoomMenu = (): void => {
      if (!game.online || game.onlinezhu) ui.click.connectMenu?.()
      else keepPanelOpen()
    }
    ui.roomInfo = ui.create.system(game.online ? '房间信息' : '房间设置', openRoomMenu, true)
    const buildRoomPanel = (): Dialog | undefined => {
      if (!game.getRoomInfo) return undefined
      const panel = createPersistentPanel()
      game.getRoomInfo(panel)
      return panel
    }
    lib.setPopped(ui.roomInfo, buildRoomPanel, 180)
  },
}
define(ui.click, clickHandlers)
define(ui.create, createMethods)

declare global {
  interface Click extends Of<typeof clickHandlers> {}
  interface Create extends Of<typeof createMethods> {}
}
