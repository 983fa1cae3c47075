/** Sounds and particles of effects. They run on every page, as its settings allow. */

/** Plays the sound at a path below `audio`. */
export const playSound = (...path: string[]): void => {
  game.broadcastAll((path: string[]) => {
    if (lib.config.background_audio) game.playAudio(...path)
  }, path)
}

/** Returns the path of the sound that names a card, in the voice of a seat. */
export const cardVoice = ({ sex }: Player, { name }: CardLike, sound = name): string[] => {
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
