/** What can be said of a figure: its painters know each of these words. */
import type { Cloth } from '../colours.ts'

export type Role = 'lord' | 'general' | 'warrior' | 'scholar' | 'official' | 'priest' | 'swordsman' | 'monk' | 'lady' | 'noble' | 'fighter'
export type Arm = 'none' | 'spear' | 'serpent' | 'glaive' | 'halberd' | 'sword' | 'bow' | 'fan' | 'brush' | 'axe' | 'staff' | 'mace' | 'hammer' | 'scythe' | 'rifle'
export type Scene = 'sun' | 'peaks' | 'bamboo' | 'clouds' | 'plum' | 'waves' | 'willow' | 'moon' | 'banners' | 'fire' | 'snow' | 'palace' | 'window' | 'cranes' | 'camp' | 'gate' | 'lotus' | 'lanterns' | 'castle' | 'forest' | 'city' | 'stars'
export type Folk = 'human' | 'elf' | 'orc' | 'goblin' | 'demon' | 'undead' | 'dwarf'
export type Beard = 'none' | 'moustache' | 'goatee' | 'long' | 'full' | 'wild' | 'stubble' | 'whiskers' | 'trim' | 'forked'
// What each painter's file has a drawing for.
export type Mail = 'scales' | 'laced' | 'bands' | 'lions' | 'tiger'
export type Extra = 'wings' | 'batwings' | 'aura' | 'horns' | 'antlers' | 'ears' | 'halo' | 'flowers' | 'glasses' | 'goggles' | 'visor' | 'earphones' | 'veil' | 'mask' | 'skull' | 'gasmask' | 'pipe' | 'scar' | 'paint' | 'thirdeye' | 'tongue'
export type Garb = 'leather' | 'cloak' | 'coat' | 'plate' | 'power' | 'jacket' | 'uniform' | 'gown' | 'ermine' | 'vestment' | 'toga' | 'bare' | 'furs' | 'apron' | 'beads'
export type Hairdo = 'short' | 'bald' | 'flowing' | 'bob' | 'spiky' | 'ponytail' | 'braids' | 'bun' | 'crest'
export type Gesture = 'idle' | 'grip' | 'draw' | 'rest' | 'folded' | 'salute' | 'crossed' | 'stroking' | 'proud' | 'thinking' | 'sign' | 'toast' | 'reading' | 'fan' | 'write' | 'flower' | 'flute' | 'zither' | 'offer'
export type Hat = 'crown' | 'circlet' | 'hood' | 'wimple' | 'pointed' | 'helm' | 'greathelm' | 'horned' | 'helmet' | 'bicorne' | 'tricorne' | 'brimmed' | 'tophat' | 'cap' | 'beret' | 'bandana' | 'turban' | 'furcap' | 'laurel' | 'nemes' | 'mitre' | 'tall' | 'straw'

export interface Look {
  folk: Folk
  role: Role
  female: boolean
  /** 1 looks to the right, -1 to the left. */
  facing: 1 | -1
  skin: string
  hair: string
  iris: string
  /** 0 young, 1 old. */
  age: number
  brow: 0 | 1 | 2 | 3 | 4
  /** Calm, open, slanting, round, or as narrow as a phoenix's. */
  eye: 0 | 1 | 2 | 3 | 4
  mouth: 0 | 1 | 2
  wide: number
  tall: number
  /** Where the features sit: small shifts that make a face one's own. */
  features: { eyes: number; nose: number; mouth: number; jaw: number; chin: number }
  beard: Beard
  hat: number
  /** Hair over the shoulders. */
  loose: boolean
  cloth: Cloth
  /** The tint of the paper behind. */
  wash: string
  /** How dark it is around the figure: 0 broad day, 1 night. */
  dusk: number
  motif: number
  /** Variants of the clothes: shawl, fur, cape. */
  cut: number
  armour: boolean
  mail: Mail
  cape: boolean
  arm: Arm
  scene: Scene
  /** A god: light behind the head, eyes that shine. */
  divine: boolean
  eyepatch: boolean
  extras: Extra[]
  /** These take the place of what the role wears. */
  hairdo?: Hairdo
  wears?: Hat
  garb?: Garb
  /** How much of the picture the figure fills: children and small folk less. */
  size: number
  /** How far the head leans, in radians. */
  lean: number
  hands: Gesture
  /** Emblems: of the whole being, of a head on a human body, of a thing before the chest. */
  beast?: string
  head?: string
  holds?: string
}
