/** Plays sounds and particles on every page, if the settings of that page allow them. */
import { mayExist } from '../../base/assets.ts'
import { extensionScriptPath, extensionSources } from '../../base/functions.ts'

/** Plays a sound. `path` is its path below the folder `audio`. */
export const playSound = (...path: string[]): void => {
  game.broadcastAll((path: string[]) => {
    if (lib.config.background_audio) game.playAudio(...path)
  }, path)
}

/** Returns the path of the recording in which a male or female voice says the name of a card. */
export const getCardVoice = ({ sex }: Player, { name }: CardLike, sound = name): string[] => {
  const voice = sex === 'female' ? 'female' : 'male'
  const { audio } = lib.card[name]
  if (typeof audio === 'string' && audio.startsWith('ext:')) return ['..', 'extension', audio.slice(4), `${name}_${voice}`]
  return ['card', voice, sound]
}

/** Returns false for extensions that are stored in the browser, because they have no sound files. */
export const mayHaveSounds = (extension: string): boolean => !!window.shell || !extensionSources.has(extensionScriptPath(extension))

/** Returns true if a skill speaks, which replaces the sound of the card that it makes. A skill without recordings is silent. */
export const hasVoice = (skill: string): boolean => {
  const { audio } = lib.skill[skill]
  if (!audio) return false
  const voice = typeof audio === 'string' ? audio : Array.isArray(audio) ? audio[0] : skill
  if (voice.startsWith('ext:')) return mayHaveSounds(voice.split(':')[1])
  return ['', 1].some((number) => mayExist(`audio/skill/${voice}${number}.mp3`))
}

/** Shows flames, sparks or leaves over a seat. */
export const playParticles = (player: Player, kind: 'fire' | 'thunder' | 'recover'): void => {
  game.broadcastAll(
    (player: Player, kind: 'fire' | 'thunder' | 'recover') => {
      if (lib.config.animation && !lib.config.low_performance) player[`$${kind}`]()
    },
    player,
    kind,
  )
}
