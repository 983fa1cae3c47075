/** The properties of a person, and their possible values. */
import type { Cloth } from '../colours.ts'

export type Occupation = 'lord' | 'general' | 'warrior' | 'scholar' | 'official' | 'priest' | 'swordsman' | 'monk' | 'lady' | 'noble' | 'fighter'
export type Weapon = 'none' | 'spear' | 'serpent' | 'glaive' | 'halberd' | 'sword' | 'bow' | 'fan' | 'brush' | 'axe' | 'staff' | 'mace' | 'hammer' | 'scythe' | 'rifle'
export type Scene = 'sun' | 'peaks' | 'bamboo' | 'clouds' | 'plum' | 'waves' | 'willow' | 'moon' | 'banners' | 'fire' | 'snow' | 'palace' | 'window' | 'cranes' | 'camp' | 'gate' | 'lotus' | 'lanterns' | 'castle' | 'forest' | 'city' | 'stars'
export type Folk = 'human' | 'elf' | 'orc' | 'goblin' | 'demon' | 'undead' | 'dwarf'
export type Beard = 'none' | 'moustache' | 'goatee' | 'long' | 'full' | 'wild' | 'stubble' | 'whiskers' | 'trim' | 'forked'
// Each value of the following types has a drawing function with the same name.
export type ShoulderArmour = 'scales' | 'laced' | 'bands' | 'lions' | 'tiger'
export type Extra = 'wings' | 'batwings' | 'aura' | 'horns' | 'antlers' | 'ears' | 'halo' | 'flowers' | 'glasses' | 'goggles' | 'visor' | 'earphones' | 'veil' | 'mask' | 'skull' | 'gasmask' | 'pipe' | 'scar' | 'paint' | 'thirdeye' | 'tongue'
export type Garb = 'leather' | 'cloak' | 'coat' | 'plate' | 'power' | 'jacket' | 'uniform' | 'gown' | 'ermine' | 'vestment' | 'toga' | 'bare' | 'furs' | 'apron' | 'beads'
export type Hairdo = 'short' | 'bald' | 'flowing' | 'bob' | 'spiky' | 'ponytail' | 'braids' | 'bun' | 'crest'
export type Gesture = 'idle' | 'grip' | 'draw' | 'rest' | 'folded' | 'salute' | 'crossed' | 'stroking' | 'proud' | 'thinking' | 'sign' | 'toast' | 'reading' | 'fan' | 'write' | 'flower' | 'flute' | 'zither' | 'offer'
export type Hat = 'crown' | 'circlet' | 'hood' | 'wimple' | 'pointed' | 'helm' | 'greathelm' | 'horned' | 'helmet' | 'bicorne' | 'tricorne' | 'brimmed' | 'tophat' | 'cap' | 'beret' | 'bandana' | 'turban' | 'furcap' | 'laurel' | 'nemes' | 'mitre' | 'tall' | 'straw'

export interface Look {
  folk: Folk
  occupation: Occupation
  female: boolean
  /** 1 looks to the right, -1 to the left. */
  facing: 1 | -1
  skin: string
  hair: string
  iris: string
  /** From 0 (young) to 1 (old). */
  age: number
  brow: 0 | 1 | 2 | 3 | 4
  /** The shape of the eyes: calm, open, slanting, round or narrow. */
  eye: 0 | 1 | 2 | 3 | 4
  mouth: 0 | 1 | 2
  wide: number
  tall: number
  /** Small offsets that make each face different. */
  features: { eyes: number; nose: number; mouth: number; jaw: number; chin: number }
  beard: Beard
  hat: number
  /** Whether the hair falls over the shoulders. */
  loose: boolean
  cloth: Cloth
  /** The main colour of the background. */
  wash: string
  /** The darkness of the background: 0 is day, 1 is night. */
  dusk: number
  motif: number
  /** Selects a variant of the clothes, such as a shawl or a fur collar. */
  cut: number
  armour: boolean
  shoulderArmour: ShoulderArmour
  cape: boolean
  weapon: Weapon
  scene: Scene
  /** Whether the person is a god, with light behind the head and shining eyes. */
  divine: boolean
  eyepatch: boolean
  extras: Extra[]
  /** The hairdo, hat and clothes of people from outside China. Those of other people depend on the occupation. */
  hairdo?: Hairdo
  wears?: Hat
  garb?: Garb
  /** The scale of the person. Children are smaller. */
  size: number
  /** The tilt of the head, in radians. */
  lean: number
  hands: Gesture
  /** The emblem of an animal or object that replaces the person. */
  beast?: string
  /** The emblem of an animal head that replaces the person's head. */
  head?: string
  /** The emblem of an object in the person's hand. */
  holds?: string
}
