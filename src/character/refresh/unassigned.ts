/** Skills and names that this pack provides, but none of its characters uses. */
export default {
  skill: {
    reqicai: {
      trigger: { player: 'equipEnd' },
      frequent: true,
      content: [({ player }) => player.draw()],
      mod: {
        targetInRange: (card) => {
          if (get.type2(card) === 'trick') return true
        },
      },
    },
  },
} satisfies Partial<CharacterPack>
