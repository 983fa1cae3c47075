import { expect, test } from 'vitest'
import { play, sit } from '../../../page.ts'

const createCardIn = (zone: Element, ...row: [string, number, string]): Card => ui.create.card(zone).init(row)

test('getCards returns the cards of several zones, except for cards that are being removed', () => {
  const [seat] = sit(['caocao'])
  const { handcards1, handcards2, equips, judges } = seat.node
  const [second, first] = [createCardIn(handcards2, 'club', 5, 'shan'), createCardIn(handcards1, 'heart', 5, 'tao')]
  const [worn, trick] = [createCardIn(equips, 'spade', 1, 'sha'), createCardIn(judges, 'spade', 6, 'sha')]
  expect([seat.getCards(), seat.getCards(3), seat.getCards('eh'), seat.getCards('hs')]).toEqual([
    [first, second],
    [first, second],
    [worn, first, second],
    [first, second],
  ])
  expect([
    seat.getCards('hej', { suit: ['heart', 'spade'] }),
    seat.getCards('h', 'tao'),
    seat.countCards('hej', (card) => card.number === 5),
  ]).toEqual([[first, worn, trick], [first], 2])
  first.delete()
  expect([seat.countCards('h'), seat.get('h', 0), seat.num('he')]).toEqual([1, second, 2])
})

test('a card used as a delayed trick is found by the name of the trick', () => {
  const [seat] = sit(['caocao'])
  const card = createCardIn(seat.node.judges, 'diamond', 2, 'shan')
  card.viewAs = 'lebu'
  expect([seat.countCards('j', 'lebu'), seat.countCards('j', 'shan'), seat.getJudge('lebu'), seat.hasJudge('shan'), card.name]).toEqual([
    1,
    0,
    card,
    false,
    'shan',
  ])
  expect(() =>
    seat.getCards('j', () => {
      throw new Error('broken filter')
    }),
  ).toThrow('broken filter')
  expect(card.name).toBe('shan')
})

test('a skill can prevent other seats from discarding a card', () => {
  const [seat, other] = sit(['caocao', 'sha', 'tao'], ['caocao'])
  lib.skill.probe_shelter = { mod: { canBeDiscarded: (card: Card) => (card.name === 'tao' ? false : undefined) } }
  seat.addSkill('probe_shelter')
  expect([seat.countDiscardableCards(other, 'h'), seat.countGainableCards(other, 'h')]).toEqual([1, 2])
})

test('equipment is found by slot, by card and by name', () => {
  const [seat] = sit(['caocao'])
  lib.card.probe_armour = { type: 'equip', subtype: 'equip2', source: ['probe_parts'] }
  const armour = createCardIn(seat.node.equips, 'club', 2, 'probe_armour')
  for (const name of [2, 'equip2', armour, { name: 'probe_armour' }, 'probe_armour', 'probe_parts'])
    expect(seat.getEquip(name)).toBe(armour)
  for (const name of [1, 'equip1', { name: 'sha' }, 'sha', undefined]) expect(seat.getEquip(name)).toBe(undefined)
  expect([seat.canEquip(2), seat.canEquip(2, true), seat.canEquip(1), seat.get('e', '2')]).toEqual([false, true, true, armour])
})

test('getNext and getPrevious skip seats with the skill `undist`', () => {
  const [first, second, third] = sit(['caocao'], ['caocao'], ['caocao'])
  second.addSkill('undist')
  expect([first.getNext(), third.getPrevious(), second.getNext()]).toEqual([third, first, undefined])
  third.addSkill('undist')
  expect(first.getNext()).toBe(undefined)
})

test('isMaxHp and similar checks ignore seats that are out of the game', () => {
  const [first, second, third] = sit(['caocao', 'sha'], ['caocao', 'sha'], ['caocao'])
  first.hp = 3
  third.classList.add('out')
  expect([second.isMaxHp(), second.isMaxHp(true), first.isMaxHp(), first.isMinHp(true)]).toEqual([true, true, false, true])
  expect([first.isMaxHandcard(), first.isMaxHandcard(true), first.isMinEquip(), first.isMinEquip(true)]).toEqual([true, false, true, false])
})

test('hasSha, hasShan and hasWuxie consider both cards and skills', () => {
  const [seat] = sit(['caocao'])
  const tag = { ai: { respondSha: 'use', respondShan: true, skillTagFilter: (_: Player, tag: string) => tag !== 'respondShan' } } as Skill
  Object.assign(lib.skill, { probe_sha: tag, probe_wuxie: { hiddenCard: (_: Player, name: string) => name === 'wuxie' } })
  expect([seat.hasSha(), seat.hasWuxie()]).toEqual([false, false])
  seat.hiddenSkills.push('probe_sha', 'probe_wuxie')
  expect([seat.hasSha(), seat.hasSha(true), seat.hasShan(), seat.hasWuxie(), seat.hasSkillTag('respondSha', false, 'use')]).toEqual([
    true,
    false,
    false,
    true,
    false,
  ])
  createCardIn(seat.node.handcards1, 'heart', 1, 'hufu')
  expect([seat.hasSha(true), seat.hasShan()]).toEqual([true, true])
})

test('lord skills work only for the lord, unless a skill grants them to another seat', () => {
  const [lord, vassal] = sit(['caocao'], ['caocao'])
  for (const seat of [lord, vassal]) seat.addSkill('undist')
  lord.isZhu = true
  expect([lord.hasZhuSkill('undist'), vassal.hasZhuSkill('undist'), lord.hasZhuSkill('others')]).toEqual([true, false, false])
  vassal.storage.zhuSkill_probe = ['undist']
  expect(vassal.hasZhuSkill('undist')).toBe(true)
})

test('countUsed counts the cards that a seat has used in this turn', () => {
  const [seat, other] = sit(['caocao'], ['caocao'])
  play(() => {
    seat.useCard({ name: 'sha' }, other)
    seat.useCard({ name: 'sha' }, other)
    seat.useCard({ name: 'sha' }, other, false)
  })
  expect([seat.countUsed('sha'), seat.countUsed(), seat.countUsed('tao'), seat.countSkill('jianxiong')]).toEqual([2, 2, 0, 0])
})
