/** Creates cards and the draw pile. */
import { define } from '../../base/define.ts'
import { NATURES } from './natures.ts'

declare global {
  interface Game {
    /** Card names that the mode leaves out. */
    bannedcards?: string[]
  }
}

/** Creates the fields of all cards in the same order, because JavaScript engines access objects of the same shape faster. */
const createCardFields = (node: Card): void => {
  const card = node as unknown as { [field: string]: undefined }
  card.suit = card.number = card.name = card.nature = card.cardid = card.viewAs = card.original = card.cards = undefined
  card.destroyed = card._destroy = card._listeningEnd = card._transitionEnded = undefined
  card._parts = card.clone = card.destiny = card.timeout = card._transform = undefined
  card._hoverfunc = card._hoveration = card._hoverwidth = card._classes = undefined
}

/** `_replaced` is true if the mode has put another card into this row. Such a card is used even if it is banned. */
type DrawPileRow = PileRow & { _replaced?: boolean }

const isBannedCard = (name: string): boolean => {
  const banned: string[] = (_status.connectMode ? lib.configOL.bannedcards : lib.config.bannedcards) ?? []
  return banned.includes(name) || !!game.bannedcards?.includes(name)
}

/** The empty node that is copied for every new card. */
const blankCard = document.createElement('div')
blankCard.className = 'card'

const createMethods = {
  /** Creates a card without a face. If `info` is "noclick", the card cannot be selected. If `noPopup` is true, it has no information popup. */
  card(position?: Element | null, info?: string, noPopup?: boolean): Card {
    const card: Card = Object.setPrototypeOf(blankCard.cloneNode(), lib.element.card)
    createCardFields(card)
    card.storage = {}
    card.vanishtag = []
    card._uncheck = []
    position?.appendChild(card)
    if (!noPopup) lib.setIntro(card)
    if (info === 'noclick') return card
    card.listen(ui.click.card)
    if (lib.config.touchscreen) {
      card.addEventListener('touchstart', ui.click.cardtouchstart as EventListener)
      card.addEventListener('touchmove', ui.click.cardtouchmove)
    }
    return card
  },
  /** Builds the draw pile from `lib.card.list`. Shuffles the list first, unless `ordered`. */
  cards(ordered?: boolean): void {
    const { brawl } = _status
    if (brawl?.cardPile) lib.card.list = brawl.cardPile(lib.card.list)
    if (brawl?.orderedPile) ordered = true
    if (!ordered) lib.card.list.randomSort()
    for (const row of lib.card.list as DrawPileRow[]) {
      // Extensions add their cards after the pile was normalised.
      const name = row[2] in NATURES ? 'sha' : row[2]
      if (!lib.card[name] || (!row._replaced && isBannedCard(name))) continue
      lib.inpile.add(name)
      ui.create.card(ui.cardPile).init(row)
    }
    ui.updatePile()
  },
  /** Like `cards()`, but waits until loading has ended. If it is called several times before that, only the last call counts. */
  cardsAsync(ordered?: boolean): void {
    if (!lib.onfree) return ui.create.cards(ordered)
    _status.waitingForCards = [ordered]
    lib.onfree.push(() => {
      if (_status.waitingForCards) ui.create.cards(..._status.waitingForCards)
      delete _status.waitingForCards
    })
  },
}
define(ui.create, createMethods)

declare global {
  interface Create extends Of<typeof createMethods> {}
}
