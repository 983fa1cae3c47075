/** Form fields that choose a card and add it to an area of the scene, such as a hand or the pile. */
import { addButton, addSelect, addRow } from '../fields.ts'
import { createTextElement } from '../launcher.ts'
import { previewCard } from './previews.ts'

const SUITS = { random: '随机花色', heart: '红桃', diamond: '方片', club: '梅花', spade: '黑桃' }
const SPECIAL_NAMES: Record<string, string> = { random: '随机卡牌', huosha: '火杀', leisha: '雷杀' }

/** Returns the names of all cards: first those of enabled packs, then those of modes and extensions. */
const listCards = (): string[] => {
  const { all, cards: enabled } = lib.config
  const packs = [
    ...all.cards.filter((pack) => enabled.includes(pack)),
    ...Object.keys(lib.cardPack).filter((pack) => !all.cards.includes(pack)),
  ]
  const names = packs.flatMap((pack) => lib.cardPack[pack] ?? []).flatMap((name) => (name === 'sha' ? [name, 'huosha', 'leisha'] : name))
  return ['random', ...new Set(names)]
}

/** The cards in one area. Pressing a card removes it. */
export class CardArea {
  #cards = new Map<Card, CardEntry>()
  #node: HTMLDivElement

  constructor(parent: Element, caption: string) {
    this.#node = ui.create.div('.cardarea', parent)
    createTextElement('.label', caption, this.#node)
  }
  get entries(): CardEntry[] {
    return [...this.#cards.values()]
  }
  set entries(entries: CardEntry[]) {
    for (const card of this.#cards.keys()) this.#take(card)
    for (const entry of entries) this.add(entry)
  }
  add(entry: CardEntry): void {
    const card = this.#node.appendChild(previewCard(entry))
    this.#cards.set(card, entry)
    card.listen(() => this.#take(card))
  }
  #take(card: Card): void {
    this.#node.removeChild(card)
    this.#cards.delete(card)
  }
}

/** Limits an area to one type of card, and to one card for each slot, such as one weapon. */
interface Restriction {
  type: string
  getSlot(name: string): unknown
}

/** The fields that describe a card, and a button for each area. */
export class CardPicker {
  #choices: HTMLSelectElement[]
  #buttons: HTMLDivElement
  #areas: HTMLDivElement

  constructor(parent: Element) {
    this.#buttons = addRow(parent)
    this.#areas = ui.create.div('.cardareas', parent)
    const names = listCards().map((name): [string, string] => [name, SPECIAL_NAMES[name] ?? get.translation(name)])
    const numbers = Array.from({ length: 13 }, (_, i): [string, string] => [`${i + 1}`, `${i + 1}`])
    this.#choices = [
      addSelect(this.#buttons, names),
      addSelect(this.#buttons, SUITS),
      addSelect(this.#buttons, [['random', '随机点数'], ...numbers]),
    ]
  }
  addArea(caption: string, restriction?: Restriction): CardArea {
    const area = new CardArea(this.#areas, caption)
    const button = addButton(this.#buttons, '加入' + caption, () => {
      const entry = this.#choices.map(({ value }) => value) as CardEntry
      if (restriction) area.entries = area.entries.filter(([name]) => restriction.getSlot(name) !== restriction.getSlot(entry[0]))
      area.add(entry)
    })
    const [cardSelect] = this.#choices
    const updateButton = (): void => void (button.disabled = !!restriction && lib.card[cardSelect.value]?.type !== restriction.type)
    cardSelect.addEventListener('change', updateButton)
    updateButton()
    return area
  }
  reset(): void {
    for (const node of this.#choices) node.value = 'random'
    this.#choices[0].dispatchEvent(new Event('change'))
  }
}
