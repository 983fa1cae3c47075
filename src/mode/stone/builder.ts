/** The deck builder, with all cards on the left, and the saved decks or the open deck on the right. */
import { createDeckItem, DECK_SIZE, type Deck, isReserved, listStoredDecks } from './decks.ts'

type Row = [suit: string, label: string, name: string]

/** How the builder shows the cards that can be added to a deck. */
export interface BuilderOptions {
  /** Whether the builder leaves out a card. */
  excluded(name: string): boolean
  /** Divides the cards into sections. */
  seperate(entries: Row[]): Record<string, unknown>
  /** The text in the corner of a card. */
  label(name: string): string
}
interface OpenDeck {
  /** The saved deck's name, content as JSON, and list item. Undefined for a new deck. */
  origin?: string
  stored?: string
  item?: HTMLElement
  name: string
  content: Deck
}
declare global {
  interface Ui {
    deckBuilder?: HTMLDivElement
    deckcontrol?: HTMLDivElement
  }
}

const MAX_COPIES = 2
const CONFIRM_TIMEOUT_MS = 1000
const DISCARD_QUESTION = '编辑中的卡组还没有保存，是否放弃？'

const isTaken = (name: string): boolean => Object.hasOwn(lib.storage.deckList, name) || isReserved(name)

const findUnusedName = (): string => {
  let number = 1
  while (isTaken('未命名' + number)) number++
  return '未命名' + number
}

const toJson = (deck: unknown): string => JSON.stringify(deck)

/** Saves the deck, or deletes it if `kept` is false. Returns the final name, or undefined if the storage is full. */
const saveDeck = async ({ origin, stored, name, content }: OpenDeck, kept: boolean): Promise<string | undefined> => {
  let unusedName = name
  const isSaved = await game.changeSaved<Record<string, Deck>>('deckList', {}, (decks) => {
    // Another tab may have changed the saved deck. If so, keep both versions.
    if (origin !== undefined && (!kept || toJson(decks[origin]) === stored)) delete decks[origin]
    if (kept) decks[(unusedName = get.uniqueName(name, decks))] = content
  })
  return isSaved ? unusedName : undefined
}

const showBuilder = (shown: boolean): void => {
  ui.window.classList.toggle('building', shown)
  if (shown) ui.window.append(ui.deckBuilder!)
  else ui.deckBuilder!.remove()
}

const createBuilder = ({ excluded, seperate, label }: BuilderOptions): void => {
  const { div } = ui.create
  const layer = (ui.deckBuilder = div('.deckbuilder'))
  const browser = ui.create.cardDialog(excluded, true, {
    seperate: (entries: Row[]) => seperate(entries.map(([suit, , name]) => [suit, label(name), name])),
  })
  layer.append(browser)
  const careers = div('.careers', layer)
  const panel = div('.deckpanel', layer)
  const [list, cards] = [div('.decks', panel), div('.deckcards', panel)].map(lib.setScroll)
  const main = div('.menubutton.large', panel)
  const bar = div('.deckbar', layer)
  const field = bar.appendChild(
    Object.assign(document.createElement('input'), { value: '重命名', spellcheck: false, ariaLabel: '卡组名称' }),
  )
  const count = div('.count', bar)
  const remove = div('.menubutton.large', '删除', bar)
  div('.hint', '点击空白处返回', layer)
  let editing: OpenDeck | undefined

  const listDeckCards = (): string[] => [...cards.children].map((card) => (card as unknown as Card).name)
  const isChoosingCareer = (): boolean => layer.classList.contains('choosing')

  const refreshBuilder = (choosing = false): void => {
    const names = listDeckCards()
    layer.classList.toggle('choosing', choosing)
    layer.classList.toggle('editing', !!editing)
    main.classList.toggle('highlight', choosing || !!editing)
    main.textContent = editing ? '确认编辑' : '新建卡组'
    count.textContent = `${names.length}/${DECK_SIZE}`
    for (const { classList, name } of browser.buttons as unknown as Card[])
      classList.toggle('unselectable', names.length >= DECK_SIZE || names.filter((each) => each === name).length >= MAX_COPIES)
    for (const caption of browser.seperate as (HTMLDivElement & { link?: string })[]) {
      const foreign = !!editing && !!caption.link && caption.link !== editing.content.career
      for (const node of [caption, caption.nextElementSibling!]) node.classList.toggle('foreign', foreign)
    }
  }

  const createCard = (name: string): Card => {
    const card = ui.create.card(null, 'noclick').init(['', label(name), name] as never)
    card.listen(() => {
      cards.removeChild(card)
      refreshBuilder()
    })
    return card
  }

  const openDeck = (deck: OpenDeck): void => {
    if (editing) return
    editing = deck
    field.value = deck.name
    cards.replaceChildren(...deck.content.deck.map(createCard))
    refreshBuilder()
  }

  const addDeckItem = (name: string, content: Deck): HTMLElement => {
    const item = createDeckItem(name, content.career, list)
    const stored = toJson(lib.storage.deckList[name])
    item.listen(() => openDeck({ origin: name, stored, item, name, content }))
    return item
  }

  const renameDeck = (): void => {
    if (!editing) return
    const name = get.sanitizeName(field.value)
    if (field.value !== editing.name && !isTaken(name)) editing.name = name
    field.value = editing.name
  }

  /** Saves or deletes the open deck, and closes it. If the storage is full, the deck stays open. */
  const closeDeck = async (kept: boolean): Promise<void> => {
    renameDeck()
    const deck = editing!
    const content = { career: deck.content.career, deck: listDeckCards().sort() }
    editing = undefined
    const name = await saveDeck({ ...deck, content }, kept)
    if (name === undefined) return void (editing = deck)
    const item = kept ? [addDeckItem(name, content)] : []
    deck.item?.replaceWith(...item)
    cards.replaceChildren()
    refreshBuilder()
  }

  for (const button of browser.buttons) {
    lib.duelVariant.explain(button)
    button.listen(() => {
      if (!editing || button.classList.contains('unselectable')) return
      cards.prepend(createCard(button.link[2]))
      refreshBuilder()
    })
  }
  for (const career of lib.careerList)
    createDeckItem(get.translation(career), career, careers).listen(() =>
      openDeck({ name: findUnusedName(), content: { career, deck: [] } }),
    )
  for (const [name, content] of listStoredDecks()) addDeckItem(name, content)

  main.listen(() => (editing ? void closeDeck(true) : refreshBuilder(!isChoosingCareer())))
  remove.listen(() => {
    if (remove.textContent === '确定') return editing && void closeDeck(false)
    remove.textContent = '确定'
    setTimeout(() => (remove.textContent = '删除'), CONFIRM_TIMEOUT_MS)
  })
  field.addEventListener('focus', () => field.select())
  field.addEventListener('blur', renameDeck)
  field.addEventListener('keydown', (press) => {
    // Prevents the game's keyboard shortcuts.
    press.stopPropagation()
    if (press.key === 'Enter' && !press.isComposing) field.blur()
  })
  layer.listen(({ target }: Event) => {
    // Otherwise, a press in the builder would deselect the characters that the player has chosen.
    _status.clicked = true
    if (target === main) return
    if (isChoosingCareer()) refreshBuilder()
    else if (target === layer && !editing) showBuilder(false)
  })
  const isUnsaved = (): boolean => !!editing && toJson(listDeckCards().sort()) !== toJson(editing.content.deck.toSorted())
  game.warnBeforeLeaving(() => isUnsaved() && DISCARD_QUESTION)
  refreshBuilder()
  ui.deckcontrol?.show()
}

/** Adds the button that opens the builder. With `queue`, such as `lib.onfree`, the builder is created when the queue runs. */
export const addBuilderButton = (options: BuilderOptions, queue?: (() => void)[]): void => {
  ui.deckcontrol = ui.create.system('卡组管理', () => ui.deckBuilder && showBuilder(true), true)
  ui.deckcontrol.hide()
  if (queue) queue.push(() => createBuilder(options))
  else createBuilder(options)
}
