/**
 * Chooses the appearance of a person. Versions such as `caocao` and `re_caocao` have the same face, but different clothes and backgrounds.
 */
import { getKingdomColours } from '../colours.ts'
import { createRandom } from '../random.ts'
import { FAMOUS } from './famous.ts'
import type { Weapon, Beard, Gesture, Look, ShoulderArmour, Occupation, Scene } from './look.ts'
import { parseAppearance } from './words.ts'

export interface Person {
  id: string
  name: string
  sex?: string
  group?: string
  /** The character pack. Some packs have their own style of clothes. */
  pack?: string
  /** The words that define the appearance (see `words.ts`). */
  appearance?: string
  /** The number of the alternative picture (a skin), beginning at 1. */
  skin?: number
}

const VERSION_PREFIX = /^(re|sp|shen|jsp|xin|old|gz|ol|jg|diy|ns|boss|chess|leader|jun|tw|yxs)_/
/** Returns the id of a person without the version, such as `caocao` for `re_caocao`. */
export function getPersonId(id: string): string {
  const plain = id.replace(VERSION_PREFIX, '')
  return plain === id ? id.replace(/(\d+|sp)$/, '') || id : getPersonId(plain)
}

const WESTERN_PACKS = /^(mode_)?(hearth|stone|gwent|mtg|ow)$/
const SWORDSMAN_PACKS = /^(swd|gujian|xianjian|xiake|zhuogui)$/

const OCCUPATIONS_BY_NAME: [name: RegExp, man: Occupation, woman: Occupation][] = [
  [/[后妃姬]$|夫人|公主|女王|太后|皇后|娘娘/, 'lord', 'noble'],
  [/[帝皇王]$|大帝|君主|国王/, 'lord', 'noble'],
  [/道|仙$|真人|天师|左慈|于吉|张角|南华/, 'priest', 'lady'],
  [/僧|禅师|和尚/, 'monk', 'lady'],
]

const COMMON_SCENES: Scene[] = ['sun', 'peaks', 'bamboo', 'clouds', 'plum', 'waves', 'willow', 'moon']
const WESTERN_SCENES: Scene[] = ['castle', 'castle', 'forest', 'peaks', 'moon', 'stars']
const SCENES_BY_OCCUPATION: Record<Occupation, Scene[]> = {
  lord: ['palace', 'banners', 'palace', 'lanterns'],
  general: ['banners', 'camp', 'gate', 'fire'],
  warrior: ['camp', 'fire', 'gate', 'banners'],
  scholar: ['window', 'cranes', 'window', 'bamboo'],
  official: ['palace', 'window', 'cranes', 'gate'],
  priest: ['cranes', 'clouds', 'stars'],
  swordsman: ['bamboo', 'gate', 'moon'],
  monk: ['lotus', 'peaks'],
  lady: ['lotus', 'lanterns', 'window', 'plum'],
  noble: ['palace', 'lanterns', 'lotus', 'window'],
  fighter: ['camp', 'banners', 'gate', 'plum'],
}

/** Returns all words that define the appearance of a person. */
function collectWords({ id, appearance, skin }: Person, personId: string) {
  const [always, onlyOriginal] = FAMOUS[personId]?.split('|') ?? []
  return [always, id === personId && onlyOriginal, appearance, skin && createRandom(`${personId}/skins`).pick(SKINS[skin - 1])].filter(Boolean).join(' ')
}

const WEAPONS_BY_OCCUPATION: Record<Occupation, Weapon[]> = {
  lord: ['none', 'sword', 'none'],
  general: ['spear', 'glaive', 'halberd', 'sword', 'spear'],
  warrior: ['glaive', 'axe', 'halberd', 'bow', 'mace'],
  scholar: ['fan', 'none', 'brush', 'fan'],
  official: ['none', 'none', 'brush'],
  priest: ['staff', 'fan', 'none'],
  swordsman: ['sword', 'sword', 'sword', 'none'],
  monk: ['staff', 'none'],
  lady: ['none', 'none', 'none', 'none', 'none', 'fan'],
  noble: ['none'],
  fighter: ['spear', 'sword', 'bow'],
}

export function createLook(person: Person): Look {
  const west = WESTERN_PACKS.test(person.pack ?? '')
  const appearance = person.appearance ?? (west ? createRandom(person.id).pick(['knight', 'mage', 'rogue']) : '')
  const personId = appearance.match(/\bas:(\w+)/)?.[1] ?? getPersonId(person.id)
  const known = parseAppearance(collectWords({ ...person, appearance }, personId), person.sex === 'female')
  const randomFace = createRandom(personId)
  const randomClothes = createRandom(`${person.id}/dress${person.skin ?? ''}`)
  const female = known.female ?? person.sex === 'female'
  const wanderer = SWORDSMAN_PACKS.test(person.pack ?? '')
  const occupationsByName = OCCUPATIONS_BY_NAME.find(([name]) => name.test(person.name))
  const usualOccupations: Occupation[] = wanderer
    ? female
      ? ['lady', 'fighter', 'lady']
      : ['swordsman', 'swordsman', 'scholar', 'priest', 'warrior']
    : female
      ? ['lady', 'lady', 'lady', 'fighter', 'noble']
      : ['general', 'general', 'general', 'warrior', 'scholar', 'scholar', 'official', 'official', 'lord']
  const randomOccupation = randomFace.pick(usualOccupations)
  const occupation = known.occupation ?? (occupationsByName ? occupationsByName[female ? 2 : 1] : randomOccupation)
  const fights = /general|warrior|fighter/.test(occupation)
  // Characters whose appearance is defined do not get grey hair at random.
  const age = known.age ?? randomFace() * (person.appearance || FAMOUS[personId] ? 0.8 : 1)
  const old = age > 0.88
  const hair = west
    ? randomFace.pick(['#2a1c16', '#5b3420', '#8a4a22', '#b98a48', '#d9c79a', '#7c2f1c', '#3a2a22'])
    : wanderer
      ? randomFace.pick(['#1c1816', '#1c1816', '#2c2338', '#3a2a20', '#5a4030', '#20303c'])
      : '#1c1715'
  const look: Look = {
    folk: 'human',
    occupation,
    female,
    facing: randomClothes() < 0.5 ? 1 : -1,
    skin: female ? randomFace.pick(['#f6e0c6', '#f3dabd', '#f8e6d0']) : randomFace.pick(['#e8c6a0', '#e0b88e', '#eed3b0', '#d6a779', '#eacaa6']),
    hair: old && !female ? '#a8a196' : hair,
    iris: west ? randomFace.pick(['#2e5a78', '#3f6b3a', '#5a3a1c', '#4a2c18']) : '#3a2214',
    age,
    brow: female ? randomFace.pick([0, 1]) : randomFace.pick([2, 3, 3, 4]),
    eye: randomFace.pick(female ? [0, 1, 2] : [0, 1, 2, 0, 1, 2, 3, 4]),
    mouth: randomFace.pick([0, 1, 2]),
    wide: female ? randomFace.range(0.96, 1.02) : randomFace.range(0.95, 1.08),
    tall: female ? randomFace.range(0.95, 0.985) : randomFace.range(0.97, 1.03),
    features: { eyes: randomFace.range(0.9, 1.12), nose: randomFace.range(-2.5, 2.5), mouth: randomFace.range(0.86, 1.12), jaw: randomFace.range(0.88, 1.1), chin: randomFace.range(0.86, 1.14) },
    beard: female
      ? 'none'
      : randomFace.pick<Beard>(
          /scholar|official|lord/.test(occupation)
            ? ['none', 'moustache', 'goatee', 'long', 'whiskers', 'forked', 'trim']
            : /swordsman|monk/.test(occupation)
              ? ['none', 'none', 'none', 'stubble']
              : ['none', 'none', 'moustache', 'stubble', 'full', 'wild', 'goatee', 'trim', 'whiskers', 'forked'],
        ),
    hat: randomFace.pick([0, 1, 2, 3, 4, 5, 6, 7, 8, 9]),
    loose: randomFace() < 0.6,
    cloth: randomClothes.pick(getKingdomColours(person.group).cloths),
    wash: randomClothes.pick(getKingdomColours(person.group).washes),
    dusk: randomClothes.pick([0, 0, 0.15, 0.3, 0.5, 0.7]),
    motif: randomClothes.pick([0, 1, 2, 3, 4]),
    cut: randomClothes.pick([0, 1, 2, 3]),
    armour: fights,
    shoulderArmour: randomFace.pick<ShoulderArmour>(occupation === 'warrior' ? ['tiger', 'laced', 'scales', 'bands'] : ['scales', 'laced', 'bands', 'lions']),
    cape: fights && !known.garb && randomClothes() < 0.45,
    weapon: randomFace.pick(WEAPONS_BY_OCCUPATION[occupation]),
    scene: randomClothes.pick(west ? WESTERN_SCENES : [...COMMON_SCENES, ...SCENES_BY_OCCUPATION[occupation], ...SCENES_BY_OCCUPATION[occupation]]),
    divine: person.group === 'shen' && !west,
    eyepatch: false,
    extras: [],
    size: randomClothes.range(0.88, 0.98),
    lean: randomClothes.range(-0.07, 0.05),
    hands: 'idle',
  }
  Object.assign(look, known)
  look.hands = known.hands ?? randomClothes.pick(listGestures(look, west))
  return look
}

/** Returns the possible gestures of a person. */
function listGestures({ occupation, weapon, beard, holds }: Look, west: boolean): Gesture[] {
  if (holds) return ['offer']
  if (weapon !== 'none') return GESTURES_BY_WEAPON[weapon] ?? ['grip', 'grip', 'grip', 'idle']
  if (west) return ['idle', 'crossed', 'thinking', 'idle']
  return /long|full|forked/.test(beard) && !/general|warrior/.test(occupation) ? ['stroking', 'folded', 'stroking'] : GESTURES_BY_OCCUPATION[occupation]
}
const GESTURES_BY_WEAPON: Partial<Record<Weapon, Gesture[]>> = {
  sword: ['draw', 'draw', 'rest', 'idle'],
  fan: ['fan'],
  brush: ['write'],
}
/** Gestures with empty hands, by occupation. */
const GESTURES_BY_OCCUPATION: Record<Occupation, Gesture[]> = {
  lord: ['folded', 'toast', 'idle'],
  general: ['salute', 'crossed'],
  warrior: ['crossed', 'toast', 'salute'],
  scholar: ['reading', 'folded', 'thinking', 'toast'],
  official: ['folded', 'reading', 'folded', 'thinking'],
  priest: ['sign', 'folded'],
  swordsman: ['crossed', 'toast', 'idle'],
  monk: ['salute', 'sign'],
  lady: ['folded', 'flower', 'flute', 'thinking', 'idle'],
  noble: ['folded', 'flower', 'idle'],
  fighter: ['crossed', 'salute'],
}

/** The words that the festive and the dark skin add to the appearance of a famous person. One entry of each list is chosen at random. */
const SKINS = [
  ['white caped snow', 'red lions plum', 'gold scales clouds'],
  ['black caped moon', 'navy bands stars', 'purple laced fire'],
]

export const countSkins = (id: string) => (FAMOUS[id] ? SKINS.length : 0)
