/** What tests say: who sits where with which cards, what happens, and what a person presses. They come with the page (`page.ts`). */
import { vi } from 'vitest'
import { run } from './harness.ts'
import { sit, stack, start } from './table.ts'

export { run, sit, stack }

type Wanted = string | PileRow

const make = (wanted: Wanted): Card => ui.create.card().init(typeof wanted === 'string' ? ['club', 7, wanted] : wanted)

/** Puts these cards into a hand; `sit` deals black ones only. */
export const deal = (seat: Player, ...rows: PileRow[]): void => {
  for (const row of rows) ui.create.card(seat.node.handcards1).init(row)
}

/** Puts equipment on a seat, and delayed tricks before it. */
export const wear = (seat: Player, ...names: string[]): void => {
  for (const card of names.map(make)) {
    if (get.type(card) === 'delay') seat.node.judges.prepend(card)
    else seat.directequip([card])
  }
}

/** Lays cards of no importance on the pile. */
export const fill = (count: number): void => stack(...Array.from({ length: count }, (): PileRow => ['club', 2, 'shan']))

/** Lays out the whole pile. */
export const lay = (...cards: string[]): void => {
  ui.cardPile.replaceChildren()
  stack(...cards.map((name): PileRow => ['club', 5, name]))
}

export const befriend = (...seats: Player[]): void => {
  for (const seat of seats) seat.identity = 'zhong'
}

/** Plays with the older versions of these skills. */
export const playOlder = (...skills: string[]): void => {
  lib.config.vintageSkills = skills
}

/** Lets something happen, and everything that follows from it. */
export const play = (act: () => void): void => {
  start(act)
  run()
}

/** Uses a card that comes out of nowhere. */
export const use = (user: Player, card: Wanted, ...targets: Player[]): void => play(() => void user.useCard(make(card), targets))

/** Uses an active skill of a seat. */
export const act = (skill: string, player: Player, cards: Card[], ...targets: Player[]): void =>
  play(() => player.useSkill(skill, cards, targets))

/** Lets a triggered skill of a seat do what it does. */
export const fire = (skill: string, player: Player, trigger?: object): void => {
  const event = game.createEvent(skill).setContent(lib.skill[skill].content!)
  Object.assign(event, { player, _trigger: trigger })
}

/** A turn in which nothing happens but this, and what skills do at its beginning and end. */
export const takeTurn = (player: Player, ...steps: (() => unknown)[]): void =>
  play(() => void Object.assign(game.createEvent('phase'), { player }).setContent(steps.map((step) => () => void step())))

/** The zones of a seat in words: what it holds, wears and has before it. */
export const names = (seat: Player, zones = 'h'): string =>
  seat
    .getCards(zones)
    .map(({ name }) => name)
    .sort()
    .join(' ')

export const pile = (): string[] => (Array.from(ui.cardPile.children) as unknown as Card[]).map((card) => card.name)

/** Lets something happen until the person at this page is asked. */
export const ask = (act: () => void): void => {
  _status.auto = false
  start(act)
  proceed()
}

/** Goes on until the person is asked again, or nothing more happens. */
export const proceed = (): void => {
  while (_status.paused && !_status.over && !_status.imchoosing && vi.getTimerCount()) vi.advanceTimersToNextTimer()
}

/** Presses a card, a seat, a button of the dialog, or the control with this label. */
export const press = (item: Card | Player | Button | string): void => {
  _status.clicked = false
  if (typeof item === 'string') {
    vi.advanceTimersByTime(500)
    const entry = entries().find(({ innerText }) => innerText === item)
    if (!entry) throw new Error(`no "${item}" among ${labels().join(', ')}`)
    ui.click.control.call(entry)
  } else if (item.classList.contains('button')) ui.click.button.call(item as Button)
  else if (item.classList.contains('card')) ui.click.card.call(item as Card)
  else ui.click.target.call(item as Player)
  proceed()
}

const entries = (): ControlEntry[] => [...ui.control.querySelectorAll<ControlEntry>('.control:not(.removing) > div')]

/** What the control bar offers, from left to right. */
export const labels = (): string[] => entries().map(({ innerText }) => innerText)

export const selectable = <T extends { classList: DOMTokenList }>(items: T[]): T[] =>
  items.filter(({ classList }) => classList.contains('selectable'))

type Item = Parameters<typeof press>[0]

/** The person at this page is asked, and presses these one after the other. What is not there yet is looked up when its turn comes. */
export const choose = (begin: () => void, ...items: (Item | (() => Item))[]): void => {
  ask(begin)
  for (const item of items) press(typeof item === 'function' ? item() : item)
}

/** The button of the open dialog that stands for a card or a character. */
export const button = (link: Card | string) => (): Button => ui.dialog!.buttons.find((each) => each.link === link)!
