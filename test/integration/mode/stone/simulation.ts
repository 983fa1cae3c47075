import type { Plan } from '../../../plan.ts'

/** Chooses both careers by the seed, so that 81 seeds cover every pair. */
const chooseCareers = (seed: number): void => {
  const { deck } = get
  get.deck = (leader, name) => {
    const career = lib.careerList[(leader === game.me ? seed : Math.floor(seed / 9) + seed) % 9]
    deck(leader, name === 'random' ? 'random:' + career : name)
  }
}

export default {
  prepare: chooseCareers,
  variants: {
    single: {},
    reserves: { options: { battle_number: '3' } },
    pairs: { options: { battle_number: '2', double_character: true, mana_mode: 'inf' } },
    calm: { options: { battle_number: '2', skill_bar: false } },
  },
  /** Chooses a deck, because auto-play does not. */
  answer() {
    const item = [...document.querySelectorAll<HTMLElement>('.deckchooser:not(.removing) .deckitem')].randomGet()
    item?.click()
    return !!item
  },
} satisfies Plan
