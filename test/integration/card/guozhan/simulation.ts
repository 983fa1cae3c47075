import type { Plan } from '../../../plan.ts'

export default {
  // An edict that is discarded or judged leaves the game.
  allows: { lost: ({ name }, happened) => name === 'chiling' && (happened.has('_chiling1') || happened.has('_chiling2')) },
} satisfies Plan
