import { beforeEach, expect, test } from 'vitest'
import { labels, play, press, runUntilAsked, sit } from '../../../page.ts'

const PILE_SIZE = 40

let seats: Player[]
beforeEach(() => {
  seats = sit(['guanyu'], ['guanyu'], ['guanyu'])
  for (let i = 0; i < PILE_SIZE; i++) ui.create.card(ui.cardPile).init(['spade', 7, 'shan'])
})

const countHands = (): number[] => seats.map((seat) => seat.countCards())

test('gameDraw deals the same number of cards to all seats, or a number for each', () => {
  play(() => game.gameDraw(seats[1]))
  expect(countHands()).toEqual([4, 4, 4])
  play(() => game.gameDraw(seats[2], (seat) => (seat === seats[0] ? 5 : 1)))
  expect(countHands()).toEqual([9, 5, 5])
})

test.each([
  ['disabled', 0],
  ['once', 1],
  ['twice', 2],
  ['unlimited', 3],
])('with the option "%s", the local player can replace the opening hand %i times, and no card is lost', (allowance, most) => {
  lib.config.mode_config.identity.change_card = allowance
  const taken: Card[][] = []
  runUntilAsked(() => game.gameDraw())
  while (labels().includes('确定') && taken.length < 3) {
    taken.push(seats[0].getCards())
    press('确定')
  }
  if (labels().length) press('取消')
  lib.config.mode_config.identity.change_card = 'disabled'

  expect([taken.length, countHands(), ui.cardPile.childElementCount]).toEqual([most, [4, 4, 4], PILE_SIZE - 12])
  expect([ui.dialogs, labels(), !!_status.imchoosing]).toEqual([[], [], false])
})

test('auto-play during the offer of a new opening hand keeps the old one', () => {
  lib.config.mode_config.identity.change_card = 'unlimited'
  runUntilAsked(() => game.gameDraw())
  press('确定')
  const hand = seats[0].getCards()
  ui.click.auto('forced')
  lib.config.mode_config.identity.change_card = 'disabled'

  expect([seats[0].getCards(), ui.dialogs, !!_status.paused]).toEqual([hand, [], false])
  ui.click.auto('forced')
})

test('replaceHandcards exchanges the hand of the local player, and no other', () => {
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
