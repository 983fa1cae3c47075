import type { Plan } from '../../../plan.ts'

export default {
  allows: {
    // A seat in 潜伏 can only die by fire, which its last opponent may never draw.
    endless: (turns) => turns > 300 && game.hasPlayer((seat) => seat.hasSkill('qianfu2')),
  },
} satisfies Plan
