import { expect, test } from 'vitest'
import { useSkill, choose, deal, equip, fillPile, triggerSkill, listCards, play, sit, takeTurn } from '../../../page.ts'

test('绮胄 gives one skill for each suit of equipped cards', () => {
  const [he] = sit(['heqi'], ['xuzhu'])
  deal(he, ['heart', 1, 'bagua'], ['club', 1, 'zhuge'], ['club', 5, 'dilu'])
  for (const card of he.getCards('h')) play(() => he.equip(card))
  expect(he.additionalSkills.qizhou).toEqual(['mashu', 'reyingzi'])
  play(() => he.discard(he.getCards('e')))
  expect([he.hasSkill('mashu'), he.hasSkill('reyingzi')]).toEqual([false, false])
})

test('战意 can use a basic card as a peach', () => {
  const [zhu] = sit(['zhuling', 'shan', 'shan'], ['xuzhu'])
  useSkill('zhanyi', zhu, zhu.getCards('h').slice(1))
  play(() => zhu.loseHp(zhu.hp))
  expect([zhu.hp, listCards(zhu)]).toEqual([1, ''])
})

test('扶汉 does not lower the maximum hit points below one', () => {
  const [zhao] = sit(['zhaoxiang'], ['xuzhu'])
  zhao.hp = zhao.maxHp = zhao.storage.fanghun = zhao.storage.fanghun2 = 1
  play(() => triggerSkill('fuhan', zhao))
  expect([zhao.name === 'zhaoxiang', lib.character[zhao.name][1], zhao.maxHp, zhao.hp]).toEqual([false, 'shu', 1, 1])
})

test('伪帝 copies the lord skills of the lord', () => {
  const [, yuan] = sit(['liubei'], ['old_yuanshu'])
  play(() => _status.event.trigger('zhuUpdate'))
  expect(yuan.hasZhuSkill('jijiang')).toBe(true)
})

test.each([
  ['激词 increases a low number in a comparison', 3, 2, 3, 1],
  ['激词 allows a second 鼓舌 in the same turn', 3, 3, 5, 0],
  ['鼓舌 gives its owner a mark for each comparison that is not won', 3, 4, 5, 1],
  ['鼓舌 kills its owner with the seventh mark', 6, 6, 7, 0],
])('%s', (_name, marks, number, after, uses) => {
  const [lord, wang, other] = sit(['xuzhu'], ['wanglang'], ['xuzhu'])
  fillPile(9)
  deal(wang, ['club', number, 'sha'])
  for (const seat of [lord, other]) deal(seat, ['club', Math.max(4, number), 'sha'])
  wang.storage.gushe = marks
  useSkill('gushe', wang, [], lord, other)
  expect([wang.storage.gushe, wang.countSkill('gushe'), wang.isDead()]).toEqual([after, uses, after === 7])
})

test('资援 requires cards that add up to exactly thirteen', () => {
  const [mi, friend] = sit(['mizhu'], ['xuzhu'])
  deal(mi, ['club', 6, 'shan'], ['club', 8, 'shan'], ['club', 7, 'shan'])
  const [six, eight, seven] = [6, 8, 7].map((number) => mi.getCards('h').find((card) => card.number === number)!)
  friend.hp = 1
  choose(() => mi.phaseUse(), '资援', six, eight, seven, friend, '确定')
  expect([friend.hp, mi.getCards('h')]).toEqual([2, [eight]])
})

test('once a turn, 雉盗 takes one card from each zone of a seat', () => {
  const [yan, foe] = sit(['yanbaihu'], ['xuzhu', 'tao', 'tao'])
  equip(foe, 'bagua', 'zhuge', 'lebu')
  _status.currentPhase = yan
  play(() => foe.damage(yan))
  play(() => foe.damage(yan))
  expect([['h', 'e', 'j'].map((zone) => foe.countCards(zone)), yan.canUse('sha', foe)]).toEqual([[1, 1, 0], false])
})

test('殉志 trades a hit point for a larger hand limit', () => {
  const [cui] = sit(['cuiyan', ...Array<string>(6).fill('shan')], ['xuzhu'])
  cui.hp = 3
  takeTurn(cui)
  expect([cui.hp, cui.getHandcardLimit()]).toEqual([2, 4])
})

test.each([
  ['a trick used as 杀 does not count towards the attack limit', 'guohe', 3, 0],
  ['equipment used as 杀 deals extra damage', 'zhuge', 2, 1],
])('怒斩: %s', (_name, name, hp, counted) => {
  const [guan, foe] = sit(['jsp_guanyu', name], ['xuzhu'])
  guan.addSkill('nuzhan')
  play(() => guan.useCard({ name: 'sha' }, guan.getCards('h'), foe))
  expect([foe.hp, guan.countUsed('sha')]).toEqual([hp, counted])
})

test('谋断 replaces 激昂 with 克己 when only two hand cards are left', () => {
  const [meng] = sit(['sp_lvmeng', 'sha', 'sha', 'sha'], ['xuzhu'])
  play(() => meng.randomDiscard())
  expect([Object.keys(meng.marks), meng.hasSkill('keji'), meng.hasSkill('jiang')]).toEqual([['mouduan_wen'], true, false])
})
