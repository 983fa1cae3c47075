/** The menu page of cards: packs, the draw pile and bans. */
import { type Menu, type Page } from './frame.ts'
import { type BanButton, type Packs, createPacks } from './packs.ts'
import { addPileEditor, addPilePage } from './piles.ts'

const TYPES: Record<string, number> = { basic: 0, chess: 1.5, trick: 2, delay: 3, equip: 4, zhenfa: 5 }
const OTHERS = 6
const SLOTS: Record<string, number> = { equip1: 4.1, equip2: 4.2, equip3: 4.3, equip4: 4.4, equip5: 4.5 }

/** Packs can define the rank of their own card types. */
const rank = (id: string): number => {
  const { type, subtype } = lib.card[id]
  const { cardType } = lib
  return cardType[subtype!] || cardType[type!] || (type === 'equip' && SLOTS[subtype!]) || (TYPES[type!] ?? OTHERS)
}

/** `press` lets players ban the cards. `watched` marks those that are banned. */
const addButtons = (packs: Packs, pane: Element, ids: string[], { press = true, watched = true }): void => {
  for (const id of ids.toSorted((a, b) => rank(a) - rank(b) || lib.sort.name(a, b))) {
    const button: BanButton = ui.create.button(['', get.translation(get.type(id, 'trick')), id], 'vcard', pane, true)
    if (watched) packs.watch(button, id)
    if (press) button.listen((event: Event) => packs.ban(button, event))
  }
}

const addPack = (packs: Packs, pack: string, connect: boolean): void => {
  const isDerived = pack === 'mode_derivation'
  const isOfMode = pack.startsWith('mode_') && !pack.startsWith('mode_extension_')
  packs.add(
    pack,
    (pane) => {
      const ids = lib.cardPack[pack].filter((id) => isDerived || !lib.card[id].derivation)
      addButtons(packs, pane, ids, { press: !isOfMode })
      if (!connect && lib.cardPile[pack]) return () => addPileEditor(pack, pane)
    },
    isDerived ? '衍生' : undefined,
  )
}

const listBanned = (): string[] => [...new Set(lib.config.all.mode.flatMap((mode) => lib.config[`${mode}_bannedcards`] ?? []))]

export const buildCards = (page: Page, menu: Menu): void => {
  const { connect } = menu
  const { config, cardPack, connectCardPack } = lib
  const packs = createPacks(page, menu, 'card')
  menu.updateActiveCard = packs.refresh
  const banned = !connect && config.show_ban_menu ? listBanned().filter((id) => lib.card[id]) : []
  if (banned.length) packs.add('mode_banned', (pane) => addButtons(packs, pane, banned, { watched: false }), '禁卡')
  const listed = connect ? connectCardPack : [...config.all.cards, ...Object.keys(cardPack).filter((pack) => pack.startsWith('mode_'))]
  for (const pack of listed) if (cardPack[pack]) addPack(packs, pack, connect)
  if (connect) return
  addPilePage(page)
  packs.addPresets()
}
