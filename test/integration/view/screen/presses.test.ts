import { expect, test, vi } from 'vitest'
import { sit } from '../../../page.ts'
import { startEvent } from '../../../table.ts'

/** Presses a node. The event bubbles to its ancestors. */
const press = (node: unknown): void => (node as HTMLElement).click()
const findEntry = (text: string): Element =>
  [...ui.control.querySelectorAll('.control:not(.removing) > *')].find((node) => node.textContent === text)!

/** Seats the local player and starts a choice. */
const startChoice = (question: (seat: Player) => GameEvent, ...cards: string[]): [seat: Player, event: GameEvent] => {
  const [seat] = sit(['guanyu', ...cards], ['caocao'])
  _status.auto = false
  let event: GameEvent
  startEvent(() => {
    event = question(seat)
  })
  return [seat, event!]
}

test('the local player discards the selected cards', () => {
  const [seat] = startChoice((player) => player.chooseToDiscard(2, true), 'sha', 'shan', 'tao')
  const [sha, shan, tao] = seat.getCards()
  expect(findEntry('确定')).toBeUndefined()

  press(sha)
  press(tao)
  press(sha)
  press(shan)
  press(findEntry('确定'))
  vi.runOnlyPendingTimers()

  expect(seat.getCards()).toEqual([sha])
})

test('the first press on "取消" deselects a skill, and the second ends the choice', () => {
  lib.skill.burn = { enable: 'chooseToUse', filterCard: true, content: [] }
  lib.translate.burn = '焚'
  const [seat, event] = startChoice((player) => {
    player.addSkill('burn')
    return player.chooseToUse()
  }, 'tao')
  press(findEntry('焚'))
  expect(event.skill).toBe('burn')
  press(findEntry('取消'))
  expect([event.skill, event.result, _status.paused]).toEqual([undefined, undefined, true])

  vi.advanceTimersByTime(500)
  press(findEntry('取消'))
  expect([event.result?.bool, seat.countCards()]).toEqual([false, 1])
})

test('auto-play answers the current choice', () => {
  const [seat] = startChoice((player) => player.chooseToDiscard(1, true), 'sha', 'shan')
  press(ui.auto)
  vi.runOnlyPendingTimers()
  expect([seat.countCards(), ui.auto.classList.contains('glow')]).toEqual([1, true])
  press(ui.auto)
  expect([_status.auto, ui.arena.classList.contains('auto')]).toEqual([false, false])
})
