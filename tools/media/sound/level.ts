/** How loud a sound is to the ear, and bringing it to a wanted loudness. */
import { RATE, type Track } from './instruments.ts'

/** The loudest 0.2 seconds in decibels below full scale, after taking off the deep tones that small speakers and ears miss. */
export function loudness(samples: Track) {
  const window = Math.floor(RATE * 0.2)
  const hop = window >> 2
  const keep = Math.exp((-2 * Math.PI * 120) / RATE)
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

export const peak = (samples: Track) => samples.reduce((most, sample) => Math.max(most, Math.abs(sample)), 0)

/** Scales the channels of a sound together; a peak never passes 0.8 of full scale. Both ends fade to silence. */
export function level(channels: Track[], decibels: number): Track[] {
  const loud = Math.max(...channels.map(loudness))
  const high = Math.max(...channels.map(peak))
  const gain = Math.min(10 ** ((decibels - loud) / 20), 0.8 / (high || 1))
  const [rise, fall] = [RATE * 0.001, RATE * 0.03]
  return channels.map((samples) => samples.map((sample, i) => sample * gain * Math.min(1, i / rise) * Math.min(1, (samples.length - 1 - i) / fall)))
}
