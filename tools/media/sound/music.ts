/**
 * Calm pieces for zither and flute, with a pentatonic melody and a slow bass. They begin and end with silence, so that they can be repeated.
 */
import { createRandom } from '../paint/random.ts'
import { getPitch } from './effects.ts'
import { addDrum, addFlute, addReverb, addString, createTrack, type Track } from './instruments.ts'
import { adjustLoudness } from './level.ts'

/** The notes of each bar. */
type Phrase = [beat: number, step: number][][]

/** The possible rhythms of a bar, in beats. */
const RHYTHMS = [[0, 1, 2], [0, 1, 1.5, 2, 3], [0, 1.5, 2, 2.5], [0, 1, 2, 3], [0, 0.5, 1, 2, 2.5, 3], [0.5, 1, 2]]
const BARS = 24

function composePiece(seed: string, { beat = 0.82, drums = 0, bass = -10 } = {}) {
  const random = createRandom(seed)
  const out = createTrack(BARS * 4 * beat + 4.5)
  const composePhrase = (): Phrase => {
    let step = 5
    return [0, 1, 2, 3].map((bar) =>
      (bar === 3 ? [0] : random.pick(RHYTHMS)).map((at) => {
        step = Math.max(1, Math.min(12, step + random.pick([-2, -1, -1, 0, 1, 1, 2])))
        return [at, bar === 3 ? random.pick([5, 8]) : step]
      }),
    )
  }
  const [first, second, third] = [composePhrase(), composePhrase(), composePhrase()]
  const form = [first, second, first, third, second, first]

  for (let bar = 0; bar < BARS; bar++) {
    const start = bar * 4 * beat
    const section = bar >> 2
    const melody = form[section][bar % 4]
    const root = [0, 3, 2, 0][bar % 4] + bass
    addString(out, start, getPitch(root + 5), { volume: 0.42, seconds: 3.6, bright: 0.15 })
    if (bar < BARS - 1) addString(out, start + 2 * beat, getPitch(root + 8), { volume: 0.25, seconds: 2.6, bright: 0.15 })
    for (const [at, step] of melody) {
      const moment = start + at * beat + random() * 0.018
      addString(out, moment, getPitch(step), {
        volume: 0.34 + random() * 0.12,
        seconds: 2.8,
        bright: 0.45 + random() * 0.25,
        bend: random() < 0.2 ? -0.055 : 0,
        vibrato: random() < 0.35 ? 0.005 : 0,
      })
      if (random() < 0.14) addString(out, moment + 0.03, getPitch(step + 5), { volume: 0.16, seconds: 1.8 })
    }
    // Every eighth bar ends with a descending glissando.
    if (bar % 8 === 7 && bar < BARS - 1) for (let i = 0; i < 7; i++) addString(out, start + 2.4 * beat + i * 0.06, getPitch(12 - i), { volume: 0.13, seconds: 1.6, bright: 0.7 })
    if (section % 3 === 2) for (const [at, step] of melody.slice(0, 2)) addFlute(out, start + at * beat, getPitch(step), { seconds: beat * 1.9, volume: 0.06 })
    if (drums && bar < BARS - 1) for (const at of [0, 1.5, 2, 3]) addDrum(out, start + at * beat, { pitch: at ? 88 : 60, volume: drums * (at ? 0.4 : 0.8), seconds: 0.5, snap: 0.2 })
  }
  return adjustLoudness([addReverb(out, { share: 0.34, size: 1.3 }), addReverb(out, { share: 0.34, size: 1.3, side: 1 })], -27)
}

/** Files in `audio/background`. */
export const MUSIC: Record<string, () => Track[]> = {
  music_default: () => composePiece('spring river'),
  music_diaochan: () => composePiece('moon over the terrace', { beat: 0.95 }),
  music_shezhan: () => composePiece('words like swords', { beat: 0.62, drums: 0.3 }),
  music_danji: () => composePiece('a thousand miles alone', { beat: 0.52, drums: 0.45 }),
}
