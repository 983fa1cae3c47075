import { expect, test } from 'vitest'
import { play, sit, stack } from '../../../page.ts'

/** Returns whether a seat has 刚烈, and whether 刚烈 reacts to damage. */
const checkGanglie = (seat: Player): boolean[] => [
  seat.hasSkill('ganglie'),
  !!lib.hook[`${seat.playerid}_player_damageEnd`]?.includes('ganglie'),
]

const grantGanglie = (seat: Player, source = 'one'): unknown => seat.addAdditionalSkill(source, 'ganglie')
const endTurn = (): void => play(() => _status.event.trigger('phaseAfter'))

test.each<[string, boolean, (seat: Player) => unknown]>([
  [
    'keeps its own 刚烈 after losing a granted 刚烈',
    true,
    (seat) => [seat.addSkill('ganglie'), grantGanglie(seat), seat.removeAdditionalSkill('one')],
  ],
  [
    'keeps a granted skill that has become permanent',
    true,
    (seat) => [grantGanglie(seat), seat.addSkill('ganglie'), seat.removeAdditionalSkill('one', 'ganglie')],
  ],
  [
    'keeps a skill granted by two sources if only one of them takes it back',
    true,
    (seat) => [grantGanglie(seat), grantGanglie(seat, 'two'), seat.removeAdditionalSkill('one')],
  ],
  [
    'loses a skill granted by two sources if both take it back',
    false,
    (seat) => [grantGanglie(seat), grantGanglie(seat, 'two'), seat.removeAdditionalSkill('one'), seat.removeAdditionalSkill('two')],
  ],
  ['loses a granted skill after removeSkill', false, (seat) => [grantGanglie(seat), seat.removeSkill('ganglie')]],
  [
    'keeps a temporary skill after the turn if another skill grants it too',
    true,
    (seat) => [seat.addTempSkill('ganglie'), grantGanglie(seat), endTurn()],
  ],
  [
    'keeps a temporary skill after the turn if the skill has become permanent',
    true,
    (seat) => [seat.addTempSkill('ganglie'), seat.addSkill('ganglie'), endTurn()],
  ],
  ['loses a temporary skill after the turn', false, (seat) => [seat.addTempSkill('ganglie'), endTurn()]],
])('a seat %s', (_name, stays, act) => {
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

test.each([3, 1])('a seat keeps its last hit point when it gets a new character with `maxHp` %i', (hp) => {
  const [seat] = sit(['zhangfei'], ['caocao'])
  seat.hp = seat.maxHp = 1
  play(() => seat.reinit('zhangfei', 'simayi', hp))
  expect([seat.hp, seat.maxHp]).toEqual([1, 1])
})

test('a skill with `mark: "character"` shows its mark even if no character is stored', () => {
  const [seat] = sit(['zhangfei'])
  lib.skill.probe = { mark: 'character', intro: { content: '$' } }
  seat.addSkill('probe')
  expect(seat.marks.probe).toBeDefined()
})

test('get.gainableCharacters excludes followers', () => {
  const [seat] = sit(['zhangfei'])
  const before = get.gainableCharacters()
  seat.addSubPlayer({ name: 'caocao' })
  expect(get.gainableCharacters()).toEqual(before)
})

test('a skill with `inherit: "tianxiang"` works like 天香', () => {
  const [heir, foe] = sit(['zhangfei'], ['zhangfei'])
  lib.skill.heir = { inherit: 'tianxiang' }
  game.finishSkill('heir')
  heir.addSkill('heir')
  heir.directgain([game.createCard('shan', 'heart')])
  stack(['club', 2, 'sha'], ['club', 3, 'sha'])
  play(() => heir.damage(foe))
  expect([heir.isDamaged(), foe.hp, foe.countCards('h')]).toEqual([false, 3, 1])
})
