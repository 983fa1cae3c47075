import { expect, test } from 'vitest'
import { equip, fillPile, play, replacePile, sit, takeTurn, useCard, useSkill } from '../../../page.ts'

/** Seats a wounded owner of the skill with two attacks, and an enemy with two attacks, a weapon and a horse. */
const seatOwnerAndEnemy = (skill: string): Player[] => {
  const seats = sit(['zhangfei', 'sha', 'sha'], ['zhangfei', 'sha', 'sha'], ['zhangfei'])
  const [owner, foe] = seats
  for (const each of seats) Object.assign(each, { hp: 4, maxHp: 4 })
  owner.hp = 2
  owner.addSkill(skill)
  equip(foe, 'qinggang')
  equip(foe, 'chitu')
  fillPile(20)
  return seats
}
/** Returns the hit points and the number of cards of each seat, as in '2/4 4/3'. */
const describeState = (...seats: Player[]): string => seats.map((each) => `${each.hp}/${each.countCards('he')}`).join(' ')

test.each([
  ['chuanyue', 2, '1/0 4/3'],
  ['oldliaoyuan', 2, '2/0 3/3'],
  ['oldliaoyuan2', 2, '2/0 2/4'],
  ['yunchou_old', 2, '2/2 4/3'],
  ['funiao_old', 1, '2/1 4/5'],
  ['taixu', 0, '2/0 2/4'],
  ['fengmo', 0, '2/2 4/4'],
  ['miejing', 0, '2/0 3/4'],
  ['jingjie', 0, '2/2 4/2'],
  ['aojian', 1, '2/1 3/4'],
  ['moyan', 1, '2/1 3/4'],
  ['xuehuang_old', 1, '2/1 3/4'],
  ['hjifeng', 1, '2/2 4/4'],
  ['zaowu_old', 2, '2/2 4/4'],
  ['xianjiang_old', 1, '2/2 4/4'],
  ['xianjiang', 1, '2/2 4/4'],
  ['cyqiaoxie_old', 1, '2/2 4/4'],
])('after using %s (cards spent: %i), owner and enemy have %s hit points/cards', (skill, paid, after) => {
  const [owner, foe] = seatOwnerAndEnemy(skill)
  lib.inpile.add('bagua')
  useSkill(skill, owner, owner.getCards('h').slice(0, paid), foe)
  expect(describeState(owner, foe)).toBe(after)
})

test.each([
  ['bofeng', '2/2 2/4'],
  ['liexin', '2/1 2/4'],
  ['luomu', '2/2 3/3'],
  ['huajin2', '2/2 2/4'],
  ['kongmo', '2/2 2/4'],
  ['lanzhi_old', '2/2 3/4'],
  ['lianji2', '2/2 3/4'],
  ['mailun41', '2/2 2/4'],
  ['jufu', '2/2 3/4'],
])('after an attack with %s, owner and enemy have %s hit points/cards', (skill, after) => {
  const [owner, foe] = seatOwnerAndEnemy(skill)
  useCard(owner, { name: 'sha' }, foe)
  expect(describeState(owner, foe)).toBe(after)
})

test.each([
  ['guisi', '2/1 4/5'],
  ['miles_xueyi', '1/2 4/4'],
  ['tanlin_defence', '1/2 4/3'],
])('after an attack on the owner of %s, owner and enemy have %s hit points/cards', (skill, after) => {
  const [owner, foe] = seatOwnerAndEnemy(skill)
  useCard(foe, { name: 'sha' }, owner)
  expect(describeState(owner, foe)).toBe(after)
})

test.each([
  ['milesxiehun', '2/2 4/3'],
  ['liaochen', '2/1 4/3'],
  ['jumo', '2/3 4/4'],
  ['cyzhencha_qingling', '2/2 4/3'],
  ['tianshu_old', '2/1 4/4'],
])('after a turn with %s, owner and enemy have %s hit points/cards', (skill, after) => {
  const [owner, foe] = seatOwnerAndEnemy(skill)
  takeTurn(owner)
  expect(describeState(owner, foe)).toBe(after)
})

test('侦察 disables a piece of equipment and gives a skill for it', () => {
  const [owner, foe] = seatOwnerAndEnemy('cyzhencha')
  equip(owner, 'bagua')
  useSkill('cyzhencha', owner, owner.getCards('h').slice(1), foe)
  expect([owner.getEquip(2)!.nopower, owner.getSkills().filter((id) => id.startsWith('cyzhencha_'))]).toEqual([true, ['cyzhencha_shuiyun']])
})

test('冰封 blocks the cards of a seat until the seat is face up again', () => {
  const [owner, foe] = seatOwnerAndEnemy('bingfeng')
  useSkill('bingfeng', owner, [], foe)
  expect([owner.maxHp, foe.isTurnedOver(), lib.filter.cardEnabled({ name: 'sha' }, foe)]).toEqual([3, true, false])
  play(() => foe.turnOver())
  expect(foe.hasSkill('bingfeng2')).toBe(false)
})

test("凭神 lends its owner's hand to another seat for one play phase", () => {
  const [god, foe] = seatOwnerAndEnemy('pingshen')
  play(() => foe.damage(god))
  useSkill('pingshen2', foe, foe.getCards('e', 'chitu'), god)
  expect(describeState(god, foe)).toBe('2/0 3/5')
  play(() => void Object.assign(game.createEvent('phaseUse'), { player: foe }).setContent([]))
  expect(describeState(god, foe)).toBe('2/2 3/3')
})

test('恐魔 repeats 借刀杀人 with its second target', () => {
  const [owner, foe, victim] = seatOwnerAndEnemy('kongmo')
  foe.identity = 'zhong'
  play(() => owner.useCard({ name: 'jiedao' }, [foe, victim]))
  expect([owner.hp, victim.hp]).toEqual([2, 2])
})

test('the older 极略 uses cards from the draw pile', () => {
  const [owner] = sit(['zhangfei'], ['xuzhu'])
  owner.addSkill('jilve_old')
  owner.hp = 1
  replacePile('shan', 'tao', 'shan')
  play(() => owner.phaseUse())
  expect([owner.hp, ui.cardPile.childElementCount]).toEqual([2, 2])
})

test('麦尔斯 transforms only once', () => {
  const [owner, foe] = seatOwnerAndEnemy('mohua2')
  play(() => owner.damage(2, foe))
  expect([describeState(owner), owner.getSkills()]).toEqual(['2/4', ['paoxiao', 'moyan', 'miedao', 'jifeng']])
})

test('撒旦 becomes the lord and takes the next turn', () => {
  const [lord, demon, other] = sit(['zhangfei'], ['zhangfei'], ['zhangfei'])
  demon.addSkill('mohua')
  demon.hp = 1
  fillPile(9)
  lord.phase = () => demon.damage(lord)
  let risen = ''
  demon.phase = () => {
    risen = [demon.name, demon.hp, game.zhu === demon, lord.identity, _status.dying.length].join()
    return demon.damage(3, other)
  }
  play(() => game.phaseLoop(lord))
  expect([risen, demon.isDead(), _status.over]).toEqual(['swd_satan,3,true,fan,0', true, true])
})
