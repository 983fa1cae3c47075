import type { Plan } from '../../../plan.ts'

export default {
  // A discarded or judged 敕令 is removed from the game.
  allows: { lost: ({ name }, happened) => name === 'chiling' && (happened.has('_chiling1') || happened.has('_chiling2')) },
} satisfies Plan
