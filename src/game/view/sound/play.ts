/** Sounds and voices by their paths. Each has a player of its own, which goes when it stops. */
import { assetUrl } from '../../base/url.ts'
import { define } from '../../base/define.ts'
import { randomInt } from '../../base/random.ts'
import { mayExist } from '../../base/assets.ts'
import { volumeOf } from './volume.ts'

declare global {
  interface Status {
    /** What began less than a second ago does not begin again. */
    skillaudio: string[]
  }
}

const REST = 1000
/** Nobody hears more than this at once. */
const MAX = 16

let sounding = 0

/** Notes that a sound begins, also for the replay. False when it began a moment ago, and when the player has turned sounds off. */
const begin = (key: string, record: string, recorded = key): boolean => {
  if (!lib.config.volumn_audio) {
    game.addVideo(record, null, recorded)
    return false
  }
  if (_status.skillaudio.includes(key)) return false
  _status.skillaudio.push(key)
  setTimeout(() => _status.skillaudio.remove(key), REST)
  game.addVideo(record, null, recorded)
  return true
}

/** Plays the first of the files that is there. */
const start = (files: string[], onmissing?: () => void): HTMLAudioElement | undefined => {
  const there = files.filter((file) => mayExist(`audio/${file}`))
  if (!there.length) return void onmissing?.()
  if (sounding >= MAX) return undefined
  sounding++
  const player = document.createElement('audio')
  const rest = there.values()
  const end = (): void => {
    if (!player.isConnected) return
    player.remove()
    sounding--
  }
  const next = (): void => {
    const { value: file } = rest.next()
    if (!file) {
      end()
      return onmissing?.()
    }
    player.src = assetUrl('audio/' + file)
    // Pages are silent until the first press.
    player.play().catch(({ name }: DOMException) => name === 'NotAllowedError' && end())
  }
  player.volume = volumeOf('volumn_audio')
  // At its end, and when the system interrupts it.
  player.addEventListener('pause', end)
  player.addEventListener('error', next)
  ui.window.append(player)
  next()
  return player
}

const bothFormats = (name: string): string[] => [`${name}.mp3`, `${name}.ogg`]

const sounds = {
  /** Plays the file at a path below `audio`. A function is called when there is none. In a replay only what was recorded sounds. */
  playAudio(...path: (string | number | (() => void))[]): HTMLAudioElement | undefined {
    const { video } = _status
    if (video && path[1] !== 'video') return undefined
    let key = video ? String(path[0]) : ''
    if (!video) for (const part of path) if (typeof part !== 'function') key += '/' + part
    if (!begin(key, 'playAudio')) return undefined
    const file = key.replace(/^\//, '')
    const onmissing = path.findLast((part) => typeof part === 'function')
    return start(/\.(mp3|ogg)/.test(file) ? [file] : bothFormats(file), onmissing)
  },
  /** Speaks with the recording of that name, or else with one of its variants. */
  playSkillAudio(name: string, variant?: unknown): void {
    if (_status.video && variant !== 'video') return
    // "a|b|c" is called c.
    const voice = name.split('|').length > 2 ? name.slice(name.lastIndexOf('|') + 1) : name
    if (!begin(voice, 'playSkillAudio', name)) return
    const number = typeof variant === 'number' ? variant : randomInt(1, 2)
    start([`skill/${voice}`, `skill/${voice}${number}`].flatMap(bothFormats))
  },
}
define(game, sounds)

declare global {
  interface Game extends Of<typeof sounds> {}
}
