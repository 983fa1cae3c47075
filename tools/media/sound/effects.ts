/** Short sound effects. */
import { addAir, addBlade, addWoodBlock, addDrum, addFlute, addGong, addReverb, addString, createTrack, type Track } from './instruments.ts'
import { adjustLoudness } from './level.ts'

/** Returns the frequency of a note of the pentatonic scale on D. Step 0 is the D above middle C. */
export const getPitch = (step: number) => 293.66 * 2 ** ([0, 2, 4, 7, 9][((step % 5) + 5) % 5] / 12 + Math.floor(step / 5))

const createEffect =
  (seconds: number, addSounds: (out: Track) => void, { loudness = -21, echo = 0.16 } = {}) =>
  () => {
    const out = createTrack(seconds)
    addSounds(out)
    return adjustLoudness([addReverb(out, { share: echo })], loudness)
  }

const addSwing = (out: Track, at = 0, volume = 0.5) => addAir(out, at, { from: 900, to: 4200, seconds: 0.16, volume, peak: 0.8 })
const addArrows = (out: Track, count: number, spread: number) => {
  for (let i = 0; i < count; i++) {
    const at = (i / count) * spread + (i % 3) * 0.013
    addAir(out, at, { from: 4200, to: 1400, seconds: 0.2, volume: 0.35, narrow: 4, peak: 0.5, seed: i })
    addWoodBlock(out, at + 0.2, { pitch: 260 + (i % 4) * 40, volume: 0.22, seconds: 0.07 })
  }
}
const addFlames = (out: Track, at: number, seconds: number, volume = 0.6) => {
  addAir(out, at, { from: 260, to: 900, seconds, volume, narrow: 0.9, peak: 0.25, seed: 5 })
  for (let i = 0; i < seconds * 22; i++) addWoodBlock(out, at + ((i * 0.618) % 1) * seconds * 0.9, { pitch: 1400 + ((i * 377) % 1900), volume: 0.08, seconds: 0.014 })
}
const addThunder = (out: Track, at: number) => {
  addAir(out, at, { from: 5200, to: 500, seconds: 0.28, volume: 0.9, narrow: 0.8, peak: 0.05, seed: 8 })
  for (let i = 0; i < 5; i++) addDrum(out, at + 0.1 + i * 0.13, { pitch: 46 - i * 2, volume: 0.8 - i * 0.13, seconds: 0.9, snap: 0.5 })
  addAir(out, at + 0.1, { from: 240, to: 90, seconds: 1.4, volume: 1.1, narrow: 0.8, peak: 0.1, seed: 9 })
}
const addChains = (out: Track, count: number, at = 0) => {
  for (let i = 0; i < count; i++) addBlade(out, at + i * 0.065 + (i % 2) * 0.01, { volume: 0.25, seconds: 0.22, pitch: 2300 + ((i * 397) % 900) })
}
const addHooves = (out: Track, times: number[], volume = 0.5) => {
  for (const [i, at] of times.entries()) {
    addWoodBlock(out, at, { pitch: i % 2 ? 430 : 520, volume, seconds: 0.08 })
    addDrum(out, at, { pitch: 120, volume: volume * 0.7, seconds: 0.12 })
  }
}
const addStrings = (out: Track, notes: [at: number, step: number][], options: Parameters<typeof addString>[3] = {}) => {
  for (const [at, step] of notes) addString(out, at, getPitch(step), options)
}

/** Files in `audio/effect`. */
export const EFFECTS: Record<string, () => Track[]> = {
  damage: createEffect(0.8, (out) => {
    addSwing(out)
    addDrum(out, 0.12, { pitch: 82, seconds: 0.45, snap: 0.9 })
    addBlade(out, 0.12, { volume: 0.3, seconds: 0.5 })
  }),
  damage2: createEffect(1.4, (out) => {
    addAir(out, 0, { from: 600, to: 4800, seconds: 0.2, volume: 0.6, peak: 0.8 })
    addDrum(out, 0.15, { pitch: 62, volume: 1, snap: 1 })
    addDrum(out, 0.27, { pitch: 74, volume: 0.7, seconds: 0.5, snap: 0.7 })
    addBlade(out, 0.15, { pitch: 1500, seconds: 0.8 })
    addGong(out, 0.15, { pitch: 120, volume: 0.3, seconds: 1.2 })
  }, { loudness: -19, echo: 0.2 }),
  loseHp: createEffect(1, (out) => {
    addDrum(out, 0, { pitch: 58, volume: 0.4, seconds: 0.5, snap: 0.5 })
    addDrum(out, 0.24, { pitch: 52, volume: 0.3, seconds: 0.5, snap: 0.4 })
    addString(out, 0.02, getPitch(0) * 0.944, { volume: 0.6, seconds: 0.9, bright: 0.7 })
  }, { loudness: -23, echo: 0.2 }),
  recover: createEffect(1.7, (out) => addStrings(out, [5, 7, 8, 10, 12].map((step, i) => [i * 0.085, step]), { seconds: 1.3, bright: 0.7 }), { loudness: -23, echo: 0.3 }),
  link: createEffect(0.8, (out) => addChains(out, 7), { loudness: -25, echo: 0.12 }),
  equip1: createEffect(1, (out) => {
    addAir(out, 0, { from: 2600, to: 6500, seconds: 0.26, volume: 0.35, peak: 0.85, narrow: 4 })
    addBlade(out, 0.2, { volume: 0.5, seconds: 0.78, pitch: 2100 })
  }, { loudness: -26 }),
  equip2: createEffect(0.7, (out) => {
    addDrum(out, 0, { pitch: 130, volume: 0.6, seconds: 0.2, snap: 1 })
    for (let i = 0; i < 5; i++) addBlade(out, 0.03 + i * 0.035, { volume: 0.2, seconds: 0.18, pitch: 1300 + i * 170 })
  }, { loudness: -25 }),
  equip3: createEffect(0.9, (out) => addHooves(out, [0, 0.12, 0.3, 0.42]), { loudness: -25 }),
  equip4: createEffect(0.9, (out) => addHooves(out, [0, 0.1, 0.2, 0.34, 0.44, 0.54]), { loudness: -25 }),
  equip5: createEffect(1.3, (out) => {
    addGong(out, 0, { pitch: 620, volume: 0.5, seconds: 1.2 })
    addString(out, 0.05, getPitch(12), { volume: 0.25, seconds: 1.1 })
  }, { loudness: -26, echo: 0.25 }),
  win: createEffect(4.4, (out) => {
    const tune: [number, number][] = [[0, 5], [0.18, 7], [0.36, 8], [0.54, 10], [0.9, 8], [1.08, 10], [1.44, 12], [1.8, 15]]
    addStrings(out, tune, { seconds: 2.2, bright: 0.8 })
    addStrings(out, tune.map(([at, step]) => [at, step - 5]), { seconds: 2.2, volume: 0.35 })
    for (const at of [0, 0.36, 0.9, 1.26, 1.44, 1.62, 1.8]) addDrum(out, at, { volume: at === 1.8 ? 0.8 : 0.45, seconds: 0.5 })
    addGong(out, 1.8, { pitch: 170, volume: 0.55, seconds: 2.5 })
  }, { loudness: -20, echo: 0.3 }),
  lose: createEffect(4.4, (out) => {
    for (const [at, step] of [[0, 8], [0.5, 7], [1, 5], [1.6, 3]]) addString(out, at, getPitch(step) / 2, { seconds: 2.6, bright: 0.25, bend: 0.02, vibrato: 0.005 })
    addFlute(out, 0.9, getPitch(3), { seconds: 2.8 })
    addDrum(out, 1.6, { pitch: 48, volume: 0.8, seconds: 1.2, snap: 0.1 })
  }, { loudness: -23, echo: 0.35 }),
  tie: createEffect(2.6, (out) => {
    addStrings(out, [[0, 5], [0.3, 8], [0.6, 5]], { seconds: 1.9 })
    addDrum(out, 0.6, { pitch: 64, volume: 0.5, seconds: 0.6 })
  }, { loudness: -23, echo: 0.3 }),
}

/** Files in `audio/card/male` and `audio/card/female`: sounds of cards, without voices. */
export const CARDS: Record<string, () => Track[]> = {
  sha: createEffect(0.6, (out) => {
    addSwing(out, 0, 0.7)
    addBlade(out, 0.13, { volume: 0.25, seconds: 0.45, pitch: 2300 })
  }, { loudness: -25 }),
  sha_fire: createEffect(1, (out) => {
    addSwing(out)
    addFlames(out, 0.08, 0.9)
  }, { loudness: -24 }),
  sha_thunder: createEffect(1.8, (out) => {
    addSwing(out)
    addThunder(out, 0.1)
  }, { loudness: -22 }),
  shan: createEffect(0.5, (out) => {
    addAir(out, 0, { from: 2600, to: 700, seconds: 0.2, volume: 0.5, peak: 0.3 })
    addAir(out, 0.14, { from: 700, to: 2400, seconds: 0.22, volume: 0.35, peak: 0.6, seed: 4 })
  }, { loudness: -27 }),
  tao: createEffect(1.2, (out) => addStrings(out, [[0, 8], [0.1, 10], [0.2, 13]], { seconds: 1, bright: 0.8 }), { loudness: -26, echo: 0.3 }),
  jiu: createEffect(1.1, (out) => {
    for (let i = 0; i < 9; i++) addWoodBlock(out, i * 0.07 + (i % 2) * 0.02, { pitch: 520 + i * 46, volume: 0.3, seconds: 0.06 })
    addGong(out, 0.68, { pitch: 980, volume: 0.2, seconds: 0.4 })
  }, { loudness: -28 }),
  wuxie: createEffect(1.3, (out) => {
    addGong(out, 0, { pitch: 480, volume: 0.6, seconds: 1.2 })
    addAir(out, 0, { from: 5200, to: 1800, seconds: 0.2, volume: 0.3 })
  }, { loudness: -26, echo: 0.3 }),
  juedou: createEffect(1.5, (out) => {
    addGong(out, 0, { pitch: 190, volume: 0.7, seconds: 1.4 })
    for (const at of [0.25, 0.42, 0.52]) addBlade(out, at, { pitch: 1900 + at * 900, volume: 0.35, seconds: 0.4 })
  }, { loudness: -24 }),
  nanman: createEffect(1.8, (out) => {
    for (const [i, at] of [0, 0.25, 0.5, 0.62, 0.75, 1].entries()) addDrum(out, at, { pitch: i % 2 ? 66 : 52, volume: 0.7, seconds: 0.6, snap: 1 })
    addFlute(out, 0.1, getPitch(2), { volume: 0.3, seconds: 1.3 })
  }, { loudness: -22 }),
  wanjian: createEffect(1.2, (out) => addArrows(out, 14, 0.75), { loudness: -25 }),
  huogong: createEffect(1.2, (out) => addFlames(out, 0, 1.1, 0.8), { loudness: -25 }),
  shandian: createEffect(1.9, (out) => addThunder(out, 0), { loudness: -22 }),
  tiesuo: createEffect(1, (out) => addChains(out, 11), { loudness: -27 }),
  lebu: createEffect(1.9, (out) => {
    addFlute(out, 0, getPitch(8), { seconds: 0.7 })
    addFlute(out, 0.55, getPitch(10), { seconds: 1.2 })
  }, { loudness: -28, echo: 0.35 }),
  bingliang: createEffect(1, (out) => {
    for (let i = 0; i < 5; i++) addAir(out, i * 0.09, { from: 1800, to: 900, seconds: 0.16, volume: 0.3, seed: i })
    addWoodBlock(out, 0.5, { pitch: 240, volume: 0.5, seconds: 0.12 })
  }, { loudness: -28 }),
  wuzhong: createEffect(1.1, (out) => addStrings(out, [[0, 10], [0.08, 12], [0.16, 14], [0.24, 15]], { seconds: 0.8, bright: 0.9, volume: 0.35 }), { loudness: -28, echo: 0.3 }),
  guohe: createEffect(0.8, (out) => {
    for (const at of [0, 0.09, 0.17, 0.28]) addWoodBlock(out, at, { pitch: 300 + at * 500, volume: 0.5, seconds: 0.11 })
    addAir(out, 0.25, { from: 1500, to: 400, seconds: 0.4, volume: 0.3 })
  }, { loudness: -27 }),
  shunshou: createEffect(0.5, (out) => {
    addAir(out, 0, { from: 1400, to: 4600, seconds: 0.18, volume: 0.4, peak: 0.7 })
    addWoodBlock(out, 0.2, { pitch: 760, volume: 0.25, seconds: 0.06 })
  }, { loudness: -28 }),
  jiedao: createEffect(1, (out) => {
    addAir(out, 0, { from: 2600, to: 6500, seconds: 0.24, volume: 0.3, peak: 0.85, narrow: 4 })
    addBlade(out, 0.18, { pitch: 1700, volume: 0.4, seconds: 0.4 })
    addSwing(out, 0.45)
    addBlade(out, 0.58, { pitch: 2300, volume: 0.3, seconds: 0.4 })
  }, { loudness: -26 }),
  yuanjiao: createEffect(1.4, (out) => {
    addStrings(out, [[0, 5], [0.16, 8]], { seconds: 1 })
    addDrum(out, 0.45, { pitch: 130, volume: 0.4, seconds: 0.3, snap: 0.8 })
    addBlade(out, 0.45, { volume: 0.2, seconds: 0.5 })
  }, { loudness: -26, echo: 0.3 }),
  zhibi: createEffect(1.2, (out) => {
    addAir(out, 0, { from: 1800, to: 3200, seconds: 0.22, volume: 0.3, seed: 6 })
    addStrings(out, [[0.18, 12], [0.34, 9]], { seconds: 0.8, bright: 0.7 })
  }, { loudness: -27, echo: 0.3 }),
  yiyi: createEffect(1.7, (out) => addStrings(out, [[0, 10], [0.22, 8], [0.44, 5]], { seconds: 1.2, bright: 0.3 }), { loudness: -26, echo: 0.35 }),
  jinchan: createEffect(1, (out) => {
    for (let i = 0; i < 8; i++) addWoodBlock(out, i * 0.04, { pitch: 2100 + (i % 2) * 500, volume: 0.3, seconds: 0.035 })
    addAir(out, 0.35, { from: 900, to: 3800, seconds: 0.3, volume: 0.4, peak: 0.6 })
  }, { loudness: -27 }),
  qijia: createEffect(1.1, (out) => {
    for (const [i, at] of [0, 0.1, 0.18, 0.24].entries()) addBlade(out, at, { pitch: 1700 - i * 180, volume: 0.3, seconds: 0.3 })
    addDrum(out, 0.4, { pitch: 120, volume: 0.5, seconds: 0.3, snap: 1 })
  }, { loudness: -26 }),
  zengbin: createEffect(1.3, (out) => addHooves(out, [0, 0.14, 0.28, 0.42, 0.56, 0.7, 0.84]), { loudness: -26 }),
  shengdong: createEffect(1.2, (out) => {
    for (const at of [0, 0.12, 0.24]) addDrum(out, at, { pitch: 150, volume: 0.6, seconds: 0.25, snap: 1 })
    addSwing(out, 0.5)
    addBlade(out, 0.62, { pitch: 2100, volume: 0.3, seconds: 0.45 })
  }, { loudness: -26 }),
  caomu: createEffect(1.5, (out) => {
    for (let i = 0; i < 6; i++) addAir(out, i * 0.16, { from: 3200 - (i % 2) * 900, to: 1900, seconds: 0.28, volume: 0.3, seed: i })
  }, { loudness: -27 }),
  fulei: createEffect(1.9, (out) => addThunder(out, 0), { loudness: -24 }),
  du: createEffect(1.1, (out) => {
    for (let i = 0; i < 7; i++) addWoodBlock(out, i * 0.09 + (i % 3) * 0.02, { pitch: 380 + ((i * 173) % 260), volume: 0.4, seconds: 0.08 })
    addStrings(out, [[0.1, 3]], { seconds: 0.9, volume: 0.3, bend: -0.05 })
  }, { loudness: -27 }),
  huoshaolianying: createEffect(1.8, (out) => {
    addSwing(out)
    addFlames(out, 0.1, 1.6, 0.9)
  }, { loudness: -24 }),
  shuiyanqijunx: createEffect(1.8, (out) => {
    for (let i = 0; i < 3; i++) addAir(out, i * 0.4, { from: 500, to: 1500, seconds: 0.9, volume: 0.6, narrow: 0.9, seed: i })
  }, { loudness: -25 }),
  lianjunshengyan: createEffect(1.6, (out) => {
    addStrings(out, [[0, 5], [0.12, 8], [0.24, 10], [0.48, 12]], { seconds: 1 })
    for (const at of [0, 0.24, 0.48]) addDrum(out, at, { pitch: 110, volume: 0.35, seconds: 0.3, snap: 0.8 })
  }, { loudness: -25, echo: 0.3 }),
  lulitongxin: createEffect(1.4, (out) => {
    for (const at of [0, 0.3]) addDrum(out, at, { pitch: 110, volume: 0.4, seconds: 0.4, snap: 0.8 })
    addStrings(out, [[0.3, 5], [0.3, 8], [0.3, 10]], { seconds: 1 })
  }, { loudness: -25, echo: 0.3 }),
  diaohulishan: createEffect(1.3, (out) => {
    addAir(out, 0, { from: 420, to: 800, seconds: 0.6, volume: 0.8, narrow: 3, seed: 7 })
    addWoodBlock(out, 0.65, { pitch: 520, volume: 0.4, seconds: 0.1 })
    addWoodBlock(out, 0.8, { pitch: 420, volume: 0.3, seconds: 0.1 })
  }, { loudness: -26 }),
  xietianzi: createEffect(1.5, (out) => {
    addGong(out, 0, { pitch: 330, volume: 0.5, seconds: 1.3 })
    addStrings(out, [[0.2, 3], [0.4, 5]], { seconds: 1 })
  }, { loudness: -26, echo: 0.3 }),
  chiling: createEffect(1.6, (out) => {
    addGong(out, 0, { pitch: 260, volume: 0.6, seconds: 1.5 })
    for (const at of [0, 0.2, 0.4]) addDrum(out, at, { pitch: 120, volume: 0.35, seconds: 0.3, snap: 0.8 })
  }, { loudness: -25, echo: 0.3 }),
  taoyuan: createEffect(2.2, (out) => addStrings(out, [[0, 5], [0.2, 8], [0.4, 10], [0.6, 13]], { seconds: 1.5 }), { loudness: -26, echo: 0.35 }),
  wugu: createEffect(2, (out) => addStrings(out, [[0, 5], [0.14, 7], [0.28, 8], [0.42, 7], [0.56, 10]], { seconds: 1.3 }), { loudness: -26, echo: 0.3 }),
}
