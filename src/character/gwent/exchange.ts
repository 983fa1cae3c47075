/** The two targets use a card named `event.$name` on each other. The AI learns nothing about their roles from this. */
export const useCardsOnEachOther: Steps = [
  ({ event, targets: [first, second] }) => first.useCard({ name: event.$name }, second, 'noai'),
  ({ event, targets: [first, second] }) => {
    if (first.isIn() && second.isIn()) second.useCard({ name: event.$name }, first, 'noai')
  },
]
