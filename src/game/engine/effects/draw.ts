import { queueEvent, dropEvent, readArguments, type ArgumentReaders } from '../../base/arguments.ts'
import { define } from '../../base/define.ts'

const DRAW_OPTIONS: Record<string, Partial<GameEvent>> = {
  nodelay: { animate: false, $draw: true },
  visible: { visible: true },
}

const DRAW_ARGUMENTS: ArgumentReaders<GameEvent> = {
  seat: 'source',
  number: 'num',
  flag: 'animate',
  text: (option) => DRAW_OPTIONS[option],
  record: ({ drawDeck }) => ({ drawDeck }),
}

const playerMethods = {
  /**
   * Draws cards from the pile, one by default. With "visible", all players see them. With "nodelay", the game does not wait for the
   * animation. `{ drawDeck }` is the number of cards that come from the seat's own deck instead.
   */
  draw(this: Player, ...args: AnyOrder<number | Player | boolean | 'nodelay' | 'visible' | { drawDeck?: number }>): GameEvent {
    const event = readArguments(queueEvent(this, 'draw'), args, DRAW_ARGUMENTS)
    event.num ??= 1
    if (event.num <= 0) return dropEvent(event)
    const hasDeck = get.mode() === 'stone' && _status.mode === 'deck' && !this.isMin()
    if (hasDeck && event.num > 1) event.drawDeck ??= 1
    return event
  },
}

const steps: Record<string, Steps> = {
  draw: [
    ({ event, player }) => {
      const { minnum = 0, drawDeck = 0, log, animate, visible } = event
      const all = Math.max(event.num, minnum)
      const fromDeck = Math.min(drawDeck, all)
      const fromPile = all - fromDeck
      const drew = `摸了${get.cnNumber(fromPile)}张牌`
      if (log !== false) {
        if (fromPile) game.log(player, drew)
        if (fromDeck) game.log(player, `从牌库中获得了${get.cnNumber(fromDeck)}张牌`)
      }
      const cards = get.topCards(fromPile)
      if (fromDeck) cards.push(...player.getDeckCards!(fromDeck))
      if (animate === false) {
        player.gain(cards)
        if (event.$draw) player.$draw(cards.length)
      } else if (visible) {
        player.gain(cards, 'gain2')
        game.log(player, drew + '（', cards, '）')
      } else player.gain(cards, 'draw')
      event.result = cards as unknown as Result
    },
  ],
}
define(lib.element.player, playerMethods)
define(lib.element.content, steps)

declare global {
  interface Player extends Of<typeof playerMethods> {
    /** Defined by modes in which seats have their own decks. */
    getDeckCards?(count: number): Card[]
  }
  interface GameEvent {
    /** The minimum number of cards to draw, even if skills reduce `num`. */
    minnum?: number
    drawDeck?: number
    log?: boolean
  }
}
