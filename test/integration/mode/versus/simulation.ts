import type { Plan, Variant } from '../../../plan.ts'

const createVariant = (versus_mode: string, options = {}, saved = {}): Variant => ({ options: { versus_mode, ...options }, saved })

export default {
  variants: {
    three: {
      ...createVariant('three'),
      // `--pack` bans most characters of the usual draft. Draft from all other characters instead.
      prepare() {
        if (lib.config.banned.length) lib.config.mode_config.versus.enable_all_three = true
      },
    },
    standard: createVariant('standard'),
    outnumbered: createVariant('standard', {}, { noreplace_end: false, replace_number: 1, seat_order: '交叉' }),
    leaderless: createVariant('standard', {}, { zhu: false, single_control: false, number: 2 }),
    two: createVariant('two'),
    reserves: createVariant('two', { replace_character_two: true, two_assign: true, two_phaseswap: true }),
    four: createVariant('four'),
    assign: createVariant('four', { four_assign: true, four_phaseswap: true }),
    endless: createVariant('endless'),
    jiange: createVariant('jiange'),
    siguo: {
      ...createVariant('siguo'),
      allows: {
        endless() {
          const held = game.players.reduce((sum, seat) => sum + (seat.storage.longchuanzhibao ?? 0), 0)
          if (held !== 5) throw new Error(`Living seats hold ${held} treasures instead of 5`)
        },
      },
    },
  },
  /** Makes the choices on the draft board and the team screen, because auto-play does not. */
  answer() {
    const portraits = document.querySelectorAll<HTMLElement>('.draft.choosing > .button')
    if (portraits.length) [...portraits].randomGet().click()
    else if (document.querySelector('.teams:not(.removing)')) _status.event.switchToAuto?.()
    else return false
    return true
  },
} satisfies Plan
