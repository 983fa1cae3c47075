/** The suits of cards, the groups of characters and the natures of damage. */
import { define } from '../../base/define.ts'

const lists = {
  suit: ['club', 'spade', 'diamond', 'heart'],
  group: ['wei', 'shu', 'wu', 'qun', 'shen'],
  nature: ['fire', 'thunder', 'poison'],
  /** Damage of these natures passes on to chained seats. */
  linked: ['fire', 'thunder'] as Nature[],
}
define(lib, lists)

declare global {
  interface Lib extends Of<typeof lists> {}
}
