import { expect, test, vi } from 'vitest'
import { listLabels, press, proceed, runUntilAsked, sit } from '../../../page.ts'

const advanceTime = (ms: number): void => {
  vi.advanceTimersByTime(ms)
  proceed()
}

const timeoutCases: [string, (me: Player) => GameEvent, Partial<Result>][] = [
  ['the AI answers a yes-or-no question', (me) => me.chooseBool('?', false), { bool: false }],
  ['an optional choice is declined', (me) => me.chooseCard(), { bool: false }],
  ['the AI makes a forced choice', (me) => me.chooseCard(true), { bool: true }],
]
test.each(timeoutCases)('after the timeout, %s', (_name, choose, expected) => {
  const [me] = sit(['guanyu', 'sha', 'shan'], ['guanyu'])
  me.forceCountChoose = { default: 3 }
  let choice: GameEvent
  runUntilAsked(() => {
    choice = choose(me)
  })
  advanceTime(2900)
  expect(choice!.finished).toBe(false)
  advanceTime(400)
  expect([choice!.result, _status.auto]).toEqual([expect.objectContaining(expected), false])
})

test('auto-play takes over an open choice', () => {
  const [me, other] = sit(['guanyu'], ['caocao', 'sha', 'shan'])
  lib.card.probe = { type: 'equip', subtype: 'equip1' }
  ui.create.card(other.node.equips).init(['spade', 7, 'probe'])
  let choice: GameEvent
  runUntilAsked(() => {
    choice = me.discardPlayerCard(other, true)
  })
  expect(ui.dialog!.buttons).toHaveLength(3)
  ui.click.auto('forced')
  proceed()
  expect([choice!.result!.links.length, other.countCards('he'), ui.dialog, listLabels()]).toEqual([1, 2, undefined, []])
  ui.click.auto('forced')
})

test('viewHandcards keeps its dialog open until the player confirms', () => {
  const [me, other] = sit(['guanyu'], ['guanyu', 'sha'])
  let view: GameEvent | false
  runUntilAsked(() => {
    view = me.viewHandcards(other)
  })
  expect([ui.dialog!.buttons.length, listLabels(), other.viewHandcards(me)]).toEqual([1, ['确定'], false])
  press('确定')
  expect(view! && view.result).toBe('viewed')
})

test('auto-play closes the dialog of viewHandcards', () => {
  const [me, other] = sit(['guanyu'], ['guanyu', 'sha'])
  runUntilAsked(() => void me.viewHandcards(other))
  ui.click.auto('forced')
  proceed()
  advanceTime(10_000)
  ui.click.auto('forced')
  expect(ui.dialogs.length).toBe(0)
})
