import { expect, test } from 'vitest'
import { useSkill, deal, fillPile, triggerSkill, listCards, play, enableOlderSkills, sit, stack, takeTurn, useCard } from '../../../page.ts'

test('偃甲 combines two pieces of equipment into one, which uses the slot of the first', () => {
  const [maker, , far] = sit(['gjqt_yuewuyi', 'bagua', 'chitu'], ['xuzhu'], ['xuzhu'], ['xuzhu'])
  lib.inpile = ['bagua', 'chitu']
  useSkill(
    'yanjia',
    maker,
    ['bagua', 'chitu'].map((name) => maker.getCards('h', name)[0]),
  )
  const [fused] = maker.getCards('h')
  play(() => maker.useCard(fused, maker))
  expect([get.translation(fused.name), get.subtype(fused), maker.getEquip('bagua'), get.distance(maker, far)]).toEqual([
    '八卦赤兔',
    'equip2',
    fused,
    1,
  ])
})

test('流影 discards the revealed card and attacks another seat', () => {
  const [maker, first, second] = sit(['gjqt_yuewuyi'], ['xuzhu'], ['xuzhu'])
  stack(['club', 2, 'tao'])
  useCard(maker, 'sha', first)
  expect([first.hp, second.hp, get.cardPile('tao')?.parentNode]).toEqual([3, 3, ui.discardPile])
})

test.each([
  ['the revised', 2, []],
  ['the older', 3, ['shahun']],
])('%s 煞魂 delays death by %i turns', (_version, turns, older) => {
  enableOlderSkills(...older)
  const [, tusu] = sit(['xuzhu'], ['gjqt_bailitusu'], ['xuzhu'])
  fillPile(30)
  play(() => tusu.loseHp(6))
  expect([tusu.hp, tusu.hasSkill('juejing'), tusu.hasSkill('fanshi')]).toEqual([1, true, false])
  tusu.removeSkill('xuelu')
  for (let left = turns; left > 0; left--) {
    expect(tusu.isAlive()).toBe(true)
    takeTurn(tusu)
  }
  expect(tusu.isDead()).toBe(true)
})

test('the older 渡魂 swaps hit points with another seat, even if that kills the other seat', () => {
  enableOlderSkills('duhun')
  const [, shaogong, host] = sit(['xuzhu'], ['gjqt_ouyangshaogong'], ['guojia', 'shan'], ['xuzhu'])
  fillPile(9)
  deal(shaogong, ['club', 13, 'shan'])
  shaogong.hp = -1
  useSkill('duhun', shaogong, [], host)
  expect([shaogong.hp, shaogong.maxHp, host.isDead()]).toEqual([2, 2, true])
})

test('流光 stops at the first seat that does not discard', () => {
  const [caster, paying, bare, last] = sit(['gjqt_xiayize'], ['xuzhu', 'shan'], ['xuzhu'], ['xuzhu'])
  caster.storage.xuanning = 1
  play(() => triggerSkill('liuguang', caster))
  expect([listCards(paying), paying.hp, bare.hp, last.hp, caster.marks.xuanning]).toEqual(['', 4, 3, 4, undefined])
})

test('skills that belong to no character still work', () => {
  const [lord, owner, next, far] = sit(['xuzhu'], ['xuzhu'], ['xuzhu'], ['xuzhu'])
  useSkill('jizhan', owner, [], far)
  expect([owner.next, far.hp]).toEqual([far, 3])
  owner.maxHp = owner.hp = 2
  useSkill('jiehuo_old', owner, [], far, lord, next)
  expect([far.hp, lord.hp, next.hp, owner.hasSkill('jiehuo2')]).toEqual([1, 2, 2, true])
})

test('御灵 does not loop forever if another skill reduces every draw', () => {
  lib.skill.cursed = { trigger: { player: 'drawBegin' }, forced: true, content: [({ trigger }) => void trigger.num--] }
  const [ruan] = sit(['gjqt_aruan', 'sha', 'sha', 'sha', 'sha', 'sha'], ['xuzhu'])
  ruan.addSkill('cursed')
  fillPile(5)
  play(() => ruan.discard(ruan.getCards('h').slice(0, 3)))
  expect(ruan.countCards('h')).toBe(4)
})
