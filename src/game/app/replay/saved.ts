/** The replays that this device keeps: from the end of a game, or from the file of somebody else. */
import { define } from '../../base/define.ts'
import { showAlert } from '../../view/screen/modals.ts'
import { readReplays, replayTimes } from '../storage/database.ts'

declare global {
  interface SavedReplay {
    name: [title: string, subtitle: string]
    mode: string
    video: Lib['video']
    win: boolean
    /** The characters of the person, so that the list can show them. */
    name1: string
    name2?: string
    /** When it was saved: its id. */
    time: number
    /** Never goes to make room for others. */
    starred?: boolean
  }
  /** All of it but the recorded game, which is read when it is needed. */
  type ListedReplay = Omit<SavedReplay, 'video'>
  interface Create {
    /** Adds a replay to that page, at the end or as the first one. It is there once the page has been opened. */
    videoNode?(replay: ListedReplay, first?: boolean): void
  }
  interface Ui {
    /** Takes a replay off that page. */
    removeVideoNode?(time: number): void
  }
}

/** So many old replays go at a time, at most. */
const MAX_REMOVED = 5

/** So many are read at once. */
const PIECE = 10

const limit = (): number => Number.parseInt(lib.config.video) || 0

/** Takes the newest ones off a list of times, and reads those that can be listed. */
export const nextReplays = async (times: number[]): Promise<ListedReplay[]> => {
  const wanted = times.splice(-PIECE)
  const replays = await readReplays(wanted)
  return replays
    .filter((replay): replay is SavedReplay => isListable(replay) && wanted.includes(replay.time))
    .map(({ video: _recorded, ...listed }) => listed)
    .reverse()
}

/** Old replays go, but for the starred ones and the one that has just come. */
const makeRoom = async (newest: number): Promise<void> => {
  const times = await replayTimes()
  if (times.length <= limit()) return
  const others: ListedReplay[] = []
  while (times.length) others.push(...(await nextReplays(times)).filter(({ time, starred }) => !starred && time !== newest))
  for (let left = MAX_REMOVED; left && others.length && others.length >= limit(); left--) game.removeReplay(others.pop()!)
}

/** Stores a replay, then lists it, then lets old ones go. */
const keep = (replay: SavedReplay): unknown =>
  game.putDB('video', replay.time, replay, () => {
    ui.create.videoNode?.(replay, true)
    // A player who saves none keeps the old ones, and without settings it is not known how many are wanted.
    if (limit() && !_status.savingDisabled) void makeRoom(replay.time).catch(console.error)
  })

/** A character as the list finds its picture: those of a mode lie in its folder, and a follower looks like its character. */
const pictured = (id: string): string => {
  const mode = lib.config.mode
  if (lib.characterPack['mode_' + mode]?.[id]) {
    if (mode !== 'guozhan') return `${mode}::${id}`
    return id.startsWith('gz_shibing') ? id.slice(3, 11) : id.slice(3)
  }
  return id.startsWith('subplayer_') ? id.slice(10, id.lastIndexOf('_')) : id
}

const isText = (value: unknown): value is string => typeof value === 'string'
/** It becomes part of a picture's address. */
const isCharacter = (id: unknown): boolean => isText(id) && !/["'()\\]/.test(id) && !(id in Object.prototype)

/** Whether the list can show it. */
const isListable = (replay: any): replay is SavedReplay =>
  Array.isArray(replay?.name) &&
  replay.name.length === 2 &&
  replay.name.every(isText) &&
  [replay.name1, replay.name2].every((id) => id == null || isCharacter(id)) &&
  Number.isSafeInteger(replay.time)

const isReplay = (replay: unknown): boolean =>
  isListable(replay) && isText(replay.name1) && lib.config.all.mode.includes(replay.mode) && replay.video.every(({ type }) => isText(type))

const replays = {
  /** Keeps the game that has just ended, when the player wants that. */
  saveReplay(win: boolean): void {
    const seat = [game.me, ...game.players, ...game.dead].find((each) => each?.name)
    if (!lib.db || _status.video || _status.savingDisabled || !_status.videoInited || !game.getVideoName || !limit() || !seat) return
    const { name, name1 = name, name2 } = seat
    keep({
      name: game.getVideoName(),
      mode: lib.config.mode,
      video: lib.video.slice(),
      win,
      name1: pictured(name1),
      name2: name2 && pictured(name2),
      time: Date.now(),
    })
  },
  removeReplay({ time }: ListedReplay): void {
    ui.removeVideoNode?.(time)
    game.deleteDB('video', time)
  },
  starReplay({ time }: ListedReplay, starred: boolean): void {
    game.getDB('video', time, (replay?: SavedReplay) => replay && game.putDB('video', time, { ...replay, starred }))
  },
  /** Hands the player a file with the replay. */
  exportReplay({ time, name }: ListedReplay): void {
    game.getDB('video', time, (replay?: SavedReplay) => {
      if (replay) game.export(lib.init.encode(JSON.stringify(replay)), ['Velkar - 录像', ...name].join(' - ') + '.txt')
    })
  },
  /** Takes in the text of such a file. */
  importReplay(text: string): void {
    if (!text) return
    let replay: SavedReplay
    try {
      replay = get.sanitizeData(JSON.parse(lib.init.decode(text)))
      if (!isReplay(replay)) throw new Error('This is no replay')
    } catch (error) {
      console.log(error)
      return showAlert('导入失败')
    }
    game.getDB('video', replay.time, (stored) => (stored ? showAlert('录像已存在') : keep(replay)))
  },
}
define(game, replays)

declare global {
  interface Game extends Of<typeof replays> {}
}
