/** Records every visible change as plain data, with the time since the previous change. */
import { define } from '../../base/define.ts'

declare global {
  interface ReplayRecord {
    /** The name of the handler that replays this record. */
    type: string
    /** The position of the seat that the record is about. */
    player?: any
    content?: any
    /** The time since the previous record, in milliseconds on the game clock. */
    delay: number
  }
  /** A play pack that the game uses. A replay loads the pack, and passes `init` to the pack's `video` function. */
  interface PlayRecord {
    type: 'play'
    name: string
    init?: any
  }
  interface Lib {
    video: (ReplayRecord | PlayRecord)[]
  }
  interface Status {
    /** Whether the recording has started. */
    videoInited?: boolean
    lastVideoLog?: number
  }
  interface Game {
    /** Returns the name of the replay. Modes without this function are not recorded. */
    getVideoName?(): [title: string, subtitle: string]
  }
}

/** The object that is being copied, and the objects that contain it. Used to detect cycles. */
interface Ancestors {
  value: object
  parents?: Ancestors
}

/** Copies a value for the replay. Replaces seats by their positions, and cards by their faces. Skips other values that cannot be stored. */
const toPlainData = (value: any, parents?: Ancestors): any => {
  if (typeof value === 'function' || typeof value === 'symbol') return undefined
  if (typeof value !== 'object' || value === null) return value
  const isList = Array.isArray(value)
  if (!isList && Object.getPrototypeOf(value) !== Object.prototype) {
    const kind = get.itemtype(value)
    return kind === 'player' ? (value as Player).getAttribute('data-position') : kind === 'card' ? get.cardInfo(value as Card) : undefined
  }
  for (let outer = parents; outer; outer = outer.parents) if (outer.value === value) return undefined
  const ancestors = { value, parents }
  if (isList) return value.map((item) => toPlainData(item, ancestors))
  const copy: any = {}
  for (const key of Object.keys(value)) copy[key] = toPlainData(value[key], ancestors)
  return copy
}

/** Records marks that skills added before the recording started, because a replay does not run the skills. */
const recordFirstMarks = (): void => {
  for (const seat of game.players)
    for (const skill of Object.keys(seat.marks).filter((id) => lib.skill[id]?.intro)) {
      if (typeof seat.storage[skill] !== 'object') game.addVideo('storage', seat, [skill, seat.storage[skill]])
      game.addVideo('markSkill', seat, [skill])
      game.addVideo('storage', seat, [skill + '_markcount', seat.marks[skill].shownCount])
    }
}

const recordingMethods = {
  /** Called by a mode when its table is ready. `opening` is the first record, from which a replay rebuilds the table. */
  startRecording(opening: unknown): void {
    _status.videoInited = true
    game.addVideo('init', null, opening)
  },
  addVideo(type: string, player?: Player | null, content?: any): void {
    if (_status.video || game.online || !_status.videoInited) return
    const isSeat = get.itemtype(player) === 'player'
    if (type === 'storage' && isSeat) player!.updateMarks()
    if (!game.getVideoName) return
    const now = get.time()
    const delay = now - (_status.lastVideoLog ?? now)
    _status.lastVideoLog = now
    const record = { type, player: isSeat ? player!.getAttribute('data-position') : player, content: toPlainData(content), delay }
    // The array in the first record may also have named properties, such as `boss`.
    if (type === 'init' && typeof content === 'object') Object.assign(record.content, toPlainData({ ...content }))
    lib.video.push(record)
    if (type === 'init') recordFirstMarks()
  },
}
define(game, recordingMethods)
lib.video = []

declare global {
  interface Game extends Of<typeof recordingMethods> {}
}
