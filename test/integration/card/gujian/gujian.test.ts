import { expect, test } from 'vitest'
import { equip, fillPile, listCards, play, sit, takeTurn, useCard } from '../../../page.ts'
import { playRecords } from '../../app/replay/records.ts'

test.each<[string, (eater: Player, foe: Player) => unknown, unknown[]]>([
  ['luyugeng', (_, foe) => foe.hp, [3, 2, 2]],
  ['liyutang', (eater) => eater.hujia, [1, 2, 2]],
  ['yougeng', (eater) => eater.hp, [2, 3, 3]],
  ['mapodoufu', (_, foe) => foe.countCards('h'), [2, 1, 1]],
  ['chunbing', (eater) => eater.getHandcardLimit(), [2, 2, 2, 2, 1]],
  ['yuanbaorou', (eater) => eater.getCardUsable('sha', true), [2, 2, 2, 1]],
  ['molicha', (eater, foe) => foe.canUse({ name: 'juedou', suit: 'club' }, eater), [false, false, false, true]],
  ['tanhuadong', (eater) => eater.getStat('gain'), [3, 3, 3, 2]],
])('the dish "%s" can be used again only after its effect has ended', (dish, look, seen) => {
  const [foe, eater] = sit(['zhangfei', 'shan', 'shan', 'shan'], ['machao'])
  fillPile(20)
  // Prevent random spells in draw phases.
  game.fixedPile = true
  eater.hp = 1
  foe.hp = 4
  useCard(eater, dish, eater)
  expect(eater.canUse(dish, eater)).toBe(false)
  expect(seen.map(() => (play(() => eater.phase()), look(eater, foe)))).toEqual(seen)
  expect([eater.canUse(dish, eater), eater.storage[dish]]).toEqual([true, undefined])
})

test('a replay shows the remaining turns of a dish', () => {
  const [eater] = sit(['machao'], ['zhangfei'])
  game.startRecording(game.players.map(({ name, identity }) => ({ name, identity })))
  useCard(eater, 'chunbing', eater)
  takeTurn(eater)
  playRecords(lib.video.slice())
  expect(game.players[0].marks.chunbing.markcount?.textContent).toBe('4')
})

test('骨董羹 reduces the damage of one attack by one', () => {
  const [foe, eater] = sit(['zhangfei'], ['machao'])
  useCard(eater, 'gudonggeng', eater)
  const hpAfterAttacks = ['juedou', 'sha', 'sha'].map((name) => (useCard(foe, name, eater), eater.hp))
  expect(hpAfterAttacks).toEqual([3, 3, 2])
})

test('天女散花 ends when a target reveals the same colour as the user', () => {
  const [user, red, black, last] = sit(['liubei', 'sha'], ['zhangfei'], ['guanyu', 'sha'], ['machao', 'sha'])
  red.directgain([game.createCard('shan', 'heart')])
  user.directgain([game.createCard('shan', 'club')])
  useCard(user, 'bingpotong', red, black, last)
  expect([red.hp, black.hp, last.hp, user.countCards('h')]).toEqual([4, 3, 4, 1])
})

test('乾坤镖 discards a card of its target and of both neighbours, even if one of them is the user', () => {
  const seats = sit(['liubei', 'sha'], ['zhangfei', 'sha'], ['guanyu', 'sha'], ['machao', 'sha'])
  useCard(seats[0], 'qiankunbiao', seats[1])
  expect(seats.map((seat) => listCards(seat))).toEqual(['', '', '', 'sha'])
})

test('玉衡 is upgraded on its third and seventh use, even if its owner changes', () => {
  const [first, second] = sit(['liubei', ...Array<string>(6).fill('sha')], ['zhangfei', 'sha', 'sha'])
  equip(first, 'yuheng')
  const card = first.getEquip(5)!
  const versions = [first, first, second, second, second, second, second, second].map((seat) => {
    if (!seat.getEquip(5)) play(() => seat.equip(card))
    play(() => seat.useSkill(card.name + '_skill'))
    return card.name.slice('yuheng'.length)
  })
  expect(versions).toEqual(['', '', '_plus', '_plus', '_plus', '_plus', '_pro', '_pro'])
  expect([second.hasSkill('yuheng_pro_skill'), second.countCards('h')]).toEqual([true, 6])
})

test('if two seats can prevent damage with 金莲珠, only one of them uses it', () => {
  const [foe, hurt, friend] = sit(['liubei'], ['zhangfei', 'jinlianzhu'], ['guanyu', 'jinlianzhu'])
  fillPile(20)
  play(() => hurt.damage(foe))
  expect([hurt.hp, listCards(foe), listCards(hurt), listCards(friend)]).toEqual([4, 'shan', '', 'jinlianzhu'])
})

test('a seat that does not respond to 石灰粉 with a dodge cannot attack', () => {
  const [holder, blinded] = sit(['liubei', 'shihuifen'], ['zhangfei', 'sha', 'sha', 'sha'])
  play(() => blinded.phaseUse())
  expect([holder.isDamaged(), listCards(holder), blinded.hasSkill('shihuifen')]).toEqual([false, '', false])
})

test('玉女元参 saves a dying seat once, before anybody uses a peach', () => {
  const [, seat] = sit(['liubei'], ['zhangfei', 'tao'])
  useCard(seat, 'yunvyuanshen', seat)
  play(() => seat.loseHp(4))
  expect([seat.hp, listCards(seat), seat.hasSkill('yunvyuanshen_skill')]).toEqual([1, 'tao', false])
})
