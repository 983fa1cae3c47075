/** Which recording a skill speaks with. */
import { define } from '../../base/define.ts'
import { randomInt } from '../../base/random.ts'
import { extensionScriptPath, scripts } from '../../base/functions.ts'

/** Those of an extension lie in its folder: "ext:name:true" is one, "ext:name:3" one of three. */
const speakExtension = (skill: string, audio: string, pick: (count: number) => number): void => {
  const [, extension, kind, ...more] = audio.split(':')
  const count = Number(kind)
  // A browser that has stored the extension has none of its sounds.
  if (!window.shell && scripts.has(extensionScriptPath(extension))) return
  if (more.length || !(kind === 'true' || (Number.isInteger(count) && count > 0))) return
  game.playAudio('..', 'extension', extension, kind === 'true' ? skill : skill + pick(count))
}

/** Lets a skill speak. `pick` chooses among so many recordings; `speaker` is a character that has its own. */
export const speak = (skill: string, pick: (count: number) => number, speaker = ''): void => {
  const { audio } = lib.skill[skill]
  if (typeof audio === 'string' && audio.startsWith('ext:')) return speakExtension(skill, audio, pick)
  let voice = skill
  let kind: Skill['audio'] = audio
  if (Array.isArray(audio)) [voice, kind] = audio
  else if (typeof audio === 'string') {
    voice = audio
    // The voice of another skill.
    if (lib.skill[audio]) kind = lib.skill[audio].audio
  }
  voice += speaker
  if (typeof kind === 'number' && kind > 0) game.playAudio('skill', voice + pick(kind))
  else if (kind) game.playAudio('skill', voice)
  else if (audio !== false) game.playSkillAudio(voice, pick(2))
}

const voices = {
  /** A skill speaks when it is used; one that does without an announcement only when `direct` says so. */
  trySkillAudio(skill: string, player?: Player, direct?: boolean): void {
    game.broadcast((...call: [string, Player?, boolean?]) => game.trySkillAudio(...call), skill, player, direct)
    const info = lib.skill[skill]
    if (!info || (info.direct && !direct) || !lib.config.background_speak) return
    if (lib.skill.global.includes(skill) && !info.forceaudio) return
    const { name, name1, name2 } = player ?? {}
    const speaker = [name, name1, name2].find((id) => id && info.audioname?.includes(id))
    speak(skill, (count) => randomInt(1, count), speaker && `_${speaker}`)
  },
}
define(game, voices)

declare global {
  interface Game extends Of<typeof voices> {}
}
