import type { Plan } from '../../../plan.ts'

export default {
  // The older 胆守 also ends a running rescue. The dying seat then lives without hit points.
  allows: { hp: (seat) => seat.hp <= 0 && game.hasPlayer((other) => other.hasSkill('olddanshou')) },
} satisfies Plan
