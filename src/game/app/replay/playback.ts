/** Plays a replay: an empty table with its own buttons, and one record after another. */
import { define } from '../../base/define.ts'
import { createRoot } from '../../engine/events/loop.ts'
import { clearLog } from '../../view/log/lines.ts'
import { loadModule } from '../../engine/table/load.ts'
import { findSeatAt } from './handlers.ts'
import { leaveReplay } from './navigation.ts'

declare global {
  interface GameEvent {
    video?: Lib['video']
  }
  interface Status {
    /** The factor by which the delays in a replay are multiplied. */
    videoDuration?: number
  }
  interface Ui {
    /** Selects the list of replays in the menu. */
    updateVideoMenu?(): void
  }
}

/** The only play packs that a replay may load. Otherwise, a replay file could load any script. */
const REPLAYED_PACKS = ['character', 'coin', 'soldier', 'strategy', 'weather', 'wuxing']

const MAX_RECORD_DELAY_MS = 2000
/** The factor by which one press changes the speed of a replay. */
const SPEED_FACTOR = 1.5

/** Prepares the table for a replay: removes everything except permanent elements, and adds an empty hand. */
const resetTable = (): void => {
  const kept: Node[] = [ui.canvas, ui.control, ui.roundmenu, ui.arenalog]
  for (const node of [...ui.arena.childNodes]) if (!kept.includes(node)) node.remove()
  for (const node of [ui.control, ui.arenalog, ui.cardPile, ui.discardPile, ui.special]) node.replaceChildren()
  clearLog()
  game.players.length = game.dead.length = 0
  game.playerMap = {}
  ui.create.me()
}

const addReplayButtons = (): void => {
  const { system } = ui.create
  ui.system1.replaceChildren(ui.config2)
  ui.system2.replaceChildren()
  ui.auto.hide()
  ui.updateVideoMenu?.()
  system('返回', leaveReplay)
  system('重播', () => game.playVideo(_status.playback!, lib.config.mode))
  system('暂停', ui.click.pause, true).id = 'pausebutton'
  let slowSteps = 0
  const createSpeedHandler = (steps: number) => (): void => {
    slowSteps += steps
    _status.videoDuration = SPEED_FACTOR ** slowSteps
    slow.classList.toggle('glow', slowSteps > 0)
    fast.classList.toggle('glow', slowSteps < 0)
  }
  _status.videoDuration = 1
  const slow = system('减速', createSpeedHandler(1), true)
  const fast = system('加速', createSpeedHandler(-1), true)
}

/** Loads a play pack that the recorded game used, without waiting for it. */
const loadPlayPack = ({ name, init }: PlayRecord): void => {
  if (REPLAYED_PACKS.includes(name)) loadModule('play', name, () => lib.imported.play?.[name]?.video?.(init))
}

const showRecord = (record: Lib['video'][number]): void => {
  if (record.type === 'play') return loadPlayPack(record as PlayRecord)
  const { type, player, content } = get.sanitizeData(record) as ReplayRecord
  if (type === 'delay') return game.delay(content)
  if (!Object.hasOwn(game.videoContent, type)) return
  const seat = typeof player === 'string' ? findSeatAt(player) : undefined
  if (seat && !seat.classList.contains('obstacle')) game.videoContent[type](seat, content)
  else game.videoContent[type](content)
}

const playbackSteps: Record<string, Steps> = {
  playVideoContent: [
    () => game.delay(0, 500),
    () => {
      if (!game.chess) resetTable()
      addReplayButtons()
      for (const node of [ui.system, ui.window]) node.show()
      game.finishCards()
    },
    ({ event }) => {
      const record = event.video!.shift()
      if (!record) {
        _status.over = true
        const { system2 } = ui
        system2.hide()
        setTimeout(() => system2.replaceChildren(), 500)
        return
      }
      try {
        showRecord(record)
      } catch (error) {
        // Skip a record that fails: it may be from another version of the game.
        console.error(record, error)
      }
      const [next] = event.video!
      const wait = _status.videoDuration! * Math.min(MAX_RECORD_DELAY_MS, (next as ReplayRecord)?.delay || 0)
      // Records without a delay between them are shown at the same moment.
      if (wait > 0) game.delay(0, wait)
      event.redo()
    },
  ],
}

const playbackMethods = {
  /** Replays a recorded game, one record after another. */
  playVideoContent(video: Lib['video']): void {
    for (const node of [ui.system, ui.arena, ui.historybar]) node.hide()
    ui.window.classList.remove('leftbar', 'rightbar')
    clearTimeout(_status.timeout)
    Object.assign(_status, { event: createRoot(), paused: false, paused2: false, over: false, video: true })
    // Add the characters of packs that are switched off, because the recorded game may have used them.
    for (const pack of Object.values(lib.characterPack)) for (const id in pack) lib.character[id] ??= pack[id]
    game.createEvent('video', false).setContent('playVideoContent').video = video.slice()
    game.loop()
  },
}
define(game, playbackMethods)
define(lib.element.content, playbackSteps)

declare global {
  interface Game extends Of<typeof playbackMethods> {}
}
