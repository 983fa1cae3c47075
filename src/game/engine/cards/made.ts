/** Cards that a skill makes for a seat. They leave the game at the next reshuffle. */
import { define } from '../../base/define.ts'

/** A name, with suit and number by chance, or a card to copy. Nothing stands for a random pick from an empty list. */
type Model = string | CardLike | undefined
type Arrival = 'gain2' | 'draw' | 'gain'

interface NewCardChoice {
  prompt?: string
  forced?: boolean
  /** How gladly the computer takes a name: only above 0, unless it must. The value of such a card, unless this says otherwise. */
  ai?(name: string): number
  arrival?: Arrival
  /** A skill that asks by itself: it is announced on a yes, before the card comes. */
  skill?: string
}

const nameOf = (model: string | CardLike): string => (typeof model === 'string' ? model : model.name)

const gains = {
  /** Makes cards and gains them, face up and logged; with "draw" face down. Names of packs that are not loaded are passed over. */
  gainNew(this: Player, models: Model | Model[], arrival: Arrival = 'gain2'): Card[] {
    const cards = [models].flat().flatMap((model) => (model && lib.card[nameOf(model)] ? game.createCard(model) : []))
    if (cards.length) this.gain(cards.slice(), arrival)
    return cards
  },
  /** Puts on a new card of one of these names, by chance. Nothing happens without a name. */
  equipNew(this: Player, names: string[]): void {
    if (names.length) this.equip(game.createCard(names.randomGet()), true)
  },
  /** Shows card faces, and gains a new card of the chosen one. `result.bool` and `result.cards` tell what came of it. */
  chooseNewCard(
    this: Player,
    names: string[],
    { prompt, forced = false, ai: worth, arrival = 'draw', skill }: NewCardChoice = {},
  ): GameEvent {
    const offered = names.filter((name) => lib.card[name])
    const next = game.createEvent('chooseNewCard', false)
    next.player = this
    next.result = { bool: false, cards: [] }
    const question = prompt ?? (forced ? '选择获得一张牌' : get.prompt(_status.event.name))
    return next.setContent([
      ({ event }) => {
        if (!offered.length) return event.finish()
        const values = Object.fromEntries(offered.map((name) => [name, worth ? worth(name) : get.value({ name }, this)]))
        this.chooseVCardButton(offered, question, forced)
          .set('$values', values)
          .set('ai', ({ link }: Button) => _status.event.$values[link[2]])
      },
      ({ event, result }) => {
        if (!result.bool) return
        if (skill) this.logSkill(skill)
        event.result = { bool: true, cards: this.gainNew(result.links[0][2], arrival) }
      },
    ])
  },
}
define(lib.element.player, gains)

declare global {
  interface Player extends Of<typeof gains> {}
}
