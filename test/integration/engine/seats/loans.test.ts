import { expect, test } from 'vitest'
import { play, sit, stack } from '../../../page.ts'

/** Whether a seat has 刚烈, and whether it would fire. */
const ganglie = (seat: Player): boolean[] => [
  seat.hasSkill('ganglie'),
  !!lib.hook[`${seat.playerid}_player_damageEnd`]?.includes('ganglie'),
]

const lend = (seat: Player, source = 'one'): unknown => seat.addAdditionalSkill(source, 'ganglie')
const endTurn = (): void => play(() => _status.event.trigger('phaseAfter'))

test.each<[string, boolean, (seat: Player) => unknown]>([
  ['owned, lent, withdrawn', true, (seat) => [seat.addSkill('ganglie'), lend(seat), seat.removeAdditionalSkill('one')]],
  ['lent, gained, withdrawn', true, (seat) => [lend(seat), seat.addSkill('ganglie'), seat.removeAdditionalSkill('one', 'ganglie')]],
  ['lent twice, withdrawn once', true, (seat) => [lend(seat), lend(seat, 'two'), seat.removeAdditionalSkill('one')]],
  [
    'lent twice, withdrawn twice',
    false,
    (seat) => [lend(seat), lend(seat, 'two'), seat.removeAdditionalSkill('one'), seat.removeAdditionalSkill('two')],
  ],
  ['lent, removed', false, (seat) => [lend(seat), seat.removeSkill('ganglie')]],
  ['for a turn, lent, the turn ends', true, (seat) => [seat.addTempSkill('ganglie'), lend(seat), endTurn()]],
  ['for a turn, gained, the turn ends', true, (seat) => [seat.addTempSkill('ganglie'), seat.addSkill('ganglie'), endTurn()]],
  ['for a turn, the turn ends', false, (seat) => [seat.addTempSkill('ganglie'), endTurn()]],
])('a skill %s: it stays (%s)', (_story, stays, act) => {
  const [seat] = sit(['zhangfei'], ['caocao'])
  act(seat)
  expect(ganglie(seat)).toEqual([stays, stays])
})

test('a character that leaves does not take along what the other one prints, or what was lent', () => {
  const [double, borrower] = sit(['zhangfei'], ['xiahoudun'])
  lib.character.twin = ['male', 'wei', 4, ['ganglie']]
  double.init('xiahoudun', 'twin')
  lend(borrower)
  play(() => [double, borrower].forEach((seat) => seat.reinit('xiahoudun', 'zhangfei')))
  expect([...ganglie(double), ...ganglie(borrower)]).toEqual([true, true, true, true])
  borrower.removeAdditionalSkill('one')
  expect(ganglie(borrower)).toEqual([false, false])
})

test.each([3, 1])('a seat at 1 of 1 keeps that when its character of 4 points gives way to one of %i', (hp) => {
  const [seat] = sit(['zhangfei'], ['caocao'])
  seat.hp = seat.maxHp = 1
  play(() => seat.reinit('zhangfei', 'simayi', hp))
  expect([seat.hp, seat.maxHp]).toEqual([1, 1])
})

test('a skill whose mark shows a character may come before the character is stored', () => {
  const [seat] = sit(['zhangfei'])
  lib.skill.probe = { mark: 'character', intro: { content: '$' } }
  seat.addSkill('probe')
  expect(seat.marks.probe).toBeDefined()
})

test('a follower is no character that skills hand out', () => {
  const [seat] = sit(['zhangfei'])
  const before = get.gainableCharacters()
  seat.addSubPlayer({ name: 'caocao' })
  expect(get.gainableCharacters()).toEqual(before)
})

test('an heir of 天香 lets its target draw', () => {
  const [heir, foe] = sit(['zhangfei'], ['zhangfei'])
  lib.skill.heir = { inherit: 'tianxiang' }
  game.finishSkill('heir')
  heir.addSkill('heir')
  heir.directgain([game.createCard('shan', 'heart')])
  stack(['club', 2, 'sha'], ['club', 3, 'sha'])
  play(() => heir.damage(foe))
  expect([heir.isDamaged(), foe.hp, foe.countCards('h')]).toEqual([false, 3, 1])
})
