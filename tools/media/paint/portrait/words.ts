/**
 * The words that define the appearance of a character, such as `'dwarf knight horned hammer red hair:ginger'`. Later words override earlier
 * ones. The names of all hairdos, hats, clothes, armours, extras, weapons, gestures, scenes and colours are words, too.
 */
import { CLOTH_COLOURS } from '../colours.ts'
import { WEAPONS } from './weapons.ts'
import { SHOULDER_ARMOUR } from './armour.ts'
import { EXTRAS_BEHIND_BACK, EXTRAS_ON_HEAD } from './extras.ts'
import { GARBS } from './garbs.ts'
import { GESTURES } from './hands.ts'
import { HAIRDOS } from './hairdos.ts'
import { HATS } from './hats.ts'
import type { Weapon, Extra, Look } from './look.ts'
import { SCENES } from './scenes.ts'

type Traits = Partial<Look>

/** Defines words that are values of a field, such as `lord` for `occupation`. */
const defineWords = (field: keyof Look, words: string[]) => Object.fromEntries(words.map((word): [string, Traits] => [word, { [field]: word }]))

const WORDS: Record<string, Traits> = {
  ...defineWords('occupation', ['lord', 'general', 'warrior', 'scholar', 'official', 'priest', 'swordsman', 'monk', 'lady', 'noble', 'fighter']),
  ...defineWords('hairdo', Object.keys(HAIRDOS)),
  ...defineWords('wears', Object.keys(HATS)),
  ...defineWords('garb', Object.keys(GARBS)),
  ...Object.fromEntries([...Object.keys(WEAPONS), 'unarmed'].map((word) => [word, { weapon: word === 'unarmed' ? 'none' : (word as Weapon), hands: undefined }])),
  ...defineWords('hands', Object.keys(GESTURES).filter((gesture) => !WEAPONS[gesture as Weapon])),
  ...defineWords('shoulderArmour', Object.keys(SHOULDER_ARMOUR)),
  ...defineWords('scene', Object.keys(SCENES)),
  ...defineWords('beard', ['moustache', 'goatee', 'long', 'full', 'wild', 'stubble', 'whiskers', 'trim', 'forked']),
  ...Object.fromEntries(Object.entries(CLOTH_COLOURS).map(([name, cloth]) => [name, { cloth }])),
  ...Object.fromEntries(Object.keys({ ...EXTRAS_BEHIND_BACK, ...EXTRAS_ON_HEAD }).map((extra) => [extra, { extras: [extra as Extra] }])),
  shaven: { beard: 'none' },
  young: { age: 0.1, beard: 'none' },
  old: { age: 0.95, hair: '#c9c3b8' },
  child: { age: 0, beard: 'none', size: 0.8, wide: 1.1, tall: 0.94, eye: 1, brow: 1, mouth: 1, weapon: 'none' },
  small: { size: 0.8 },
  stout: { wide: 1.15 },
  grim: { brow: 4, eye: 2, mouth: 2 },
  merry: { mouth: 1, eye: 1 },
  fierce: { brow: 4 },
  narrow: { eye: 4 },
  round: { eye: 3 },
  eyepatch: { eyepatch: true },
  caped: { cape: true },
  divine: { divine: true },
  mortal: { divine: false },
  she: { female: true },
  elf: { folk: 'elf', skin: '#ecdcd2', beard: 'none', hair: '#d9c79a', iris: '#5c8f5a', age: 0.2 },
  orc: { folk: 'orc', skin: '#84995f', beard: 'none', hair: '#241d18', brow: 4, wide: 1.1 },
  goblin: { folk: 'goblin', skin: '#93ab62', beard: 'none', wide: 1.12, tall: 0.92, size: 0.8 },
  demon: { folk: 'demon', skin: '#b5667a', hair: '#2a1220', beard: 'none', extras: ['horns'] },
  undead: { folk: 'undead', skin: '#b9c3c6', hair: '#d8d8d6', beard: 'none' },
  dwarf: { folk: 'dwarf', wide: 1.14, tall: 0.93, beard: 'full', hair: '#8a4a26' },
}

/** Professions outside China. Each stands for several other words. */
const PROFESSIONS: Record<string, [man: string, woman: string]> = {
  knight: ['plate short sword', 'plate ponytail sword'],
  mage: ['cloak flowing staff', 'cloak flowing staff'],
  cleric: ['vestment short unarmed', 'vestment flowing unarmed'],
  rogue: ['leather short unarmed', 'leather bob unarmed'],
  ranger: ['leather flowing bow forest', 'leather flowing bow forest'],
  savage: ['bare spiky axe', 'furs braids axe'],
  royal: ['ermine flowing crown unarmed castle', 'gown flowing crown unarmed castle'],
  citizen: ['coat short unarmed', 'gown flowing unarmed'],
  modern: ['jacket short unarmed shaven city', 'jacket bob unarmed city'],
}

const COLOURS: Record<string, string> = {
  ...Object.fromEntries(Object.entries(CLOTH_COLOURS).map(([name, { main }]) => [name, main])),
  black: '#1c1715', blond: '#d9b968', ginger: '#b0501f', auburn: '#6a2f1c', pale: '#eee4dc', tan: '#c48d62', dark: '#8a5a3c', lilac: '#b39ccc', crimson: '#b9593c',
}

/** Words with a value, such as `hair:blond`, `hat:3`, `as:caocao` or `is:wolf-head`. */
const WORDS_WITH_VALUE: Record<string, (value: string) => Traits | undefined> = {
  hair: (tint) => (COLOURS[tint] ? { hair: COLOURS[tint] } : undefined),
  skin: (tint) => (COLOURS[tint] ? { skin: COLOURS[tint] } : undefined),
  iris: (tint) => (COLOURS[tint] ? { iris: COLOURS[tint] } : undefined),
  hat: (number) => ({ hat: Number(number) }),
  // Gives the character the face of another person. `createLook` handles this word.
  as: () => ({}),
  is: (beast) => ({ beast }),
  head: (head) => ({ head }),
  with: (holds) => ({ holds, hands: undefined }),
}

export function parseAppearance(appearance: string, female: boolean): Traits {
  const words = appearance.split(' ').filter(Boolean)
  const woman = female || words.includes('she')
  const traits: Traits = {}
  for (const word of words.flatMap((word) => PROFESSIONS[word]?.[Number(woman)].split(' ') ?? word)) {
    const [key, value] = word.split(':')
    const more = value ? WORDS_WITH_VALUE[key]?.(value) : WORDS[word]
    if (!more) throw new Error(`"${word}" is not a word for an appearance. All words are defined in paint/portrait/words.ts`)
    Object.assign(traits, more, more.extras && { extras: [...(traits.extras ?? []), ...more.extras] })
  }
  if (traits.wears) traits.hairdo ??= woman ? 'flowing' : 'short'
  // Clothes from outside China need a suitable occupation, and have no woven pattern.
  if (traits.garb) Object.assign(traits, { occupation: traits.occupation ?? (woman ? 'fighter' : 'swordsman'), motif: 0 })
  if (woman) Object.assign(traits, { beard: 'none' }, traits.brow && { brow: 1 })
  return traits
}
