import { expect, test } from 'vitest'
import { play, sit, stack } from '../../../page.ts'

/** Returns whether a seat has 刚烈, and whether it would trigger. */
const checkGanglie = (seat: Player): boolean[] => [
  seat.hasSkill('ganglie'),
  !!lib.hook[`${seat.playerid}_player_damageEnd`]?.includes('ganglie'),
]

const grantGanglie = (seat: Player, source = 'one'): unknown => seat.addAdditionalSkill(source, 'ganglie')
const endTurn = (): void => play(() => _status.event.trigger('phaseAfter'))

test.each<[string, boolean, (seat: Player) => unknown]>([
  ['owned, granted, taken back', true, (seat) => [seat.addSkill('ganglie'), grantGanglie(seat), seat.removeAdditionalSkill('one')]],
  [
    'granted, gained, taken back',
    true,
    (seat) => [grantGanglie(seat), seat.addSkill('ganglie'), seat.removeAdditionalSkill('one', 'ganglie')],
  ],
  ['granted twice, taken back once', true, (seat) => [grantGanglie(seat), grantGanglie(seat, 'two'), seat.removeAdditionalSkill('one')]],
  [
    'granted twice, taken back twice',
    false,
    (seat) => [grantGanglie(seat), grantGanglie(seat, 'two'), seat.removeAdditionalSkill('one'), seat.removeAdditionalSkill('two')],
  ],
  ['granted, removed', false, (seat) => [grantGanglie(seat), seat.removeSkill('ganglie')]],
  ['temporary, granted, after the turn', true, (seat) => [seat.addTempSkill('ganglie'), grantGanglie(seat), endTurn()]],
  ['temporary, gained, after the turn', true, (seat) => [seat.addTempSkill('ganglie'), seat.addSkill('ganglie'), endTurn()]],
  ['temporary, after the turn', false, (seat) => [seat.addTempSkill('ganglie'), endTurn()]],
])('a seat keeps a skill that was %s: %s', (_story, stays, act) => {
  const [seat] = sit(['zhangfei'], ['caocao'])
  act(seat)
  expect(checkGanglie(seat)).toEqual([stays, stays])
})

test("replacing a character keeps granted skills, and the skills of the seat's other character", () => {
  const [double, borrower] = sit(['zhangfei'], ['xiahoudun'])
  lib.character.twin = ['male', 'wei', 4, ['ganglie']]
  double.init('xiahoudun', 'twin')
  grantGanglie(borrower)
  play(() => [double, borrower].forEach((seat) => seat.reinit('xiahoudun', 'zhangfei')))
  expect([...checkGanglie(double), ...checkGanglie(borrower)]).toEqual([true, true, true, true])
  borrower.removeAdditionalSkill('one')
  expect(checkGanglie(borrower)).toEqual([false, false])
})

test.each([3, 1])('a seat with 1 of 1 hit points keeps them if its character with 4 is replaced by one with %i', (hp) => {
  const [seat] = sit(['zhangfei'], ['caocao'])
  seat.hp = seat.maxHp = 1
  play(() => seat.reinit('zhangfei', 'simayi', hp))
  expect([seat.hp, seat.maxHp]).toEqual([1, 1])
})

test('a seat can gain a skill before the character for its mark is stored', () => {
  const [seat] = sit(['zhangfei'])
  lib.skill.probe = { mark: 'character', intro: { content: '$' } }
  seat.addSkill('probe')
  expect(seat.marks.probe).toBeDefined()
})

test('skills cannot hand out followers as characters', () => {
  const [seat] = sit(['zhangfei'])
  const before = get.gainableCharacters()
  seat.addSubPlayer({ name: 'caocao' })
  expect(get.gainableCharacters()).toEqual(before)
})

test('a skill that inherits 天香 lets its target draw', () => {
  const [heir, foe] = sit(['zhangfei'], ['zhangfei'])
  lib.skill.heir = { inherit: 'tianxiang' }
  game.finishSkill('heir')
  heir.addSkill('heir')
  heir.directgain([game.createCard('shan', 'heart')])
  stack(['club', 2, 'sha'], ['club', 3, 'sha'])
  play(() => heir.damage(foe))
  expect([heir.isDamaged(), foe.hp, foe.countCards('h')]).toEqual([false, 3, 1])
})
