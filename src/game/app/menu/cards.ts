/** The menu page of cards: packs, the draw pile and bans. */
import { type Menu, type MenuPage } from './frame.ts'
import { type BanButton, type PackList, createPackList } from './packs.ts'
import { addPileEditor, addPilePage } from './piles.ts'

const TYPE_RANKS: Record<string, number> = { basic: 0, chess: 1.5, trick: 2, delay: 3, equip: 4, zhenfa: 5 }
const OTHER_TYPES_RANK = 6
const SLOT_RANKS: Record<string, number> = { equip1: 4.1, equip2: 4.2, equip3: 4.3, equip4: 4.4, equip5: 4.5 }

/** Returns the rank by which cards are sorted in the menu. Packs can define ranks for their own card types. */
const getCardRank = (id: string): number => {
  const { type, subtype } = lib.card[id]
  const { cardType } = lib
  return cardType[subtype!] || cardType[type!] || (type === 'equip' && SLOT_RANKS[subtype!]) || (TYPE_RANKS[type!] ?? OTHER_TYPES_RANK)
}

/** Adds buttons for cards. With `press`, players can ban a card by pressing it. With `marked`, banned cards are marked. */
const addCardButtons = (packs: PackList, pane: Element, ids: string[], { press = true, marked = true }): void => {
  for (const id of ids.toSorted((a, b) => getCardRank(a) - getCardRank(b) || lib.sort.name(a, b))) {
    const button: BanButton = ui.create.button(['', get.translation(get.type(id, 'trick')), id], 'vcard', pane, true)
    if (marked) packs.markIfBanned(button, id)
    if (press) button.listen((event: Event) => packs.openBanPanel(button, event))
  }
}

const addCardPack = (packs: PackList, pack: string, connect: boolean): void => {
  const isDerived = pack === 'mode_derivation'
  const isOfMode = pack.startsWith('mode_') && !pack.startsWith('mode_extension_')
  packs.add(
    pack,
    (pane) => {
      const ids = lib.cardPack[pack].filter((id) => isDerived || !lib.card[id].derivation)
      addCardButtons(packs, pane, ids, { press: !isOfMode })
      if (!connect && lib.cardPile[pack]) return () => addPileEditor(pack, pane)
    },
    isDerived ? '衍生' : undefined,
  )
}

const listBannedCards = (): string[] => [...new Set(lib.config.all.mode.flatMap((mode) => lib.config[`${mode}_bannedcards`] ?? []))]

export const buildCardsPage = (page: MenuPage, menu: Menu): void => {
  const { connect } = menu
  const { config, cardPack, connectCardPack } = lib
  const packs = createPackList(page, menu, 'card')
  menu.updateActiveCard = packs.refresh
  const banned = !connect && config.show_ban_menu ? listBannedCards().filter((id) => lib.card[id]) : []
  if (banned.length) packs.add('mode_banned', (pane) => addCardButtons(packs, pane, banned, { marked: false }), '禁卡')
  const listed = connect ? connectCardPack : [...config.all.cards, ...Object.keys(cardPack).filter((pack) => pack.startsWith('mode_'))]
  for (const pack of listed) if (cardPack[pack]) addCardPack(packs, pack, connect)
  if (connect) return
  addPilePage(page)
  packs.addPresets()
}
