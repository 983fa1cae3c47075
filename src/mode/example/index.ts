/** An example to copy: everybody fights alone, and the last survivor wins. It is not listed, so players cannot choose it. */

const SEAT_COUNT = 4
const OFFER_SIZE = 5

export default {
  start: [
    () => game.prepareArena(SEAT_COUNT),
    ({ event }) => {
      event.$characters = Object.keys(lib.character)
        .filter((id) => !lib.filter.characterDisabled(id))
        .randomSort()
      const dialog = ui.create.dialog('选择角色', 'hidden', [event.$characters.slice(0, OFFER_SIZE), 'character'])
      // `onfree` ends the loading screen when the question is shown.
      game.me.chooseButton(dialog, true).set('onfree', true)
    },
    ({ event, result }) => {
      const [chosen] = result.links
      const others = event.$characters.filter((id: string) => id !== chosen)
      for (const seat of game.players) seat.init(seat === game.me ? chosen : others.pop())
      event.trigger('gameStart')
      game.gameDraw(game.me)
      game.phaseLoop(game.me)
    },
  ],
  element: {
    player: {
      dieAfter() {
        if (game.players.length === 1) game.over(game.me.isAlive())
      },
    },
  },
  get: {
    /** How AI players see each other: positive for friends, negative for enemies. */
    rawAttitude: (from: Player, to: Player): number => (from === to ? 6 : -6),
  },
} satisfies Partial<ModeModule>
