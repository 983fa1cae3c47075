/** Queries about the running choice: what can be selected, what is selected, and which card the selected cards make. */
import { selectableItems } from '../choices/check.ts'
import { listSelectableSkills } from '../choices/offer.ts'
import { define } from '../../base/define.ts'

const applySort = <T>(items: T[], sort?: (a: T, b: T) => number): T[] => (sort ? items.sort(sort) : items)

const isRange = (setting: any): boolean =>
  Array.isArray(setting) && setting.length === 2 && typeof setting[0] === 'number' && setting[0] <= setting[1]

const queries = {
  /** Returns the card that the selected cards will be used as. With `original`, returns the first selected card itself. */
  card(original?: boolean): any {
    const { skill, _get_card: fixed } = _status.event
    const viewAs = skill && lib.skill[skill]?.viewAs
    if (viewAs) return get.autoViewAs(viewAs, ui.selected.cards)
    if (fixed) return ui.selected.cards.length ? get.autoViewAs(fixed, ui.selected.cards) : fixed
    const [card] = ui.selected.cards
    return !card || original === true ? card : get.autoViewAs(card, ui.selected.cards)
  },
  /** Returns the card that `card` is used as: see `autoViewAs` in card definitions. `cards` are the real cards behind a virtual card. */
  autoViewAs(card: any, cards?: Card[] | false | null): any {
    const name = lib.card[card.name]?.autoViewAs
    if (!name) {
      if (!cards || !cards.length || card.cards || get.itemtype(card) === 'card') return card
      return { ...get.copy(card), cards: cards.slice() }
    }
    if (cards === false) return { name }
    if (Array.isArray(cards)) return { name, cards: cards.slice() }
    if (get.itemtype(card) === 'card') return { name, cards: [card] }
    return { name, suit: card.suit, number: card.number, nature: card.nature }
  },
  /** Turns a `Select` value into `[min, max]`. */
  select(setting: any): [number, number] {
    if (typeof setting === 'function') return get.select(setting())
    if (typeof setting === 'number') return [setting, setting]
    return isRange(setting) ? setting : [1, 1]
  },
  selectableButtons(sort?: (a: Button, b: Button) => number): Button[] {
    return applySort(selectableItems.buttons.slice(), sort)
  },
  selectableCards(sort?: (a: Card, b: Card) => number): Card[] {
    return applySort(selectableItems.cards.slice(), sort)
  },
  /** Returns the seats that can be selected. Without `sort`, their order is random. */
  selectableTargets(sort?: (a: Player, b: Player) => number): Player[] {
    const { targets } = selectableItems
    const shuffled = game.players.slice().randomSort()
    return applySort(
      shuffled.filter((seat) => targets.includes(seat)),
      sort,
    )
  },
  noSelected(): boolean {
    const { buttons, cards, targets } = ui.selected
    return !buttons.length && !cards.length && !targets.length
  },
  links(buttons: Button[]): any[] {
    return buttons.map(({ link }) => link).filter((link) => link !== undefined && link !== null)
  },
  /** Returns the skills that the choice offers. */
  skills(): string[] {
    const { event } = _status
    return event.isMine() ? [ui.skills, ui.skills2, ui.skills3].flatMap((bar) => bar?.skills ?? []) : listSelectableSkills(event)
  },
}
define(get, queries)

declare global {
  interface Get extends Of<typeof queries> {}
  interface GameEvent {
    /** The card for which the player selects targets. */
    _get_card?: CardLike
  }
}
