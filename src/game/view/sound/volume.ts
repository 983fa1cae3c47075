/** The volume of the music, and of all other sounds. */
export type Volume = 'volumn_background' | 'volumn_audio'

/** Volumes range from 0, which is silent, to this value. */
export const MAX_VOLUME = 8

/** Returns the volume as an audio element expects it, from 0 to 1. */
export const getVolume = (option: Volume): number => lib.config[option] / MAX_VOLUME

/** Stores the volume, and applies it to the music immediately. */
export const setVolume = (option: Volume, level: number): void => {
  game.saveConfig(option, level)
  if (option === 'volumn_background') ui.backgroundMusic.volume = getVolume(option)
}
