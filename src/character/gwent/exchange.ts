/** The two targets use a card of the name `event.$name` on each other, the first one first. That tells nothing of their roles. */
export const exchange: Steps = [
  ({ event, targets: [first, second] }) => first.useCard({ name: event.$name }, second, 'noai'),
  ({ event, targets: [first, second] }) => {
    if (first.isIn() && second.isIn()) second.useCard({ name: event.$name }, first, 'noai')
  },
]
