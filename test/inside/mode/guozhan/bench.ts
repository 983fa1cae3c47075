import type { Plan } from '../../../plan.ts'

export default {
  variants: {
    normal: {},
    mingjiang: { options: { guozhan_mode: 'mingjiang' } },
    mixed: { options: { onlyguozhan: false, guozhanpile: false } },
    plain: { options: { junzhu: false, double_hp: 'hejiansan' } },
    ...Object.fromEntries([3, 4, 5, 6, 7].map((seats) => [`seats${seats}`, { options: { player_number: String(seats) } }])),
  },
  allows: { hp: (seat) => seat.nodying && seat.hasSkill('gzbuqu') },
} satisfies Plan
