/** Recording: every visible change as plain data, in order, with the time since the one before. */
import { define } from '../../base/define.ts'

declare global {
  interface ReplayRecord {
    /** The name of the handler that shows it again. */
    type: string
    /** The position of the seat that it is about. */
    player?: any
    content?: any
    /** Milliseconds of the game clock. */
    delay: number
  }
  /** A play pack's own record. */
  interface PlayRecord {
    type: 'play'
    name: string
    init?: any
  }
  interface Lib {
    video: (ReplayRecord | PlayRecord)[]
  }
  interface Status {
    /** The mode has written its opening record: from now on everything is recorded. */
    videoInited?: boolean
    lastVideoLog?: number
  }
  interface Game {
    /** Names the replay. A mode without it is not recorded. */
    getVideoName?(): [title: string, subtitle: string]
  }
}

/** The lists and records around a value. */
interface Within {
  value: object
  above?: Within
}

/**
 * A copy of lists and records, since the game goes on changing its own. Seats become their positions and cards their
 * faces; whatever else could not be stored is left out.
 */
const plain = (value: any, above?: Within): any => {
  if (typeof value === 'function' || typeof value === 'symbol') return undefined
  if (typeof value !== 'object' || value === null) return value
  const isList = Array.isArray(value)
  if (!isList && Object.getPrototypeOf(value) !== Object.prototype) {
    const kind = get.itemtype(value)
    return kind === 'player' ? (value as Player).getAttribute('data-position') : kind === 'card' ? get.cardInfo(value as Card) : undefined
  }
  for (let outer = above; outer; outer = outer.above) if (outer.value === value) return undefined
  const within = { value, above }
  if (isList) return value.map((item) => plain(item, within))
  const copy: any = {}
  for (const key of Object.keys(value)) copy[key] = plain(value[key], within)
  return copy
}

/** Characters get their skills before the recording begins, and a replay runs no `init`: what that has marked is told afterwards. */
const recordFirstMarks = (): void => {
  for (const seat of game.players)
    for (const skill of Object.keys(seat.marks).filter((id) => lib.skill[id]?.intro)) {
      if (typeof seat.storage[skill] !== 'object') game.addVideo('storage', seat, [skill, seat.storage[skill]])
      game.addVideo('markSkill', seat, [skill])
    }
}

const recording = {
  /** A mode calls it when its table stands: everything is recorded from then on. A replay lays the table again by `replayOpening`. */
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
    const record = { type, player: isSeat ? player!.getAttribute('data-position') : player, content: plain(content), delay }
    // The list of seats that opens a replay may have named members too.
    if (type === 'init' && typeof content === 'object') Object.assign(record.content, plain({ ...content }))
    lib.video.push(record)
    if (type === 'init') recordFirstMarks()
  },
}
define(game, recording)
lib.video = []

declare global {
  interface Game extends Of<typeof recording> {}
}
