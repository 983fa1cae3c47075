import { vi } from 'vitest'
import { start } from '../../../table.ts'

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
