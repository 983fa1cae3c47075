/** Helpers that seat characters, run actions and press controls. Tests import them from `page.ts`. */
import { vi } from 'vitest'
import { run } from './harness.ts'
import { sit, stack, startEvent } from './table.ts'

export { run, sit, stack }

const createCard = (wanted: string | PileRow): Card => ui.create.card().init(typeof wanted === 'string' ? ['club', 7, wanted] : wanted)

/** Adds cards with a chosen suit and number to a hand. `sit` deals only black cards. */
export const deal = (seat: Player, ...rows: PileRow[]): void => {
  for (const row of rows) ui.create.card(seat.node.handcards1).init(row)
}

/** Gives a seat equipment and delayed tricks. */
export const equip = (seat: Player, ...names: string[]): void => {
  for (const card of names.map(createCard)) {
    if (get.type(card) === 'delay') seat.node.judges.prepend(card)
    else seat.directequip([card])
  }
}

/** Adds this number of 闪 to the draw pile. Use it when the drawn cards do not matter. */
export const fillPile = (cardCount: number): void => stack(...Array.from({ length: cardCount }, (): PileRow => ['club', 2, 'shan']))

/** Replaces the draw pile with cards of these names, the top one first. */
export const replacePile = (...names: string[]): void => {
  ui.cardPile.replaceChildren()
  stack(...names.map((name): PileRow => ['club', 5, name]))
}

/** Makes these seats loyalists, who are friends of the lord. */
export const befriend = (...seats: Player[]): void => {
  for (const seat of seats) seat.identity = 'zhong'
}

/** Enables the older version of these skills, and the revised version of all others. */
export const enableOlderSkills = (...skills: string[]): void => {
  lib.config.vintageSkills = skills
}

/** Runs an action and all events that follow. */
export const play = (act: () => void): void => {
  startEvent(act)
  run()
}

/** Lets a seat use a new card on the targets. For a virtual card, pass an object such as `{ name: 'sha' }`. */
export const useCard = (user: Player, card: string | PileRow | VirtualCard, ...targets: Player[]): void =>
  play(() => void user.useCard(typeof card === 'string' || Array.isArray(card) ? createCard(card) : card, targets))

/** Uses an active skill of a seat. */
export const useSkill = (skill: string, player: Player, cards: Card[], ...targets: Player[]): void =>
  play(() => player.useSkill(skill, cards, targets))

/** Starts a triggered skill without checking its condition. */
export const triggerSkill = (skill: string, player: Player, trigger?: object): void => {
  const event = game.createEvent(skill).setContent(lib.skill[skill].content!)
  Object.assign(event, { player, _trigger: trigger })
}

/** Starts a turn that has only these steps. Skills still trigger at its start and end. */
export const startTurn = (player: Player, ...steps: (() => unknown)[]): void =>
  void Object.assign(game.createEvent('phase'), { player }).setContent(steps.map((step) => () => void step()))

/** Runs a whole turn that has only these steps. */
export const takeTurn = (player: Player, ...steps: (() => unknown)[]): void => play(() => startTurn(player, ...steps))

export const countMissingHp = (...seats: Player[]): number[] => seats.map(({ hp, maxHp }) => maxHp - hp)

export const getHp = (...seats: Player[]): number[] => seats.map(({ hp }) => hp)

export const getHandSizes = (...seats: Player[]): number[] => seats.map((seat) => seat.countCards('h'))

/** Returns the names of a seat's hand cards, such as "sha tao". `zones` selects other cards: 'e' is the equipment. */
export const listCards = (seat: Player, zones = 'h'): string =>
  seat
    .getCards(zones)
    .map(({ name }) => name)
    .sort()
    .join(' ')

/** Returns the names of the cards in the draw pile, the top one first. */
export const listPile = (): string[] => (Array.from(ui.cardPile.children) as unknown as Card[]).map((card) => card.name)

/** Runs an action until the game asks the local player something. */
export const runUntilAsked = (act: () => void): void => {
  _status.auto = false
  startEvent(act)
  proceed()
}

/** Advances the clock until the game asks the local player something, or no timer is left. */
export const proceed = (): void => {
  while (_status.paused && !_status.over && !_status.imchoosing && vi.getTimerCount()) vi.advanceTimersToNextTimer()
}

/** Presses a card, a seat, a button of the dialog, or the control with this label. */
export const press = (item: Card | Player | Button | string): void => {
  _status.clicked = false
  if (typeof item === 'string') {
    vi.advanceTimersByTime(500)
    const entry = findControls().find(({ innerText }) => innerText === item)
    if (!entry) throw new Error(`no "${item}" among ${listLabels().join(', ')}`)
    ui.click.control.call(entry)
  } else if (item.classList.contains('button')) ui.click.button.call(item as Button)
  else if (item.classList.contains('card')) ui.click.card.call(item as Card)
  else ui.click.target.call(item as Player)
  proceed()
}

const findControls = (): ControlEntry[] => [...ui.control.querySelectorAll<ControlEntry>('.control:not(.removing) > div')]

/** Returns the labels of the control bar, from left to right. */
export const listLabels = (): string[] => findControls().map(({ innerText }) => innerText)

/** Returns the items that the player can select. */
export const findSelectable = <T extends { classList: DOMTokenList }>(items: T[]): T[] =>
  items.filter(({ classList }) => classList.contains('selectable'))

type Pressable = Parameters<typeof press>[0]

/** Runs an action, then presses these items in order. Pass a function for an item that appears only after the earlier presses. */
export const choose = (begin: () => void, ...items: (Pressable | (() => Pressable))[]): void => {
  runUntilAsked(begin)
  for (const item of items) press(typeof item === 'function' ? item() : item)
}

/** Returns the dialog button that shows this card or character. */
export const findButton = (wanted: Card | string): Button =>
  ui.dialog!.buttons.find(({ link }) => [link, link.name, link[2]].includes(wanted))!
