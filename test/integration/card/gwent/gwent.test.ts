import { expect, test } from 'vitest'
import { equip, fillPile, listCards, play, runUntilAsked, sit, stack, useCard } from '../../../page.ts'

const describeHealth = (seats: Player[]): string => seats.map(({ hp, maxHp }) => `${hp}/${maxHp}`).join(' ')

test('in some draw phases, one of the drawn cards is a random spell', () => {
  const [seat] = sit(['machao'], ['zhangfei'])
  fillPile(60)
  seat.storage.spell_gain = [5, 0, 15]
  play(() => seat.draw(2))
  const spellsDrawn = Array.from({ length: 16 }, () => {
    const before = seat.getCards('h')
    play(() => seat.phaseDraw())
    return get.subtype(seat.getCards('h').find((card) => !before.includes(card) && card.name !== 'shan'))?.[6] ?? '.'
  })
  expect([spellsDrawn.join(''), seat.countCards('h')]).toEqual(['s....g.........s', 34])
  seat.storage.spell_gain2 = 6
  play(() => seat.phaseDraw())
  expect(Math.min(...seat.storage.spell_gain)).toBeGreaterThanOrEqual(5)
})

test.each([
  ['伊格尼印 damages the strongest seat twice', 'gw_yigeniyin', '2/4 2/4 1/4 2/4'],
  ['阿尔德印 damages both neighbours', 'gw_aerdeyin', '2/4 3/4 1/4 1/4'],
  ['纽曲之镜 weakens the strongest seat and strengthens the weakest', 'gw_niuquzhijing', '2/4 3/3 2/5 2/4'],
  ['干旱 lowers the maximum hit points of all seats', 'gw_ganhan', '2/3 3/3 1/3 2/3'],
])('%s', (_name, spell, after) => {
  const seats = sit(['machao'], ['zhangfei'], ['guanyu'], ['zhaoyun'])
  seats.forEach((seat, i) => Object.assign(seat, { hp: [2, 4, 1, 2][i], maxHp: 4 }))
  useCard(seats[0], spell)
  expect(describeHealth(seats)).toBe(after)
})

test('a gold spell ends the play phase', () => {
  const [user] = sit(['machao', 'gw_huangjiashenpan'], ['zhangfei'])
  play(() => user.phaseUse())
  expect(user.getCards('h').map((card) => get.subtype(card))).toEqual(['spell_gold'])
})

test('the prompt of 皇家审判 contains the rules of the card', () => {
  const [user] = sit(['machao'], ['zhangfei'])
  runUntilAsked(() => user.useCard({ name: 'gw_huangjiashenpan' }))
  expect(ui.dialog!.textContent).toContain(lib.translate.gw_huangjiashenpan_info)
})

test('干旱 affects the remaining seats even if it kills its user', () => {
  const [lord, user, other] = sit(['machao'], ['zhangfei'], ['guanyu'])
  user.hp = user.maxHp = 1
  const before = lord.maxHp
  useCard(user, 'gw_ganhan')
  expect([user.isDead(), other.maxHp, before - lord.maxHp]).toEqual([true, 3, 1])
})

test('蝴蝶舞 replaces equipment and delayed tricks with wings', () => {
  const [user, foe] = sit(['machao'], ['zhangfei', 'shan', 'shan', 'shan'])
  equip(foe, 'renwang', 'lebu')
  useCard(user, 'gw_hudiewu')
  expect([listCards(foe, 'ej'), foe.hasSkill('renwang_skill')]).toEqual(['gw_dieyi_equip2 gw_dieyi_judge', false])
  expect(['renwang', 'lebu'].map((name) => !!get.cardPile(name)!.storage.vanish)).toEqual([false, false])
  play(() => foe.discard(foe.getEquip(2)))
  foe.skip('phaseDraw')
  play(() => foe.phase())
  expect([listCards(foe, 'hej'), foe.hasSkill('gw_dieyi')]).toEqual(['shan', false])
})

test('终末之战 empties all zones without triggering skills', () => {
  const seats = sit(['luxun', 'sha'], ['sunshangxiang', 'sha'])
  equip(seats[1], 'bagua', 'lebu')
  useCard(seats[0], 'gw_zhongmozhizhan')
  expect(seats.map((seat) => listCards(seat, 'hej'))).toEqual(['', ''])
})

test('吞噬 takes a skill at the cost of a hit point', () => {
  const seats = sit(['guanyu'], ['zhangfei'])
  seats[0].hp = seats[0].maxHp = 4
  useCard(seats[0], 'gw_tunshi')
  expect([seats.map((seat) => seat.hasSkill('paoxiao')), describeHealth(seats)]).toEqual([[true, false], '3/3 5/5'])
})

test('cards set aside by 诱饵 return to their owner at the end of the turn', () => {
  const [user, foe] = sit(['machao'], ['zhangfei', 'sha'])
  fillPile(60)
  useCard(user, 'gw_youer', foe)
  play(() => foe.draw())
  useCard(user, 'gw_youer', foe)
  expect(listCards(foe)).toBe('')
  play(() => user.phase())
  expect(listCards(foe)).toBe('sha shan')
})

const areFogged = (seats: Player[]): boolean[] => seats.map((seat) => seat.hasSkill('gw_birinongwu'))

test('fog affects a seat and both neighbours until the end of their play phases', () => {
  const seats = sit(['machao'], ['zhangfei'], ['guanyu'], ['zhaoyun'])
  useCard(seats[0], 'gw_birinongwu', seats[1])
  expect(areFogged(seats)).toEqual([true, true, true, false])
  play(() => seats[0].phaseUse())
  expect(areFogged(seats)).toEqual([false, true, true, false])
})

test('破晓 removes fog from friends', () => {
  const seats = sit(['machao'], ['zhangfei'], ['guanyu'], ['zhaoyun'], ['liubei'])
  useCard(seats[0], 'gw_birinongwu', seats[1])
  useCard(seats[3], 'gw_poxiao')
  expect(areFogged(seats)).toEqual([true, false, false, false, false])
})

test.each([
  [1, 1],
  [3, 3],
])("致幻菌: with a hand of %i, the target's maximum hit points fall to %i", (cards, left) => {
  const [user, foe] = sit(['machao'], ['zhangfei', ...Array<string>(cards).fill('sha')])
  foe.hp = 1
  useCard(user, 'gw_zhihuanjun', foe)
  expect(foe.maxHp).toBe(left)
})

test('复原 saves a dying friend', () => {
  const [, dying] = sit(['machao'], ['zhangfei'], ['guanyu', 'gw_fuyuan'])
  fillPile(60)
  play(() => dying.loseHp(4))
  expect([dying.hp, listCards(dying)]).toEqual([1, 'shan'])
})

test('the AI does not use 伊格尼印 without an enemy', () => {
  const [user, other] = sit(['machao'], ['zhangfei'])
  other.identity = 'zhong'
  expect(get.info({ name: 'gw_yigeniyin' }).ai.result.player(user)).toBe(0)
})

test.each(['stargaze', 'orderPile'] as const)('the AI uses `%s` to put a heart on top of the draw pile for 乐不思蜀', (look) => {
  const [seer] = sit(['zhugeliang'], ['guanyu'])
  // 蝶翼 needs no judgement, so the AI must not choose a card for it.
  equip(seer, 'lebu', 'gw_dieyi_judge')
  stack(['club', 2, 'wuzhong'], ['heart', 3, 'sha'], ['club', 4, 'sha'])
  play(() => seer[look](3))
  expect(get.cards(1)[0].suit).toBe('heart')
})
