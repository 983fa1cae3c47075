/** Replays what happens to cards: how they move and change zones, and the dialogs that show them. */
import { changeFace } from '../../engine/effects/transform.ts'
import { showDelayedTrick } from '../../engine/effects/delayed.ts'
import { showJudgedCard } from '../../engine/effects/judge.ts'
import { findSeatAt, addSeatHandlers, addTableHandlers } from './handlers.ts'

/** Finds a card for each recorded face, and never returns the same card twice. */
const findCards = (cards: Card[], faces: PileRow[]): (Card | undefined)[] => {
  const left = cards.slice()
  return faces.map(([suit, number, name, nature]) => {
    const alike = left.filter((card) => card.name === name && card.suit === suit && card.number === number)
    // Prefer a card with the recorded nature, but accept any other: a skill may have changed the nature.
    const card = alike.find((card) => (card.nature ?? '') === (nature ?? '')) ?? alike.at(0)
    if (card) left.remove(card)
    return card
  })
}

const listTableCards = (): Card[] => [...ui.arena.querySelectorAll('.card.thrown:not(.removing)')] as unknown as Card[]

const removeCards = (cards: (Card | undefined)[]): void => {
  for (const card of cards) (card as unknown as HTMLDivElement | undefined)?.delete()
}

const closeDialogs = (id: number): void => {
  for (let dialog; (dialog = get.idDialog(id));) dialog.close()
}

addSeatHandlers({
  draw: (seat, count: number) => seat.$draw(count),
  drawCard: (seat, faces) => seat.$draw(get.infoCards(faces)),
  gain: (seat, count: number) => seat.$gain(count),
  gainCard: (seat, faces) => seat.$gain(get.infoCards(faces)),
  /** Moves cards from the table to a seat. Cards that are not on the table are drawn. */
  gain2: (seat, faces: PileRow[]) => {
    const cards = findCards(listTableCards(), faces)
    for (const card of cards) card?.moveDelete(seat)
    const others = faces.filter((_, i) => !cards[i])
    if (others.length) seat.$draw(get.infoCards(others))
  },
  /** Adds cards to both rows of the local player's hand, or to a single row if the layout has only one. */
  gain12: ({ node }, rows: [PileRow[], PileRow[]]) => {
    const [first, second] = rows.map((faces) => get.infoCards(faces))
    for (const card of [...first, ...second]) card.classList.add('drawinghidden')
    node.handcards1.prepend(...first)
    node[get.is.singleHandcard() ? 'handcards1' : 'handcards2'].prepend(...second)
    ui.updatehl()
  },
  give: (seat, [count, to]: [number, string]) => seat.$give(count, findSeatAt(to)!),
  giveCard: (seat, [faces, to]: [PileRow[], string]) => seat.$give(get.infoCards(faces), findSeatAt(to)!),
  /** Throws cards onto the table, face down if the record does not contain their faces. */
  throw: (seat, [faces, time, nosource]: [PileRow[], number?, boolean?]) => {
    const known = faces.filter((face) => face.length)
    seat.$throw(known.length ? get.infoCards(known) : faces.length, time ?? undefined, undefined, nosource)
  },
  compare: (seat, [own, target, other]: [PileRow, string, PileRow]) =>
    seat.$compare(get.infoCard(own), findSeatAt(target)!, get.infoCard(other)),
  compareMultiple: (seat, [own, targets, others]: [PileRow, string[], PileRow[]]) =>
    seat.$compareMultiple(get.infoCard(own), get.infoTargets(targets), get.infoCards(others)),
  /** Removes cards from the hand, the equipment and the judgement zone of a seat. */
  lose: (seat, lost: PileRow[][]) => {
    lost.forEach((faces, i) => removeCards(findCards(seat.getCards('hej'[i]), faces)))
    ui.updatehl()
    ui.updatej(seat)
  },
  loseAfter: () => {},
  directgain: (seat, faces) => void seat.directgain(get.infoCards(faces)),
  directequip: (seat, faces) => seat.directequip(get.infoCards(faces)),
  equip: (seat, face) => void seat.$equip(get.infoCard(face)),
  addJudge: (seat, [face, viewAs]: [PileRow, string?]) => showDelayedTrick(seat, get.infoCard(face), viewAs ?? undefined),
  transform: (seat, [face, name]: [PileRow, string]) => {
    const [card] = findCards(seat.getCards('ejh'), [face])
    if (card) changeFace(card, name)
  },
  phaseJudge: () => {},
  deletenode: (_seat, faces) => removeCards(findCards(listTableCards(), faces)),
  highlightnode: (_seat, face: PileRow) => findCards(listTableCards().reverse(), [face])[0]?.classList.add('thrownhighlight'),
  judge1: (seat, [face, caption, id]: [PileRow, string, number]) => showJudgedCard(seat, get.infoCard(face), caption, id, ''),
  showCards: (_seat, [caption, faces]: [string, PileRow[]]) => {
    const dialog = ui.create.dialog(caption, get.infoCards(faces))
    setTimeout(() => dialog.close(), 1000)
  },
})

addTableHandlers({
  centernode: (face) => {
    get.infoCard(face).copy('thrown', 'center', 'thrownhighlight', ui.arena).animate('start')
  },
  uiClear: () => ui.clear(),
  thrownhighlight1: () => ui.arena.classList.add('thrownhighlight'),
  thrownhighlight2: () => ui.arena.classList.remove('thrownhighlight'),
  judge2: (id) => {
    closeDialogs(id)
    ui.arena.classList.remove('thrownhighlight')
  },
  /** Opens a dialog with cards. If `content` is only an id, closes the dialog with that id. */
  cardDialog: (content: number | [caption: string, faces: PileRow[], id: number]) => {
    if (typeof content === 'number') return void get.idDialog(content)?.close()
    const [caption, faces, id] = content
    ui.create.dialog(caption, get.infoCards(faces), true).videoId = id
  },
  dialogCapt: ([id, caption]: [number, string]) => get.idDialog(id)?.setCaption(caption),
})
