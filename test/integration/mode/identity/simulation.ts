import type { Plan } from '../../../plan.ts'

export default {
  characters: 8,
  variants: {
    normal: {},
    zhong: { options: { identity_mode: 'zhong' } },
    double: { options: { double_character: true } },
  },
} satisfies Plan
