export const hs_ronghejuren: Character = {
  entry: ['male', 'shu', 8, ['ronghuo']],
  intro: '诞生于地心熔岩的巨人。它的拳头落下之处，连石头也会烧起来。',
  skills: {
    ronghuo: {
      trigger: { player: 'useCardToBefore' },
      forced: true,
      priority: 7,
      filter: ({ card }) => card.name === 'sha' && !card.nature,
      content: [
        ({ trigger }) => {
          const { card } = trigger
          const use = trigger.getParent()
          const endUse = use._oncancel
          card.nature = 'fire'
          // Turns the card back into a normal attack when the use ends, even if the user has died.
          use._oncancel = () => {
            card.nature = undefined
            endUse?.()
          }
        },
      ],
    },
  },
  texts: {
    hs_ronghejuren: '熔核巨人',
    ronghuo: '熔火',
    ronghuo_info: '锁定技，你使用的普通【杀】视为火【杀】。',
  },
}
