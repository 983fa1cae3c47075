/** Selects the recording for a skill. */
import { define } from '../../base/define.ts'
import { randomInt } from '../../base/random.ts'
import { mayHaveSounds } from '../../engine/effects/sounds.ts'

/** Plays a recording from an extension's folder: "ext:name:true" has one recording, "ext:name:3" has three. */
const playExtensionVoice = (skill: string, audio: string, pick: (count: number) => number): void => {
  const [, extension, kind, ...more] = audio.split(':')
  const count = Number(kind)
  if (!mayHaveSounds(extension)) return
  if (more.length || !(kind === 'true' || (Number.isInteger(count) && count > 0))) return
  game.playAudio('..', 'extension', extension, kind === 'true' ? skill : skill + pick(count))
}

/** Plays the voice of a skill. `pick` chooses between several recordings, and `speaker` is added to the file name. */
export const playVoice = (skill: string, pick: (count: number) => number, speaker = ''): void => {
  const { audio } = lib.skill[skill]
  if (typeof audio === 'string' && audio.startsWith('ext:')) return playExtensionVoice(skill, audio, pick)
  let voice = skill
  let kind: Skill['audio'] = audio
  if (Array.isArray(audio)) [voice, kind] = audio
  else if (typeof audio === 'string') {
    voice = audio
    // If `audio` is the id of another skill, use the voice of that skill.
    if (lib.skill[audio]) kind = lib.skill[audio].audio
  }
  voice += speaker
  if (typeof kind === 'number' && kind > 0) game.playAudio('skill', voice + pick(kind))
  else if (kind) game.playAudio('skill', voice)
  else if (audio !== false) game.playSkillAudio(voice, pick(2))
}

const voiceFunctions = {
  /** Plays the voice of a skill. A skill with `direct: true` is silent until `logSkill` announces it. */
  trySkillAudio(skill: string, player?: Player, direct?: boolean): void {
    game.broadcast((...call: [string, Player?, boolean?]) => game.trySkillAudio(...call), skill, player, direct)
    const info = lib.skill[skill]
    if (!info || (info.direct && !direct) || !lib.config.background_speak) return
    if (lib.skill.global.includes(skill) && !info.forceaudio) return
    const { name, name1, name2 } = player ?? {}
    const speaker = [name, name1, name2].find((id) => id && info.audioname?.includes(id))
    playVoice(skill, (count) => randomInt(1, count), speaker && `_${speaker}`)
  },
}
define(game, voiceFunctions)

declare global {
  interface Game extends Of<typeof voiceFunctions> {}
}
