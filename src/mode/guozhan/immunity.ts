/** The form of the skills that let a card aim at their owner, and then come to nothing. */
export const immunity = {
  trigger: { target: 'useCardToBefore' },
  forced: true,
  priority: 15,
  /** Whether it is worth revealing the character for. */
  check: ({ card, player: user }: GameEvent, player) => get.effect(player, card, user, player) < 0,
  content: [({ trigger }) => trigger.cancel()],
} satisfies Skill
