/** How loud the music and all other sounds are. */
export type Volume = 'volumn_background' | 'volumn_audio'

/** From silence, which is 0. */
export const MAX_VOLUME = 8

/** What the player has set, as the browser takes it. */
export const volumeOf = (option: Volume): number => lib.config[option] / MAX_VOLUME

/** The music follows at once. */
export const setVolume = (option: Volume, level: number): void => {
  game.saveConfig(option, level)
  if (option === 'volumn_background') ui.backgroundMusic.volume = volumeOf(option)
}
