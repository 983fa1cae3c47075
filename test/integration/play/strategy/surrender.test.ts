import { expect, test, vi } from 'vitest'
import { play, press, runUntilAsked, sit, stack } from '../../../page.ts'

/** Lets the lord offer a card to a dying rebel, who decides by the card's value and a random number. */
const offerCardToRebel = (cardValue: number, randomNumber: number): Player[] => {
  const seats = sit(['sunquan', 'shan'], ['zhangfei'], ['guanyu'])
  const [lord, rebel] = seats
  rebel.hp = 1
  stack(...Array.from({ length: 8 }, (): PileRow => ['club', 2, 'wuxie']))
  runUntilAsked(() => rebel.damage(lord))
  press('招降')
  vi.spyOn(get, 'value').mockReturnValue(cardValue)
  vi.spyOn(Math, 'random').mockReturnValue(randomNumber)
  press(lord.getCards('h')[0])
  return seats
}

test('a rebel who surrenders survives as a follower of the lord', () => {
  const [, rebel, other] = offerCardToRebel(15, 0.5)
  expect([rebel.identity, rebel.hp, rebel.countCards('h'), other.countCards('h'), rebel.spy]).toEqual(['zhong', 1, 1, 1, undefined])
})

test('the lord gets the offered card back if the rebel refuses to surrender', () => {
  const [lord, rebel] = offerCardToRebel(0, 0.9)
  expect([rebel.identity, lord.countCards('h', 'shan') > 0, rebel.isDead()]).toEqual(['fan', true, true])
})

test('a spy becomes a rebel again when the last rebel dies, and the game continues', () => {
  const [, spy, other] = offerCardToRebel(0, 0.1)
  expect([spy.identity, spy.spy]).toEqual(['zhong', 'fan'])
  _status.auto = true
  play(() => other.die())
  expect([spy.identity, !!_status.over]).toEqual(['fan', false])
})
