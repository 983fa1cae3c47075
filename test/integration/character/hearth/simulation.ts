import type { Plan } from '../../../plan.ts'

export default {
  allows: {
    // A game may never end, because a seat in 潜伏 can only die by fire.
    endless: (turns) => turns > 300 && game.hasPlayer((seat) => seat.hasSkill('qianfu2')),
  },
} satisfies Plan
