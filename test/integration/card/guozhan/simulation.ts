import type { Plan } from '../../../plan.ts'

export default {
  // 敕令 is removed from the game after it was discarded or drawn for a judgement.
  allows: { lost: ({ name }, happened) => name === 'chiling' && (happened.has('_chiling1') || happened.has('_chiling2')) },
} satisfies Plan
