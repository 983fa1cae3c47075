import type { Plan } from '../../../plan.ts'

export default {
  allows: {
    // Whoever lurks dies of fire alone, and its last enemy may never draw any.
    endless: (turns) => turns > 300 && game.hasPlayer((seat) => seat.hasSkill('qianfu2')),
  },
} satisfies Plan
