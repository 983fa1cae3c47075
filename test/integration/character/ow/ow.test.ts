import { expect, test } from 'vitest'
import {
  choose,
  countMissingHp,
  deal,
  enableOlderSkills,
  equip,
  fillPile,
  getHandSizes,
  listCards,
  play,
  sit,
  stack,
  startTurn,
  takeTurn,
  triggerSkill,
  useCard,
  useSkill,
} from '../../../page.ts'

test('机甲 is rebuilt after its owner has dealt four points of damage', () => {
  const [foe, dva] = sit(['xuzhu'], ['ow_dva'])
  dva.storage.jijia = 1
  foe.hp = foe.maxHp = 9
  play(() => dva.damage(3, foe))
  expect([dva.hp, dva.storage.jijia, dva.marks.jijia]).toEqual([2, -2, undefined])
  play(() => foe.damage(4, dva))
  expect([dva.storage.jijia, dva.getHandcardLimit()]).toEqual([4, 6])
})

test('自毁 destroys the mech even if no target is left', () => {
  const [dva, first, last] = sit(['ow_dva'], ['xuzhu'], ['xuzhu'], ['xuzhu'])
  fillPile(9)
  useSkill('zihui', dva, [])
  expect(dva.storage.jijia).toBe(0)
  dva.storage.jijia = 4
  last.hp = 1
  play(() => [first, last].forEach((seat) => seat.link()))
  useSkill('zihui', dva, [], first, last)
  expect([first.hp, last.isDead(), dva.storage.jijia]).toEqual([2, true, 0])
})

test('闪回 restores the hand and equipment from the last use of 闪现', () => {
  const [tracer, foe] = sit(['ow_liekong', 'sha', 'tao'], ['dengai'])
  equip(tracer, 'bagua')
  const [sha, tao] = ['sha', 'tao'].map((name) => tracer.getCards('h', name)[0])
  const armour = tracer.getCards('e')
  Object.assign(tracer.storage, { shanxian_h: [sha, tao], shanxian_e: armour, shanxian_n: 1 })
  fillPile(4)
  play(() => {
    foe.gain([sha, ...armour], tracer)
    foe.stash('tuntian', tao)
    tracer.draw(4)
  })
  tracer.hp = 1
  play(() => triggerSkill('shanhui', tracer))
  expect([listCards(tracer), tracer.getCards('e'), tracer.hp]).toEqual(['sha tao', armour, 2])
  expect([get.owner(sha), foe.countCards('h'), foe.node.count.textContent, foe.stashed('tuntian')]).toEqual([tracer, 0, '0', [tao]])
})

test.each([
  ['兽夹', 'shoujia', 'shoujia2'],
  ['诡雷', 'dulei', 'dulei2'],
])('the trap card of %s is discarded when its holder dies', (_name, skill, trap) => {
  const [, layer, foe] = sit(['xuzhu'], [skill === 'dulei' ? 'ow_heibaihe' : 'ow_kuangshu', 'shan'], ['xuzhu'], ['xuzhu'])
  const cards = layer.getCards('h')
  const holder = skill === 'dulei' ? layer : foe
  useSkill(skill, layer, cards, ...(holder === foe ? [foe] : []))
  expect(holder.stashed(trap)).toEqual(cards)
  play(() => holder.die())
  expect(cards.map(get.position)).toEqual(['d'])
})

test("the holder of 兽夹 is turned over after using a card of the trap's suit", () => {
  const [rat, foe] = sit(['ow_kuangshu', 'shan'], ['xuzhu'])
  const [trap] = rat.getCards('h')
  useSkill('shoujia', rat, [trap], foe)
  useCard(foe, ['club', 3, 'guohe'], rat)
  expect(foe.isTurnedOver()).toBe(false)
  useCard(foe, ['spade', 3, 'sha'], rat)
  expect([foe.isTurnedOver(), rat.maxHp - rat.hp, get.position(trap)]).toEqual([true, 1, 'd'])
})

test('飞弹 continues after killing its owner', () => {
  const [lord, pharah, victim, next] = sit(['xuzhu'], ['ow_falaozhiying'], ['xuzhu'], ['xuzhu'])
  fillPile(9)
  pharah.hp = 1
  play(() => {
    const blast = game.createEvent('feidan').setContent((lib.skill.feidan.content as Steps).slice(1))
    Object.assign(blast, { player: pharah, targets: [pharah, next] })
  })
  expect([pharah.isDead(), next.hp, victim.hp, lord.isDamaged()]).toEqual([true, 3, 4, false])
})

test('涡流: a 杀 hits all linked seats except its user', () => {
  const [orisa, user, linked] = sit(['ow_orisa'], ['xuzhu'], ['xuzhu'])
  takeTurn(orisa)
  useCard(user, 'sha', linked)
  expect(countMissingHp(orisa, user, linked)).toEqual([1, 0, 1])
})

test('谐 heals its holder every six turns', () => {
  const [monk, friend] = sit(['ow_chanyata'], ['xuzhu'])
  deal(monk, ['heart', 2, 'shan'])
  friend.maxHp = 9
  useSkill('xie', monk, monk.getCards('h'), friend)
  const healingTurns = Array.from({ length: 14 }, (_, turn) => turn).filter((turn) => {
    const { hp } = friend
    takeTurn(turn % 2 ? friend : monk)
    return friend.hp > hp
  })
  expect(healingTurns).toEqual([1, 7, 13])
})

test("哨卫 prevents its owner and the owner's targets from dodging", () => {
  const [bastion, foe] = sit(['ow_baolei', 'shan'], ['xuzhu', 'shan'])
  play(() => triggerSkill('bshaowei', bastion))
  useCard(bastion, 'sha', foe)
  useCard(foe, 'sha', bastion)
  expect([Object.keys(bastion.marks), bastion.isDamaged(), foe.hp]).toEqual([['bshaowei'], true, 3])
})

test.each([
  ['the revised', [], 6],
  ['the older', ['zhongdun'], 8],
])('%s 重盾 gives armour only once', (_version, older, armour) => {
  enableOlderSkills(...older)
  const [knight] = sit(['ow_laiyinhate'], ['xuzhu'])
  knight.removeSkill('zhongdun')
  knight.addSkill('zhongdun')
  expect(knight.hujia).toBe(armour)
})

test('skills that belong to no character still work', () => {
  const [owner, next, far] = sit(['guanyu', 'shan'], ['xuzhu'], ['xuzhu', 'guohe'], ['xuzhu'])
  owner.hp = 3
  stack(['club', 2, 'guohe'], ['club', 2, 'guohe'], ['club', 2, 'guohe'])
  owner.addSkill(['duwen2', 'feiren3', 'mujing_old', 'juji_old'])
  useCard(owner, ['spade', 4, 'sha'], far)
  expect([far.hp, far.countCards('h'), owner.countCards('h')]).toEqual([2, 0, 3])
  useSkill('zhuagou', owner, owner.getCards('h', 'shan'), far)
  expect([owner.previous, owner.next]).toEqual([next, far])
})

test('乐动 has three targets after 扩音', () => {
  const seats = sit(['ow_luxiao', 'shan'], ['xuzhu'], ['xuzhu'])
  const [lucio] = seats
  fillPile(3)
  useSkill('kuoyin', lucio, lucio.getCards('h'))
  choose(() => lucio.phaseUse(), '结束回合', ...seats, '确定')
  expect(getHandSizes(...seats)).toEqual([1, 1, 1])
})

test('the local player can use 斩龙 and 榴弹', () => {
  const [me, foe] = sit(['ow_yuanshi', 'shan'], ['xuzhu'], ['xuzhu'])
  me.hp = 1
  choose(() => startTurn(me), '确定')
  me.addSkill('liudan')
  choose(() => me.useCard({ name: 'sha' }, foe), '确定')
  expect([me.countCards('h'), me.countCards('h', 'sha'), foe.hp]).toEqual([3, 3, 3])
})

test('the older 冰墙 increases the distance to another seat', () => {
  const [me, foe] = sit(['xuzhu', 'shan'], ['xuzhu'])
  me.addSkill('bingqiang_old')
  choose(() => startTurn(foe), ...me.getCards('h'), '选项一')
  expect(get.distance(me, foe)).toBe(2)
})

test('霜枪 turns its target over instead of damaging it', () => {
  const [me, foe] = sit(['xuzhu'], ['xuzhu'])
  me.addSkill('shuangqiang')
  fillPile(1)
  choose(() => foe.damage(me), '确定')
  expect([foe.hp, foe.isTurnedOver()]).toEqual([4, true])
})

test('冰墙 ends at the next turn of its owner, even if the owner has lost the skill', () => {
  const [mei, foe] = sit(['ow_mei', 'sha'], ['xuzhu'])
  useSkill('bingqiang', mei, mei.getCards('h'), foe)
  mei.removeSkill('bingqiang')
  expect(foe.hasSkill('bingqiang5')).toBe(true)
  takeTurn(mei)
  expect(foe.hasSkill('bingqiang5')).toBe(false)
})
