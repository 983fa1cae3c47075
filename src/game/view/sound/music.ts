/** The background music: one audio element, which calls `playBackgroundMusic` again after each track. */
import { define } from '../../base/define.ts'
import { randomInt } from '../../base/random.ts'

declare global {
  interface Status {
    currentMusic?: string
  }
}

/** Returns a random track other than the current one. */
const pickOtherTrack = (): string => {
  const tracks: string[] = lib.config.all.background_music
  const others = tracks.filter((track) => !['music_off', 'music_random', _status.currentMusic].includes(track))
  return others[randomInt(0, others.length - 1)]
}

/** Starts the music at the first press, because browsers block autoplay until then. */
const startMusicOnPress = (): void => {
  const startMusic = (): void => {
    if (ui.backgroundMusic.getAttribute('src')) ui.backgroundMusic.play().catch(() => {})
  }
  for (const press of ['pointerup', 'touchend', 'keydown']) document.addEventListener(press, startMusic, { once: true })
}

const musicFunctions = {
  playBackgroundMusic(): void {
    const { background_music: setting, background_music_src: own } = lib.config
    const { backgroundMusic: player } = ui
    if (setting === 'music_off') {
      player.removeAttribute('src')
      return player.load()
    }
    const track = setting === 'music_random' ? pickOtherTrack() : setting
    _status.currentMusic = track
    if (track !== 'music_custom') player.src = `${lib.assetURL}audio/background/${track}.mp3`
    else if (own) player.src = own
    else return
    player.play().catch(({ name }: DOMException) => name === 'NotAllowedError' && startMusicOnPress())
  },
}
define(game, musicFunctions)

declare global {
  interface Game extends Of<typeof musicFunctions> {}
}
