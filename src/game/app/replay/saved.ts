/** The replays that this device keeps: from the end of a game, or from the file of somebody else. */
import { define } from '../../base/define.ts'
import { tell } from '../../view/screen/ask.ts'
import { notify } from '../start/notice.ts'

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
  interface Lib {
    /** What is stored, the newest first. `loadReplays` reads it. */
    videos?: SavedReplay[]
  }
  interface Create {
    /** Adds a replay to the page that lists them, at the end or as the first one. */
    videoNode?(replay: SavedReplay, first?: boolean): void
  }
  interface Ui {
    /** Takes a replay off that page. */
    removeVideoNode?(replay: SavedReplay): void
  }
}

/** So many old replays go at a time, at most. */
const MOST_REMOVED = 5

const limit = (): number => Number.parseInt(lib.config.video) || 0

/** Another tab may have starred it since this one has read the list. */
const letGo = (replay: SavedReplay): void =>
  game.getDB('video', replay.time, (stored: SavedReplay | undefined, failed) => {
    if (stored?.starred) replay.starred = true
    else if (!failed) game.removeReplay(replay)
  })

/** Stores a replay, then lists it, then lets old ones go. */
const keep = (replay: SavedReplay): void =>
  game.loadReplays((replays) => {
    game.putDB('video', replay.time, replay, () => {
      const others = replays.filter(({ starred }) => !starred)
      replays.unshift(replay)
      ui.create.videoNode?.(replay, true)
      // How many the player wants to keep is not known.
      if (_status.unsaved) return
      for (let left = MOST_REMOVED; left && others.length && others.length >= limit(); left--) letGo(others.pop()!)
    })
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
  /** Hands over all saved replays. Without a database there are none, and nothing happens. */
  loadReplays(then: (replays: SavedReplay[]) => void): void {
    if (lib.videos) return then(lib.videos)
    if (!lib.db) return
    game.getDB('video', null, (stored: Record<string, unknown>, failed) => {
      if (failed) return notify('无法读取录像，录像不会保存')
      lib.videos ??= Object.values(stored)
        .filter(isListable)
        .sort((a, b) => b.time - a.time)
      then(lib.videos)
    })
  },
  /** Keeps the game that has just ended, when the player wants that. */
  saveReplay(win: boolean): void {
    const seat = [game.me, ...game.players, ...game.dead].find((each) => each?.name)
    if (_status.video || _status.unsaved || !_status.videoInited || !game.getVideoName || !limit() || !seat) return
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
  removeReplay(replay: SavedReplay): void {
    lib.videos!.remove(replay)
    ui.removeVideoNode?.(replay)
    game.deleteDB('video', replay.time)
  },
  starReplay(replay: SavedReplay, starred: boolean): void {
    replay.starred = starred
    game.putDB('video', replay.time, replay)
  },
  /** Hands the player a file with the replay. */
  exportReplay(replay: SavedReplay): void {
    game.export(lib.init.encode(JSON.stringify(replay)), ['Velkar - 录像', ...replay.name].join(' - ') + '.txt')
  },
  /** Takes in the text of such a file. */
  importReplay(text: string): void {
    if (!text) return
    let replay: SavedReplay
    try {
      replay = get.harmless(JSON.parse(lib.init.decode(text)))
      if (!isReplay(replay)) throw new Error('This is no replay')
    } catch (error) {
      console.log(error)
      return tell('导入失败')
    }
    game.loadReplays((replays) => {
      if (replays.some(({ time }) => time === replay.time)) tell('录像已存在')
      else keep(replay)
    })
  },
}
define(game, replays)

type Replays = typeof replays
declare global {
  interface Game extends Replays {}
}
