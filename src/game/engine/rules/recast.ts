/** Recasting: a player discards certain cards to draw a new card. */
import { define } from '../../base/define.ts'

const skills: Record<string, Skill> = {
  _chongzhu: {
    enable: 'phaseUse',
    prompt: '将要重铸的牌置入弃牌堆并摸一张牌',
    logv: false,
    discard: false,
    delay: 0.5,
    filter: (event, player) =>
      player.hasCard((card: Card) => {
        const { chongzhu } = lib.card[card.name]
        return typeof chongzhu === 'function' ? chongzhu(event, player) : chongzhu
      }),
    filterCard: (card) => {
      const { chongzhu } = lib.card[card.name]
      return typeof chongzhu === 'function' ? chongzhu(_status.event, _status.event.player) : chongzhu
    },
    prepare: (cards, player) => player.$throw(cards, 1000),
    check: () => 1,
    content: [
      ({ player, cards }) => {
        const [card] = cards
        const subtype = get.subtype(card)
        const newSubtype = { spell_gold: 'spell_silver', spell_silver: 'spell_bronze' }[subtype!]
        if (get.mode() === 'stone' && _status.mode === 'deck' && !player.isMin() && get.type(card)!.startsWith('stone')) {
          const name = get.stonecard!(1, player.career).randomGet()
          if (name) player.gain(game.createCard(name), 'draw')
          else player.draw({ drawDeck: 1 })
        } else if (newSubtype) {
          const names = get.libCard((kind: CardKind) => kind.subtype === newSubtype)
          if (names.length) player.gain(game.createCard(names.randomGet()), 'draw')
          else player.draw()
        } else player.draw()
      },
      ({ cards }) => {
        for (const card of cards) card.discard()
      },
    ],
    ai: { basic: { order: 6 }, result: { player: 1 } },
  },
}
define(lib.skill, skills)

declare global {
  interface Get {
    /** Defined by the stone duel. Returns the names of cards for a career. */
    stonecard?(kind?: number, career?: string): string[]
  }
  interface Seat {
    career?: any
  }
}
