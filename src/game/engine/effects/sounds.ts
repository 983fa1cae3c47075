/** Plays sounds and particles on every page, if the settings of that page allow them. */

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
