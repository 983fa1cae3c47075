import { beforeEach, expect, test } from 'vitest'
import { listLabels, play, press, runUntilAsked, sit } from '../../../page.ts'

const PILE_SIZE = 40

let seats: Player[]
beforeEach(() => {
  seats = sit(['guanyu'], ['guanyu'], ['guanyu'])
  for (let i = 0; i < PILE_SIZE; i++) ui.create.card(ui.cardPile).init(['spade', 7, 'shan'])
})

const countHands = (): number[] => seats.map((seat) => seat.countCards())

test('gameDraw deals four cards by default, and can deal a different number to each seat', () => {
  play(() => game.gameDraw(seats[1]))
  expect(countHands()).toEqual([4, 4, 4])
  play(() => game.gameDraw(seats[2], (seat) => (seat === seats[0] ? 5 : 1)))
  expect(countHands()).toEqual([9, 5, 5])
})

test.each([
  ['disabled', 'cannot be replaced', 0],
  ['once', 'can be replaced once', 1],
  ['twice', 'can be replaced twice', 2],
  ['unlimited', 'can be replaced any number of times', 3],
])('with the option "%s", the opening hand %s', (allowance, _result, most) => {
  lib.config.mode_config.identity.change_card = allowance
  const taken: Card[][] = []
  runUntilAsked(() => game.gameDraw())
  while (listLabels().includes('确定') && taken.length < 3) {
    taken.push(seats[0].getCards())
    press('确定')
  }
  if (listLabels().length) press('取消')
  lib.config.mode_config.identity.change_card = 'disabled'

  expect([taken.length, countHands(), ui.cardPile.childElementCount]).toEqual([most, [4, 4, 4], PILE_SIZE - 12])
  expect([ui.dialogs, listLabels(), !!_status.imchoosing]).toEqual([[], [], false])
})

test('online, nobody can replace the opening hand', () => {
  lib.config.mode_config.identity.change_card = 'once'
  lib.configOL.mode = 'identity'
  _status.connectMode = true
  play(() => game.gameDraw())
  lib.config.mode_config.identity.change_card = 'disabled'

  expect([ui.dialogs, countHands()]).toEqual([[], [4, 4, 4]])
})

test('if auto-play starts while the opening hand can be replaced, the hand is kept', () => {
  lib.config.mode_config.identity.change_card = 'unlimited'
  runUntilAsked(() => game.gameDraw())
  press('确定')
  const hand = seats[0].getCards()
  ui.click.auto('forced')
  lib.config.mode_config.identity.change_card = 'disabled'

  expect([seats[0].getCards(), ui.dialogs, !!_status.paused]).toEqual([hand, [], false])
  ui.click.auto('forced')
})

test('replaceHandcards replaces only the hand of the local player', () => {
  runUntilAsked(() => {
    game.gameDraw()
    game.replaceHandcards(seats)
  })
  const hand = seats[0].getCards()
  const others = seats[1].getCards()
  const { discard } = lib.element.card
  const returned: Card[] = []
  lib.element.card.discard = function (this: Card, ...args) {
    returned.push(this)
    return discard.apply(this, args)
  }
  press('确定')
  lib.element.card.discard = discard

  expect([returned, countHands(), seats[1].getCards()]).toEqual([hand, [4, 4, 4], others])
})
