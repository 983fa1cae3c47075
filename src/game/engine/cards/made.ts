/** New cards that a skill creates for a seat. They leave the game at the next reshuffle. */
import { define } from '../../base/define.ts'

/** A card to copy, or the name of a new card. `undefined` is ignored. */
type CardModel = string | CardLike | undefined
type ArrivalAnimation = 'gain2' | 'draw' | 'gain'

interface NewCardChoice {
  prompt?: string
  forced?: boolean
  /** Returns how much the AI wants a card with this name. By default, this is the value of the card. */
  ai?(name: string): number
  arrival?: ArrivalAnimation
  /** The skill to announce when the seat chooses a card. */
  skill?: string
}

const getModelName = (model: string | CardLike): string => (typeof model === 'string' ? model : model.name)

const playerMethods = {
  /** Creates cards in the hand of this seat. If `arrival` is "draw", the other players do not see them. Ignores unknown names. */
  gainNew(this: Player, models: CardModel | CardModel[], arrival: ArrivalAnimation = 'gain2'): Card[] {
    const cards = [models].flat().flatMap((model) => (model && lib.card[getModelName(model)] ? game.createCard(model) : []))
    if (cards.length) this.gain(cards.slice(), arrival)
    return cards
  },
  /** Picks one of these names at random, and equips a new card with that name. Ignores an empty array. */
  equipNew(this: Player, names: string[]): void {
    if (names.length) this.equip(game.createCard(names.randomGet()), true)
  },
  /** Lets this seat choose a card name, and gain a new card with that name. The result has `bool` and `cards`. */
  chooseNewCard(
    this: Player,
    names: string[],
    { prompt, forced = false, ai: worth, arrival = 'draw', skill }: NewCardChoice = {},
  ): GameEvent {
    const offeredNames = names.filter((name) => lib.card[name])
    // The new event gets the name of the running skill or card, so that the question shows the right rules.
    const { name } = _status.event
    const next = game.createEvent(name, false)
    next.player = this
    next.result = { bool: false, cards: [] }
    const question = prompt ?? (forced ? '选择获得一张牌' : get.prompt(name))
    return next.setContent([
      ({ event }) => {
        if (!offeredNames.length) return event.finish()
        const values = Object.fromEntries(offeredNames.map((name) => [name, worth ? worth(name) : get.value({ name }, this)]))
        this.chooseVCardButton(offeredNames, question, forced)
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
define(lib.element.player, playerMethods)

declare global {
  interface Player extends Of<typeof playerMethods> {}
}
