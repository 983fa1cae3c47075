/** The common part of skills that cancel cards used on their owner. */
export const immunity = {
  trigger: { target: 'useCardToBefore' },
  forced: true,
  priority: 15,
  /** Whether the AI reveals its character to use the skill. */
  check: ({ card, player: user }: GameEvent, player) => get.effect(player, card, user, player) < 0,
  content: [({ trigger }) => trigger.cancel()],
} satisfies Skill
