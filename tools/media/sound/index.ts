/** All sounds by their path in `audio`. Each function returns the samples of one or two channels. */
import { CARDS, EFFECTS } from './effects.ts'
import type { Track } from './instruments.ts'
import { MUSIC } from './music.ts'

export { SAMPLE_RATE } from './instruments.ts'
export { findPeak, measureLoudness } from './level.ts'

const prependFolder = (folder: string, sounds: Record<string, () => Track[]>) => Object.entries(sounds).map(([name, sound]) => [`${folder}/${name}`, sound] as const)

export const SOUNDS: Record<string, () => Track[]> = Object.fromEntries([
  ...prependFolder('effect', EFFECTS),
  ...prependFolder('card', CARDS),
  ...prependFolder('background', MUSIC),
])
