/** Synthesizes instruments. Each function adds its samples to a track. */
import { createRandom } from '../paint/random.ts'

export const SAMPLE_RATE = 44100
const TURN = Math.PI * 2

export type Track = Float32Array
export const createTrack = (seconds: number): Track => new Float32Array(Math.ceil(seconds * SAMPLE_RATE))

/** Adds a sound that starts after `at` seconds. `sample` calculates the sound. */
function addSamples(out: Track, at: number, seconds: number, sample: (time: number) => number) {
  const start = Math.round(at * SAMPLE_RATE)
  const end = Math.min(out.length, start + Math.floor(seconds * SAMPLE_RATE))
  for (let i = start; i < end; i++) out[i] += sample((i - start) / SAMPLE_RATE)
}

interface StringOptions {
  volume?: number
  seconds?: number
  /** The strength of the overtones, from 0 to 1. */
  bright?: number
  /** The change of the pitch at the beginning, such as 0.05 for 5 % higher. */
  bend?: number
  /** The strength of the vibrato. */
  vibrato?: number
}

/** Adds the sound of a plucked zither string: a short wave that repeats and fades. */
export function addString(out: Track, at: number, pitch: number, { volume = 0.5, seconds = 2.5, bright = 0.5, bend = 0, vibrato = 0 }: StringOptions = {}) {
  const noise = createRandom(`${pitch} ${at}`)
  const period = Math.ceil(SAMPLE_RATE / pitch) + 2
  const size = period * 2
  const string = new Float32Array(size)
  const soft = Math.max(0.14, 0.38 - pitch / 3600)
  const length = SAMPLE_RATE / pitch - soft
  const overtones = Math.min(26, Math.floor(9000 / pitch))
  let pluckNoise = 0
  for (let i = 0; i < period; i++) {
    let value = 0
    // The string is plucked at 17 % of its length.
    for (let n = 1; n <= overtones; n++) value += (Math.sin(n * Math.PI * 0.17) / n ** (2 - bright * 0.9)) * Math.sin((TURN * n * (i - period) * pitch) / SAMPLE_RATE)
    pluckNoise += (noise() * 2 - 1 - pluckNoise) * 0.4
    string[i] = value * 0.8 + pluckNoise * 0.1 * bright
  }
  const loss = 0.001 ** (1 / (pitch * seconds * 1.6))
  let write = period
  let previous = 0
  let drift = 0
  addSamples(out, at, seconds, (time) => {
    const behind = bend || vibrato ? length / (1 + bend * Math.exp(-time * 9) + vibrato * Math.min(1, time * 2) * Math.sin(TURN * 5.2 * time)) : length
    const place = write - behind + (write < behind ? size : 0)
    const whole = Math.floor(place)
    const value = string[whole] * (1 - place + whole) + string[whole + 1 === size ? 0 : whole + 1] * (place - whole)
    const next = (value * (1 - soft) + previous * soft) * loss
    previous = value
    string[write] = next
    write = write + 1 === size ? 0 : write + 1
    drift += (next - drift) * 0.002
    return (next - drift) * volume * Math.min(1, time * 900) * Math.min(1, (seconds - time) * 8)
  })
}

/** Adds a drum. `snap` is the volume of the stick. */
export function addDrum(out: Track, at: number, { pitch = 70, volume = 0.9, seconds = 0.7, snap = 0.35 } = {}) {
  const noise = createRandom('drum')
  let phase = 0
  let skin = 0
  addSamples(out, at, seconds, (time) => {
    phase += (TURN * pitch * (1 + 1.6 * Math.exp(-time * 38))) / SAMPLE_RATE
    skin += (noise() * 2 - 1 - skin) * 0.22
    const body = (Math.sin(phase) + 0.35 * Math.sin(phase * 1.59)) * Math.exp((-time * 6.5) / seconds)
    return volume * (body + snap * skin * 2 * Math.exp(-time * 70)) * Math.min(1, time * 2500) * Math.min(1, (seconds - time) * 30)
  })
}

/** Returns a tone with overtones. `ratios` are their frequencies relative to `pitch`, and `weight` returns the volume of each. */
const createTone = (ratios: number[], weight: (index: number, time: number) => number) => (pitch: number, time: number) =>
  ratios.reduce((sum, ratio, i) => sum + Math.sin(TURN * pitch * ratio * time + i * 1.7) * weight(i, time), 0)

/** Adds a gong, or a bell if the pitch is high. The overtones fade in. */
export function addGong(out: Track, at: number, { pitch = 150, volume = 0.5, seconds = 3 } = {}) {
  const tone = createTone([1, 1.48, 1.93, 2.41, 2.97, 3.62, 4.4, 5.31, 6.2], (i, time) => (Math.exp((-time * (1.1 + i * 0.55) * 2) / seconds) * (i ? Math.min(1, time * (22 - i)) : 1)) / (1 + i * 0.32))
  addSamples(out, at, seconds, (time) => tone(pitch, time) * volume * 0.3 * Math.min(1, time * 400) * Math.min(1, (seconds - time) * 6))
}

/** Adds the ringing of a steel blade. */
export function addBlade(out: Track, at: number, { pitch = 1850, volume = 0.4, seconds = 0.9 } = {}) {
  const tone = createTone([1, 1.51, 2.27, 2.83, 3.91], (i, time) => Math.exp((-time * (5 + i * 3)) / seconds) / (1 + i * 0.6))
  addSamples(out, at, seconds, (time) => tone(pitch, time) * volume * 0.45 * Math.min(1, time * 900) * Math.min(1, (seconds - time) * 20))
}

export function addWoodBlock(out: Track, at: number, { pitch = 900, volume = 0.5, seconds = 0.09 } = {}) {
  addSamples(out, at, seconds, (time) => volume * (Math.sin(TURN * pitch * time) + 0.5 * Math.sin(TURN * pitch * 2.7 * time)) * Math.exp((-time * 7) / seconds) * Math.min(1, time * 2000) * Math.min(1, (seconds - time) * 200))
}

/** Adds the sound of moving air. The pitch decides whether it sounds like a swing, an arrow, paper, fire or wind. */
export function addAir(out: Track, at: number, { from = 500, to = 3000, volume = 0.5, seconds = 0.25, narrow = 1.6, peak = 0.4, seed = 3 } = {}) {
  const noise = createRandom(`air ${seed}`)
  let low = 0
  let band = 0
  addSamples(out, at, seconds, (time) => {
    const along = time / seconds
    const cut = 2 * Math.sin(Math.PI * Math.min(0.16, (from * (to / from) ** along) / SAMPLE_RATE))
    low += cut * band
    band += cut * (noise() * 2 - 1 - low - band / narrow)
    const swell = along < peak ? Math.sin(((along / peak) * Math.PI) / 2) : Math.cos((((along - peak) / (1 - peak)) * Math.PI) / 2)
    return band * volume * swell ** 2
  })
}

export function addFlute(out: Track, at: number, pitch: number, { volume = 0.14, seconds = 2 } = {}) {
  const noise = createRandom(`flute ${pitch} ${at}`)
  let phase = 0
  let breath = 0
  addSamples(out, at, seconds, (time) => {
    const vibrato = Math.min(1, time * 1.1) * 0.006 * Math.sin(TURN * 4.8 * time)
    phase += (TURN * pitch * (1 - 0.03 * Math.exp(-time * 18) + vibrato)) / SAMPLE_RATE
    breath += (noise() * 2 - 1 - breath) * 0.3
    const tone = Math.sin(phase) + 0.28 * Math.sin(2 * phase) + 0.1 * Math.sin(3 * phase)
    return volume * Math.min(1, time / 0.14) * Math.min(1, (seconds - time) / 0.35) * (tone + breath * 0.09)
  })
}

/** Returns the track with reverb, from four comb filters and two all-pass filters. `side` makes the two stereo channels slightly different. */
export function addReverb(dry: Track, { share = 0.25, size = 1, side = 0 } = {}): Track {
  const createDelays = (lengths: number[]) => lengths.map((length) => ({ buffer: new Float32Array(Math.round((length + side * 23) * size)), position: 0, filtered: 0 }))
  const combs = createDelays([1557, 1617, 1491, 1422])
  const passes = createDelays([225, 556])
  return dry.map((sample) => {
    let wet = 0
    for (const comb of combs) {
      const old = comb.buffer[comb.position]
      comb.filtered = old * 0.72 + comb.filtered * 0.28
      comb.buffer[comb.position] = sample + comb.filtered * 0.82
      comb.position = (comb.position + 1) % comb.buffer.length
      wet += old / 4
    }
    for (const pass of passes) {
      const old = pass.buffer[pass.position]
      const through = old - 0.5 * wet
      pass.buffer[pass.position] = wet + 0.5 * through
      pass.position = (pass.position + 1) % pass.buffer.length
      wet = through
    }
    return sample * (1 - share * 0.4) + wet * share
  })
}
