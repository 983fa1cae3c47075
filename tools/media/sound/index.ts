/** All sounds by their path in `audio`, as channels of samples. Sounds of cards are the same for men and women. */
import { CARDS, EFFECTS } from './effects.ts'
import type { Track } from './instruments.ts'
import { MUSIC } from './music.ts'

export { RATE } from './instruments.ts'
export { loudness, peak } from './level.ts'

const under = (folder: string, sounds: Record<string, () => Track[]>) => Object.entries(sounds).map(([name, sound]) => [`${folder}/${name}`, sound] as const)

export const SOUNDS: Record<string, () => Track[]> = Object.fromEntries([
  ...under('effect', EFFECTS),
  ...under('card', CARDS),
  ...under('background', MUSIC),
])
