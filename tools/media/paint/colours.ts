/** The colours of all pictures: ink, seal red, gold, and the clothes of each kingdom. */

export const INK = '#241d18'
export const SEAL = '#a8281e'
export const GOLD = '#c39a4a'
export const STEEL = '#c4c2b8'
/** The colour of machine lights and of undead eyes. */
export const LIGHT = '#6fd8e6'

/** Adds transparency to a six-digit colour. */
export const withOpacity = (colour: string, opacity: number) =>
  colour.slice(0, 7) +
  Math.round(Math.max(0, Math.min(1, opacity)) * 255)
    .toString(16)
    .padStart(2, '0')

export const mix = (from: string, to: string, share: number) =>
  '#' +
  [1, 3, 5]
    .map((at) => {
      const [a, b] = [from, to].map((colour) => parseInt(colour.slice(at, at + 2), 16))
      return Math.round(a + (b - a) * share)
        .toString(16)
        .padStart(2, '0')
    })
    .join('')

/** Returns a gradient that makes an area look round, with light from the left. */
export function createSheen(canvas: CanvasRenderingContext2D, colour: string, left: number, right: number) {
  const light = canvas.createLinearGradient(left, 0, right, 0)
  for (const [at, shade] of [[0, colour], [0.25, mix(colour, '#ffffff', 0.32)], [0.55, colour], [1, mix(colour, INK, 0.4)]] as const) light.addColorStop(at, shade)
  return light
}

export interface Cloth {
  main: string
  dark: string
  trim: string
}
export interface KingdomColours {
  /** Background colours of the portraits. */
  washes: string[]
  cloths: Cloth[]
}

const cloth = (main: string, dark: string, trim: string): Cloth => ({ main, dark, trim })

/** The colours that `appearances/` can use by name. */
export const CLOTH_COLOURS = {
  red: cloth('#b5382a', '#691a14', '#e8c46c'),
  wine: cloth('#7c2238', '#40101e', '#d9b06a'),
  pink: cloth('#d67f98', '#8a3f58', '#fbe8dc'),
  orange: cloth('#d97a2c', '#853c12', '#f6e0a0'),
  gold: cloth('#cfa238', '#75531a', '#f8ecc0'),
  sand: cloth('#c4a878', '#77603c', '#f3e8cc'),
  brown: cloth('#80573a', '#452b19', '#d9bd86'),
  moss: cloth('#72873e', '#3a4a1c', '#e3d69a'),
  green: cloth('#358256', '#17442b', '#e0cc80'),
  teal: cloth('#2f8c8c', '#14484c', '#e6dcb0'),
  sky: cloth('#74aed2', '#35648a', '#f3f3ea'),
  blue: cloth('#3563a8', '#19315e', '#e0c478'),
  navy: cloth('#2b3558', '#141a30', '#c9a45c'),
  purple: cloth('#74489c', '#3a2056', '#e6c878'),
  black: cloth('#3a363e', '#18161b', '#b8a070'),
  grey: cloth('#858a90', '#44484e', '#dcd8c8'),
  white: cloth('#ebe6d8', '#9a9484', '#cfa448'),
}
export type ClothColour = keyof typeof CLOTH_COLOURS

const KINGDOM_COLOURS: Record<string, KingdomColours> = {
  wei: {
    washes: ['#5a80a6', '#86a9b4', '#34507c', '#7d86ac', '#4b7f8e'],
    cloths: [
      cloth('#2f5583', '#1a3050', '#d3b878'),
      cloth('#4f7a9c', '#2a4a66', '#eadfc0'),
      cloth('#2b3760', '#161f3c', '#c6995a'),
      cloth('#6a7f96', '#3a4a5e', '#e9d9ae'),
    ],
  },
  shu: {
    washes: ['#c9744a', '#d6a052', '#8f3f30', '#c58a6c', '#a8683a'],
    cloths: [
      cloth('#a83a26', '#691f15', '#e4bf6c'),
      cloth('#bf6a31', '#7a3a18', '#f0e0b6'),
      cloth('#7d2b2b', '#481616', '#d3a955'),
      cloth('#b98a4a', '#6f4b22', '#f3e6c4'),
    ],
  },
  wu: {
    washes: ['#5f9a78', '#9db56a', '#2f6a5c', '#6aa5a0', '#7c8c4a'],
    cloths: [
      cloth('#2a6b4d', '#174230', '#dfc47a'),
      cloth('#5f9160', '#33583a', '#f0e5c2'),
      cloth('#245a5e', '#123437', '#d0a45a'),
      cloth('#7f9a5b', '#46592e', '#f0e2b4'),
    ],
  },
  qun: {
    washes: ['#a98f56', '#8f7796', '#7d9390', '#5c5560', '#a87c6a', '#6d7a58'],
    cloths: [
      cloth('#6d5a47', '#3d3127', '#d6bb80'),
      cloth('#585c63', '#2f3238', '#d3c8aa'),
      cloth('#83683a', '#4b3a1b', '#ecdcae'),
      cloth('#74546a', '#42293b', '#dcc08a'),
    ],
  },
  shen: {
    washes: ['#84689f', '#a06a92', '#4a3f78', '#b08a4a'],
    cloths: [
      cloth('#5d3d7c', '#34224b', '#ecc661'),
      cloth('#812f50', '#4a192f', '#f0d06f'),
      cloth('#2d2a55', '#161433', '#e0b853'),
    ],
  },
}
export const getKingdomColours = (group?: string) => KINGDOM_COLOURS[group ?? ''] ?? KINGDOM_COLOURS.qun

/** The light and the dark colour of each card type. */
const CARD_COLOURS: Record<string, [string, string]> = {
  basic: ['#b8432d', '#701d13'],
  trick: ['#3d6a90', '#183550'],
  delay: ['#74529a', '#3d2659'],
  equip: ['#94703a', '#4c3513'],
  fire: ['#d9572b', '#861d10'],
  thunder: ['#5d76c4', '#232f70'],
  other: ['#4c8065', '#1f4232'],
}
export const getCardColours = (type?: string) => CARD_COLOURS[type ?? ''] ?? CARD_COLOURS.other
