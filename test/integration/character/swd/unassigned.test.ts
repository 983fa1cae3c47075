import { expect, test } from 'vitest'
import { equip, fillPile, play, replacePile, sit, takeTurn, useCard, useSkill } from '../../../page.ts'

/** Creates a wounded owner of the skill, and an enemy with a weapon and a horse. */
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
  ['穿月 uses two cards as a duel', 'chuanyue', 2, '1/0 4/3'],
  ['the version "oldliaoyuan" of 燎原 discards a card of the target and attacks it', 'oldliaoyuan', 2, '2/0 3/3'],
  ['the version "oldliaoyuan2" of 燎原 uses two cards as two attacks', 'oldliaoyuan2', 2, '2/0 2/4'],
  ['the older 运筹 discards a card of the target', 'yunchou_old', 2, '2/2 4/3'],
  ['the older 符鸟 gives a card to the target', 'funiao_old', 1, '2/1 4/5'],
  ['太虚 discards all cards of its owner to deal damage', 'taixu', 0, '2/0 2/4'],
  ['封魔: the target draws a card for each discarded weapon', 'fengmo', 0, '2/2 4/4'],
  ['灭境 discards the black cards of its owner to deal damage', 'miejing', 0, '2/0 3/4'],
  ['幻镜 replaces all cards of every seat with two new ones', 'jingjie', 0, '2/2 4/2'],
  ['傲剑 discards a card to deal damage', 'aojian', 1, '2/1 3/4'],
  ['血焰 discards a card to deal damage', 'moyan', 1, '2/1 3/4'],
  ['the older 血凰 discards a card to deal damage', 'xuehuang_old', 1, '2/1 3/4'],
  ['祭风 puts a hand card on the draw pile to gain another card', 'hjifeng', 1, '2/2 4/4'],
  ['the older 造物 creates two cards', 'zaowu_old', 2, '2/2 4/4'],
  ['the older 仙匠 turns a card into equipment', 'xianjiang_old', 1, '2/2 4/4'],
  ['仙匠 discards a card to equip another card', 'xianjiang', 1, '2/2 4/4'],
  ['the older 巧械 discards a card to equip another card', 'cyqiaoxie_old', 1, '2/2 4/4'],
])('%s', (_effect, skill, paid, after) => {
  const [owner, foe] = seatOwnerAndEnemy(skill)
  lib.inpile.add('bagua')
  useSkill(skill, owner, owner.getCards('h').slice(0, paid), foe)
  expect(describeState(owner, foe)).toBe(after)
})

test.each([
  ['搏风 increases damage if the target does not play an extra dodge', 'bofeng', '2/2 2/4'],
  ['裂心 discards a card to increase damage', 'liexin', '2/1 2/4'],
  ['落木 discards a card of the damaged seat', 'luomu', '2/2 3/3'],
  ['化金 increases damage', 'huajin2', '2/2 2/4'],
  ['恐魔 repeats an attack', 'kongmo', '2/2 2/4'],
  ['the AI does not use the older 兰芷 to protect an enemy', 'lanzhi_old', '2/2 3/4'],
  ['`lianji2` does not damage its owner if the attack hits', 'lianji2', '2/2 3/4'],
  ['the fourth option of 脉轮 increases damage', 'mailun41', '2/2 2/4'],
  ['巨斧 does not increase damage without a weapon', 'jufu', '2/2 3/4'],
])('%s', (_effect, skill, after) => {
  const [owner, foe] = seatOwnerAndEnemy(skill)
  useCard(owner, { name: 'sha' }, foe)
  expect(describeState(owner, foe)).toBe(after)
})

test.each([
  ['归思 cancels an attack and gives the attacker a card', 'guisi', '2/1 4/5'],
  ['血裔 turns damage into the loss of a hit point', 'miles_xueyi', '1/2 4/4'],
  ['the defensive version of 探麟 discards a card of the attacker', 'tanlin_defence', '1/2 4/3'],
])('%s', (_effect, skill, after) => {
  const [owner, foe] = seatOwnerAndEnemy(skill)
  useCard(foe, { name: 'sha' }, owner)
  expect(describeState(owner, foe)).toBe(after)
})

test.each([
  ['邪魂 makes other seats discard a card at the end of the turn', 'milesxiehun', '2/2 4/3'],
  ['撩尘 makes every seat discard a card at the end of the turn', 'liaochen', '2/1 4/3'],
  ['聚魔 draws a card at the end of the turn', 'jumo', '2/3 4/4'],
  ['青凌 discards a card of another seat at the start of the turn', 'cyzhencha_qingling', '2/2 4/3'],
  ['the older 天书 discards a card at the end of the turn', 'tianshu_old', '2/1 4/4'],
])('%s', (_effect, skill, after) => {
  const [owner, foe] = seatOwnerAndEnemy(skill)
  takeTurn(owner)
  expect(describeState(owner, foe)).toBe(after)
})

test('侦察 replaces the effect of an equipped card with a skill', () => {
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

test("凭神: another seat can use the owner's hand for one play phase", () => {
  const [god, foe] = seatOwnerAndEnemy('pingshen')
  play(() => foe.damage(god))
  useSkill('pingshen2', foe, foe.getCards('e', 'chitu'), god)
  expect(describeState(god, foe)).toBe('2/0 3/5')
  play(() => void Object.assign(game.createEvent('phaseUse'), { player: foe }).setContent([]))
  expect(describeState(god, foe)).toBe('2/2 3/3')
})

test('恐魔 repeats 借刀杀人 against the same two seats', () => {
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
