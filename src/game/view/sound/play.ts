/** Plays sound effects and voices. Each uses its own audio element, which later sounds use again. */
import { assetUrl } from '../../base/url.ts'
import { define } from '../../base/define.ts'
import { randomInt } from '../../base/random.ts'
import { mayExist } from '../../base/assets.ts'
import { getVolume } from './volume.ts'

declare global {
  interface Status {
    /** Sounds that started less than a second ago. They are not started again. */
    skillaudio: string[]
  }
}

const REPEAT_COOLDOWN_MS = 1000
/** The maximum number of sounds at the same time. */
const MAX_SOUNDS = 16

/** Safari only plays an audio element after a press has loaded it, so a new element for each sound would stay silent. */
const idlePlayers = Array.from({ length: MAX_SOUNDS }, () => document.createElement('audio'))
for (const press of ['pointerup', 'touchend', 'keydown'])
  document.addEventListener(press, () => idlePlayers.forEach((player) => player.load()), { once: true })

/** Records a sound for replays. Returns false if sounds are switched off, or if the same sound has just started. */
const recordSound = (key: string, type: string, content = key): boolean => {
  if (!lib.config.volumn_audio) {
    game.addVideo(type, null, content)
    return false
  }
  if (_status.skillaudio.includes(key)) return false
  _status.skillaudio.push(key)
  setTimeout(() => _status.skillaudio.remove(key), REPEAT_COOLDOWN_MS)
  game.addVideo(type, null, content)
  return true
}

/** Plays the first file that exists. */
const playFirstExisting = (files: string[], onmissing?: () => void): HTMLAudioElement | undefined => {
  const existing = files.filter((file) => mayExist(`audio/${file}`))
  if (!existing.length) return void onmissing?.()
  const player = idlePlayers.pop()
  if (!player) return undefined
  const rest = existing.values()
  const releaseSound = (): void => {
    // Do not check `isConnected`: extensions stop a sound by removing its element.
    if (idlePlayers.includes(player)) return
    player.remove()
    idlePlayers.unshift(player)
  }
  const playNextFile = (): void => {
    const { value: file } = rest.next()
    if (!file) {
      releaseSound()
      return onmissing?.()
    }
    player.src = assetUrl('audio/' + file)
    // "NotAllowedError" means that the browser blocks sounds until the first press.
    player.play().catch(({ name }: DOMException) => name === 'NotAllowedError' && releaseSound())
  }
  // An extension may have changed the element during its last sound.
  Object.assign(player, { volume: getVolume('volumn_audio'), loop: false, onended: null })
  // `pause` fires when the sound ends, and when the system interrupts it.
  player.onpause = releaseSound
  player.onerror = playNextFile
  ui.window.append(player)
  playNextFile()
  return player
}

const listFileFormats = (name: string): string[] => [`${name}.mp3`, `${name}.ogg`]

const soundFunctions = {
  /** Plays a file in the folder `audio`. A function in `path` runs if the file is missing. Replays only play recorded sounds. */
  playAudio(...path: (string | number | (() => void))[]): HTMLAudioElement | undefined {
    const { video } = _status
    if (video && path[1] !== 'video') return undefined
    let key = video ? String(path[0]) : ''
    if (!video) for (const part of path) if (typeof part !== 'function') key += '/' + part
    if (!recordSound(key, 'playAudio')) return undefined
    const file = key.replace(/^\//, '')
    const onmissing = path.findLast((part) => typeof part === 'function')
    return playFirstExisting(/\.(mp3|ogg)/.test(file) ? [file] : listFileFormats(file), onmissing)
  },
  /** Plays the recording with this name, or else one of its variants. */
  playSkillAudio(name: string, variant?: unknown): void {
    if (_status.video && variant !== 'video') return
    // For a name with three parts, such as "a|b|c", the recording is named c.
    const voice = name.split('|').length > 2 ? name.slice(name.lastIndexOf('|') + 1) : name
    if (!recordSound(voice, 'playSkillAudio', name)) return
    const number = typeof variant === 'number' ? variant : randomInt(1, 2)
    playFirstExisting([`skill/${voice}`, `skill/${voice}${number}`].flatMap(listFileFormats))
  },
}
define(game, soundFunctions)

declare global {
  interface Game extends Of<typeof soundFunctions> {}
}
