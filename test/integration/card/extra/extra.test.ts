import { expect, test } from 'vitest'
import { countMissingHp, equip, listCards, play, sit, stack, useCard } from '../../../page.ts'

interface AttackCase {
  drunk?: boolean
  weapon?: string[]
  armour?: string[]
  hand?: string[]
  nature?: string
  /** Whether the target and a bystander are chained. */
  chained?: boolean
  hurt: [target: number, bystander: number]
}

test.each<[string, AttackCase]>([
  ['an attack after 酒 deals two points of damage', { drunk: true, hurt: [2, 0] }],
  ['the extra damage of 酒 spreads along a chain', { drunk: true, nature: 'fire', chained: true, hurt: [2, 2] }],
  ['古锭刀 deals extra damage to a seat without hand cards', { weapon: ['guding'], hurt: [2, 0] }],
  ['古锭刀 deals normal damage to a seat with a hand card', { weapon: ['guding'], hand: ['tao'], hurt: [1, 0] }],
  ['藤甲 stops a plain attack', { armour: ['tengjia'], hurt: [0, 0] }],
  ['藤甲 does not stop thunder damage', { armour: ['tengjia'], nature: 'thunder', hurt: [1, 0] }],
  ['藤甲 increases fire damage', { armour: ['tengjia'], nature: 'fire', hurt: [2, 0] }],
  ['青釭剑 ignores 藤甲', { weapon: ['qinggang'], armour: ['tengjia'], hurt: [1, 0] }],
  ['朱雀羽扇 turns an attack into a fire attack, which 藤甲 does not stop', { weapon: ['zhuque'], armour: ['tengjia'], hurt: [2, 0] }],
  ['白银狮子 reduces all damage to one point', { drunk: true, armour: ['baiyin'], hurt: [1, 0] }],
  ['青釭剑 ignores 白银狮子', { drunk: true, weapon: ['qinggang'], armour: ['baiyin'], hurt: [2, 0] }],
])('%s', (_name, { drunk, weapon = [], armour = [], hand = [], nature, chained, hurt }) => {
  const [user, target, bystander] = sit(['guanyu'], ['guanyu', ...hand], ['guanyu'])
  equip(user, ...weapon)
  equip(target, ...armour)
  if (drunk) user.addSkill('jiu')
  if (chained) for (const seat of [target, bystander]) seat.addLink()
  useCard(user, ['heart', 10, 'sha', nature], target)
  expect(countMissingHp(target, bystander)).toEqual(hurt)
  expect(user.hasSkill('jiu')).toBe(false)
})

test('朱雀羽扇 turns a card into a fire card only for one attack, even if the user dies', () => {
  const [target, user] = sit(['xiahoudun'], ['guanyu'], ['guanyu'])
  equip(user, 'zhuque')
  user.hp = 1
  stack(['spade', 2, 'tao'])
  const card = ui.create.card().init(['heart', 10, 'sha'])
  play(() => user.useCard(card, target))
  expect([user.isDead(), card.nature]).toEqual([true, undefined])
})

test.each([
  ['strengthens the next attack of the play phase', 4, [true, 1]],
  ['saves its user from death', 0, [false, 0]],
])('酒 %s', (_name, hp, state) => {
  const [seat] = sit(['guanyu', 'jiu'], ['guanyu'])
  _status.currentPhase = seat
  play(() => {
    if (hp) seat.useCard(seat.getCards('h')[0], seat)
    else seat.damage(seat.hp, 'nosource')
  })
  expect([seat.hasSkill('jiu'), seat.getStat('card').jiu, listCards(seat)]).toEqual([...state, ''])
  expect(seat.hp).toBe(hp || 1)
})

test.each([
  ['discarding a card of the shown suit deals damage', 'heart', 1, ''],
  ['nothing happens without a card of the shown suit', 'spade', 0, 'sha'],
])('火攻: %s', (_name, suit, hurt, left) => {
  const [user, target] = sit(['guanyu'], ['guanyu'])
  for (const [seat, held] of [
    [user, suit],
    [target, 'heart'],
  ] as const)
    ui.create.card(seat.node.handcards1).init([held, 2, 'sha'])
  useCard(user, 'huogong', target)
  expect([...countMissingHp(target), listCards(user), target.hasSkill('huogong2'), ui.dialogs.length]).toEqual([hurt, left, !hurt, 0])
})

test('铁锁连环 chains free seats and unchains chained seats', () => {
  const [user, free, chained] = sit(['guanyu'], ['guanyu'], ['guanyu'])
  chained.addLink()
  useCard(user, 'tiesuo', free, chained)
  expect([free.isLinked(), chained.isLinked()]).toEqual([true, false])
})

test('兵粮寸断 skips the draw phase if a heart is judged', () => {
  const [seat] = sit(['guanyu'], ['guanyu'])
  equip(seat, 'bingliang')
  stack(['heart', 5, 'tao'])
  play(() => seat.phaseJudge())
  expect(seat.skipList).toEqual(['phaseDraw'])
})

test('losing 白银狮子 heals a hit point', () => {
  const [seat] = sit(['guanyu'], ['guanyu'])
  equip(seat, 'baiyin')
  seat.hp = 1
  play(() => seat.discard(seat.getCards('e')))
  expect(seat.hp).toBe(2)
})
