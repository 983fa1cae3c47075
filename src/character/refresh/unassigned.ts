/** Skills and names that no character of this pack uses. */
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
