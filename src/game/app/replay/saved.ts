/** The replays on this device: recorded here, or imported from a file. */
import { define } from '../../base/define.ts'
import { showAlert } from '../../view/screen/modals.ts'
import { readReplays, readReplayTimes } from '../storage/database.ts'

declare global {
  interface SavedReplay {
    name: [title: string, subtitle: string]
    mode: string
    video: Lib['video']
    win: boolean
    /** The ids of the character pictures that the list of replays shows. */
    name1: string
    name2?: string
    /** The time when the replay was saved, which is also its id. */
    time: number
    /** The time when the replay was imported. Used instead of `time` to find the oldest replays. */
    importedAt?: number
    /** Whether the player has starred the replay, so that it is not deleted to make room for others. */
    starred?: boolean
  }
  /** A replay in the list. Its records are only read when it is played. */
  type ListedReplay = Omit<SavedReplay, 'video'>
  interface Create {
    /** Adds a replay to the list in the menu. Undefined until the list is shown. */
    videoNode?(replay: ListedReplay, first?: boolean): void
  }
  interface Ui {
    /** Removes a replay from the list in the menu. */
    removeVideoNode?(time: number): void
  }
}

const MAX_REPLAYS_DELETED_AT_ONCE = 5

const REPLAYS_PER_BATCH = 10

const getReplayLimit = (): number => Number.parseInt(lib.config.video) || 0

/** Reads the next replays for the list, newest first, and removes their times from the array. Skips invalid replays. */
export const takeNextReplays = async (times: number[]): Promise<ListedReplay[]> => {
  const wanted = times.splice(-REPLAYS_PER_BATCH)
  const replays = await readReplays(wanted)
  return replays
    .filter((replay): replay is SavedReplay => hasValidDetails(replay) && wanted.includes(replay.time))
    .map(({ video: _recorded, ...listed }) => listed)
    .reverse()
}

/** Deletes old replays, except starred ones and the one that was just saved. */
const deleteOldReplays = async (newest: number): Promise<void> => {
  const times = await readReplayTimes()
  if (times.length <= getReplayLimit()) return
  const others: ListedReplay[] = []
  while (times.length) others.push(...(await takeNextReplays(times)).filter(({ time, starred }) => !starred && time !== newest))
  others.sort((a, b) => (b.importedAt ?? b.time) - (a.importedAt ?? a.time))
  for (let left = MAX_REPLAYS_DELETED_AT_ONCE; left && others.length && others.length >= getReplayLimit(); left--)
    game.removeReplay(others.pop()!)
}

/** Stores a replay, adds it to the list, then deletes old ones. */
const storeReplay = (replay: SavedReplay): unknown =>
  game.putDB('video', replay.time, replay, () => {
    ui.create.videoNode?.(replay, true)
    // A limit of 0 means that no games are saved. It must not delete the existing replays.
    // If the settings could not be read, the player's limit is unknown.
    if (getReplayLimit() && !_status.savingDisabled) void deleteOldReplays(replay.time).catch(console.error)
  })

/** Returns the id of the picture that shows a character in the list of replays. */
const getPictureId = (id: string): string => {
  const mode = lib.config.mode
  if (lib.characterPack['mode_' + mode]?.[id]) {
    if (mode !== 'guozhan') return `${mode}::${id}`
    return id.startsWith('gz_shibing') ? id.slice(3, 11) : id.slice(3)
  }
  return id.startsWith('subplayer_') ? id.slice(10, id.lastIndexOf('_')) : id
}

const isText = (value: unknown): value is string => typeof value === 'string'
/** Whether a character id is safe in the URL of a picture. */
const isSafeId = (id: unknown): boolean => isText(id) && !/["'()\\]/.test(id) && !(id in Object.prototype)

const hasValidDetails = (replay: any): replay is SavedReplay =>
  Array.isArray(replay?.name) &&
  replay.name.length === 2 &&
  replay.name.every(isText) &&
  [replay.name1, replay.name2].every((id) => id == null || isSafeId(id)) &&
  Number.isSafeInteger(replay.time)

const isValidReplay = (replay: unknown): boolean =>
  hasValidDetails(replay) &&
  isText(replay.name1) &&
  lib.config.all.mode.includes(replay.mode) &&
  replay.video.every(({ type }) => isText(type))

const replayMethods = {
  /** Saves the game that has just ended, unless the player has switched this off. */
  saveReplay(win: boolean): void {
    const seat = [game.me, ...game.players, ...game.dead].find((each) => each?.name)
    if (!lib.db || _status.video || _status.savingDisabled || !_status.videoInited || !game.getVideoName || !getReplayLimit() || !seat)
      return
    const { name, name1 = name, name2 } = seat
    storeReplay({
      name: game.getVideoName(),
      mode: lib.config.mode,
      video: lib.video.slice(),
      win,
      name1: getPictureId(name1),
      name2: name2 && getPictureId(name2),
      time: Date.now(),
    })
  },
  removeReplay({ time }: ListedReplay): void {
    ui.removeVideoNode?.(time)
    game.deleteDB('video', time)
  },
  starReplay(replay: ListedReplay, starred: boolean): void {
    replay.starred = starred
    game.getDB('video', replay.time, (saved?: SavedReplay) => saved && game.putDB('video', replay.time, { ...saved, starred }))
  },
  exportReplay({ time, name }: ListedReplay): void {
    game.getDB('video', time, (replay?: SavedReplay) => {
      if (replay) game.export(lib.init.encode(JSON.stringify(replay)), ['Velkar - 录像', ...name].join(' - ') + '.txt')
    })
  },
  importReplay(text: string): void {
    if (!text) return
    let replay: SavedReplay
    try {
      replay = get.sanitizeData(JSON.parse(lib.init.decode(text)))
      if (!isValidReplay(replay)) throw new Error('The file does not contain a valid replay')
    } catch (error) {
      console.log(error)
      return showAlert('导入失败')
    }
    game.getDB('video', replay.time, (stored) => (stored ? showAlert('录像已存在') : storeReplay({ ...replay, importedAt: Date.now() })))
  },
}
define(game, replayMethods)

declare global {
  interface Game extends Of<typeof replayMethods> {}
}
