/** Shows the cards and seats of a scene in the editor. */
import { listSeatCharacters, setHitPoints } from '../scene/record.ts'
import { createDisplayCard, showPortrait, createTile } from '../showcase.ts'

/** Placeholders for a main and a second character that are chosen later. */
const PLACEHOLDERS = [
  ['re_caocao', '自选主将'],
  ['liubei', '自选副将'],
]

const writeVertically = (node: HTMLElement, text: string): void => void (node.innerText = [...text].join('\n'))

export const previewCard = ([name, suit, number]: CardEntry): Card => {
  const isKnown = name === 'huosha' || name === 'leisha' || !!get.own(lib.card, name)
  const card = createDisplayCard(isKnown ? name : 'sha', suit === 'random' ? undefined : suit, number)
  const { node } = card
  if (!isKnown) writeVertically(node.name, name === 'random' ? '随机卡牌' : name)
  node.name.classList.toggle('long', !isKnown || node.name.classList.contains('long'))
  node.info.textContent = `${suit === 'random' ? '?' : get.translation(suit)} ${number === 'random' ? '?' : number}`
  return card
}

export const getPlaceName = (position: number): string => (position ? get.cnNumber(position, true) + '号位' : '随机位置')

const describeState = ({ position, linked, turnedover }: SeatEntry): string => {
  const states = [linked && '横置', turnedover && '翻面'].filter(Boolean).join(' - ')
  return getPlaceName(position) + (states && (linked && turnedover ? '\n' : ' - ') + states)
}

export const previewSeat = (entry: SeatEntry): Player => {
  const characters = listSeatCharacters(entry)
  const [main, second] = characters.map((id, half) => (id === 'random' ? PLACEHOLDERS[half][0] : id))
  const seat = createTile(main)
  const { node } = seat
  if (second) showPortrait(seat, second, true)
  seat.classList.toggle('fullskin2', !!second)
  characters.forEach((id, half) => id === 'random' && writeVertically(node[half ? 'name2' : 'name'], PLACEHOLDERS[half][1]))
  const hp: number = get.character(main, 2) ?? 4
  Object.assign(seat, { name: main, hp, maxHp: hp })
  setHitPoints(seat, entry)
  node.handcards1.append(...entry.handcards.map(() => createDisplayCard()))
  node.count.show()
  node.equips.show().append(...entry.equips.map(previewCard))
  node.judges.append(...entry.judges.map(previewCard))
  node.nameol.innerText = describeState(entry)
  seat.setIdentity(entry.identity).update()
  const showHand = (panel: Dialog): void => {
    panel.add('手牌')
    ui.create.div('.buttons.smallzoom', panel.content).append(...entry.handcards.map(previewCard))
  }
  if (entry.handcards.length) lib.setIntro(seat, showHand)
  return seat
}
