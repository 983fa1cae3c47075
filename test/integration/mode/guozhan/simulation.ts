import type { Plan } from '../../../plan.ts'

export default {
  variants: {
    normal: {},
    mingjiang: { options: { guozhan_mode: 'mingjiang' } },
    mixed: { options: { onlyguozhan: false, guozhanpile: false } },
    plain: { options: { junzhu: false, double_hp: 'hejiansan' } },
    // The seed selects one of the local player's two characters. The other character is random.
    roster: {
      prepare: (seed) => {
        const roster = Object.entries(lib.characterPack.mode_guozhan).filter(([, [, , hp]]) => hp)
        const [id, [, kingdom]] = roster[seed % roster.length]
        const [partner] = roster.filter(([other, entry]) => other !== id && entry[1] === kingdom).randomGet()
        lib.config.continue_name = [id, partner].randomSort()
      },
    },
    ...Object.fromEntries([3, 4, 5, 6, 7].map((seats) => [`seats${seats}`, { options: { player_number: String(seats) } }])),
  },
  allows: {
    hp: (seat) => seat.nodying && seat.hasSkill('gzbuqu'),
  },
} satisfies Plan
