/** The rows that an extension adds to the draw pile. */
import { addFold } from '../menu/rows.ts'
import { addFormButton, addRemovableLabel, type Choice, setChoices } from './fields.ts'

const SUIT_LABELS = { heart: '红桃', diamond: '方片', club: '梅花', spade: '黑桃' }
const CARD_NUMBERS = Array.from({ length: 13 }, (_, i) => i + 1)

type ExtensionPileRow = [suit: string, number: string | number, card: string, ...rest: unknown[]]

export class PileForm {
  rows: ExtensionPileRow[] = []
  #names = new Map<string, string>()
  readonly #node: HTMLDivElement
  readonly #card: HTMLSelectElement
  readonly #chips: HTMLDivElement
  readonly #changed: () => void

  constructor(position: Element, changed: () => void) {
    this.#changed = changed
    this.#node = ui.create.div('.pile', position)
    const fold = addFold('编辑牌堆', this.#node)
    const form = ui.create.div('.form', fold)
    const [card, suit, number] = [[], Object.entries(SUIT_LABELS), CARD_NUMBERS].map((list) => ui.create.selectlist(list, undefined, form))
    addFormButton('确定', form, () => this.#change([...this.rows, [suit.value, number.value, card.value]]))
    this.#card = card
    this.#chips = ui.create.div('.chips', fold)
  }
  /** Sets the cards that an extension can add to the draw pile, and removes the rows of deleted cards. */
  setCards(cards: Choice[]): void {
    this.#names = new Map(cards)
    this.#node.hidden = !cards.length
    setChoices(this.#card, cards)
    this.#show(this.rows.filter(([, , id]) => this.#names.has(id)))
  }
  /** Updates the rows of a card whose id has changed. */
  rename(former: string, id: string): void {
    for (const row of this.rows) if (row[2] === former) row[2] = id
  }
  #change(rows: ExtensionPileRow[]): void {
    this.#show(rows)
    this.#changed()
  }
  #show(rows: ExtensionPileRow[]): void {
    this.rows = rows
    this.#chips.replaceChildren()
    for (const [i, [suit, number, id]] of rows.entries())
      addRemovableLabel(`${this.#names.get(id)} ${get.translation(suit)}${number}`, this.#chips, () => this.#change(rows.toSpliced(i, 1)))
  }
}
