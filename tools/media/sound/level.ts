/** Measures and adjusts the loudness of sounds. */
import { SAMPLE_RATE, type Track } from './instruments.ts'

/** Returns the loudness in dBFS, measured in the loudest 0.2 seconds. Ignores low frequencies, which small speakers cannot play. */
export function measureLoudness(samples: Track) {
  const window = Math.floor(SAMPLE_RATE * 0.2)
  const hop = window >> 2
  const keep = Math.exp((-2 * Math.PI * 120) / SAMPLE_RATE)
  const heard = new Float32Array(samples.length)
  for (let i = 1; i < samples.length; i++) heard[i] = keep * (heard[i - 1] + samples[i] - samples[i - 1])
  let loudest = 1e-9
  for (let start = 0; start === 0 || start + window <= samples.length; start += hop) {
    let power = 0
    for (let i = start; i < Math.min(samples.length, start + window); i++) power += heard[i] ** 2
    loudest = Math.max(loudest, power / window)
  }
  return 10 * Math.log10(loudest)
}

export const findPeak = (samples: Track) => samples.reduce((most, sample) => Math.max(most, Math.abs(sample)), 0)

/** Changes the loudness of a sound to `decibels`, without peaks above 0.8. Also fades the sound in and out. */
export function adjustLoudness(channels: Track[], decibels: number): Track[] {
  const loud = Math.max(...channels.map(measureLoudness))
  const high = Math.max(...channels.map(findPeak))
  const gain = Math.min(10 ** ((decibels - loud) / 20), 0.8 / (high || 1))
  const [rise, fall] = [SAMPLE_RATE * 0.001, SAMPLE_RATE * 0.03]
  return channels.map((samples) => samples.map((sample, i) => sample * gain * Math.min(1, i / rise) * Math.min(1, (samples.length - 1 - i) / fall)))
}
