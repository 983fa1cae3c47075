import { expect, test } from 'vitest'
import { fillPile, replacePile, listCards, play, sit, stack, takeTurn } from '../../../page.ts'

test('智囊 gives one seat the revealed equipment and normal tricks, and discards the rest', () => {
  const [lady] = sit(['jg_huangyueying'], ['xuzhu'])
  replacePile('wuzhong', 'lebu', 'bagua')
  takeTurn(lady)
  expect([lady.countCards('h'), lady.countCards('h', 'lebu'), (ui.discardPile.lastChild as unknown as Card).name]).toEqual([2, 0, 'lebu'])
})

test('the fog of 变天 prevents all damage except thunder', () => {
  const [sage, foe] = sit(['jg_zhugeliang'], ['xuzhu'])
  stack(['spade', 3, 'sha'])
  takeTurn(sage)
  play(() => [sage.damage(foe), sage.damage('fire', foe), sage.damage('thunder', foe)])
  expect(sage.hp).toBe(2)
})

test('持盈 limits damage to one point, and the attacker draws a card', () => {
  const [general, foe] = sit(['jg_caozhen'], ['xuzhu'])
  stack(['club', 2, 'shan'])
  play(() => general.damage(3, foe))
  expect([general.hp, listCards(foe), foe.hasSkill('chiying2')]).toEqual([3, 'shan', false])
})

test('控魂 damages half of the other seats, and heals its owner by one point per damaged seat', () => {
  const [minister, ...foes] = sit(['jg_simayi'], ['xuzhu'], ['xuzhu'], ['xuzhu'], ['xuzhu'])
  fillPile(2)
  minister.hp = 1
  play(() => minister.phaseUse())
  expect([minister.hp, foes.filter((foe) => foe.isDamaged()).length]).toEqual([3, 2])
})
