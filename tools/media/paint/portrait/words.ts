/**
 * The words that define the appearance of a character, such as `'dwarf knight horned hammer red hair:ginger'`. Later words override earlier
 * ones. The names of all hairdos, hats, garbs, armours, extras, weapons, gestures, scenes and dyes are words, too.
 */
import { DYES } from '../colours.ts'
import { ARMS } from './arms.ts'
import { MAILS } from './armour.ts'
import { BEHIND, ON_THE_HEAD } from './extras.ts'
import { GARBS } from './garbs.ts'
import { GESTURES } from './hands.ts'
import { HAIRDOS } from './hairdos.ts'
import { HATS } from './hats.ts'
import type { Arm, Extra, Look } from './look.ts'
import { SCENES } from './scenes.ts'

type Traits = Partial<Look>

const each = (field: keyof Look, words: string[]) => Object.fromEntries(words.map((word): [string, Traits] => [word, { [field]: word }]))

const WORDS: Record<string, Traits> = {
  ...each('role', ['lord', 'general', 'warrior', 'scholar', 'official', 'priest', 'swordsman', 'monk', 'lady', 'noble', 'fighter']),
  ...each('hairdo', Object.keys(HAIRDOS)),
  ...each('wears', Object.keys(HATS)),
  ...each('garb', Object.keys(GARBS)),
  ...Object.fromEntries([...Object.keys(ARMS), 'unarmed'].map((arm) => [arm, { arm: arm === 'unarmed' ? 'none' : (arm as Arm), hands: undefined }])),
  ...each('hands', Object.keys(GESTURES).filter((gesture) => !ARMS[gesture as Arm])),
  ...each('mail', Object.keys(MAILS)),
  ...each('scene', Object.keys(SCENES)),
  ...each('beard', ['moustache', 'goatee', 'long', 'full', 'wild', 'stubble', 'whiskers', 'trim', 'forked']),
  ...Object.fromEntries(Object.entries(DYES).map(([dye, cloth]) => [dye, { cloth }])),
  ...Object.fromEntries(Object.keys({ ...BEHIND, ...ON_THE_HEAD }).map((extra) => [extra, { extras: [extra as Extra] }])),
  shaven: { beard: 'none' },
  young: { age: 0.1, beard: 'none' },
  old: { age: 0.95, hair: '#c9c3b8' },
  child: { age: 0, beard: 'none', size: 0.8, wide: 1.1, tall: 0.94, eye: 1, brow: 1, mouth: 1, arm: 'none' },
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

/** Professions outside China, with the words for a man and for a woman. */
const CALLINGS: Record<string, [man: string, woman: string]> = {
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

const TINTS: Record<string, string> = {
  ...Object.fromEntries(Object.entries(DYES).map(([dye, { main }]) => [dye, main])),
  black: '#1c1715', blond: '#d9b968', ginger: '#b0501f', auburn: '#6a2f1c', pale: '#eee4dc', tan: '#c48d62', dark: '#8a5a3c', lilac: '#b39ccc', crimson: '#b9593c',
}

/** Words with a value: `hair:blond`, `skin:blue`, `iris:green`, `hat:3` (one of the role's hats), `as:caocao`, and the emblems `is:`, `head:` and `with:`. */
const VALUED: Record<string, (value: string) => Traits | undefined> = {
  hair: (tint) => (TINTS[tint] ? { hair: TINTS[tint] } : undefined),
  skin: (tint) => (TINTS[tint] ? { skin: TINTS[tint] } : undefined),
  iris: (tint) => (TINTS[tint] ? { iris: TINTS[tint] } : undefined),
  hat: (number) => ({ hat: Number(number) }),
  // The face of another person. `lookOf` handles this word.
  as: () => ({}),
  is: (beast) => ({ beast }),
  head: (head) => ({ head }),
  with: (holds) => ({ holds, hands: undefined }),
}

export function readCast(cast: string, female: boolean): Traits {
  const words = cast.split(' ').filter(Boolean)
  const woman = female || words.includes('she')
  const traits: Traits = {}
  for (const word of words.flatMap((word) => CALLINGS[word]?.[Number(woman)].split(' ') ?? word)) {
    const [key, value] = word.split(':')
    const more = value ? VALUED[key]?.(value) : WORDS[word]
    if (!more) throw new Error(`"${word}" is no word of the casting: paint/portrait/words.ts has them all`)
    Object.assign(traits, more, more.extras && { extras: [...(traits.extras ?? []), ...more.extras] })
  }
  if (traits.wears) traits.hairdo ??= woman ? 'flowing' : 'short'
  // These clothes do not depend on a rank, and have no woven pattern.
  if (traits.garb) Object.assign(traits, { role: traits.role ?? (woman ? 'fighter' : 'swordsman'), motif: 0 })
  if (woman) Object.assign(traits, { beard: 'none' }, traits.brow && { brow: 1 })
  return traits
}
